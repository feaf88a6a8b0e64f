import { type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Page, rules, useForm } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { FieldBox } from '@/core/components/forms/FieldBox'
import { SearchIcon } from '@/core/components/icons/drawings'
import { Pills } from '@/core/journey/Pills'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_COUNTRY_BANK_LIST, ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import {
  constructBankDetailsRequest,
  QuickRemitCountryConfig,
  searchErrorOf,
  searchRules,
  searchTypeName,
  searchTypesOf,
} from '../../bankSearch/searches'
import { type BankSearchType, checkIMTSearchAccount, type CommonBank } from '../../bankSearch/state'
import type { TextRules } from '../../shared/beneficiaryFieldRules'
import { BankCodeField } from '../../shared/fields'
import { type CountryRules, TransferType } from '../../shared/vocabulary'
import { backToList } from '../../shared/ways'
import { type BankStepParams, kinds, type OtherBankKind } from '../kinds'

/** Replaces the texts and rules of a code's field. */
export type CodeSpecs = { label: string; tip?: string; validation: TextRules }

type Props = {
  kind: OtherBankKind
  selectedCountry: CountryRules
  onFound: (found: BankStepParams) => void
  specsOf?: (type: BankSearchType) => CodeSpecs
  /** Shown above the codes. */
  children?: ReactNode
}

/** Finds the beneficiary's bank by one of its country's codes, or by its name and place. */
export function BankSearchStep({ kind, selectedCountry, onFound, specsOf, children }: Props) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const countryCode = selectedCountry.code
  const isQuickRemit = kind === TransferType.QUICK_REMIT
  const isAbroad = kind !== TransferType.NON_AED_LOCAL
  const needsBank = isQuickRemit && Boolean(QuickRemitCountryConfig[countryCode]?.selectBank)
  const types = isAbroad ? searchTypesOf(selectedCountry, isQuickRemit) : (['iban'] as const)
  const [type, setType] = useKept<BankSearchType>(countryCode, 'type', types[0])
  const { validation = searchRules(type, selectedCountry, t), ...words } = specsOf?.(type) ?? {}

  const form = useForm(
    { selectedCommonBank: null as CommonBank | null, iban: '', swift: '', 'routing-code': '' },
    { selectedCommonBank: needsBank ? rules.required() : [], [type]: validation },
    { keeps: countryCode },
  )
  const { selectedCommonBank } = form.values

  const { send, waiting } = useLazyRead(checkIMTSearchAccount, {
    onSuccess: (banks, { payload: { type: bankSearchType, value } }) => {
      // The response may lack the IBAN. It must not be typed again, because the holder's name belongs to this one. In the
      // UAE, the next step searches again by the IBAN.
      const typed = isAbroad && bankSearchType === 'iban' ? value : undefined
      const found = banks.map((bank) => ({ ...bank, ibanNumber: bank.ibanNumber || typed })) as typeof banks
      onFound({ kind, selectedCountry, searchMultiResponse: found, bankSearchType })
    },
    onError: (error, { tell }) => {
      const message = searchErrorOf(error, t)
      return message ? form.refuse(type, message) : tell()
    },
  })
  const search = ({ [type]: value }: typeof form.values) =>
    send({
      payload: constructBankDetailsRequest(type, value, selectedCountry),
      pkPayload: needsBank
        ? { accountNumber: value, bankName: selectedCommonBank?.bankName, bankCode: selectedCommonBank?.bankCode }
        : undefined,
      isQuickRemit,
    })

  const chooseBank = () =>
    navigation.navigate(ROUTE_COUNTRY_BANK_LIST, {
      countryCode,
      onSelect: (bank) => form.set('selectedCommonBank', bank),
    })
  const findBranch = () =>
    navigation.navigate(ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM, {
      country: selectedCountry,
      isQuickRemit,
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
      {needsBank && (
        <FieldBox error={form.errorOf('selectedCommonBank')}>
          <ChoiceField
            label={t('bankSearch.bankNames')}
            value={selectedCommonBank?.bankName}
            state={form.errorOf('selectedCommonBank') ? 'error' : undefined}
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
          onChoose={setType}
        />
      )}
      <BankCodeField
        key={type}
        type={type}
        selectedCountry={selectedCountry}
        {...words}
        {...form.text(type)}
        // The form's other codes aren't on the page.
        onNext={undefined}
      />
      {isAbroad && !needsBank && (
        <ListRow
          icon={<SearchIcon />}
          title={t('bankSearch.title')}
          text={t('moneyTransferBene.noCode')}
          onPress={findBranch}
        />
      )}
    </Page>
  )
}
