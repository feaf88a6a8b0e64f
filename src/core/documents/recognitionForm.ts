import type { LocalFile } from '@/core/files/fileTypes'
import { type Multipart, multipart } from '@/core/files/multipart'

/** The request body for the bank's document recognition. */
export const recognitionForm = (
  documentType: string | undefined,
  front?: LocalFile,
  back?: LocalFile,
  further?: Multipart['multipartFields'],
) =>
  multipart({
    documentType,
    referenceNumber: 0,
    channel: 'mobile',
    typeOfRequest: 'get OCR',
    authority: 'AE',
    convertPdfToJpg: false,
    idDocFirst: front,
    idDocFirstDesc: front && 'Front',
    idDocSecond: back,
    idDocSecondDesc: back && 'Back',
    ...further,
  })
