/*
 * Builds a real multipart body with one text and two files under one name, then checks what
 * readBody makes of it.
 */
import { readBody } from './fields'

test('a multipart form is parsed into texts and files, and refused without its boundary', async () => {
  const form = new FormData()
  form.append('documentType', 'EID')
  for (const side of ['front', 'back']) form.append('pictures', new Blob([side], { type: 'image/jpeg' }), `${side}.jpg`)
  const sent = new Response(form)
  const type = sent.headers.get('content-type')!
  const bytes = Buffer.from(await sent.arrayBuffer())

  const body = await readBody(bytes, type)
  expect(body.text('documentType')).toBe('EID')
  expect(body.file('pictures').name).toBe('front.jpg')
  expect(body.uploads().map((one) => one.bytes.toString())).toEqual(['front', 'back'])
  // The parser needs the boundary parameter of the header to split the bytes, so the bare type is
  // refused.
  await expect(readBody(bytes, 'multipart/form-data')).rejects.toMatchObject({ errorCode: 'INVALID_REQUEST' })
})
