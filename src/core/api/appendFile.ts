import type {UploadFile} from './envelope'

/** The phone's HTTP layer reads the file from its address by itself. */
export async function appendFile(form: FormData, field: string, file: UploadFile) {
  form.append(field, file as unknown as Blob)
}
