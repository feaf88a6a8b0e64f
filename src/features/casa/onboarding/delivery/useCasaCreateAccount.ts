import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CASA_ONBOARDING_BOOKING_APPOINTMENT } from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { EmploymentTypeValues } from '@/features/applicant/employment/employmentTypes'
import { contactInfoSelector } from '../contact/state'
import { type AccountCreated, type Address, customerMoreInfoSelector, setAccountCreatedInfo } from '../customerRecord'
import { getActualValue } from '../employment/employmentRules'
import { employmentInfoSelector } from '../employment/state'
import { fullNameOf } from '../identity/casaOcrUtils'
import { createAccount } from '../state'
import { type Step, resumeLater } from '../useStep'
import { getCreateAccountDataDto } from './createAccountBody'
import { getAdjustVelmoraEventCode, getSalariedAmountEvent, logAllOpenAccountOzaEvents } from './openingEvents'

type Delivery = Required<Address> & { nameOnDebitCard: string; emailIndemnity: boolean; udaFlag: boolean }

/** Opens the account, then closes the steps before it. */
export function useCasaCreateAccount(step: Step, onRefused: () => void) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const record = useAppSelector(customerMoreInfoSelector)
  const { receiveOffers } = useAppSelector(contactInfoSelector)
  const { isGoldEligible, businessType, salary } = useAppSelector(employmentInfoSelector)
  const { deviceId = '' } = useAppSelector((state) => state.device.info)

  const report = ({ isHighRisk }: AccountCreated) => {
    const { productType, accountType } = record.selectedProductDetails
    const amount = businessType === EmploymentTypeValues.SALARIED ? getActualValue(salary) : 0
    step.logAnalyticEvents({
      adjustVelmoraEventName: getAdjustVelmoraEventCode(isGoldEligible, productType, accountType, amount),
      adjustEventName: amount ? getSalariedAmountEvent(amount) : undefined,
      gaEventName: 'CASA_Comm_Delivery_AccountCreated',
    })
    logAllOpenAccountOzaEvents(
      record.selectedProductCode,
      '',
      record.eidDetails.nationality_code ?? '',
      step.logAnalyticEvents,
      isHighRisk,
    )
  }

  const { send, waiting } = useOrder(createAccount, {
    onSuccess: (account) => {
      dispatch(setAccountCreatedInfo(account))
      report(account)
      finishJourney(ROUTE_CASA_ONBOARDING_BOOKING_APPOINTMENT)
    },
    onError: (failure) => {
      onRefused()
      step.fail(failure)
    },
    lost: resumeLater(t),
  })

  const create = (delivery: Delivery) =>
    send(
      getCreateAccountDataDto({
        ...delivery,
        ...record.branch,
        debitCardName: delivery.nameOnDebitCard.trim(),
        nameOnPassport: fullNameOf(record.passportDetails) || fullNameOf(record.eidDetails),
        address: delivery.communicationAddress.trim(),
        landmark: delivery.communicationArea.description ?? '',
        emirate: delivery.communicationEmirate,
        country: 'AE',
        deviceId,
        receiveOffers,
      }),
    )
  return { create, waiting }
}
