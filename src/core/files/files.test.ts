import { toBase64 } from '@/core/crypto/bytes'
import { downloadDocument, getBase64FromFormData, shareDocument } from './files'
import { extensionOf, safeFileName } from './fileTypes'
import { save, share } from './handOver'
import { readAsBase64 } from './storage'

jest.mock('./handOver', () => ({ save: jest.fn(), share: jest.fn() }))
jest.mock('./storage', () => ({ readAsBase64: jest.fn() }))

test.each([
  ['../../shared_prefs/tokens', 'pdf', 'shared_prefs_tokens.pdf'],
  ['..\\a%2F..\0b', 'PDF', 'a_2F_b.pdf'],
  ['..', 'application/pdf; charset=binary', 'document.pdf'],
  ['Passport.JPEG', 'image/jpeg', 'Passport.jpeg'],
  ['كشف حساب', '.pdf', 'كشف حساب.pdf'],
  ['letter', 'pdf/../../', 'letter.bin'],
  ['x'.repeat(400), 'png', `${'x'.repeat(80)}.png`],
])('the name %j of the type %j can’t set a path', (name, type, expected) => {
  expect(safeFileName(name, extensionOf(type))).toBe(expected)
})

test.each([
  'JVBERg==',
  'JVBE\r\nRg==',
  'data:application/pdf;base64,JVBERg==',
  new Uint8Array([37, 80, 68, 70]).buffer,
])('a document is read from %j', async (data) => {
  await shareDocument({ data, name: 'Letter', fileType: 'pdf' })
  expect(jest.mocked(share).mock.lastCall?.[0]).toEqual({
    bytes: new Uint8Array([37, 80, 68, 70]),
    name: 'Letter.pdf',
    type: 'application/pdf',
  })
})

test('a saved document has the date in its name, and neither an empty one nor a web page is saved', async () => {
  const letter = { name: 'Letter', fileType: 'pdf' }
  await downloadDocument({ ...letter, data: 'JVBERg==' })
  await expect(downloadDocument({ ...letter, data: '' })).rejects.toThrow()
  await expect(downloadDocument({ ...letter, data: btoa('\n<!DOCTYPE html><html>') })).rejects.toThrow()
  expect(jest.mocked(save).mock.calls.map(([{ name }]) => name)).toEqual([
    expect.stringMatching(/^Letter_\d\d-\d\d-\d\d\.pdf$/),
  ])
})

test('a large photo is converted to Base64, and a missing or empty one to undefined', async () => {
  const photo = new Uint8Array(2_000_000).map((_, at) => at)
  expect(toBase64(photo)).toBe(Buffer.from(photo).toString('base64'))
  jest.mocked(readAsBase64).mockResolvedValueOnce('').mockRejectedValueOnce(new Error('gone'))
  expect(await getBase64FromFormData({ uri: 'file:///a.jpg' })).toBeUndefined()
  expect(await getBase64FromFormData({ uri: 'file:///b.jpg' })).toBeUndefined()
})
