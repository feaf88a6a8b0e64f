import { useTranslation } from 'react-i18next'
import { AccountRow, ListPage, Page, ProductStatus, ProductType, rules, TextField, useForm } from '@/core/components'
import { CardNumberField, IbanField } from '@/core/journey/numberFields'
import { validCardNumber, validIban } from '@/core/journey/numberRules'
import type {
  ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION,
  ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT,
  ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAsk } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { accLoanDep } from '@/features/products/holdings/state'
import { getProductInfo } from '@/features/products/productInfo'
import type { BankDataEntry } from '@/features/beneficiaries/bankSearch/state'
import { hasMonth, MonthField, OtherBankField, useOtherBank } from '../../shared/fields'
import { useCardTexts } from '../../shared/hooks'
import { OWN_BANK_CODE } from '../../shared/otherCards'
import type { DestinationAccount } from '../booking'
import { getBankDetailWithIban } from '../state'
import '../texts'

const section = 'creditCards.maintainence.bookDeal'

export function AccountSelection({ navigation, route }: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION>) {
  const { t } = useTranslation()
  const text = useCardTexts(section)
  const summary = useRead(accLoanDep)
  const accounts = summary.response?.products?.acc?.filter(
    ({ currency, status }) => currency === 'AED' && status === ProductStatus.ACTIVE,
  )
  const choose = (destinationAccount: DestinationAccount) => {
    route.params.onAccountSelect({ transferType: 'OWN_VELMORA_ACCOUNT', destinationAccount })
    navigation.goBack()
  }
  return (
    <ListPage
      title={text('screenTitle')}
      heading={text('accountSelection.selectVelmoraAccountLabel')}
      state={summary}
      items={accounts}
      empty={text('accountSelection.noAccountTitle')}
      row={(account) => {
        const { name = '', identifier, amount, currency } = getProductInfo(ProductType.Account, account, t)
        return (
          <AccountRow
            {...{ name, identifier, amount, currency }}
            onSelect={() => choose({ accountNo: account.accountNo, accountShortName: name })}
          />
        )
      }}
    />
  )
}

export function OtherBankAccount({ navigation, route }: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT>) {
  const { t } = useTranslation()
  const text = useCardTexts(section)
  const form = useForm({ iban: '', name: '' }, { iban: [rules.required(), validIban('AE')], name: rules.required() })
  const { send, waiting } = useAsk(getBankDetailWithIban, {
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
  })
  return (
    <Page
      title={text('chooseTransferType.toLocalBankLabel')}
      action={{ label: t('kit.continue'), onPress: form.submit(({ iban }) => send(iban)), loading: waiting }}
    >
      <IbanField country="AE" {...form.text('iban')} />
      <TextField label={text('otherBankInfo.holder')} maxLength={35} autoCapitalize="words" {...form.text('name')} />
    </Page>
  )
}

const isValidUntil = (date: string) =>
  date.length === 4 && hasMonth(date) && new Date(2000 + Number(date.slice(2)), Number(date.slice(0, 2))) > new Date()

export function OtherCreditCardInfo({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO>) {
  const { t } = useTranslation()
  const text = useCardTexts(`${section}.otherCreditCardInfo`)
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
      action={{ label: t('kit.continue'), onPress: hand, loading: issuer.waiting }}
    >
      <CardNumberField {...form.text('cardNumber')} />
      <MonthField label={text('expiry')} {...form.text('expiryDate')} />
      <OtherBankField {...form.choice('bank')} />
    </Page>
  )
}
