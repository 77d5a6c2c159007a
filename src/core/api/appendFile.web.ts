import type {UploadFile} from './envelope'

/** A browser only uploads bytes that it holds. */
export async function appendFile(form: FormData, field: string, {uri, name, type}: UploadFile) {
  const bytes = await (await fetch(uri)).arrayBuffer()
  form.append(field, new Blob([bytes], {type}), name)
}
