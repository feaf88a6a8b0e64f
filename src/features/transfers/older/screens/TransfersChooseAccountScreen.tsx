import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button, EmptyState, Loaded, Page, PageFooter } from '@/core/components'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { useSource } from '@/core/journey/useSource'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_CREATE_NEW_ACCOUNT,
  ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES,
  type ROUTE_TRANSFERS_CHOOSE_ACCOUNT,
  ROUTE_TRANSFERS_SELECT_AMOUNT,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { WithheldPage } from '@/core/navigation/WithheldPage'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { isIBan } from '@/core/utils/validators'
import { accountText } from '@/features/beneficiaries/shared/status'
import { type Beneficiary, BeneficiaryStatus, TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { BeneficiarySelector, useMayAddBeneficiary } from '../../flow/components/BeneficiarySelector'
import { OwnAccountsView } from '../../flow/components/OwnAccountsView'
import { TransferSources } from '../../flow/components/TransferSources'
import { serviceRestrictKeys } from '../../flow/services'
import { unlessFunded } from '../../flow/sourceRules'
import { getHeaderText } from '../../flow/transferStepHelpers'
import type { AccountChoice, PaymentSourceSelection } from '../../flow/types'
import { fetchBeneficiaries, fetchBeneficiaryCurrency, fetchMoneyTransferSourceAccounts } from '../state'

const paysBeneficiaries: string[] = [
  TransferType.WITHIN_VELMORA,
  TransferType.LOCAL,
  TransferType.INTERNATIONAL,
  TransferType.QUICK_REMIT,
]

export default function TransfersChooseAccountScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_TRANSFERS_CHOOSE_ACCOUNT>) {
  const { t } = useTranslation()
  const { beneficiaryDetails: given, type: requested = given ? TransferType.QUICK_REMIT : '' } = route.params ?? {}
  const type = paysBeneficiaries.includes(requested) ? requested : TransferType.WITHIN_CIF
  const isWithheld = useEntitlement().isActionRestricted(serviceRestrictKeys[type] ?? '')
  const listing = useRead(fetchMoneyTransferSourceAccounts, { type }, { skip: isWithheld })
  const next = (choice: AccountChoice) =>
    navigation.navigate(ROUTE_TRANSFERS_SELECT_AMOUNT, { transferInfo: { ...choice, type } })

  const slots = (sources: PaymentSourceSelection) => {
    if (type !== TransferType.WITHIN_CIF)
      return <ToBeneficiary key={given?.id} {...{ type, given, sources }} onContinue={next} />
    if (sources.destination.accounts?.length) return <OwnAccountsView sources={sources} onContinue={next} />
    return (
      <EmptyState
        title={t('moneyTransfer.noAccountMessage')}
        action={{
          label: t('moneyTransfer.noAccountActionLabel'),
          onPress: () => finishJourney(ROUTE_CASA_CREATE_NEW_ACCOUNT),
        }}
      />
    )
  }
  // A link sets the kind, which the list of transfers may not offer this customer.
  if (isWithheld) return <WithheldPage />
  return (
    <Page title={getHeaderText(t, type)} progress={0.25}>
      <TransferSources state={listing}>{slots}</TransferSources>
    </Page>
  )
}

type Props = {
  type: string
  /** A beneficiary that was just added may be missing in the list of active ones. */
  given?: Beneficiary
  sources: PaymentSourceSelection
  onContinue: (choice: AccountChoice) => void
}

function ToBeneficiary({ type, given, sources: { source: payers, financialTxnNumber }, onContinue }: Props) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [source, setSource] = useSource(payers.accounts, { suggested: payers.suggestedAccount, whyNot: unlessFunded })
  const [chosen, setChosen] = useState(given)
  const list = useRead(fetchBeneficiaries, { type, status: BeneficiaryStatus.ACTIVE })
  const lookup = useRead(fetchBeneficiaryCurrency, { beneficiaryId: chosen?.id ?? '' }, { skip: !chosen })
  const beneficiaries = given ? [given, ...(list.response ?? []).filter(({ id }) => id !== given.id)] : list.response

  const onAdd = useMayAddBeneficiary()
    ? () => navigation.navigate(ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES, { addBeneficiary: true })
    : undefined
  const addLabel = t('moneyTransfer.noBeneficiaryActionLabel')
  const describe = ({ accountNumber }: Beneficiary) =>
    `${t(isIBan(accountNumber) ? 'moneyTransfer.IBAN' : 'lable.accountNumber')} | \u2066${accountText(accountNumber)}\u2069`
  const currency = type === TransferType.LOCAL ? 'AED' : (lookup.response?.currency ?? chosen?.currency)
  const next = () =>
    source && chosen && onContinue({ financialTxnNumber, source, destination: { ...chosen, currency } })

  return (
    <>
      <SourcePicker
        label={t('moneyTransfer.account.accountSelector.source.title')}
        sources={payers.accounts}
        value={source}
        onChange={setSource}
        whyNot={unlessFunded}
      />
      <Loaded
        state={{ ...list, response: beneficiaries }}
        failed={{ title: t('moneyTransfer.beneficiariesNotLoaded') }}
        empty={{ title: t('moneyTransfer.noBeneficiaryMessage'), action: onAdd && { label: addLabel, onPress: onAdd } }}
      >
        {(all) => (
          <BeneficiarySelector
            beneficiaries={all}
            selected={chosen}
            onSelect={(beneficiary) => (beneficiary.id === chosen?.id ? lookup.retry() : setChosen(beneficiary))}
            describe={describe}
            error={lookup.error ? t('moneyTransfer.account.beneNotLoaded') : undefined}
            onAdd={onAdd}
          />
        )}
      </Loaded>
      {!beneficiaries && !!list.error && onAdd && (
        <Button link onPress={onAdd}>
          {addLabel}
        </Button>
      )}
      <PageFooter
        action={{
          label: t('moneyTransfer.account.submit'),
          loading: lookup.loading,
          disabled: !source || !chosen || Boolean(lookup.error),
          onPress: next,
        }}
      />
    </>
  )
}
