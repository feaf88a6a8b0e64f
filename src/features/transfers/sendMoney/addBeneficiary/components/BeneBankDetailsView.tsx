import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { PageFooter, useForm } from '@/core/components'
import { Pills } from '@/core/journey/Pills'
import { useKept } from '@/core/navigation/answers'
import {
  ROUTE_ADD_BENEFICIARY_DETAILS_SCREEN,
  ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import type { ApiFailure } from '@/core/state/requestState'
import { useLazyRead, unreported } from '@/core/state/useOrder'
import {
  bankFieldsOf,
  constructBankDetailsRequest,
  searchErrorOf,
  searchRules,
  searchTypeName,
  searchTypesOf,
} from '@/features/beneficiaries/bankSearch/searches'
import { type BankSearchType, checkIMTSearchAccount } from '@/features/beneficiaries/bankSearch/state'
import { ownBankAccountRules } from '@/features/beneficiaries/shared/beneficiaryFieldRules'
import {
  AccountNumberField,
  BankCodeField,
  ForeignAccountField,
  RoutingCodeField,
} from '@/features/beneficiaries/shared/fields'
import { type BankRecord, type CountryRules, QRCountry } from '@/features/beneficiaries/shared/vocabulary'
import { addBeneValidations } from '../../beneficiary/validations'
import { checkIfVelmoraBank, type Draft, OWN_BANK_NAME } from '../payload'
import { fetchBeneficiaryCurrency, findAccountInfo } from '../state'
import { BankDetailsSelectionModal, routingCodeOf, SelectedBankDetailsCard, UnableToFindBankCard } from './banks'

/** For an account at this bank the number is enough, without a bank search. */
const OWN_BANK = 'own-bank'
type InputType = BankSearchType | typeof OWN_BANK

const NEW_JOURNEY_IDENTIFIER = 'SEND_MONEY'

const inputTypesOf = (country: CountryRules): [InputType, ...InputType[]] =>
  country.code === QRCountry.AE ? ['iban', OWN_BANK] : searchTypesOf(country)

/** The initial values: empty, or the known account and bank. */
function startOf(known: Draft, country: CountryRules) {
  const { id, bankName, accountNumber = '', swiftCode, routingCode = '' } = known
  const [first] = inputTypesOf(country)
  if (!bankName) return { type: first, values: { code: '', accountNumber: '', routingCode: '' } }
  // An existing beneficiary without a SWIFT code is opened to add it.
  const byCode = swiftCode || id || !country.routingCode ? 'swift' : 'routing-code'
  const inUae = checkIfVelmoraBank(known) ? OWN_BANK : 'iban'
  const type: InputType = country.code === QRCountry.AE ? inUae : byCode
  const code = { swift: swiftCode ?? '', 'routing-code': routingCode, iban: accountNumber, [OWN_BANK]: accountNumber }[
    type
  ]
  const bank: BankRecord = { ...known, bankName, branchName: known.bankBranchName, fullName: undefined }
  return { type, bank, values: { code, accountNumber, routingCode: '' } }
}

export function BeneBankDetailsView({ country, beneficiary }: { country: CountryRules; beneficiary: Draft }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const known = beneficiary.bankCountryISO === country.code ? beneficiary : {}
  const start = startOf(known, country)
  const [bankInputType, setBankInputType] = useKept<InputType>(country.code, 'type', start.type)
  const [bank, setBank] = useKept(country.code, 'bank', start.bank)
  const [branches, setBranches] = useState<BankRecord[]>()

  const codeIsAccount = bankInputType === 'iban' || bankInputType === OWN_BANK
  const needsAccount = Boolean(bank) && !codeIsAccount
  const needsRouting = Boolean(bank && country.routingCode && !country.iban && !routingCodeOf(bank))
  const lacksCode = bankInputType === 'swift' && bank === start.bank && !bank?.swiftCode
  const validations = addBeneValidations(country, t)
  const codeRules = bankInputType === OWN_BANK ? ownBankAccountRules(t) : searchRules(bankInputType, country, t)
  const form = useForm(
    start.values,
    {
      code: bank && !codeIsAccount && !lacksCode ? [] : codeRules,
      accountNumber: needsAccount ? validations.accountNumber : [],
      routingCode: needsRouting ? validations.routingCode : [],
    },
    { keeps: country.code },
  )

  const onError = (error: ApiFailure, { tell }: { tell: () => void }) => {
    const message = searchErrorOf(error, t)
    if (message) form.refuse(needsAccount ? 'accountNumber' : 'code', message)
    else tell()
  }
  const search = useLazyRead(checkIMTSearchAccount, { onError })
  const ownAccount = useLazyRead(fetchBeneficiaryCurrency, { onError })
  // If the holder's name can't be fetched, the customer enters it.
  const accountInfo = useLazyRead(findAccountInfo, unreported)
  const bankDetailsLoading = search.waiting || ownAccount.waiting || accountInfo.waiting

  const searchBankDetails = async (by: BankSearchType, code: string) => {
    const payload = { ...constructBankDetailsRequest(by, code, country), journeyType: NEW_JOURNEY_IDENTIFIER }
    const found = await search.send({ payload })
    if (!found.ok) return
    if (found.response.length > 1) setBranches(found.response)
    else setBank(found.response[0])
  }

  const goOn = (chosen: BankRecord, account: Draft, hasTitle = false) => {
    const isSame = account.accountNumber === known.accountNumber
    const fields = bankFieldsOf(
      { ...chosen, routingCode: routingCodeOf(chosen) || (needsRouting ? form.values.routingCode : undefined) },
      country,
    )
    const draft = {
      ...beneficiary,
      currency: isSame ? known.currency : undefined,
      ...fields,
      bankNameDb: chosen.bankNameDb,
      ...account,
    }
    navigation.navigate(ROUTE_ADD_BENEFICIARY_DETAILS_SCREEN, { beneficiary: draft, country, hasTitle })
  }

  const onBankStepContinue = form.submit(async ({ code, accountNumber: typed }) => {
    if (bankInputType === OWN_BANK) {
      const found = await ownAccount.send(code)
      // A different account has a different holder.
      const fullName = code === known.accountNumber ? known.fullName : undefined
      return (
        found.ok &&
        goOn({ bankName: OWN_BANK_NAME }, { accountNumber: code, fullName, currency: found.response.currency })
      )
    }
    if (!bank) return searchBankDetails(bankInputType, code)
    // Only this bank's IBANs are replaced by the account number.
    const isOwn = checkIfVelmoraBank({ ...bank, bankCountryISO: country.code })
    const accountNumber = codeIsAccount ? (isOwn && bank.accountNumber) || code : typed
    if (country.code !== QRCountry.PK) return goOn(bank, { accountNumber })
    const title = await accountInfo.send({ accountNumber, bankName: bank.bankName, bankCode: bank.bankCode })
    const fullName = title.ok ? title.response : ''
    if (title.ok || title.error) goOn(bank, { accountNumber, fullName }, Boolean(fullName))
  })

  const changeCode = (code: string) => {
    form.set('code', code)
    // Another bank has its own routing code.
    form.set('routingCode', '')
    setBank(undefined)
  }
  const handleInputTypeSelection = (chosen: InputType) => {
    setBankInputType(chosen)
    changeCode('')
  }
  const initiateBankSearch = () =>
    navigation.navigate(ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM, {
      country,
      onFound: (branch) => {
        const codeOfBranch = (bankInputType === 'swift' ? branch.swiftCode : routingCodeOf(branch)) ?? ''
        // Also clears the message that no bank was found.
        form.set('code', codeIsAccount ? form.values.code : codeOfBranch)
        setBank(branch)
      },
    })

  const tabInputs = inputTypesOf(country)
  const code = {
    ...form.text('code'),
    onChangeText: changeCode,
    onSubmitEditing: onBankStepContinue,
  }
  const needsSearch = !bank && bankInputType !== OWN_BANK
  return (
    <>
      {tabInputs.length > 1 && (
        <Pills
          label={t('sendMoney.addBeneficiary.findBankBy')}
          options={tabInputs}
          textOf={(one) =>
            one === OWN_BANK ? t('sendMoney.addBeneficiary.ownBankAccount') : searchTypeName(one, country, t)
          }
          isChosen={(one) => one === bankInputType}
          onChoose={(one) => one !== bankInputType && handleInputTypeSelection(one)}
        />
      )}
      {bankInputType === OWN_BANK ? (
        <AccountNumberField {...code} />
      ) : (
        <BankCodeField
          key={bankInputType}
          type={bankInputType}
          selectedCountry={country}
          testID={bankInputType === 'iban' ? 'ibanTextField' : undefined}
          {...code}
        />
      )}
      {bank && bankInputType !== OWN_BANK && (
        <SelectedBankDetailsCard bank={bank} country={country} handleDeleteBankDetails={() => changeCode('')} />
      )}
      {needsSearch &&
        (country.code !== QRCountry.AE || form.errorOf('code') === t('moneyTransferBene.bankNotFound')) && (
          <UnableToFindBankCard initiateBankSearch={initiateBankSearch} />
        )}
      {needsAccount && <ForeignAccountField selectedCountry={country} {...form.text('accountNumber')} />}
      {needsRouting && <RoutingCodeField selectedCountry={country} {...form.text('routingCode')} />}
      <PageFooter
        action={{
          label: t(needsSearch ? 'sendMoney.addBeneficiary.search' : 'common.continue'),
          testID: needsSearch ? 'searchBankDetails' : undefined,
          onPress: onBankStepContinue,
          loading: bankDetailsLoading,
        }}
      />
      {branches && (
        <BankDetailsSelectionModal
          branches={branches}
          country={country}
          handleBankSelection={setBank}
          showBICDirWithManual={initiateBankSearch}
          onDismiss={() => setBranches(undefined)}
        />
      )}
    </>
  )
}
