import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN,
  type ROUTE_BENEFICIARY_UPDATE_UTILITY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { addUpdateBeneficiary } from '@/features/beneficiaries/state'
import { getTitle } from '../billTexts'
import { billerName } from '../billerKits'
import { lookInBillers } from '../components/useBeneficiaryActions'
import { useBillerAccountForm } from '../components/useBillerAccountForm'
import { navigateToAmountEntry } from '../handOver'
import type { BillerAccount, SalikPin } from '../types'

function pinOf(account: object) {
  const { salikPinCode, dpPublicKeyIndex, dpRandomNumber }: SalikPin = account
  return salikPinCode ? { salikPinCode, dpPublicKeyIndex, dpRandomNumber } : undefined
}

/** The form for an account at a biller, to save it or to pay it once. */
export default function UtilityBeneficiaryFormScreen({ route }: ScreenProps<typeof ROUTE_BENEFICIARY_UPDATE_UTILITY>) {
  const { t } = useTranslation()
  const { billType, screenType = 'Add' } = route.params
  const isAdd = screenType === 'Add'
  const title = getTitle(t, isAdd)
  const { fields, submit, onError, waiting } = useBillerAccountForm(billType.serviceType, isAdd)
  const { sendWithCode } = useOrderWithCode(addUpdateBeneficiary, {
    // The response may lack the account, and the PIN that is needed for fetching and paying the bill.
    onSuccess: (saved, { data }) =>
      finishJourney(ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN, { beneficiary: { ...data, ...saved, ...pinOf(data) } }),
    onError,
    lost: lookInBillers(),
  })
  const save = (data: BillerAccount) => sendWithCode({ data }, { header: { headerText: title } })

  return (
    <Page
      title={title}
      progress={0.4}
      onExit={() => finishJourney()}
      heading={billerName(t, billType.serviceType)}
      intro={t(isAdd ? 'addBillPaymentBeneficiary.intro' : 'myBillPayments.oneOffIntro')}
      action={{ label: t('common.continue'), loading: waiting, onPress: submit(isAdd ? save : navigateToAmountEntry) }}
    >
      {fields}
    </Page>
  )
}
