import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Page, rules, TextField, useForm, YesNoField } from '@/core/components'
import { IbanField } from '@/core/journey/numberFields'
import { useKept } from '@/core/navigation/answers'
import { useKeyedState } from '@/core/state/useKeyedState'
import { useLazyRead } from '@/core/state/useOrder'
import { getValidText } from '../../bankSearch/bankData'
import { MultiSwiftView } from '../../bankSearch/components/MultiSwiftView'
import { searchErrorOf, searchTypeName } from '../../bankSearch/searches'
import { checkIMTSearchAccount } from '../../bankSearch/state'
import { getBeneFullNameValidation, ibanRules, routingCodeRules, swiftRules } from '../../shared/beneficiaryFieldRules'
import { RoutingCodeField, SwiftCode } from '../../shared/fields'
import { QRCountry, TransferType } from '../../shared/vocabulary'
import { backToList } from '../../shared/ways'
import { type BankStepParams, type DetailFormParams, kinds } from '../kinds'
import { BankDisclaimer, SingleIMTView } from './SingleIMTView'

type Props = BankStepParams & {
  /** Adds fields for a missing SWIFT code, city and branch. */
  completesBranch?: boolean
  onConfirm: (confirmed: DetailFormParams) => void
}

/** The customer confirms the bank that was found, and completes missing data. */
export function BankStep({ searchMultiResponse, completesBranch, onConfirm, ...step }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { kind, selectedCountry, bankSearchType } = step
  const found = searchMultiResponse.map(({ swiftCode, branchName }) => `${swiftCode} ${branchName}`).join()
  const [branch, chooseBranch] = useKept(found, 'branch', 0)
  const [bank, setBank] = useKeyedState(searchMultiResponse[branch] ?? searchMultiResponse[0])
  const [tick, setTick] = useKept(`${bank.ibanNumber} ${bank.fullName}`, 'isIntended', true)

  const routingCodeType = selectedCountry.routingCode?.code
  const isSeveral = searchMultiResponse.length > 1 && searchMultiResponse.includes(bank)
  const lacksIban = kind === TransferType.NON_AED_LOCAL && !bank.ibanNumber
  const lacksRoutingCode = Boolean(routingCodeType) && bank.routingCode === ''
  const place = { bankCity: getValidText(bank.bankCity), branchName: getValidText(bank.branchName) }
  const lacksSwift = kind === TransferType.INTERNATIONAL && !bank.swiftCode
  const needsSwift = completesBranch && lacksSwift
  const placeFields = completesBranch ? (['bankCity', 'branchName'] as const).filter((field) => !place[field]) : []
  const isQRPK = kind === TransferType.QUICK_REMIT && selectedCountry.code === QRCountry.PK
  const needsName = isQRPK && !(tick && bank.fullName)
  const name = getBeneFullNameValidation(selectedCountry, t)

  const form = useForm(
    { iban: '', routingCode: '', swiftCode: '', bankCity: '', branchName: '', fullName: '' },
    {
      iban: lacksIban ? ibanRules(selectedCountry, t) : [],
      routingCode: lacksRoutingCode ? routingCodeRules(selectedCountry, t) : [],
      swiftCode: needsSwift ? swiftRules(t) : [],
      ...Object.fromEntries(placeFields.map((field) => [field, rules.required()])),
      fullName: needsName ? name.validations.fullName : [],
    },
    { keeps: `at ${bank.bankName} ${bank.branchName} ${bank.ibanNumber}` },
  )
  const search = useLazyRead(checkIMTSearchAccount, {
    onSuccess: ([found], { payload }) => setBank({ ...found, ibanNumber: found.ibanNumber || payload.value }),
    onError: (error, { tell }) => {
      const message = searchErrorOf(error, t)
      return message ? form.refuse('iban', message) : tell()
    },
  })

  const confirm = ({ iban, routingCode, swiftCode, bankCity, branchName, fullName }: typeof form.values) => {
    if (lacksIban) return search.send({ payload: { type: 'iban', value: iban } })
    if (lacksSwift && !needsSwift) return errorFloatingMessage(dispatch, t('validation.swiftCodeEmptyError'), true)
    const searchResponse = {
      ...bank,
      swiftCode: needsSwift ? swiftCode : bank.swiftCode,
      bankCity: place.bankCity || bankCity.trim(),
      branchName: place.branchName || branchName.trim(),
      routingCode: lacksRoutingCode ? routingCode : (bank.routingCode ?? bank.routingNo),
      fullName: needsName ? fullName.trim() : bank.fullName,
    }
    onConfirm({ ...step, searchResponse })
  }

  const lacksSome = lacksIban || (!isSeveral && (lacksRoutingCode || needsSwift || placeFields.length > 0))
  const intro = isSeveral
    ? 'moneyTransferBene.chooseBranch'
    : lacksSome
      ? 'moneyTransferBene.pleaseaddselectdetails'
      : 'moneyTransferBene.benedetailsgather'
  return (
    <Page
      title={t(kinds[kind].title)}
      progress={0.3}
      onExit={backToList}
      heading={t(lacksSome ? 'moneyTransferBene.wearemissingsomedata' : 'moneyTransferBene.benebankdetails')}
      intro={t(intro)}
      action={{ label: t('moneyTransferBene.confirmandcontd'), onPress: form.submit(confirm), loading: search.waiting }}
    >
      {isSeveral ? (
        <MultiSwiftView
          banks={searchMultiResponse}
          value={bank}
          onChange={(one) => chooseBranch(searchMultiResponse.indexOf(one))}
          routingCodeType={routingCodeType}
        />
      ) : (
        <SingleIMTView searchResponse={{ ...bank, ...place }} routingCodeType={routingCodeType} />
      )}
      {lacksIban && <IbanField country={selectedCountry.code} {...form.text('iban')} />}
      {lacksRoutingCode && <RoutingCodeField selectedCountry={selectedCountry} {...form.text('routingCode')} />}
      {needsSwift && <SwiftCode label={t('moneyTransferBene.enter.swiftCode')} {...form.text('swiftCode')} />}
      {placeFields.map((field) => (
        <TextField key={field} label={t(`moneyTransferBene.enter.${field}`)} maxLength={35} {...form.text(field)} />
      ))}
      {isQRPK && !!bank.fullName && (
        <YesNoField label={t('moneyTransferBene.fullnameIntended')} value={tick} onChange={setTick} />
      )}
      {needsName && (
        <TextField
          label={t('moneyTransferBene.beneaccountname')}
          autoCapitalize="words"
          maxLength={name.fieldsProps.maxLength}
          {...form.text('fullName')}
        />
      )}
      <BankDisclaimer tabType={bankSearchType && searchTypeName(bankSearchType, selectedCountry, t)} />
    </Page>
  )
}
