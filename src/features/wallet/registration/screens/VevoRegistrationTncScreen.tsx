import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { currentLanguage } from '@/core/i18n/texts'
import { ROUTE_VEVO_REGISTRATION_KYC_UPDATE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useLazyRead, useOrder } from '@/core/state/useOrder'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { digitsOfContact } from '@/features/transfers/mobile/numbers'
import { useVevoRegistrationErrorNavigation } from '../../errors/errorNavigation'
import { resetInitError } from '../../sdk/init'
import { createVevoWalletAccount } from '../../sdk/requests'
import type { RegistrationRequest } from '../../sdk/types'
import { COUNTRY_CODE } from '../../sdk/vevoEnums'
import {
  checkRegistrationCode,
  type CustomerData,
  getCustomerData,
  type Registration,
  vevoRegistrationVerifyOtp,
} from '../../shared/channel'
import { useLookInWallet } from '../../shared/hooks'
import { TermsPage } from '../../shared/TermsPage'
import { useSaveRegistration } from '../useSaveRegistration'

const requestDataOf = (customer: CustomerData, acceptedTncVersion: string): RegistrationRequest => ({
  firstName: customer.firstName,
  lastName: customer.lastName,
  dateOfBirth: customer.dateOfBirth,
  gender: customer.gender,
  email: customer.email,
  userIdentifierData: {
    // The provider refuses an empty number.
    mobileNumberData: { countryCode: COUNTRY_CODE, mobileNumber: digitsOfContact(customer.mobileNumber ?? '') ?? '' },
  },
  nationalId: { number: customer.emiratesId, type: 'NATIONALID', expiryDate: customer.emiratesIdExpiry },
  userLocale: currentLanguage(),
  bankId: customer.bankId,
  programCode: customer.programCode,
  acceptedTncVersion,
})

/** Accepts the terms, checks the one-time password, creates the wallet at the provider and stores it at the bank. */
export default function VevoRegistrationTncScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const customerData = useLazyRead(getCustomerData)
  const saving = useSaveRegistration()
  const creation = useOrder(createVevoWalletAccount, {
    onSuccess: ({ walletId }, { userIdentifierData }) =>
      saving.save(walletId, userIdentifierData.mobileNumberData.mobileNumber),
    onError: useVevoRegistrationErrorNavigation().navigateToErrorScreen,
    onLost: (_error, { tell }) => {
      // The restarted wallet shows whether it was created.
      dispatch(resetInitError())
      tell()
    },
    lost: useLookInWallet(),
  })
  const approval = useLazyRead(vevoRegistrationVerifyOtp)
  const create = async ({ customer, tncVersion }: Registration) => {
    if ((await approval.send()).ok) creation.send(requestDataOf(customer, tncVersion))
  }
  const { sendWithCode } = useOrderWithCode(checkRegistrationCode, {
    onSuccess: (_answer, registration) => void create(registration),
    // This order only checks the code and creates nothing.
    onLost: showRepeatable,
  })

  const accept = async (tncVersion: string) => {
    // Refetched, because the customer may have just updated their details.
    const outcome = await customerData.send()
    if (!outcome.ok) return
    if (outcome.response.isKycExpired) navigation.navigate(ROUTE_VEVO_REGISTRATION_KYC_UPDATE)
    else
      sendWithCode(
        { customer: outcome.response, tncVersion },
        { header: { headerText: t('vevo.registration.headerTitle') } },
      )
  }

  return (
    <TermsPage
      isForRegistration
      waiting={customerData.waiting || approval.waiting || creation.waiting}
      onAccept={accept}
    />
  )
}
