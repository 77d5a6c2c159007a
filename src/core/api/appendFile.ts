import type {UploadFile} from './envelope'

/** On a phone, the HTTP layer reads the file from its `uri` by itself. */
export async function appendFile(form: FormData, field: string, file: UploadFile) {
  form.append(field, file as unknown as Blob)
}
