/*
 * Holds the requests of the store registration. Apart from the one that asks for a code, they post
 * a form through `post`, which turns the app's field names into the server's.
 */
import {apiClient} from '@/core/api/clients'
import {
  STORE_NAME_VALIDATION,
  STORE_PROFILE_ADD,
  STORE_SLUG_VALIDATION,
  STORE_VERIFY_BANK_ACCOUNT,
  STORE_VERIFY_EMAIL,
  STORE_VERIFY_EMAIL_OTP,
} from '@/core/api/endpoints'
import type {UploadFile} from '@/core/api/envelope'
import type {FormFields} from '@/core/api/requestParts'
import {send} from '@/core/api/send'

/**
 * With 'serverBody' a refused request still yields the server's own message, which the steps show
 * to the member.
 */
const post = (path: string, form: FormFields) =>
  send(apiClient, {path, form, onFailure: 'serverBody'})

/** Asks the server to e-mail a code to the member. */
export const getVerifyEmailStore = () =>
  send(apiClient, {path: STORE_VERIFY_EMAIL, onFailure: 'serverBody'})

export const postVerifyOtpStore = (otp: string) => post(STORE_VERIFY_EMAIL_OTP, {otp})

export type TypedPayoutAccount = {bankId: string; accountName: string; accountNumber: string}

/**
 * `namabank` means the bank's name but carries its id.
 */
export const postVerifyBankAccount = ({bankId, accountName, accountNumber}: TypedPayoutAccount) =>
  post(STORE_VERIFY_BANK_ACCOUNT, {
    namabank: bankId,
    pemilikrekening: accountName,
    nomorrekening: accountNumber,
  })

export const checkStoreName = (name: string) => post(STORE_NAME_VALIDATION, {name})

export const checkStoreSlug = (slug: string) => post(STORE_SLUG_VALIDATION, {slug})

/**
 * The pictures are optional here, and one that is missing is left out of the form rather than sent
 * empty. Step three is what insists on a logo.
 */
type NewStore = {
  urltoko: string
  name: string
  address: string
  photo?: UploadFile
  cover?: UploadFile
}

/** A new store starts closed. */
export const postStoreInfo = ({urltoko, name, address, photo, cover}: NewStore) =>
  post(STORE_PROFILE_ADD, {
    urltoko,
    name,
    address,
    status: '0',
    ...(photo && {photo}),
    ...(cover && {cover}),
  })
