import { useTranslation } from 'react-i18next'
import { FieldBox, rules, TextField, useForm } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { IbanField } from '@/core/journey/numberFields'
import { validIban } from '@/core/journey/numberRules'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_BANK_LIST } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { RegEx } from '@/core/utils/validators'
import type { Registration } from '../state'
import { useBankList } from '../useBankList'
import '@/features/beneficiaries/texts'

/** The form for an account at another bank. */
export function useBankForm({ name = '', bankId = '', creditAccountNumber = '' }: Partial<Registration> = {}) {
  const { t } = useTranslation()
  return useForm(
    { name: bankId && name, bankId, accountNumber: bankId && creditAccountNumber },
    {
      name: [
        rules.required(),
        rules.matches(new RegExp(RegEx.ALPHABETS_ONLY_WITH_SPACE), t('validation.alphabets_only')),
      ],
      bankId: rules.required(),
      accountNumber: [rules.required(), validIban('AE')],
    },
    { keeps: CUSTOMER },
  )
}

export function BankForm({ form, isSignedIn }: { form: ReturnType<typeof useBankForm>; isSignedIn: boolean }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const banks = useBankList({ isSignedIn })
  const { ref, value: bankId, error, onChange } = form.choice('bankId')
  const chooseBank = () =>
    navigation.navigate(ROUTE_BANK_LIST, {
      isSignedIn,
      otherBanksOnly: true,
      onSelect: ({ bankCode }) => {
        if (banks.error) banks.retry()
        onChange(bankCode)
      },
    })
  return (
    <>
      <TextField
        label={t('moneyTransfer.m2m.registration.formFirstLabel')}
        autoCapitalize="words"
        maxLength={50}
        {...form.text('name')}
        onChangeText={(text) => form.set('name', text.trimStart().replace(/ {2,}/g, ' '))}
      />
      <FieldBox ref={ref} error={error}>
        <ChoiceField
          label={t('moneyTransfer.m2m.registration.selectBank')}
          value={banks.response?.find(({ bankCode }) => bankCode === bankId)?.bankName}
          state={error ? 'error' : undefined}
          onPress={chooseBank}
        />
      </FieldBox>
      <IbanField
        country="AE"
        label={t('moneyTransfer.m2m.registration.iban')}
        tip={t('enterIBAN.enter23digitIBANMessage')}
        {...form.text('accountNumber')}
      />
    </>
  )
}
