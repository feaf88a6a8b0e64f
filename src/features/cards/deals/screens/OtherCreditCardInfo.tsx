import { useTranslation } from 'react-i18next'
import { Page, rules, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { CardNumberField } from '@/core/journey/numberFields'
import { validCardNumber } from '@/core/journey/numberRules'
import { CUSTOMER } from '@/core/navigation/answers'
import type { ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { BankDataEntry } from '@/features/beneficiaries/bankSearch/state'
import { bankToday } from '@/core/utils/dates'
import { hasMonth, MonthField, OtherBankField, useOtherBank } from '../../shared/fields'

const isValidUntil = (date: string) =>
  date.length === 4 && hasMonth(date) && `20${date.slice(2)}-${date.slice(0, 2)}` >= bankToday().slice(0, 7)

export default function OtherCreditCardInfo({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal.otherCreditCardInfo')
  const form = useForm(
    { cardNumber: '', expiryDate: '', bank: undefined as BankDataEntry | undefined },
    {
      cardNumber: [
        rules.required(text('validCardNumLabel')),
        validCardNumber(),
        rules.matches(/^\d{16}$/, text('validCardNumLabel')),
      ],
      expiryDate: (date) => !isValidUntil(date) && text('validExpiry'),
      bank: rules.required(),
    },
    { keeps: CUSTOMER },
  )
  const issuer = useOtherBank((problem) => form.refuse('bank', problem))
  const hand = form.submit(async ({ bank: chosen, ...card }) => {
    const bank = chosen && (await issuer.find(chosen))
    if (!bank) return
    const { bankName, swiftCode } = bank
    const creditCardDetails = {
      ...card,
      nickName: bankName,
      bankDetails: { bankName, countryCode: 'AE', swiftCode },
    }
    route.params.onAccountSelect({
      transferType: 'OTHER_BANK_CREDIT_CARD',
      destinationCreditCard: { creditCardDetails },
    })
    navigation.goBack()
  })
  return (
    <Page
      title={text('title')}
      intro={text('intro')}
      action={{ label: t('common.continue'), onPress: hand, loading: issuer.waiting }}
    >
      <CardNumberField {...form.text('cardNumber')} />
      <MonthField label={t('common.expiryDate')} {...form.text('expiryDate')} />
      <OtherBankField {...form.choice('bank')} />
    </Page>
  )
}
