import { useTranslation } from 'react-i18next'
import { Page, rules, TextField, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { IbanField } from '@/core/journey/numberFields'
import { validIban } from '@/core/journey/numberRules'
import { CUSTOMER } from '@/core/navigation/answers'
import type { ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { searchErrorOf } from '@/features/beneficiaries/bankSearch/searches'
import { OWN_BANK_CODE } from '../../shared/otherCards'
import { getBankDetailWithIban } from '../state'

export default function OtherBankAccount({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal')
  const form = useForm(
    { iban: '', name: '' },
    { iban: [rules.required(), validIban('AE')], name: rules.required() },
    { keeps: CUSTOMER },
  )
  const { send, waiting } = useLazyRead(getBankDetailWithIban, {
    onSuccess: ([bank], iban) => {
      if (!bank) return form.refuse('iban', text('otherBankInfo.validIbanValidation'))
      if (bank.bankCode === OWN_BANK_CODE) return form.refuse('iban', text('otherBankInfo.ownBank'))
      const destinationAccount = {
        accountNo: iban.slice(2),
        accountShortName: form.values.name.trim(),
        bankData: { bankName: bank.bankName, swiftCode: bank.swiftCode },
      }
      route.params.onAccountSelect({ transferType: 'OTHER_BANK_ACCOUNT', destinationAccount })
      navigation.goBack()
    },
    onError: (error, { tell }) => {
      const message = searchErrorOf(error, t)
      return message ? form.refuse('iban', message) : tell()
    },
  })
  return (
    <Page
      title={text('chooseTransferType.toLocalBankLabel')}
      action={{ label: t('common.continue'), onPress: form.submit(({ iban }) => send(iban)), loading: waiting }}
    >
      <IbanField country="AE" {...form.text('iban')} />
      <TextField label={text('otherBankInfo.holder')} maxLength={35} autoCapitalize="words" {...form.text('name')} />
    </Page>
  )
}
