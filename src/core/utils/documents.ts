/** How many sides of a document are captured. */
export const UploadIdType = { DOUBLE_SIDED: 'DOUBLE_SIDED', SINGLE: 'SINGLE' } as const

/** The type of a picture, as the bank's services name it. Some call the Emirates ID "EIDA", others "EID". */
export const UploadImageType = {
  EIDA: 'EIDA',
  EID: 'EID',
  VISA: 'VISA',
  PASSPORT: 'PASSPORT',
  DRIVING_LICENCE: 'DRIVING_LICENCE',
  VEHICLE_REGISTRATION: 'VEHICLE_REGISTRATION',
  PET_IMAGE: 'PET_IMAGE',
  PET_VACCINE: 'VACCINATION_CARD',
  POLICE_REPORT: 'POLICE_REPORT',
  CAR_IMAGES: 'CAR_IMAGES',
  CAR_IMAGE: 'CAR_IMAGE',
} as const

/** Whose documents the vault shows. */
export const DocVaultTabs = { PRIMARY: 'PRIMARY', JOINT: 'JOINT' } as const
