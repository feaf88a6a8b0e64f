import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { type Action, Loaded, PageFooter } from '@/core/components'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { useSource } from '@/core/journey/useSource'
import { ROUTE_QR_BENE } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { kinds } from '@/features/beneficiaries/add/kinds'
import { coolingText } from '@/features/beneficiaries/shared/cooling'
import { accountText } from '@/features/beneficiaries/shared/status'
import { useBeneficiariesOf } from '@/features/beneficiaries/shared/useTransferBeneficiaries'
import { type Beneficiary, TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { beneficiaryById } from '@/features/beneficiaries/state'
import { unlessFunded } from '../sourceRules'
import { fetchBeneCurrency } from '../state'
import { beneficiariesFor, isSomebodyWaiting } from '../transferStepHelpers'
import type { AccountChoice, AccountSelection, PaymentSourceSelection } from '../types'
import { BeneficiarySelector, useMayAddBeneficiary } from './BeneficiarySelector'

type Props = {
  type: string
  country?: AccountSelection['country']
  sources: PaymentSourceSelection
  onContinue: (choice: AccountChoice) => void
  action?: Pick<Action, 'loading' | 'disabled'>
  beneficiaryId: string | undefined
  /** `before` is the beneficiary selected so far, or undefined if this transfer can't pay that one. */
  onChoose: (beneficiaryId: string, before: Beneficiary | undefined) => void
  /** Further fields. */
  children?: ReactNode
}

const describe = ({ bankName, accountNumber }: Beneficiary) =>
  [bankName, accountText(accountNumber)].filter(Boolean).join('\n')

function useAddBeneficiary(type: string, selectedCountry: AccountSelection['country']) {
  const navigation = useNavigation()
  if (!useMayAddBeneficiary() || !(type in kinds)) return undefined
  return () =>
    type === TransferType.QUICK_REMIT
      ? navigation.navigate(ROUTE_QR_BENE, { selectedCountry })
      : navigation.navigate(kinds[type as keyof typeof kinds].first)
}

/** Adds what the list of beneficiaries lacks: the currency of an account at this bank, or a SWIFT code. */
function useDestination(beneficiary: Beneficiary | undefined) {
  const { t } = useTranslation()
  const { id = '', accountNumber = '', serviceTypeCode: code, swiftCode } = beneficiary ?? {}
  const lacksCurrency = code === TransferType.WITHIN_VELMORA
  const lacksSwift = !swiftCode && (code === TransferType.INTERNATIONAL || code === TransferType.QUICK_REMIT)
  const currency = useRead(fetchBeneCurrency, accountNumber, { skip: !lacksCurrency })
  const details = useRead(beneficiaryById, { beneficiaryId: id }, { skip: !lacksSwift })

  if (currency.loading || details.loading) return { loading: true }
  const failed = [currency, details].find(({ error }) => error)
  if (failed) return { error: t('moneyTransfer.account.beneNotLoaded'), retry: failed.retry }
  if (lacksSwift && !details.response?.swiftCode) return { error: t('moneyTransfer.account.noSwiftCode') }
  return { destination: beneficiary && { ...beneficiary, currency: currency.response || beneficiary.currency } }
}

/** The choice of a source and a beneficiary. */
export function SourceAndBeneficiaryView({
  type,
  country,
  sources,
  onContinue,
  action,
  beneficiaryId,
  onChoose,
  children,
}: Props) {
  const { t } = useTranslation()
  const all = useBeneficiariesOf(type)
  const addBeneficiary = useAddBeneficiary(type, country)
  const { accounts, suggestedAccount: suggested } = sources.source
  const [source, setSource] = useSource(accounts, { suggested, whyNot: unlessFunded })
  const beneficiaries = all.response && beneficiariesFor(all.response, type, country?.code)
  const coolingNote = isSomebodyWaiting(all.response ?? [], type) ? t('moneyTransfer.account.newOnes') : undefined
  const beneficiary = beneficiaries?.find((one) => one.id === beneficiaryId)
  const { destination, loading, error, retry } = useDestination(beneficiary)

  const choose = ({ id }: Beneficiary) => (id === beneficiaryId ? retry?.() : onChoose(id, beneficiary))
  const next = () =>
    source && destination && onContinue({ financialTxnNumber: sources.financialTxnNumber, source, destination })

  return (
    <Loaded
      state={{ ...all, response: beneficiaries }}
      empty={{
        title: t('moneyTransfer.account.noBene.title'),
        text: coolingNote ?? t('moneyTransfer.account.noBene.subtitle'),
        action: addBeneficiary && { label: t('moneyTransfer.account.noBene.addBeneNow'), onPress: addBeneficiary },
      }}
    >
      {(items) => (
        <>
          <SourcePicker
            label={t('moneyTransfer.account.accountSelector.source.title')}
            sources={accounts}
            value={source}
            onChange={setSource}
            whyNot={unlessFunded}
          />
          <BeneficiarySelector
            beneficiaries={items}
            selected={beneficiary}
            onSelect={choose}
            describe={(one) => [describe(one), coolingText(one, t)].filter(Boolean).join('\n')}
            tip={coolingNote}
            error={error}
            onAdd={addBeneficiary}
          />
          {children}
          <PageFooter
            action={{
              label: t('moneyTransfer.account.submit'),
              loading: loading || action?.loading,
              disabled: !loading && (!source || !destination || action?.disabled),
              onPress: next,
            }}
          />
        </>
      )}
    </Loaded>
  )
}
