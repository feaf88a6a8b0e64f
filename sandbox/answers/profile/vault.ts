import { Endpoints } from '../../../src/core/network/endpoints'
import type {
  DocumentKind,
  OcrRecord,
  PastUpload,
  VaultDocument,
  VaultListing,
} from '../../../src/features/profile/docVault/state'
import { answers, assumed, type CustomerRequest, customers, file, type File, refuse, remember } from '../../answering'
import type { Customer } from '../../bank/model'
import { DAY, emiratesIdOf, randomFrom } from '../../bank/numbers'
import { documentShown, readingOf, type ShownDocument } from '../../bank/specimens'
import { dayOf } from '../../bank/statement'
import { toPng } from '../../media/drawings'
import { pdf } from '../../media/pdf'
import { renewId } from '../identity/records'

/** The identity documents that the bank stores, of its customers and their joint account holders. */

type Holder = ShownDocument['holder']
type Scan = { name: string; type: string; content: () => Buffer }
type Vault = { holder: Holder; latest: VaultDocument[]; history: PastUpload[]; deceased?: boolean }

const GULF_STATES = ['AE', 'SA', 'KW', 'QA', 'BH', 'OM']
const kindsByName: Record<string, DocumentKind> = {
  'Identity Card': 'EIDA',
  'Residence Visa': 'VISA',
  Passport: 'PASSPORT',
}

/** The customer's own vault has the id ''. */
const vaults = remember(
  ({ facts }: Customer) => new Map<string, Vault>([['', { holder: facts, latest: [], history: [] }]]),
)
const scans = remember((_customer: Customer): Scan[] => [])
/** Documents that were read but not confirmed yet, by the id of the reading. */
const readings = remember(
  (_customer: Customer) => new Map<string, { vault: Vault; kind: DocumentKind; shown: ShownDocument; files: Scan[] }>(),
)

export const vaultOf = (customer: Customer, id = '') =>
  vaults(customer).get(id) ?? refuse('INVALID_REQUEST', 'This is none of your joint holders.')

/** Stores a picture from another service, and returns the id for downloading it. */
export const keepScan = (customer: Customer, { name, type, bytes }: { name: string; type: string; bytes: Buffer }) =>
  String(scans(customer).push({ name, type, content: () => bytes }))

export const scanOf = (customer: Customer, id?: string): Scan | undefined => scans(customer)[Number(id) - 1]

const bar = (x: number, y: number, width: number) =>
  `<rect x="${x}" y="${y}" width="${width}" height="16" rx="8" fill="#9FB1BC"/>`
const front = `<rect x="36" y="120" width="150" height="190" rx="12" fill="#C9D6DD"/><circle cx="111" cy="192" r="40" fill="#7D93A0"/><path d="M51 310a60 64 0 0 1 120 0z" fill="#7D93A0"/>${bar(220, 136, 300)}${bar(220, 186, 220)}${bar(220, 236, 260)}${bar(220, 286, 150)}`
const back = `<rect x="36" y="110" width="84" height="64" rx="10" fill="#D8BC74"/>${bar(150, 134, 240)}${bar(36, 250, 568)}${bar(36, 290, 568)}${bar(36, 330, 420)}`

const picture = (name: string, side: string): Scan => ({
  name: `${name}.png`,
  type: 'image/png',
  content: () =>
    Buffer.from(
      toPng(
        `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="400" viewBox="0 0 640 400"><rect width="640" height="400" rx="28" fill="#E8EFF2"/><path d="M0 28a28 28 0 0 1 28-28h584a28 28 0 0 1 28 28v48H0z" fill="#47687A"/>${side}</svg>`,
      ),
    ),
})

const specimenScans = (kind: DocumentKind, { name, passport }: Holder): Scan[] =>
  ({
    EIDA: [picture('Emirates ID front', front), picture('Emirates ID back', back)],
    VISA: [picture('Residence visa', front)],
    PASSPORT: [{ name: 'Passport.pdf', type: 'application/pdf', content: () => pdf('Passport', [name, passport]) }],
  })[kind]

/** Makes a document the latest of its kind, and moves the previous one to the history. */
function keep(
  customer: Customer,
  vault: Vault,
  docType: DocumentKind,
  shown: ShownDocument,
  files: Scan[],
  at: number,
) {
  const read = readingOf(shown)
  const [docIdFront, docIdBack] = files.map((scan) => String(scans(customer).push(scan)))
  const document: VaultDocument = {
    docType,
    docName: files.map(({ name }) => name.replaceAll('&', ' ')).join('&'),
    docIdFront,
    docIdBack,
    docNumber: { EIDA: read.identity_number, VISA: read.visa_number, PASSPORT: read.passport_number }[docType],
    eidNumber: docType === 'VISA' ? read.identity_number : undefined,
    customerName: read.name_front,
    birthday: read.birth_date,
    gender: read.gender,
    nationality: read.nationality,
    nationalityCode: shown.holder.nationality,
    countryCode: read.nationality_code,
    passportNumber: read.passport_number,
    profession: read.profession,
    issueDate: read.issue_date,
    expiryDate: read.expiry_date,
  }
  vault.latest = vault.latest.some((one) => one.docType === docType)
    ? vault.latest.map((one) => (one.docType === docType ? document : one))
    : [...vault.latest, document]
  vault.history.unshift({ docType, docName: files[0]?.name, uploadedOn: dayOf(at), expiryDate: read.expiry_date })
}

