import { readPosition } from '@/core/maps/position'
import { CUSTOMER } from '@/core/navigation/answers'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_KYC_REQUIRED_SCREEN,
  ROUTE_LOANS_ACCOUNT_DETAIL_CAPTURE,
  ROUTE_LOANS_ADDRESS_CAPTURE,
  ROUTE_LOANS_CONFIGURE_OFFER,
  ROUTE_LOANS_EID_UPLOAD,
  ROUTE_LOANS_EMIRATI_EMPLOYMENT_CAPTURE,
  ROUTE_LOANS_EMPLOYMENT_SITUATION,
  ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE,
  ROUTE_LOANS_LOCATION_PERMISSION_REJECTION,
  ROUTE_LOANS_PERSONAL_DETAIL,
  ROUTE_LOANS_REFERENCE_DETAIL,
} from '@/core/navigation/routeNames'
import type { Target } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { askPermission } from '@/core/permissions/permissions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLazyRead } from '@/core/state/useOrder'
import { useReading } from '../newToBank/eidReading'
import { reject, useIsNewcomer } from '../shared/journey'
import { SEGMENT_TYPE } from '../shared/loansEnums'
import { useLoanTranslation } from '../shared/useLoanTranslation'
import { type Company, type CustomerDetail, fetchCustomerDetail, getCustomerLocation } from './state'

type Applicant = CustomerDetail & { isNewcomer?: boolean }

/** The bank's details of the applicant. For a new one, the segment follows from the nationality on the Emirates ID. */
export function useCustomerDetail(): Applicant {
  const isNewcomer = useIsNewcomer()
  const { onBoarding } = useAppSelector((state) => state.loans.personalLoanJourney)
  const { nationality } = useReading() ?? {}
  const segment = isNewcomer && nationality && (nationality === 'AE' ? SEGMENT_TYPE.EMIRATI : SEGMENT_TYPE.EXPAT)
  return { ...onBoarding.getCustomerDetail.response, isNewcomer, ...(segment && { segment }) }
}

/** Whom the input belongs to. A new applicant may have scanned another person's Emirates ID before. */
export function useApplicant() {
  const isNewcomer = useIsNewcomer()
  const card = useReading()
  return isNewcomer ? card?.emiratesId : CUSTOMER
}

export function stepAfterPersonalDetail({ segment, isNewcomer }: Applicant) {
  if (segment === SEGMENT_TYPE.EMIRATI) return linkTo(ROUTE_LOANS_EMIRATI_EMPLOYMENT_CAPTURE)
  return linkTo(isNewcomer ? ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE : ROUTE_LOANS_EMPLOYMENT_SITUATION)
}

export function stepAfterEmployment(detail: Applicant, employer?: Company | null) {
  const { ibanRequired = true, isNewcomer } = detail
  if (!ibanRequired) return stepAfterAccount(detail)
  return isNewcomer ? linkTo(ROUTE_LOANS_ADDRESS_CAPTURE, { ...employer }) : linkTo(ROUTE_LOANS_ACCOUNT_DETAIL_CAPTURE)
}

export const stepAfterAccount = ({ existingLoanCustomer }: CustomerDetail) =>
  linkTo(existingLoanCustomer ? ROUTE_LOANS_CONFIGURE_OFFER : ROUTE_LOANS_REFERENCE_DETAIL)

export const openStep = ({ route, params }: Target) => navigate(route, params)

/** For the consent button: fetches the customer's details, then opens the first step that they require. */
export function useVerifyCustomerJourney() {
  const lt = useLoanTranslation()
  const isNewcomer = useIsNewcomer()
  const locating = useLazyRead(getCustomerLocation)

  async function isInTheCountry() {
    const isAllowed = await askPermission('location', { quietly: true })
    const coords = isAllowed && (await readPosition().catch(() => undefined))
    if (!coords)
      return finishJourney(ROUTE_LOANS_LOCATION_PERMISSION_REJECTION, {
        heading: lt('location.heading'),
        p1: lt('location.needed'),
      })
    const place = await locating.send({ coords })
    const isAbroad = place.ok && place.response.insideUae === false
    if (isAbroad) reject({ heading: lt('common.apologies'), p1: lt('location.abroad') })
    return place.ok && !isAbroad
  }

  const { send, waiting } = useLazyRead(fetchCustomerDetail, {
    onSuccess: async ({ kycRequired, locationRequired }) => {
      if (kycRequired) return finishJourney(ROUTE_KYC_REQUIRED_SCREEN)
      if (locationRequired && !(await isInTheCountry())) return
      navigate(isNewcomer ? ROUTE_LOANS_EID_UPLOAD : ROUTE_LOANS_PERSONAL_DETAIL)
    },
  })
  return { verify: send, loading: waiting }
}
