import { useTranslation } from 'react-i18next'
import { Page, rules, SelectField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT,
  ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AccountSelectWithModal, useAccountChoice } from '../../shared/AccountSelectWithModal'
import { UnidentifiedDeposit } from '../components/UnidentifiedDeposit'
import { dateRows } from '../depositRows'
import { useAmendOptions } from '../useAmendOptions'
import { useDeposit } from '../useDeposit'

export default function AmendDepositScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT>) {
  const { t } = useTranslation()
  const text = useTexts('codes.casa.deposits.amendDeposit.screen1')
  const { deposit } = useDeposit(route.params.productDetails)
  const { depositAcctNo: fdAccountNumber, depositCurrency, creditAccount } = deposit
  const options = useAmendOptions()
  const form = useForm({ rollOverType: '' }, { rollOverType: rules.required() }, { keeps: false })
  const { account, chooser } = useAccountChoice({ dealCurrency: depositCurrency, suggested: creditAccount })
  const goOn = form.submit(({ rollOverType }) => {
    if (account && fdAccountNumber)
      navigation.navigate(ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION, {
        productDetails: deposit,
        fdAccountNumber,
        payoutAccountNumber: account.accountNo,
        rollOverType,
      })
  })
  if (!fdAccountNumber) return <UnidentifiedDeposit title={text('amendDepositHeader')} />
  return (
    <Page
      title={text('amendDepositHeader')}
      action={{ label: t('common.continue'), onPress: goOn, disabled: !account }}
    >
      <ReviewList rows={dateRows(text, deposit)} />
      <SelectField label={text('maturityInstructions')} options={options} {...form.choice('rollOverType')} />
      <AccountSelectWithModal {...chooser} headingText={text('transferTo')} />
    </Page>
  )
}
