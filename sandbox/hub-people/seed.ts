import {demoAccounts} from '../account/demoAccounts.ts'
import {cycle} from '../catalogue/random.ts'
import type {State} from '../state.ts'
import {games} from './games.ts'
import {CITIES_BY_COUNTRY} from './places.ts'

const BIOS = [
  'Support main, sabar level dewa.',
  'Kolektor skin. Dompet menangis, hati senang.',
  'Cari teman mabar santai, anti toxic.',
  'Streamer kecil-kecilan tiap akhir pekan. Mampir ya, ada giveaway voucher setiap bulan untuk penonton setia!',
  'Push rank setelah anak tidur.',
  '',
]

const {buyer, seller} = demoAccounts

/**
 * The members who have been through the onboarding. At the start, these are the demo buyer, the
 * demo seller and the owners of the other stores, in this order.
 */
export const hubMembers = (state: State) => state.account.members.filter(each => each.hadOnboarding)

export function seedPeople(state: State) {
  const members = hubMembers(state)
  const cities = CITIES_BY_COUNTRY.get('Indonesia') ?? []

  members.forEach((member, index) => {
    const profile = state.hubPeople.of(member.id)
    profile.gameIds = [0, 5, 11].slice(index % 3).map(step => cycle(games, index + step).id)
    profile.links = {instagram: `instagram.contoh.test/${member.username}`}
    if (index % 2) profile.links.website = `https://${member.username}.contoh.test`
    if (index < 2) return

    member.bio = cycle(BIOS, index)
    member.city = cycle(cities, index)
    member.cover = `/uploads/scenes/${member.username}.svg`
    member.isVerified = index % 7 === 3
  })
  state.hubPeople.follows = seedFollows(members.slice(2).map(member => member.id))
}

/** The demo buyer has two pages of followers, and follows every third member. */
function seedFollows(gamerIds: string[]) {
  const follow = (followerId: string, followedId: string) => ({followerId, followedId})
  return [
    follow(buyer.id, seller.id),
    follow(seller.id, buyer.id),
    ...gamerIds.slice(0, 17).map(id => follow(id, buyer.id)),
    ...gamerIds.filter((_, index) => index % 3 === 0).map(id => follow(buyer.id, id)),
    ...gamerIds.filter((_, index) => index % 4 === 1).map(id => follow(id, seller.id)),
    ...gamerIds.flatMap((id, index) =>
      [1, 4, 9, 15].slice(index % 3).map(step => follow(id, cycle(gamerIds, index + step))),
    ),
  ]
}
