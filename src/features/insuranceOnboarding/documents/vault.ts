import { useRead } from '@/core/state/useRead'
import { UploadImageType } from '@/core/utils/documents'
import { readDate } from '@/core/utils/dates'
import { idNumberOf } from '@/features/profile/docVault/kinds'
import { type FileReference, filesOf } from '@/features/profile/docVault/state'
import { type DocumentSearch, genderOf, motorDocSearch, type Paper, pullEid } from './state'

/** The Emirates ID stored at the bank, with its fields. */
export function useVaultEmiratesId(fetch: boolean) {
  const listing = useRead(pullEid, undefined, { skip: !fetch })
  const held = listing.response?.latest?.find(({ docType }) => docType === UploadImageType.EIDA)
  const paper: Paper | undefined = held && {
    name_front: held.customerName,
    identity_number: idNumberOf(held),
    gender: genderOf(held.gender),
    nationality: held.nationality,
    birth_date: held.birthday,
    expiry_date: held.expiryDate,
  }
  return { references: held ? filesOf(held) : [], paper, loading: listing.loading }
}

/** The oldest stored front and back of a document for a quotation. */
function pickStoredSides(
  { status, currentDocs = [], historyDocs = [] }: DocumentSearch,
  kind: string,
  quoteId: string,
): FileReference[] {
  if (status !== 'SUCCESS') return []
  const stored = [...currentDocs, ...historyDocs].sort((one, other) =>
    readDate(one.createddateandtime).diff(readDate(other.createddateandtime)),
  )
  return ['Front', 'Back'].flatMap((side) => {
    const found = stored.find(({ partner }) => partner === `${kind}_${side.toUpperCase()}_${quoteId}`)
    return found
      ? [{ id: found.docIndex, name: `${kind === UploadImageType.DRIVING_LICENCE ? 'DL' : 'VR'}_${side}` }]
      : []
  })
}

export function useVaultMotorDocuments(kind: string, quoteId: string | undefined, fetch: boolean) {
  const { response, loading } = useRead(motorDocSearch, undefined, { skip: !fetch || !quoteId })
  return { references: response && quoteId ? pickStoredSides(response, kind, quoteId) : [], loading }
}
