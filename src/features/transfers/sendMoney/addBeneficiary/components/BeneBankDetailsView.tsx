import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, PageFooter, useForm } from '@/core/components'
import { SearchIcon } from '@/core/components/icons/drawings'
import { Pills } from '@/core/journey/Pills'
import {
  ROUTE_ADD_BENEFICIARY_DETAILS_SCREEN,
  ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import type { ApiFailure } from '@/core/state/requestState'
import { useAsk } from '@/core/state/useOrder'
import {
  bankFieldsOf,
  constructBankDetailsRequest,
  searchErrorOf,
  searchRules,
  searchTypeName,
  searchTypesOf,
} from '@/features/beneficiaries/bankSearch/searches'
import { type BankSearchType, checkIMTSearchAccount } from '@/features/beneficiaries/bankSearch/state'
import { ownBankAccountRules } from '@/features/beneficiaries/beneficiaryFieldRules'
import {
  AccountNumberField,
  BankCodeField,
  ForeignAccountField,
  RoutingCodeField,
} from '@/features/beneficiaries/components/fields'
import { type BankRecord, type CountryRules, QRCountry } from '@/features/beneficiaries/vocabulary'
import { addBeneValidations } from '../../beneficiary/components/BeneficiaryField'
import { Panel } from '../../components/Panel'
import { checkIfVelmoraBank, type Draft, OWN_BANK_NAME } from '../payload'
import { fetchBeneficiaryCurrency } from '../state'
import { BankDetailsSelectionModal, SelectedBankDetailsCard } from './banks'
import '../../texts'

/** An account at this bank needs no search: its number says it all. */
const OWN_BANK = 'own-bank'
type InputType = BankSearchType | typeof OWN_BANK

const NEW_JOURNEY_IDENTIFIER = 'SEND_MONEY'

const inputTypesOf = (country: CountryRules): [InputType, ...InputType[]] =>
  country.code === QRCountry.AE ? ['iban', OWN_BANK] : searchTypesOf(country)

/** How the step opens: empty, or with the account and the bank that are known. */
function startOf(known: Draft, country: CountryRules) {
  const { bankName, accountNumber = '', swiftCode, routingCode = '' } = known
  const [first] = inputTypesOf(country)
  if (!bankName) return { type: first, values: { code: '', accountNumber: '', routingCode: '' } }
  const byCode = swiftCode || !country.routingCode ? 'swift' : 'routing-code'
  const inUae = checkIfVelmoraBank(known) ? OWN_BANK : 'iban'
  const type: InputType = country.code === QRCountry.AE ? inUae : byCode
  const code = { swift: swiftCode ?? '', 'routing-code': routingCode, iban: accountNumber, [OWN_BANK]: accountNumber }[
    type
  ]
  const bank: BankRecord = { ...known, bankName, branchName: known.bankBranchName, fullName: undefined }
  return { type, bank, values: { code, accountNumber, routingCode } }
}

export function BeneBankDetailsView({ country, beneficiary }: { country: CountryRules; beneficiary: Draft }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const known = beneficiary.bankCountryISO === country.code ? beneficiary : {}
  const start = startOf(known, country)
  const [type, setType] = useState<InputType>(start.type)
  const [bank, setBank] = useState(start.bank)
  const [branches, setBranches] = useState<BankRecord[]>()

  const codeIsAccount = type === 'iban' || type === OWN_BANK
  const asksAccount = Boolean(bank) && !codeIsAccount
  const asksRouting = Boolean(bank && country.routingCode && !country.iban && !bank.routingCode)
  const validations = addBeneValidations(country, t)
  const codeRules = type === OWN_BANK ? ownBankAccountRules(t) : searchRules(type, country, t)
  const form = useForm(start.values, {
    code: bank && !codeIsAccount ? [] : codeRules,
    accountNumber: asksAccount ? validations.accountNumber : [],
    routingCode: asksRouting ? validations.routingCode : [],
  })

  const onError = (error: ApiFailure, { tell }: { tell: () => void }) => {
    const message = searchErrorOf(error, t)
    if (message) form.refuse(asksAccount ? 'accountNumber' : 'code', message)
    else tell()
  }
  const search = useAsk(checkIMTSearchAccount, { onError })
  const ownAccount = useAsk(fetchBeneficiaryCurrency, { onError })
  const waiting = search.waiting || ownAccount.waiting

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
      { ...chosen, routingCode: chosen.routingCode || (asksRouting ? form.values.routingCode : undefined) },
      country,
    )
    const draft = { ...beneficiary, currency: isSame ? known.currency : undefined, ...fields, ...account }
    navigation.navigate(ROUTE_ADD_BENEFICIARY_DETAILS_SCREEN, { beneficiary: draft, country, hasTitle })
  }

  const onBankStepContinue = form.submit(async ({ code, accountNumber: typed }) => {
    if (type === OWN_BANK) {
      const found = await ownAccount.send(code)
      return found.ok && goOn({ bankName: OWN_BANK_NAME }, { accountNumber: code, currency: found.response.currency })
    }
    if (!bank) return searchBankDetails(type, code)
    const accountNumber = codeIsAccount ? code : typed
    if (country.code !== QRCountry.PK) return goOn(bank, { accountNumber })
    // Banks in Pakistan say whose account it is.
    const pkPayload = { accountNumber, bankName: bank.bankName, bankCode: bank.bankCode }
    const title = await search.send({ payload: { type: 'iban', value: accountNumber }, pkPayload })
    const fullName = title.ok && title.response[0].fullName
    if (title.ok) goOn(bank, { accountNumber, ...(fullName && { fullName }) }, Boolean(fullName))
  })

  const changeCode = (code: string) => {
    form.set('code', code)
    setBank(undefined)
  }
  const changeType = (chosen: InputType) => {
    setType(chosen)
    changeCode('')
  }
  const findBranch = () =>
    navigation.navigate(ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM, {
      countryCode: country.code,
      onFound: (branch) => {
        if (!codeIsAccount) form.set('code', (type === 'swift' ? branch.swiftCode : branch.routingCode) ?? '')
        setBank(branch)
      },
    })

  const types = inputTypesOf(country)
  const code = {
    ...form.text('code'),
    onChangeText: changeCode,
    disabled: waiting,
    onSubmitEditing: onBankStepContinue,
  }
  const needsSearch = !bank && type !== OWN_BANK
  return (
    <>
      {types.length > 1 && (
        <Pills
          label={t('sendMoney.addBeneficiary.findBankBy')}
          options={types}
          textOf={(one) =>
            one === OWN_BANK ? t('sendMoney.addBeneficiary.ownBankAccount') : searchTypeName(one, country, t)
          }
          isChosen={(one) => one === type}
          disabled={waiting}
          onChoose={(one) => one !== type && changeType(one)}
        />
      )}
      {type === OWN_BANK ? (
        <AccountNumberField {...code} />
      ) : (
        <BankCodeField key={type} type={type} selectedCountry={country} {...code} />
      )}
      {bank && type !== OWN_BANK && (
        <SelectedBankDetailsCard bank={bank} country={country} onDelete={() => changeCode('')} />
      )}
      {needsSearch &&
        (country.code !== QRCountry.AE || form.errorOf('code') === t('moneyTransferBene.bankNotFound')) && (
          <Panel>
            <ListRow
              icon={<SearchIcon />}
              title={t('sendMoney.addBeneficiary.unableToFindBank')}
              text={t('sendMoney.addBeneficiary.unableToFindBankInfo')}
              onPress={findBranch}
            />
          </Panel>
        )}
      {asksAccount && <ForeignAccountField selectedCountry={country} {...form.text('accountNumber')} />}
      {asksRouting && <RoutingCodeField selectedCountry={country} {...form.text('routingCode')} />}
      <PageFooter
        action={{
          label: t(needsSearch ? 'sendMoney.addBeneficiary.search' : 'common.continue'),
          testID: needsSearch ? 'searchBankDetails' : undefined,
          onPress: onBankStepContinue,
          loading: waiting,
        }}
      />
      {branches && (
        <BankDetailsSelectionModal
          branches={branches}
          country={country}
          onApply={setBank}
          onFindManually={findBranch}
          onDismiss={() => setBranches(undefined)}
        />
      )}
    </>
  )
}
