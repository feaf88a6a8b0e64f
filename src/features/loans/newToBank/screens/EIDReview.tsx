import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import {
  ROUTE_LOANS_EID_EDIT,
  ROUTE_LOANS_PERSONAL_DETAIL,
  ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { getCountryName } from '@/core/utils/countries'
import { getFormattedDate } from '@/core/utils/dates'
import { formatEidNo } from '@/core/utils/texts'
import { fetchCustomerDetail } from '../../application/state'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { useCapture, useLoanJourney } from '../../shared/journey'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { useReading } from '../eidReading'
import { confirmOCR } from '../state'

export default function EIDReview({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const { uuid } = useLoanJourney()
  const reading = useReading()
  // Fetched after the ID is confirmed, because the next steps depend on the nationality.
  const fetching = useLazyRead(fetchCustomerDetail, {
    onSuccess: () => navigation.navigate(ROUTE_LOANS_PERSONAL_DETAIL),
  })
  const { send, waiting } = useCapture(confirmOCR, ({ savedUnder }) =>
    savedUnder
      ? navigation.navigate(ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED, { maskedMobileNumber: savedUnder })
      : fetching.send({ uuid }),
  )
  if (!reading) return null
  const otherData = [
    { label: lt('ocr.idNumber'), value: reading.emiratesId && formatEidNo(reading.emiratesId) },
    { label: lt('ocr.nationality'), value: getCountryName(reading.nationality) },
    { label: lt('ocr.dateOfBirth'), value: getFormattedDate(reading.dateOfBirth) },
    { label: lt('ocr.expiryDate'), value: getFormattedDate(reading.expiryDate) },
  ]
  const isWhole = Object.values(reading).every(Boolean)
  const edit = () => navigation.navigate(ROUTE_LOANS_EID_EDIT)
  return (
    <ContainerWithCustomHeader
      screenName="OCR_UPLOAD"
      title={lt('ocr.screenTitle')}
      progress={0.22}
      heading={lt('ocr.reviewTitle')}
      intro={isWhole ? undefined : lt('ocr.incomplete')}
      action={
        isWhole
          ? { label: lt('actions.confirm'), onPress: () => send(reading), loading: waiting || fetching.waiting }
          : { label: lt('ocr.complete'), onPress: edit }
      }
    >
      <OcrDataReviewCard
        hidePictureSlot
        name={reading.name ?? ''}
        gender={lt(`ocr.genders.${reading.gender}`, { defaultValue: '' })}
        otherData={otherData.filter(({ value }) => value)}
        onEdit={edit}
      />
    </ContainerWithCustomHeader>
  )
}
