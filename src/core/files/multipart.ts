import type { LocalFile } from './fileTypes'
import { formPart } from './formPart'

type Value = string | number | boolean | LocalFile | null | undefined

export type Multipart = { multipartFields: Record<string, Value | Value[]> }

/**
 * A request body with files: `post(url, multipart({ documentType, front }))`. It is plain data, so actions and the
 * store can contain it. The HTTP client builds the form and sets its boundary. Missing values are left out, and a list
 * repeats its field.
 */
export const multipart = (multipartFields: Multipart['multipartFields']): Multipart => ({ multipartFields })

export const isMultipart = (body: unknown): body is Multipart =>
  typeof body === 'object' && body !== null && 'multipartFields' in body

export async function formDataOf({ multipartFields }: Multipart) {
  const form = new FormData()
  for (const [field, values] of Object.entries(multipartFields))
    for (const value of [values].flat())
      if (value !== undefined && value !== null)
        form.append(field, typeof value === 'object' ? await formPart(value) : String(value))
  return form
}
