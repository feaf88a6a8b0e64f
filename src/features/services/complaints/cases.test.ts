import { mapServiceCodes } from '../serviceRequests/services'
import { canBeEscalated, subCasesOf } from './state'
import '../help/texts'

const codes = ['LIABILITY_LETTER_OTHER', 'SOMETHING_NEW']

test.each([
  ['codes', { subCaseTypeCodes: codes }],
  [
    'records',
    {
      crmSubCaseTypes: codes.map((subCaseTypeCode) => ({ subCaseTypeCode, caseTypeCode: 'LETTERS', description: '' })),
    },
  ],
])('services are offered when their sub-types come as %s', (_form, subTypes) => {
  const type = { caseTypeCode: 'LETTERS', ...subTypes }
  expect(subCasesOf(type)).toMatchObject(codes.map((subCaseTypeCode) => ({ caseTypeCode: 'LETTERS', subCaseTypeCode })))
  expect(mapServiceCodes([type])).toMatchObject([
    { crmSubCaseTypes: [{ caseTypeCode: 'LETTERS', subCaseTypeCode: codes[0], description: 'Liability letter' }] },
  ])
})

test.each([
  [{ status: 'OPEN' }, true],
  [{}, true],
  [{ status: 'DECLINED', canEscalate: false }, false],
  [{ status: 'ESCALATED' }, false],
])('a complaint with %j can be escalated: %s', (complaint, expected) =>
  expect(canBeEscalated({ referenceNo: 'CP1', ...complaint })).toBe(expected),
)