function giveDocument(customer: Customer, vault: Vault, kind: DocumentKind, ends: number) {
  const issued = ends - 3 * 365 * DAY
  const shown = { holder: vault.holder, age: 0, isExpired: false, issued: dayOf(issued), expires: dayOf(ends) }
  keep(customer, vault, kind, shown, specimenScans(kind, vault.holder), issued + 10 * DAY)
}

/** Days until the Emirates ID expires, for customers with a reminder on the home. */
const daysLeft: Record<string, number> = { victoria: 21, samir: -5, yousef: 14, miraloan: -10 }

customers.each((customer, bank) => {
  const vault = vaultOf(customer)
  const inDays = (days: number) => bank.clock() + days * DAY
  giveDocument(customer, vault, 'EIDA', inDays(daysLeft[customer.access.userName] ?? 500))
  if (!GULF_STATES.includes(vault.holder.nationality)) giveDocument(customer, vault, 'VISA', inDays(500))
  giveDocument(customer, vault, 'PASSPORT', inDays(900))
})

customers.add(
  { userName: 'jumana', name: 'Jumana Nabil Saad', note: 'Has a joint holder, and no passport in the vault.' },
  (customer, bank) => {
    const own = vaultOf(customer)
    own.latest = own.latest.filter(({ docType }) => docType !== 'PASSPORT')
    own.history = own.history.filter(({ docType }) => docType !== 'PASSPORT')
    const emiratesId = emiratesIdOf(1984, randomFrom('joint holder'))
    const holder: Holder = { ...own.holder, name: 'Karim Fouad Saad', gender: 'M', born: '1984-03-09', emiratesId }
    const joint: Vault = { holder, latest: [], history: [] }
    vaults(customer).set('7', joint)
    giveDocument(customer, joint, 'EIDA', bank.clock() + 200 * DAY)
  },
)

function listing(customer: Customer, id = ''): VaultListing {
  const { holder, latest, ...papers } = vaultOf(customer, id)
  const others = [...vaults(customer)].filter(([key]) => key && !id)
  return {
    ...papers,
    latest: latest.map(({ docName, docIdFront, docIdBack, ...read }) => ({
      ...read,
      ...assumed({ docName, docIdFront, docIdBack }),
    })),
    isGcc: GULF_STATES.includes(holder.nationality),
    jointCustomerDetails: others.map(([key, vault]) => ({ id: key, customerName: vault.holder.name })),
  }
}

function download({ customer, params }: CustomerRequest<'documentId'>): File {
  const scan = scans(customer)[Number(params.documentId) - 1] ?? refuse('INVALID_REQUEST', 'There is no such document.')
  return file(scan.content(), scan.type)
}

const reject = (code: string, errorDetails: string) => refuse(code, errorDetails, { errorDetails })

function recognize(request: CustomerRequest<never>, id = ''): { data: OcrRecord } {
  const { customer, body } = request
  const vault = vaultOf(customer, id)
  const kind = kindsByName[body.text('documentType')] ?? refuse('INVALID_REQUEST', 'This is no identity document.')
  const found = documentShown(request)
  if (found.isExpired) reject('E_INVALID_OCR_EID_EXPIRED', 'This document has expired.')
  if (found.holder.emiratesId !== customer.facts.emiratesId)
    reject('INVALID_REQUEST', 'This is somebody else’s document.')
  const shown = { ...found, holder: vault.holder }
  const readingId = String(readings(customer).size + 1)
  const files = body.uploads().map(({ name, type, bytes }) => ({ name, type, content: () => Buffer.from(bytes) }))
  readings(customer).set(readingId, { vault, kind, shown, files })
  return { data: { ...readingOf(shown), readingId, sponsor_name: null } }
}

function save({ bank, customer, body }: CustomerRequest<never>, id = '') {
  body.only('ocrDocument', 'editedDocument')
  const read = body.record('ocrDocument')
  if (!('sponsor_name' in read.all)) refuse('INVALID_REQUEST', 'The reading did not come back whole.')
  const reading = readings(customer).get(read.text('readingId'))
  if (reading?.vault !== vaultOf(customer, id)) return refuse('INVALID_REQUEST', 'This document was not read.')
  keep(customer, reading.vault, reading.kind, reading.shown, reading.files, bank.clock())
  if (!id && reading.kind === 'EIDA') renewId(bank, customer)
}

const { SEARCH_DOC_VAULT, UPLOAD_DOCUMENT_FOR_OCR, SAVE_DOCUMENT } = Endpoints
type Reading = ReturnType<typeof recognize>

answers.on('GET', Endpoints.SEARCH_DOC_VAULT, [], ({ customer }): VaultListing => listing(customer))
answers.on(
  'GET',
  `${SEARCH_DOC_VAULT}/holderId`,
  ['holderId'],
  ({ customer, params }): VaultListing => listing(customer, params.holderId),
)
answers.on('GET', Endpoints.DOWNLOAD_DOCUMENT, ['documentId'], (request): File => download(request))
answers.on(
  'GET',
  Endpoints.DOWNLOAD_JOINT_HOLDER_DOCUMENT,
  ['documentId', 'jointHolderId'],
  (request): File => download(request),
)
answers.on('POST', Endpoints.UPLOAD_DOCUMENT_FOR_OCR, [], (request): Reading => recognize(request))
answers.on(
  'POST',
  `${UPLOAD_DOCUMENT_FOR_OCR}/holderId`,
  ['holderId'],
  (request): Reading => recognize(request, request.params.holderId),
)
answers.on('POST', Endpoints.SAVE_DOCUMENT, [], (request): void => save(request))
answers.on('POST', `${SAVE_DOCUMENT}/holderId`, ['holderId'], (request): void => save(request, request.params.holderId))
