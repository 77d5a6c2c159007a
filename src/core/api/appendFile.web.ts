import type {UploadFile} from './envelope'

/** A browser can't upload a file from its `uri`, so the bytes are read first. */
export async function appendFile(form: FormData, field: string, {uri, name, type}: UploadFile) {
  const bytes = await (await fetch(uri)).arrayBuffer()
  form.append(field, new Blob([bytes], {type}), name)
}
