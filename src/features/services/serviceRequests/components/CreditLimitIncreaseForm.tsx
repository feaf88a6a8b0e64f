import { useTranslation } from 'react-i18next'
import { PageFooter, rules, useForm } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { IbanField } from '@/core/journey/numberFields'
import { validIban } from '@/core/journey/numberRules'
import { ReviewList } from '@/core/journey/ReviewList'
import { describeSource } from '@/core/journey/sources'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getServicesTranslation } from '../services'
import type { LimitRequest, ServiceEvaluation } from '../state'
import '../texts'

type Props = {
  details: NonNullable<ServiceEvaluation['details']>
  onSubmit: (body: Pick<LimitRequest, 'productId' | 'creditLimitIncrease' | 'iban'>) => void
  waiting: boolean
}

export function CreditLimitIncreaseForm({ details: { card, minLimit, maxLimit }, onSubmit, waiting }: Props) {
  const { t } = useTranslation()
  const limits = { currency: 'AED', decimals: 0, min: minLimit, max: maxLimit }
  const form = useForm(
    { creditLimitIncrease: '', iban: '' },
    {
      creditLimitIncrease: validAmount(limits),
      iban: [rules.required(getServicesTranslation('creditLimitIncrease.ibanEmptyError')), validIban('AE')],
    },
  )
  const { name, identifier } = describeSource(card)
  const submit = form.submit(({ creditLimitIncrease, iban }) =>
    onSubmit({ productId: card.id, creditLimitIncrease: Number(creditLimitIncrease), iban }),
  )
  return (
    <>
      <ReviewList
        rows={[
          { label: getServicesTranslation('creditLimitIncrease.card'), value: name, note: identifier },
          {
            label: getServicesTranslation('creditLimitIncrease.current'),
            value: getCurrencyFormattedString(card.creditLimit, 'AED'),
          },
        ]}
      />
      <AmountField
        label={getServicesTranslation('creditLimitIncrease.wanted')}
        {...limits}
        {...form.text('creditLimitIncrease')}
      />
      <IbanField country="AE" tip={getServicesTranslation('creditLimitIncrease.ibanTip')} {...form.text('iban')} />
      <PageFooter
        action={{ label: t('global.contactForm.requestService.submitRequest'), onPress: submit, loading: waiting }}
      />
    </>
  )
}
