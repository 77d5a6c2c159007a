import type {Call} from './area.ts'
import {isUpload, type BodyKind, type Upload} from './body.ts'
import {refuse} from './envelope.ts'

/**
 * The text fields of a request, by name. A request with a missing or an unknown field is refused,
 * so that a misspelt name is noticed.
 */
type Fields<Needed extends string, Optional extends string> = Record<Needed, string> &
  Partial<Record<Optional, string>>

const reader =
  (source: (c: Call) => Record<string, unknown>) =>
  <Needed extends string, Optional extends string = never>(
    c: Call,
    needed: readonly Needed[],
    optional: readonly Optional[] = [],
  ) => {
    const fields = source(c)
    checkNames(fields, needed, optional)
    for (const [name, value] of Object.entries(fields)) {
      if (typeof value !== 'string') refuse(`Field "${name}" must be one text`, 400)
    }
    return fields as Fields<Needed, Optional>
  }

export const readQuery = reader(c => c.req.query())
export const readMultipart = reader(c => bodyOfKind(c, 'multipart'))
export const readUrlEncoded = reader(c => bodyOfKind(c, 'urlencoded'))

/**
 * Reads a multipart form in which the `needed` fields are texts, and the `files` may be left out.
 */
export function readMultipartWithFiles<Needed extends string, File extends string>(
  c: Call,
  needed: readonly Needed[],
  files: readonly File[],
) {
  const fields = bodyOfKind(c, 'multipart')
  checkNames(fields, needed, files)
  for (const [name, value] of Object.entries(fields)) {
    const isFile = files.some(file => file === name)
    if (isFile && !isUpload(value)) refuse(`Field "${name}" must be a file`, 400)
    if (!isFile && typeof value !== 'string') refuse(`Field "${name}" must be one text`, 400)
  }
  return fields as Record<Needed, string> & Partial<Record<File, Upload>>
}

/**
 * Returns all fields of the body, whatever their names and types. Use it for a body with lists,
 * files or objects, and check the names with `checkNames`.
 */
export function bodyOfKind(c: Call, kind: BodyKind) {
  const {body} = c.var
  return body.kind === kind ? body.fields : refuse(`Expected a ${kind} body, not ${body.kind}`, 400)
}

export function checkNames(
  fields: Record<string, unknown>,
  needed: readonly string[],
  optional: readonly string[] = [],
) {
  const given = Object.keys(fields)
  const missing = needed.find(name => !given.includes(name))
  if (missing) refuse(`Field "${missing}" is missing`, 400)
  const unknown = given.find(name => !needed.includes(name) && !optional.includes(name))
  if (unknown !== undefined) refuse(`Field "${unknown}" is unknown`, 400)
}

/** The value of the field `name`, which must be one of the `choices`. */
export function oneOf<Name extends string, const Choice extends string>(
  fields: Record<NoInfer<Name>, string>,
  name: Name,
  choices: readonly Choice[],
): Choice {
  return (
    choices.find(choice => choice === fields[name]) ??
    refuse(`Field "${name}" must be one of "${choices.join('", "')}"`, 400)
  )
}
