/** What a notice of the hub says. The app puts the sender's name before it. */
export const HUB_DEEDS = {
  comment: 'mengomentari postinganmu',
  follow: 'mulai mengikutimu',
  reaction: 'menyukai postinganmu',
  mention: 'menyebutmu dalam sebuah postingan',
  pending: 'sedang meninjau postinganmu',
  rejected: 'menolak postinganmu',
  deleted: 'menghapus postinganmu karena ',
}

export type HubDeed = keyof typeof HUB_DEEDS
