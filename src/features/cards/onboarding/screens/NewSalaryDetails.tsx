import { useTranslation } from 'react-i18next'
import { Page, RadioField, rules, TextField, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { IbanField } from '@/core/journey/numberFields'
import { validIban } from '@/core/journey/numberRules'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import {
  ROUTE_CARD_ONBOARDING_BANK_LIST,
  ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_ERROR,
  type ROUTE_CARD_ONBOARDING_NEW_SALARY_DETAILS,
  ROUTE_CARD_ONBOARDING_VELMORA_ACCOUNT_SELECTION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isRejected } from '@/core/state/requestState'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { isOzaApp } from '@/core/utils/segments'
import { isIBan } from '@/core/utils/validators'
import { CardSelectFieldItem } from '../../shared/fields'
import { OWN_BANK_CODE, type UaeBank } from '../../shared/otherCards'
import { afterEligibility } from '../afterEligibility'
import { type AccountDetailsOfSalary, eligibilityCheckOf, employerIn, progressOf } from '../application'
import { getOBVelmoraAccounts, postCheckEligibility, postValidateIBAN, postValidateVelmoraAccount } from '../state'

const salaryLimits = { currency: 'AED', max: 9_999_999 }

type Props = ScreenProps<typeof ROUTE_CARD_ONBOARDING_NEW_SALARY_DETAILS>

/** The customer can come back from the review with another employer. That resets the salary, but not the account. */
const NewSalaryDetails = (props: Props) => <SalaryForm key={employerIn(props.route.params)} {...props} />

export default NewSalaryDetails

function SalaryForm({ navigation, route }: Props) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.cardOnboarding.newSalary')
  const accounts = useRead(getOBVelmoraAccounts, undefined, {
    // The customer may have chosen this bank before its accounts were loaded.
    onSuccess: (own) =>
      isOwnBank &&
      own[0] &&
      !own.some(({ accountNo }) => accountNo === accountNumber) &&
      account.set('accountNumber', own[0].accountNo),
  })
  const velmoraAccounts = accounts.response ?? []
  // In the digital brand's app, the customer can choose their account there with one press.
  const ownAccount = isOzaApp() ? velmoraAccounts[0]?.accountNo : undefined
  const employer = employerIn(route.params)
  const [chosenWay, setWay] = useKept<'account' | 'iban' | 'own'>(CUSTOMER, 'way', 'account')
  // After a return to this step, the accounts may still be missing.
  const way = chosenWay === 'own' && !ownAccount ? 'account' : chosenWay
  const [byAccount, byIban] = [way === 'account', way === 'iban']
  const form = useForm({ salary: '' }, { salary: validAmount(salaryLimits) }, { keeps: employer })
  const account = useForm(
    { bank: undefined as UaeBank | undefined, accountNumber: '', iban: '' },
    {
      bank: byAccount ? rules.required() : [],
      accountNumber: byAccount ? (number) => !/^\d{6,21}$/.test(number) && text('accountNoError') : [],
      iban: byIban ? [rules.required(), validIban('AE')] : [],
    },
    { keeps: CUSTOMER },
  )
  const { bank, accountNumber, iban } = account.values
  const isOwnBank = bank?.uaeftsCode === OWN_BANK_CODE
  const hasOwnAccount = isOwnBank && velmoraAccounts.length > 0
  const ibanCheck = useRead(postValidateIBAN, { type: 'iban', value: iban }, { skip: !byIban || !isIBan(iban) })
  const isIbanRefused = ibanCheck.response?.valid === false || isRejected(ibanCheck.error)
  const accountCheck = useLazyRead(postValidateVelmoraAccount)
  const eligibility = useLazyRead(postCheckEligibility, {
    onError: () => navigation.navigate(ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_ERROR),
  })

  const selectBank = (chosen: UaeBank) => {
    setWay('account')
    account.set('bank', chosen)
    account.set(
      'accountNumber',
      chosen.uaeftsCode === OWN_BANK_CODE ? (velmoraAccounts[0]?.accountNo ?? accountNumber) : '',
    )
  }
  const chooseAccount = () =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_VELMORA_ACCOUNT_SELECTION, {
      velmoraAccounts,
      selectedAccountNo: accountNumber,
      saveAccountNumber: (number) => account.set('accountNumber', number),
    })
  const accountDetails = (): AccountDetailsOfSalary => {
    if (way === 'own' && ownAccount)
      return { bankName: 'Velmora Bank', bankCode: OWN_BANK_CODE, accountNumber: ownAccount }
    return byAccount && bank ? { bankName: bank.name, bankCode: bank.uaeftsCode, accountNumber } : { iban }
  }
  const check = account.submit(async () => {
    if (byIban && isIbanRefused) return account.refuse('iban', text('ibanError'))
    if (byAccount && isOwnBank && !hasOwnAccount) {
      const known = await accountCheck.send({ accountNumber })
      if (!known.ok) return
      if (known.response.valid === false) return account.refuse('accountNumber', text('accountNoError'))
    }
    const application = { ...route.params, salary: Number(form.values.salary) }
    const checked = await eligibility.send(eligibilityCheckOf(application, accountDetails()))
    if (checked.ok) afterEligibility(application, checked.response)
  })

  return (
    <Page
      title={text('title')}
      progress={progressOf(route.params, 2)}
      action={{
        label: t('common.continue'),
        onPress: form.submit(check),
        loading: ibanCheck.loading || accountCheck.waiting || eligibility.waiting,
      }}
    >
      <AmountField label={text('salaryLabel')} tip={text('salaryTip')} {...salaryLimits} {...form.text('salary')} />
      <RadioField<typeof way>
        label={text('accountDetailsTitle')}
        options={[
          { value: 'account', label: text('useAccountLabel') },
          { value: 'iban', label: text('useIbanLabel') },
          ...(ownAccount ? [{ value: 'own' as const, label: text('useOwnAccountLabel'), text: ownAccount }] : []),
        ]}
        value={way}
        onChange={setWay}
      />
      {byIban && (
        <IbanField
          country="AE"
          tip={ibanCheck.response?.bankName}
          {...account.text('iban')}
          {...(isIbanRefused && { error: text('ibanError') })}
        />
      )}
      {byAccount && (
        <>
          <CardSelectFieldItem
            title={text('bankNameLabel')}
            descText={bank?.name}
            error={account.errorOf('bank')}
            onSelect={() => navigation.navigate(ROUTE_CARD_ONBOARDING_BANK_LIST, { selectBank })}
          />
          {hasOwnAccount ? (
            <CardSelectFieldItem
              title={text('accountNoLabel')}
              descText={accountNumber}
              error={account.errorOf('accountNumber')}
              onSelect={chooseAccount}
            />
          ) : (
            <TextField
              label={text('accountNoLabel')}
              keyboardType="number-pad"
              maxLength={21}
              {...account.text('accountNumber')}
            />
          )}
        </>
      )}
    </Page>
  )
}
