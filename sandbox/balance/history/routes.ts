/*
 * Serves a member's balance history: the coins by default, or the balance of the member's store
 * when the query has a type. Both branches check the sorter against their own tabs, build the
 * movements from the state on each request, let rowsOf filter and order them, and cut out one page
 * last.
 */
import {createArea} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {readCount, pageOf} from '../../frame/paging.ts'
import {oneOf, readQuery} from '../../frame/read.ts'
import {requireMember} from '../../frame/session.ts'
import {storeOf} from '../../seller-store/ownership.ts'
import {coinMovements} from './coinMovements.ts'
import type {Movement} from './movement.ts'
import {storeMovements} from './storeMovements.ts'

export const balanceHistoryRoutes = createArea()

type Days = {startdate: string; enddate: string}

balanceHistoryRoutes.get('/marketplace/saldo', c => {
  const {state} = c.var
  const member = requireMember(c)
  const query = readQuery(c, ['page', 'limit', 'sorter', 'startdate', 'enddate'], ['type'])

  if (query.type === undefined) {
    const sorter = oneOf(query, 'sorter', ['all', 'pending', 'transaksi', 'topup', 'withdraw'])
    return ok(c, pageOf(rowsOf(coinMovements(state, member.id), sorter, query), query))
  }

  oneOf({type: query.type}, 'type', ['store'])
  const sorter = oneOf(query, 'sorter', ['all', 'paid', 'withdraw'])
  const store = storeOf(state, member) ?? refuse('Kamu belum memiliki toko')
  const rows = rowsOf(storeMovements(state, store.id), sorter, query)
  // The paging is copied into each row of the page. The page count comes from the rows left after
  // filtering, so 45 rows with a limit of 20 give 3 pages.
  const paging = {
    total_page: Math.ceil(rows.length / readCount(query, 'limit')),
    current_page: readCount(query, 'page'),
  }
  return ok(
    c,
    pageOf(rows, query).map(row => ({...row, ...paging})),
  )
})

/**
 * The rows of a tab from the first day to the last, both included. Newest first: of two rows with
 * the same time, the one that was added later comes first.
 */
function rowsOf<Row>(movements: Movement<Row>[], sorter: string, days: Days) {
  const [first, last] = [dayFrom(days, 'startdate'), dayFrom(days, 'enddate')]
  // The days compare as text, which works because YYYY-MM-DD sorts by date. The ascending sort is
  // stable, so equal times keep the order they were added in until the reversal; a descending sort
  // alone would leave ties oldest first.
  return movements
    .filter(movement => sorter === 'all' || movement.sorter === sorter)
    .filter(({at}) => at.slice(0, 10) >= first && at.slice(0, 10) <= last)
    .sort((one, other) => Number(one.at > other.at) - Number(one.at < other.at))
    .reverse()
    .map(({row}) => row)
}

const dayFrom = (days: Days, name: keyof Days) =>
  /^\d{4}-\d\d-\d\d$/.test(days[name])
    ? days[name]
    : refuse(`Field "${name}" must be a day as YYYY-MM-DD`, 400)
