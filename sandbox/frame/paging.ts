import {refuse} from './envelope.ts'

/**
 * The rows of one page. The first page is 1. A page past the end is empty, which tells the app that
 * the list has ended.
 */
export function pageOf<Row>(rows: readonly Row[], query: {page: string; limit: string}): Row[] {
  const page = readCount(query, 'page')
  const limit = readCount(query, 'limit')
  return rows.slice((page - 1) * limit, page * limit)
}

export function readCount<Name extends string>(query: Record<Name, string>, name: Name) {
  if (!/^[1-9]\d*$/.test(query[name])) refuse(`Field "${name}" must be a number from 1`, 400)
  return Number(query[name])
}
