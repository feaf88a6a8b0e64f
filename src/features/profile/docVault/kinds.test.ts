import { missingKinds } from './kinds'
import { filesOf, type VaultListing } from './state'

test.each<[VaultListing, string[]]>([
  [{}, ['EIDA', 'VISA', 'PASSPORT']],
  [{ isGcc: true, latest: [{ docType: 'EIDA' }] }, ['PASSPORT']],
  [{ latest: [{ docType: 'PASSPORT' }, { docType: 'EIDA' }] }, ['VISA']],
])('in %j the documents %j are missing', (listing, missing) => expect(missingKinds(listing)).toEqual(missing))

test('a document’s files keep their own names when a side is missing', () => {
  expect(filesOf({ docType: 'EIDA', docName: 'front.png&back.png', docIdBack: '2' })).toEqual([
    { id: '2', name: 'back.png' },
  ])
})
