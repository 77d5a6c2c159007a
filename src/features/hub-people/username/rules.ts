export const SHORTEST_USERNAME = 3
export const LONGEST_USERNAME = 30

/** The most likely reason why a username was refused, for when the server doesn't say. */
export function likelyRefusal(username: string) {
  if (username.length < SHORTEST_USERNAME) return 'Username minimal 3 karakter'
  if (/^[._]/.test(username)) return 'Username tidak boleh diawali titik (.) dan garis bawah (_)'
  return 'Username sudah digunakan user lain'
}
