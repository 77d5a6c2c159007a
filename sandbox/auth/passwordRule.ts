/*
 * Refuses passwords under six characters, then those that differ from their repetition.
 */
import {refuse} from '../frame/envelope.ts'

export function checkNewPassword(password: string, repetition: string) {
  if (password.length < 6) refuse('Kata sandi minimal 6 karakter')
  if (password !== repetition) refuse('Konfirmasi kata sandi tidak sesuai')
}
