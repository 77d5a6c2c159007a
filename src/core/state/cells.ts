import {atom, createStore, type Atom, type WritableAtom} from 'jotai'

import {inspector} from '@/platform/inspector/inspector'

export type Update<T> = T | ((current: T) => T)
/**
 * One named value of the app's state. Screens read it with `useCellValue`, other code with
 * `readCell`.
 */
export type Cell<T> = WritableAtom<T, [Update<T>], void>
/** A cell, or a value derived from cells. */
export type Readable<T> = Atom<T>
export type Getter = <T>(source: Readable<T>) => T
export type Setter = <T>(target: Cell<T>, update: NoInfer<Update<T>>) => void

export const store = createStore()

const cellsByKey = new Map<string, Cell<unknown>>()
const defaults = new Map<Readable<unknown>, unknown>()
const memberCells = new Set<Readable<unknown>>()
const derivations = new WeakMap<Readable<unknown>, (get: Getter) => unknown>()
/**
 * For each cell made by `cellField`: the cell with the whole object, and the field's name in it.
 */
const places = new WeakMap<Readable<unknown>, {record: Cell<Fields>; name: string}>()
type Fields = Record<string, unknown>
/** For each open snapshot, the old values of the cells that were written since it was taken. */
const openSnapshots = new Set<Map<Readable<unknown>, unknown>>()

/** Stands for whoever uses the app now, a member or a guest. The next person gets a new object. */
let visitor = {}
/**
 * A member whose session the server has refused: their `visitor` object, and the values of their
 * cells. See `setMemberAside`.
 */
let absent: {member: object; values?: Map<Cell<unknown>, unknown>} | undefined

/**
 * Declares a cell. A key names one cell in the whole app: declaring it again returns the existing
 * cell.
 */
export const cell = <T>(key: string, initial: T) => declareCell(key, initial, false)

/** A cell that belongs to the signed-in member, and is emptied when the member logs out. */
export const memberCell = <T>(key: string, initial: T) => declareCell(key, initial, true)

function declareCell<T>(key: string, initial: T, isMembers: boolean): Cell<T> {
  const existing = cellsByKey.get(key)
  if (existing && memberCells.has(existing) !== isMembers) {
    throw new Error(`"${key}" is declared both as a cell and as a member cell`)
  }
  if (existing) return existing as Cell<T>

  const value = atom(initial)
  const declared: Cell<T> = atom(
    get => get(value),
    (get, set, update: Update<T>) => {
      openSnapshots.forEach(oldValues => {
        if (!oldValues.has(declared)) oldValues.set(declared, get(value))
      })
      absent?.values?.delete(declared as Cell<unknown>)
      set(value, update)
      inspector.reportChange(key)
    },
  )
  declared.debugLabel = key
  cellsByKey.set(key, declared as Cell<unknown>)
  defaults.set(declared, initial)
  if (isMembers) memberCells.add(declared)
  return declared
}

/** A read-only value, computed from cells and computed again when one of them changes. */
export function derived<T>(read: (get: Getter) => T): Readable<T> {
  const value = atom(get => read(get))
  derivations.set(value, read)
  return value
}

/** One field of a cell that holds a record. Use it like a cell of its own. */
export function cellField<T extends object, Name extends keyof T>(
  record: Cell<T>,
  name: Name,
): Cell<T[Name]> {
  const read = (get: Getter) => get(record)[name]
  const field: Cell<T[Name]> = atom(read, (get, set, update: Update<T[Name]>) => {
    const value = update instanceof Function ? update(read(get)) : update
    if (value !== read(get)) set(record, {...get(record), [name]: value})
  })
  derivations.set(field, read)
  places.set(field, {record: record as Cell<unknown> as Cell<Fields>, name: String(name)})
  defaults.set(field, defaultOf(record)[name])
  if (memberCells.has(record)) memberCells.add(field)
  return field
}

export const readCell: Getter = source => store.get(source)
export const writeCell: Setter = (target, update) => store.set(target, update)

export const defaultOf = <T>(target: Cell<T>) => defaults.get(target) as T
export const resetCell = <T>(target: Cell<T>) => writeCell(target, defaultOf(target))

/** Calls the listener after every change, until the returned function is called. */
export const watchCell = (source: Readable<unknown>, listener: () => void) =>
  // The store keeps a listener only once, so each call needs a function of its own.
  store.sub(source, () => listener())

const allMemberCells = () => [...cellsByKey.values()].filter(one => memberCells.has(one))

export function resetMemberCells() {
  visitor = {}
  absent = undefined
  allMemberCells().forEach(resetCell)
}

/**
 * Call it when the server has refused a session. The returned `empty` clears the member's cells,
 * and `giveBack` restores them if the member signs in again.
 */
export function setMemberAside() {
  const member = visitor
  visitor = {}
  absent = {member}

  return {
    empty() {
      const filled = allMemberCells().filter(one => readCell(one) !== defaultOf(one))
      const values = new Map(filled.map(one => [one, readCell(one)]))
      resetMemberCells()
      // If somebody else signs in, the next reset deletes these values.
      absent = {member, values}
    },
    /**
     * Restores the cells as they were before `empty`. Whatever was written to them since is lost.
     */
    giveBack() {
      const values = absent?.values
      if (values) resetMemberCells()
      values?.forEach((value, target) => writeCell(target, () => value))
      absent = undefined
      visitor = member
    },
  }
}

/** Only for tests. */
export function resetAllCells() {
  resetMemberCells()
  cellsByKey.forEach(resetCell)
}

/**
 * Remembers who uses the app now, a member or a guest. The returned function tells whether they
 * have left since.
 */
export function watchMember() {
  const present = visitor
  return () => present !== visitor
}

/** Returns a setter that can't change the next member's cells. */
export function setterForCurrentMember(): Setter {
  const member = visitor
  return (target, update) => {
    if (member === visitor || !memberCells.has(target)) writeCell(target, update)
    // Without `instanceof`, a guest's value could replace this member's.
    else if (member === absent?.member && update instanceof Function) changeAside(target, update)
  }
}

/**
 * Changes a cell of a member whose session the server has ended. They find the change when they sign
 * in again.
 */
function changeAside<T>(target: Cell<T>, change: (held: T) => T): void {
  const values = absent?.values
  if (!values) return writeCell(target, change)

  const place = places.get(target)
  if (place) {
    const {record, name} = place
    return changeAside(record, held => ({...held, [name]: change(held[name] as T)}))
  }
  const aside = target as Cell<unknown>
  values.set(aside, change((values.has(aside) ? values.get(aside) : defaultOf(target)) as T))
}

/**
 * `snapshot` reads a cell as it was when `takeSnapshot` was called. `release` frees the old values.
 */
export function takeSnapshot(): {snapshot: Getter; release: () => void} {
  const oldValues = new Map<Readable<unknown>, unknown>()
  openSnapshots.add(oldValues)

  function snapshot<T>(source: Readable<T>): T {
    const derivation = derivations.get(source)
    if (derivation) return derivation(snapshot) as T
    return oldValues.has(source) ? (oldValues.get(source) as T) : readCell(source)
  }

  return {snapshot, release: () => openSnapshots.delete(oldValues)}
}
