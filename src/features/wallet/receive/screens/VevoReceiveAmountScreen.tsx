import { useTranslation } from 'react-i18next'
import { Page, useForm } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { amountProblem } from '@/core/journey/amountRules'
import { ROUTE_VEVO_SHOW_QR_CODE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CURRENCY } from '../../sdk/vevoEnums'
import { VevoLogo } from '../../shared/pictures'

const range = { currency: CURRENCY, min: 1, max: 10_000 }

export default function VevoReceiveAmountScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const form = useForm(
    { amount: '' },
    { amount: (amount) => amountProblem(amount, range) && t('Please enter a value between AED 1.00 and AED 10000.00') },
    { keeps: false },
  )
  return (
    <Page
      title={t('vevo.receiveMoney.headerTitle')}
      heading={t('vevo.receiveMoney.heading')}
      footer={<VevoLogo />}
      action={{
        label: t('vevo.receiveMoney.bottomCta'),
        disabled: !(Number(form.values.amount) >= range.min),
        onPress: form.submit(({ amount }) => navigation.navigate(ROUTE_VEVO_SHOW_QR_CODE, { requestedAmount: amount })),
      }}
    >
      <AmountField label={t('vevo.receiveMoney.inputLabel')} {...range} {...form.text('amount')} />
    </Page>
  )
}
