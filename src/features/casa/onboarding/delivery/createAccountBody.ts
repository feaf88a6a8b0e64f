import { RegEx } from '@/core/utils/validators'
import { DELIVERY_ADDRESS_TYPES } from '../../shared/casaConstants'

type Values = Record<
  | 'debitCardName'
  | 'nameOnPassport'
  | 'sourceBranch'
  | 'sourceBranchId'
  | 'address'
  | 'landmark'
  | 'emirate'
  | 'country'
  | 'permanentAddress'
  | 'permanentAddressLandmark'
  | 'permanentAddressCity'
  | 'permanentAddressCountry'
  | 'deliveryAddressType'
  | 'deviceId',
  string
> &
  Record<'receiveOffers' | 'emailIndemnity' | 'udaFlag', boolean>

/** The bank only accepts Latin letters. */
export const landmarkText = (description = '') => description.replace(new RegExp(RegEx.ARABIC_CHARS, 'g'), '').trim()

export function getCreateAccountDataDto(values: Values) {
  const { debitCardName, nameOnPassport, sourceBranchId, sourceBranch, deliveryAddressType, deviceId, udaFlag } = values
  const area = landmarkText(values.landmark)
  const inUae = { emirate: values.emirate, fullAddress: values.address }
  return {
    debitCardName,
    nameOnPassport,
    sourceBranchId,
    sourceBranch,
    addressDetailsDto: [
      { addressType: DELIVERY_ADDRESS_TYPES.HOME, ...inUae, areaStreetLandmark: area, country: values.country },
      { addressType: DELIVERY_ADDRESS_TYPES.EMPLOYER, ...inUae },
      {
        addressType: DELIVERY_ADDRESS_TYPES.PERMANENT,
        emirate: values.permanentAddressCity,
        fullAddress: values.permanentAddress,
        areaStreetLandmark: values.permanentAddressLandmark,
        country: values.permanentAddressCountry,
      },
    ],
    deliveryAddressType,
    industriesApplicable: [],
    area,
    deviceId,
    doNotCall: !values.receiveOffers,
    channelIndemnity: values.emailIndemnity,
    udaFlag,
  }
}

export type CreateAccountBody = ReturnType<typeof getCreateAccountDataDto>
