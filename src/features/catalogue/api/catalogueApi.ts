/*
 * Requests the choices for the catalogue's filters, and a brand's banners. Each getter renames the
 * ids of an `OptionQuery` to the server's field names and states the shape that the answer must
 * have. Most are plain queries through `send`, while the group and variation getters share a
 * helper that builds the query text itself. The requests test pins the resulting addresses,
 * including the order of their fields.
 */
import {list} from '@/core/api/shape'
import {apiClient} from '@/core/api/clients'
import {
  MP_BANNER_BRAND_NO_TOKEN,
  MP_BANNER_CLICK,
  MP_BRAND_LIST,
  MP_CATEGORY,
  MP_CATEGORY_LIST,
  MP_GROUP_LIST,
  MP_GROUP_VARIANT,
  MP_SERVER_LIST,
} from '@/core/api/endpoints'
import {encodeFields, type PlainFields} from '@/core/api/requestParts'
import {send} from '@/core/api/send'

import {brandBannerShape, brandShape, categoryShape, optionShape} from './types'

/** What a filter's options depend on. The game servers, for example, depend on the brand. */
export type OptionQuery = Partial<
  Record<
    'brandId' | 'categoryId' | 'groupId' | 'serverId' | 'sectionId' | 'slug' | 'search',
    string
  >
>

/**
 * Unlike the filter getters below, this one sends the caller's token and always uses the plain
 * category endpoint.
 */
export const getCategories = (token: string, sectionid: string) =>
  send(apiClient, {path: MP_CATEGORY, query: {sectionid}, token, expects: list(categoryShape)})

/**
 * A brand or a slug switches to the narrower list endpoint. With only sectionId "5" the address is
 * `categories?brandid=&slug=&sectionid=5`: fields without a value are still sent, as empty text.
 */
export const getFilterCategoryList = ({brandId, slug, sectionId}: OptionQuery) =>
  send(apiClient, {
    path: brandId || slug ? MP_CATEGORY_LIST : MP_CATEGORY,
    query: {brandid: brandId, slug, sectionid: sectionId},
    expects: list(categoryShape),
  })

export const getFilterBrandList = ({categoryId, search, sectionId}: OptionQuery) =>
  send(apiClient, {
    path: MP_BRAND_LIST,
    query: {categoryid: categoryId, search, sectionid: sectionId},
    expects: list(brandShape),
  })

export const getFilterServerList = ({brandId, slug}: OptionQuery) =>
  send(apiClient, {
    path: MP_SERVER_LIST,
    query: {brandid: brandId, slug},
    expects: list(optionShape),
  })

/** The API wants an "&" right after the "?" at the endpoints that list groups and variations. */
const getGroupOptions = (path: string, query: PlainFields) =>
  send(apiClient, {path: `${path}?&${encodeFields(query)}`, expects: list(optionShape)})

export const getFilterGroup = ({brandId, categoryId, slug}: OptionQuery) =>
  getGroupOptions(MP_GROUP_LIST, {brandid: brandId, categoryid: categoryId, slug})

/**
 * The page is fixed at 1, so a caller gets no more than the first page of variations.
 */
export const getFilterVariant = ({brandId, categoryId, groupId, slug, serverId}: OptionQuery) =>
  getGroupOptions(MP_GROUP_VARIANT, {
    page: 1,
    brandid: brandId,
    categoryid: categoryId,
    groupid: groupId,
    slug,
    serverid: serverId,
  })

/** The brands of a category, in spite of the function's name. */
export const getCategoryList = (categoryid: string) =>
  send(apiClient, {path: MP_BRAND_LIST, query: {categoryid}, expects: list(brandShape)})

/**
 * A failure is reported differently here than by the filter getters, which leave `onFailure` at
 * its default, so callers can't handle both alike.
 */
export const getBannerByBrand = (brand: string, token: string) =>
  send(apiClient, {
    path: MP_BANNER_BRAND_NO_TOKEN,
    query: {brand},
    token,
    onFailure: 'serverBodyOrFailure',
    expects: list(brandBannerShape),
  })

export const postClickBanner = (id: string, token: string) =>
  send(apiClient, {path: MP_BANNER_CLICK, form: {id}, token, onFailure: 'serverBodyOrFailure'})
