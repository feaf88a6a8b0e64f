import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Page, rules, useForm } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { FieldBox } from '@/core/components/forms/FieldBox'
import { SearchIcon } from '@/core/components/icons/drawings'
import { Pills } from '@/core/journey/Pills'
import { ROUTE_COUNTRY_BANK_LIST, ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useAsk } from '@/core/state/useOrder'
import {
  constructBankDetailsRequest,
  QuickRemitCountryConfig,
  searchErrorOf,
  searchRules,
  searchTypeName,
  searchTypesOf,
} from '../../bankSearch/searches'
import { type BankSearchType, type CommonBank, checkIMTSearchAccount } from '../../bankSearch/state'
import { BankCodeField } from '../../components/fields'
import { type CountryRules, TransferType } from '../../vocabulary'
import { backToList } from '../../ways'
import { type BankStepParams, kinds, type OtherBankKind } from '../kinds'

type Props = {
  kind: OtherBankKind
  selectedCountry: CountryRules
  onFound: (found: BankStepParams) => void
  /** Stands above the codes. */
  children?: ReactNode
}

/** Finds the beneficiary's bank by one of its country's codes, or by its name and place. */
export function BankSearchStep({ kind, selectedCountry, onFound, children }: Props) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const countryCode = selectedCountry.code
  const isQuickRemit = kind === TransferType.QUICK_REMIT
  const isAbroad = kind !== TransferType.NON_AED_LOCAL
  const asksForBank = isQuickRemit && Boolean(QuickRemitCountryConfig[countryCode]?.selectBank)
  const types = isAbroad ? searchTypesOf(selectedCountry, isQuickRemit) : (['iban'] as const)
  const [type, setType] = useState<BankSearchType>(types[0])

  const form = useForm(
    { selectedBank: null as CommonBank | null, iban: '', swift: '', 'routing-code': '' },
    { selectedBank: asksForBank ? rules.required() : [], [type]: searchRules(type, selectedCountry, t) },
  )
  const { selectedBank } = form.values

  const { send, waiting } = useAsk(checkIMTSearchAccount, {
    onSuccess: (searchMultiResponse, { payload }) =>
      onFound({ kind, selectedCountry, searchMultiResponse, bankSearchType: payload.type }),
    onError: (error, { tell }) => {
      const message = searchErrorOf(error, t)
      return message ? form.refuse(type, message) : tell()
    },
  })
  const search = ({ [type]: value }: typeof form.values) =>
    send({
      payload: constructBankDetailsRequest(type, value, selectedCountry),
      pkPayload: asksForBank ? { accountNumber: value, ...selectedBank } : undefined,
      isQuickRemit,
    })

  const chooseBank = () =>
    navigation.navigate(ROUTE_COUNTRY_BANK_LIST, { countryCode, onSelect: (bank) => form.set('selectedBank', bank) })
  const findBranch = () =>
    navigation.navigate(ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM, {
      countryCode,
      onFound: (branch) => onFound({ kind, selectedCountry, searchMultiResponse: [branch] }),
    })

  return (
    <Page
      title={t(kinds[kind].title)}
      progress={isAbroad ? 0.2 : 0.1}
      onExit={backToList}
      heading={t('moneyTransferBene.searchaccountvia')}
      action={{ label: t('global.search'), onPress: form.submit(search), loading: waiting }}
    >
      {children}
      {asksForBank && (
        <FieldBox error={form.errorOf('selectedBank')}>
          <ChoiceField
            label={t('bankSearch.bankNames')}
            value={selectedBank?.bankName}
            state={form.errorOf('selectedBank') ? 'error' : undefined}
            disabled={waiting}
            onPress={chooseBank}
          />
        </FieldBox>
      )}
      {types.length > 1 && (
        <Pills
          label={t('moneyTransferBene.searchBy')}
          options={types}
          textOf={(option) => searchTypeName(option, selectedCountry, t)}
          isChosen={(option) => option === type}
          disabled={waiting}
          onChoose={(option) => {
            setType(option)
            // What the bank said of the other code no longer holds the form back.
            form.set(type, form.values[type])
          }}
        />
      )}
      <BankCodeField key={type} type={type} selectedCountry={selectedCountry} {...form.text(type)} />
      {isAbroad && !asksForBank && (
        <ListRow
          icon={<SearchIcon />}
          title={t('bankSearch.title')}
          text={t('moneyTransferBene.noCode')}
          disabled={waiting}
          onPress={findBranch}
        />
      )}
    </Page>
  )
}
