import type { LocalFile } from '@/core/files/fileTypes'
import type { Multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { answered, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { formatEidNo } from '@/core/utils/texts'
import {
  fetchDocumentFiles,
  type FileReference,
  searchDocVault,
  type VaultListing,
} from '@/features/profile/docVault/state'
import { Gender } from '../shared/constants'

const submitValues: Record<string, string | undefined> = {
  EIDA: 'Identity Card',
  DRIVING_LICENCE: 'Driving Licence',
  VEHICLE_REGISTRATION: 'Vehicle Registration',
  PET_IMAGE: 'Pet Image',
  VACCINATION_CARD: 'Pet Vaccine Card',
  POLICE_REPORT: 'Police Report',
  CAR_IMAGES: 'Car Images',
}

/** The bank's name for a document type when it reads a photo. */
export const getOCRDocumentKey = (code: string) =>
  submitValues[code] ? { code, submitValue: submitValues[code] } : undefined

export type PaperKind = 'eidData' | 'dlData' | 'vrData'
/** The fields of a document, as read or as corrected. */
export type Paper = Record<string, string | undefined>
export type Sides = { frontDocument?: LocalFile; backDocument?: LocalFile }
/** `photos` identifies the photos from which the fields were read. */
export type ReadPaper = { paper: Paper; sides: Sides; photos: string }
export type DocumentsData = Partial<Record<PaperKind, Paper>> & {
  invoice?: { engineNumber: string; chassisNo: string }
}

export type RegistrationReading = {
  chassis_number?: string
  eng_number?: string
  traffic_plate_number?: { plate_code?: string; plate_number?: string }
  number_of_pass?: string | number
  plate_category?: string
  place_of_issue?: string
}
export type StoredDocument = { partner: string; docIndex: string; createddateandtime: string }
export type DocumentSearch = { status: string; currentDocs?: StoredDocument[]; historyDocs?: StoredDocument[] }

type Recognised<Reading> = { data?: { data?: Reading } }

export const genderOf = (read?: string): string | undefined => read && (/^m/i.test(read) ? Gender.MALE : Gender.FEMALE)

export const eidOcr = defineRead<Multipart, Paper>('OCR', (form) => post(Endpoints.UPLOAD_DOCUMENT_FOR_OCR, form), {
  response: ({ data }: Recognised<Paper>) => {
    const { name_front, identity_number = '', gender, nationality, birth_date, expiry_date } = data?.data ?? {}
    return {
      name_front,
      identity_number: formatEidNo(identity_number),
      gender: genderOf(gender),
      nationality,
      birth_date,
      expiry_date,
    }
  },
})

export const dlOcr = defineRead<Multipart, Paper>('DL_OCR', (form) => post(Endpoints.MOTOR_DOCUMENT_OCR, form), {
  response: ({ data }: Recognised<Paper>) => {
    const { first_name = '', last_name = '', ...read } = data?.data ?? {}
    return { ...read, name: `${first_name} ${last_name}`.trim() }
  },
})

export const vrOcr = defineRead<Multipart, Paper>('VR_OCR', (form) => post(Endpoints.MOTOR_DOCUMENT_OCR, form), {
  response: ({ data }: Recognised<RegistrationReading>) => {
    const { traffic_plate_number: plate, eng_number, number_of_pass, ...read } = data?.data ?? {}
    return {
      ...read,
      plateCode: plate?.plate_code,
      plate_number: plate?.plate_number,
      engine_number: eng_number,
      number_of_pass: number_of_pass?.toString(),
    }
  },
})

export const pullEid = defineRead<void, VaultListing>('PULL_EID', () => searchDocVault())
export const motorDocSearch = defineRead<void, DocumentSearch>(
  'MOTOR_DOC_SEARCH',
  () => get(Endpoints.MOTOR_DOC_SEARCH),
  {
    whole: true,
  },
)

type VaultFiles = { fileFront: LocalFile; fileBack: LocalFile }

/** Both sides of a stored document, as files that can be shown and sent on. */
async function pullFiles(references: FileReference[]) {
  const files = await fetchDocumentFiles(references)
  if (files.length < 2) throw new Error('not found')
  const { keepFile } = await import('@/core/files/files')
  const [fileFront, fileBack] = await Promise.all(
    files.map(({ name, type, value }) => keepFile({ name: name.trim(), fileType: type, data: value })),
  )
  return answered({ fileFront, fileBack })
}

export const eidFile = defineRead<FileReference[], VaultFiles>('PULL_EID_FILE', pullFiles, { lasts: true })
export const dlFile = defineRead<FileReference[], VaultFiles>('PULL_DL', pullFiles, { lasts: true })
export const vrFile = defineRead<FileReference[], VaultFiles>('PULL_VR', pullFiles, { lasts: true })

export const setDocumentsData = defineAction<DocumentsData>('SET_DOCUMENTS_DATA')
