export type Upload = {name: string; type: string; bytes: Uint8Array<ArrayBuffer>}

export type BodyKind = 'none' | 'multipart' | 'urlencoded' | 'json' | 'text' | 'unreadable'

export type Body = {
  kind: BodyKind
  /** The fields of a form or of a JSON object. A field that a form repeats becomes a list. */
  fields: Record<string, unknown>
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const isUpload = (value: unknown): value is Upload =>
  isRecord(value) && ArrayBuffer.isView(value.bytes)

/** A request's body can be read only once, so the request log and the route share this result. */
export async function parseBody(request: Request): Promise<Body> {
  const contentType = request.headers.get('content-type') ?? ''
  try {
    if (contentType.startsWith('multipart/form-data')) {
      return {kind: 'multipart', fields: collect(await multipartEntries(request))}
    }
    const text = await request.text()
    if (text === '') return {kind: 'none', fields: {}}
    if (contentType.startsWith('application/x-www-form-urlencoded')) {
      return {kind: 'urlencoded', fields: collect([...new URLSearchParams(text)])}
    }
    const json: unknown = JSON.parse(text)
    if (isRecord(json)) {
      return {kind: contentType.startsWith('application/json') ? 'json' : 'text', fields: json}
    }
  } catch {
    // A broken body counts as "unreadable", and the route that needs it refuses the request.
  }
  return {kind: 'unreadable', fields: {}}
}

type Entry = [name: string, value: string | Upload]

async function multipartEntries(request: Request) {
  // React Native's types for FormData replace the standard ones, but the sandbox gets standard
  // forms.
  const form = (await request.formData()) as unknown as Iterable<[string, string | File]>
  return Promise.all(
    Array.from(form, async ([name, value]): Promise<Entry> => {
      if (typeof value === 'string') return [name, value]
      const bytes = new Uint8Array(await value.arrayBuffer())
      return [name, {name: value.name, type: value.type, bytes}]
    }),
  )
}

function collect(entries: Entry[]) {
  const fields = new Map<string, unknown>()
  for (const [name, value] of entries) {
    fields.set(name, fields.has(name) ? [fields.get(name), value].flat() : value)
  }
  return Object.fromEntries(fields)
}
