import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import {
  ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN,
  ROUTE_MONEY_TRANSFER_IBAN_DETAILS_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BankDisclaimer, SingleIMTView } from '../../add/components/SingleIMTView'

export default function ConfirmBankDetailsScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_MONEY_TRANSFER_IBAN_DETAILS_SCREEN>) {
  const { t } = useTranslation()
  const { beneficiaryDetails = {} } = route.params ?? {}
  const { bankName = '', swiftCode, accountNumber } = beneficiaryDetails
  return (
    <Page
      title={t('moneyTransferBene.addBeneficiary')}
      heading={t('addBeneficiary.confirmDetails')}
      action={{
        label: t('beneficiary.global.next'),
        onPress: () => navigation.navigate(ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN, { beneficiaryDetails }),
      }}
    >
      <SingleIMTView searchResponse={{ bankName, swiftCode, ibanNumber: accountNumber }} />
      <BankDisclaimer tabType={t('global.ibanNumber')} />
    </Page>
  )
}
