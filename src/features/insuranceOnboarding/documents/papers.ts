import type { Rule } from '@/core/components/forms/rules'
import type { KeyIn } from '@/core/i18n/textKeys'
import { translate } from '@/core/i18n/texts'
import { UploadImageType } from '@/core/utils/documents'
import { RegEx } from '@/core/utils/validators'
import { CountyCode, EMIRATES, Gender } from '../shared/constants'
import { emiratesIdRules, filled, fits, nameRules, unlessGiven } from '../shared/fieldRules'
import { isDateExpired } from '../shared/formats'
import type { Code } from '../shared/state'
import { dlFile, dlOcr, eidFile, eidOcr, type Paper, type PaperKind, vrFile, vrOcr } from './state'
import './texts'

export type PaperField = {
  name: string
  /** The last part of its label's key. */
  label: KeyIn<'codes.insuranceOnboarding.documentation.fields'>
  rules?: Rule<string, Paper>[]
  /** These only check a correction. What was read from the document is accepted. */
  correctionRules?: Rule<string>[]
  isDate?: boolean
  /** It can be empty, and is only shown in the form. */
  isOptional?: boolean
  options?: readonly string[]
  isEmiratesId?: boolean
}

const isDubai = (emirate?: string) => emirate?.toLowerCase() === CountyCode.DUBAI

const notExpired: Rule<string> = (day) =>
  isDateExpired(day) && translate('codes.insuranceOnboarding.documentation.expired')

const trafficFileLength: Rule<string, Paper> = (number, { place_of_issue }) =>
  number.length !== (isDubai(place_of_issue) ? 8 : 10) && translate('validation.invalidTrafficFileNo')

export const chassisRule = fits(RegEx.UPPERCASE_ALPHA_NUMERIC_TEXT, 'validation.invalidChassis')

const EmiratesIdForm: PaperField[] = [
  { name: 'name_front', label: 'name' },
  { name: 'identity_number', label: 'number', rules: emiratesIdRules, isEmiratesId: true },
  { name: 'gender', label: 'gender', options: Object.values(Gender) },
  { name: 'nationality', label: 'nationality' },
  { name: 'birth_date', label: 'dob', isDate: true },
  { name: 'expiry_date', label: 'expiryDate', isDate: true, rules: [notExpired] },
]

const DrivingLicenceForm: PaperField[] = [
  { name: 'name', label: 'name', correctionRules: nameRules },
  { name: 'licence_number', label: 'licenceNo' },
  { name: 'place_of_issue', label: 'issuePlace', options: EMIRATES },
  {
    name: 'traffic_file_number',
    label: 'trafficFileNo',
    rules: [fits(RegEx.ALPHA_NUMERIC_ONLY, 'validation.invalidTrafficFileNo'), trafficFileLength],
  },
  { name: 'issue_date', label: 'issueDate', isDate: true },
  { name: 'expiry_date', label: 'expiryDate', isDate: true, rules: [notExpired] },
]

const VehicleRegistrationForm: PaperField[] = [
  { name: 'plateCode', label: 'plateCode' },
  { name: 'plate_number', label: 'plateNumber' },
  { name: 'plate_category', label: 'plateCategory', options: ['Private', 'Commercial'] },
  { name: 'engine_number', label: 'engineNumber' },
  { name: 'chassis_number', label: 'chassisNo', rules: [chassisRule] },
  { name: 'tc_number', label: 'tcNumber', isOptional: true },
  { name: 'number_of_pass', label: 'seatingCapacity', options: ['2', '3', '4', '5', '6', '7', '8', '9'] },
]

/** The three documents that are read, checked and corrected. The review shows the fields of the form. */
export const papers = {
  eidData: {
    section: 'codes.insuranceOnboarding.documentation.emiratesId' as const,
    type: UploadImageType.EIDA,
    ocr: eidOcr,
    file: eidFile,
    fields: EmiratesIdForm,
    titleOf: (paper: Paper) => paper.name_front,
  },
  dlData: {
    section: 'codes.insuranceOnboarding.documentation.drivingLicence' as const,
    type: UploadImageType.DRIVING_LICENCE,
    ocr: dlOcr,
    file: dlFile,
    fields: DrivingLicenceForm,
    titleOf: (paper: Paper) => paper.name,
  },
  vrData: {
    section: 'codes.insuranceOnboarding.documentation.vehicleRegistration' as const,
    type: UploadImageType.VEHICLE_REGISTRATION,
    ocr: vrOcr,
    file: vrFile,
    fields: VehicleRegistrationForm,
    titleOf: ({ plateCode = '', plate_number = '' }: Paper) => `${plateCode} ${plate_number}`,
  },
}

/** With `places`, the place of registration must be one of them. */
export const fieldsOf = (kind: PaperKind, places?: Code[] | null): PaperField[] =>
  kind === 'vrData' && places
    ? [
        ...VehicleRegistrationForm,
        { name: 'place_of_issue', label: 'placeOfReg', options: places.map(({ description }) => description) },
      ]
    : papers[kind].fields

export const rulesOf = ({ isOptional, rules = [], correctionRules = [] }: PaperField, read?: string) => [
  ...(isOptional ? [] : [filled]),
  ...rules,
  ...unlessGiven(read, correctionRules),
]

export const problemOf = (field: PaperField, paper: Paper) =>
  rulesOf(field, paper[field.name])
    .map((rule) => rule(paper[field.name] ?? '', paper))
    .find(Boolean) || undefined

/** Maps the place that was read to the insurer's list. Plates from Dubai only have the category "Private". */
export function settleRegistration(paper: Paper, places?: Code[] | null, registeredIn?: string): Paper {
  const place = places?.find(({ description }) => description.toLowerCase() === paper.place_of_issue?.toLowerCase())
  return {
    ...paper,
    ...(places && { place_of_issue: place?.description, place_of_issue_code: place?.id }),
    ...(isDubai(registeredIn ?? place?.description) && { plate_category: 'Private' }),
  }
}
