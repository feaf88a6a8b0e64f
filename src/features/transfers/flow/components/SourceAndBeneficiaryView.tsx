import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { type Action, Button, Loaded, PageFooter, Section, Text } from '@/core/components'
import { UserPlusIcon } from '@/core/components/icons/drawings'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { useSource } from '@/core/journey/sources'
import { PickField } from '@/core/lists/PickList'
import { useNavigation } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { kinds } from '@/features/beneficiaries/add/kinds'
import { accountText } from '@/features/beneficiaries/components/status'
import { beneficiaryById } from '@/features/beneficiaries/state'
import { useTransferBeneficiaries } from '@/features/beneficiaries/useTransferBeneficiaries'
import { type Beneficiary, TransferType } from '@/features/beneficiaries/vocabulary'
import { unlessFunded } from '../sourceRules'
import { fetchBeneCurrency } from '../state'
import { beneficiariesFor } from '../transferStepHelpers'
import type { AccountChoice, AccountSelection, PaymentSourceSelection } from '../types'
import '../texts'

type Props = {
  type: string
  countryCode?: string
  bene?: AccountSelection['bene']
  sources: PaymentSourceSelection
  onContinue: (choice: AccountChoice) => void
  action?: Pick<Action, 'loading' | 'disabled'>
  /** Further fields. */
  children?: ReactNode
}

const describe = ({ bankName, accountNumber }: Beneficiary) =>
  [bankName, accountText(accountNumber)].filter(Boolean).join('\n')

function useAddBeneficiary(type: string) {
  const navigation = useNavigation()
  const { isRestrictedKeys } = useEntitlement()
  if (!(type in kinds) || isRestrictedKeys([ActionKeys.BENEFICIARY_ADD, ActionKeys.MONEYTRANSFERS_BENEFICIARY_ADD]))
    return undefined
  return () => navigation.navigate(kinds[type as keyof typeof kinds].first)
}

/** A beneficiary with what a list doesn't tell: the currency of an account at this bank, a SWIFT code. */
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
  return { destination: beneficiary && { ...beneficiary, currency: currency.response ?? beneficiary.currency } }
}

/** From which account or card to which beneficiary. */
export function SourceAndBeneficiaryView({ type, countryCode, bene, sources, onContinue, action, children }: Props) {
  const { t } = useTranslation()
  const all = useTransferBeneficiaries()
  const addBeneficiary = useAddBeneficiary(type)
  const { accounts, suggestedAccount: suggested } = sources.source
  const [source, setSource] = useSource(accounts, { suggested, whyNot: unlessFunded })
  const [chosenId, setChosenId] = useState(bene?.id)
  const beneficiaries = all.response && beneficiariesFor(all.response, type, countryCode)
  const beneficiary = beneficiaries?.find(({ id }) => id === chosenId)
  const { destination, loading, error, retry } = useDestination(beneficiary)

  const choose = ({ id }: Beneficiary) => (id === chosenId ? retry?.() : setChosenId(id))
  const next = () =>
    source && destination && onContinue({ financialTxnNumber: sources.financialTxnNumber, source, destination })

  return (
    <Loaded
      state={{ ...all, response: beneficiaries }}
      empty={{
        title: t('moneyTransfer.account.noBene.title'),
        text: t('moneyTransfer.account.noBene.subtitle'),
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
          <Section gap="sm">
            <Text variant="subtitle3">{t('moneyTransfer.account.accountSelector.destination.title')}</Text>
            <PickField
              label={t(beneficiary ? 'moneyTransfer.review.bene.creditLabel' : 'lable.selectABeneficiary')}
              items={items}
              titleOf={({ nickname }) => nickname}
              textOf={describe}
              value={beneficiary}
              onChange={choose}
              tip={beneficiary && describe(beneficiary)}
              error={error}
            />
            {addBeneficiary && (
              <Button link icon={<UserPlusIcon />} onPress={addBeneficiary}>
                {t('moneyTransfer.addBeneficiary')}
              </Button>
            )}
          </Section>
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
