/*
 * Shows and edits the profile, pictures and password of the signed-in member. The routes change
 * the member object that the session points to, so later requests see the result at once.
 */
import {createArea} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {readMultipart, readMultipartWithFiles} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {keepPicture} from '../media/uploads.ts'
import {checkNewPassword} from '../auth/passwordRule.ts'
import {profileRecord} from './profileRecord.ts'

export const profileRoutes = createArea()

profileRoutes.get('/profile', c => ok(c, profileRecord(c, requireMember(c))))

profileRoutes.post('/profile/update', c => {
  const member = requireMember(c)
  const form = readMultipartWithFiles(c, ['gender', 'address'], ['photo', 'cover'])
  // The texts are replaced as sent, even by an empty one, while a picture that was not sent keeps
  // its current path.
  Object.assign(member, {
    gender: form.gender,
    address: form.address,
    photo: form.photo ? keepPicture(c, form.photo) : member.photo,
    cover: form.cover ? keepPicture(c, form.cover) : member.cover,
  })
  return ok(c, profileRecord(c, member), 'Profil berhasil diperbarui')
})

profileRoutes.post('/profile/profile', c => {
  const member = requireMember(c)
  const {photo} = readMultipartWithFiles(c, [], ['photo'])
  // Here the photo is required: without one, the request ends with 400 and the old picture stays.
  member.photo = keepPicture(c, photo ?? refuse('Field "photo" is missing', 400))
  return ok(c, profileRecord(c, member), 'Foto profil berhasil diperbarui')
})

profileRoutes.post('/store/profile/updatepassword', c => {
  const member = requireMember(c)
  const {oldpass, newpass, renewpass} = readMultipart(c, ['oldpass', 'newpass', 'renewpass'])
  // Checked first, so a wrong old password is reported even when the new pair is invalid too.
  if (oldpass !== member.password) refuse('Password lama salah')
  checkNewPassword(newpass, renewpass)
  member.password = newpass
  return ok(c, null, 'Password berhasil diubah')
})
