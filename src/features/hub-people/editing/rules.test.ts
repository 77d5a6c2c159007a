/*
 * Table tests for the two decisions around a save: whether a form may be sent, and whether a
 * reloaded profile already has the edits.
 */
import {pickedPhoto} from '@/testing/pickedPhoto'

import {hasStored, saveProblem, type HubProfileForm, type SaveType} from './rules'

const member_fav_games = [{game_id: '1', game_name: 'Satu'}]

// The first row breaks two rules and expects the games message, because games are checked before
// the website. A "gamefav" save ignores a bad website, and a "profile" save looks only at
// `social_media`.
test.each<[SaveType, HubProfileForm, string | undefined]>([
  ['hub', {member_website: 'bukan'}, 'Game Favorit tidak boleh kosong'],
  ['hub', {member_fav_games, member_website: 'bukan'}, 'Link website tidak valid'],
  ['gamefav', {member_fav_games: []}, 'Game Favorit tidak boleh kosong'],
  ['gamefav', {member_fav_games, member_website: 'bukan'}, undefined],
  ['profile', {social_media: {website: 'bukan'}}, 'Link website tidak valid'],
  ['profile', {social_media: {instagram: null}}, 'Masukkan minimal 1 social media'],
  ['profile', {social_media: {instagram: 'budi'}, member_website: 'bukan'}, undefined],
])('a "%s" save of %j: %s', (type, form, problem) => {
  expect(saveProblem(type, form)).toBe(problem)
})

const before = {member_id: '7', member_name: 'Budi', member_photo: 'a.jpg', member_private: '0'}

// Line break style and trailing blanks don't count as a difference, but a line break that became a
// blank does. Games are compared by `game_id`, so 'SATU' still matches 'Satu'. A picked photo
// needs a URL other than 'a.jpg'.
test.each<[HubProfileForm, object, boolean]>([
  [{member_biodata: 'Satu\ndua '}, {member_biodata: 'Satu\r\ndua'}, true],
  [{member_biodata: 'Satu\ndua'}, {member_biodata: 'Satu dua'}, false],
  [{member_name: 'Sari'}, {}, false],
  [{member_photo: pickedPhoto}, {member_photo: 'b.jpg'}, true],
  [{member_photo: pickedPhoto}, {}, false],
  [{member_fav_games}, {member_fav_games: [{game_id: '1', game_name: 'SATU'}]}, true],
])('the edits %j are in a profile that now has %j: %s', (edits, changes, isThere) => {
  expect(hasStored({...before, ...changes}, edits, before)).toBe(isThere)
})
