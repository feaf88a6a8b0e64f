import { useTranslation } from 'react-i18next'
import { Page, TextField, useForm } from '@/core/components'
import { Parties } from '@/core/journey/ReviewList'
import { AccountTypeSelection, ForeignAccountField, NicknameField, OptionalAttributes } from '../../shared/fields'
import { nameChanger } from '../../shared/beneficiaryFieldRules'
import { accountText } from '../../shared/status'
import { TransferType } from '../../shared/vocabulary'
import { backToList } from '../../shared/ways'
import { AddressLines, CurrencyField } from '../components/attributeFields'
import { beneficiaryOf, detailsFormOf } from '../details'
import { type DetailFormParams, kinds } from '../kinds'
import { useAddBeneficiary } from '../useAddBeneficiary'

/** The details of a beneficiary at another bank. The fields depend on the kind and the country. */
export default function AddBeneficiaryDetailForm({ route }: { route: { params: DetailFormParams } }) {
  const { t } = useTranslation()
  const { kind, selectedCountry, searchResponse: bank } = route.params
  const { initial, rules, nameProps, addressLines, addressSchema, detailSchema } = detailsFormOf(route.params, t)
  // Another bank, IBAN or name from the bank means another beneficiary, whose input is stored separately.
  const about = `${selectedCountry.code} ${bank.bankName} ${bank.ibanNumber} ${bank.fullName}`
  const form = useForm(initial, rules, { keeps: about })
  const add = useAddBeneficiary(kind, form)

  return (
    <Page
      title={t(kinds[kind].title)}
      progress={0.7}
      onExit={backToList}
      heading={t('moneyTransferBene.whoIsIt')}
      intro={t('moneyTransferBene.codeFollows')}
      action={{
        label: t('moneyTransferBene.addBeneficiary'),
        onPress: form.submit((values) => add(beneficiaryOf(route.params, values))),
      }}
    >
      <Parties
        to={{
          label: t('shareDetails.bankName'),
          name: bank.bankName,
          identifier: accountText(bank.ibanNumber) || bank.routingCode || bank.swiftCode,
        }}
      />
      <AccountTypeSelection {...form.choice('beneficiaryAccountType')} />
      {'accountNumber' in initial && (
        <ForeignAccountField selectedCountry={selectedCountry} {...form.text('accountNumber')} />
      )}
      {'currency' in initial && (
        <CurrencyField
          value={form.values.currency}
          without={kind === TransferType.NON_AED_LOCAL ? 'AED' : undefined}
          onChange={(code) => form.set('currency', code)}
        />
      )}
      <TextField
        label={t('moneyTransferBene.beneaccountname')}
        tip={bank.fullName ? undefined : t('moneyTransferBene.nameTip')}
        autoCapitalize="words"
        autoCorrect={false}
        disabled={Boolean(bank.fullName)}
        maxLength={nameProps.maxLength}
        {...form.text('fullName')}
        onChangeText={nameChanger(form)}
      />
      <NicknameField {...form.text('nickname')} />
      <OptionalAttributes form={form} fieldsSchema={detailSchema} />
      {addressLines.length > 0 && (
        <AddressLines form={form} fieldsSchema={addressLines} optionalAttributes={addressSchema} />
      )}
    </Page>
  )
}
