import type {Call} from './area.ts'
import {isUpload, type Upload} from './body.ts'
import {refuse} from './envelope.ts'
import {bodyOfKind, checkNames} from './read.ts'

/**
 * Reads a multipart form field by field, for forms with lists such as "image[0]", "image[1]". Call
 * `finish` at the end: it refuses fields that nobody has read, such as those after a gap in a list.
 */
export function openForm(c: Call) {
  const fields = bodyOfKind(c, 'multipart')
  const readNames: string[] = []

  function take(name: string) {
    readNames.push(name)
    return fields[name] ?? refuse(`Field "${name}" is missing`, 400)
  }

  function text(name: string) {
    const value = take(name)
    return typeof value === 'string' ? value : refuse(`Field "${name}" must be one text`, 400)
  }

  function file(name: string): Upload {
    const value = take(name)
    return isUpload(value) ? value : refuse(`Field "${name}" must be a file`, 400)
  }

  function listOf<Item>(name: string, read: (name: string) => Item) {
    const items: Item[] = []
    while (`${name}[${items.length}]` in fields) items.push(read(`${name}[${items.length}]`))
    return items
  }

  return {
    text,
    optionalText: (name: string) => (name in fields ? text(name) : undefined),
    optionalFile: (name: string) => (name in fields ? file(name) : undefined),
    texts: (name: string) => listOf(name, text),
    files: (name: string) => listOf(name, file),
    finish: () => checkNames(fields, readNames),
  }
}

export type Form = ReturnType<typeof openForm>
