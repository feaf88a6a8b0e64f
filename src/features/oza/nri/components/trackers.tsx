import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Button, Link, OutlinedCard, ProgressBar, Text } from '@/core/components'
import { Awaited } from '@/core/components/loaders/InTurn'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING, ROUTE_NRI_BANK_PREKYC_SCREEN } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { Permission } from '@/core/session/Permission'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { useTheme } from '@/core/theme/theme'
import { transferBeneficiaries } from '@/features/beneficiaries/state'
import { beneficiaryOf, displayStatusOf } from '../progress'
import {
  fetchNriActivationStatus,
  fetchNriActivationStatusPhase2,
  type NriAccount,
  type Phase1Account,
  type Phase2Account,
} from '../state'
import { useNriDisabled } from '../useNriDisabled'
import { NRIContactModal } from './contacts'

/** The labels at both ends of the progress bar, and its progress. */
const stages = {
  INITIATED: { first: 'resumeJourney', last: 'accountActivated', progress: 0.25 },
  WAITING: { first: 'underReview', last: '', progress: 0.5 },
  CREATED: { first: 'underReview', last: 'applicationCreated', progress: 0.75 },
  ACTIVATED: { first: 'underReview', last: 'accountActivated', progress: 1 },
  REJECTED: { first: 'underReview', last: 'applicationRejected', progress: 1 },
} as const
type Stage = keyof typeof stages

export const NRIActivationTracker = ({ account }: { account: Phase1Account }) => (
  <Tracker
    account={account}
    activation={fetchNriActivationStatus}
    stage={account.status === 'ACTIVATED' || account.status === 'REJECTED' ? account.status : 'WAITING'}
  />
)

export function NRIPhase2ActivationTracker({ account }: { account: Phase2Account }) {
  const status = displayStatusOf(account) ?? ''
  return (
    <Tracker
      account={account}
      activation={fetchNriActivationStatusPhase2}
      stage={status in stages ? (status as Stage) : 'WAITING'}
    />
  )
}

type Props = { account: NriAccount; stage: Stage; activation: typeof fetchNriActivationStatus }

function Tracker({ account, stage, activation }: Props) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.nriBankPhase2.activationTracker')
  const theme = useTheme()
  const { navigate } = useNavigation()
  const { isNriDisabled, setNriDisabled, setNriEnabled } = useNriDisabled()
  const isOver = stage === 'ACTIVATED' || stage === 'REJECTED'
  /** Undefined until storage has been read. */
  const [isHidden, setHidden] = useState(isOver ? undefined : false)
  const [showsContacts, setShowsContacts] = useState(false)
  useOnFocus(() => (isOver ? isNriDisabled().then(setHidden) : setNriEnabled()), isOver)

  // Hides the button if the account is a beneficiary already, because the bank refuses to add it twice.
  const beneficiaries = useRead(transferBeneficiaries, undefined, {
    skip: stage !== 'ACTIVATED' || isHidden !== false,
  })
  const areBeneficiariesAwaited = beneficiaries.loading && !beneficiaries.response
  const isAdded = beneficiaries.response?.some(({ accountNumber }) => accountNumber === account.number)
  const handOver = useLazyRead(activation, {
    onSuccess: () =>
      navigate(ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING, { beneficiary: beneficiaryOf(account), fromJourney: 'Oza' }),
  })
  const hide = () => {
    setNriDisabled()
    setHidden(true)
  }

  if (isOver && isHidden === undefined) return <Awaited />
  if (isOver && isHidden) return null
  const { first, last, progress } = stages[stage]
  return (
    <OutlinedCard>
      <View>
        <Text variant="subtitle2Bold" role="heading">
          {text('title')}
        </Text>
        <Text variant="paragraph5" grey>
          {text(isAdded ? 'added' : stage)}
        </Text>
      </View>
      <ProgressBar
        progress={progress}
        height={6}
        color={isOver ? theme.get(stage === 'REJECTED' ? 'semantic.error' : 'semantic.success') : undefined}
      />
      <View style={styles.line}>
        <Text wrap variant={isOver ? 'paragraph5' : 'caption2'}>
          {text(first)}
        </Text>
        {!!last && (
          <Text wrap variant={isOver ? 'caption2' : 'paragraph5'}>
            {text(last)}
          </Text>
        )}
      </View>
      {areBeneficiariesAwaited && <Awaited />}
      {stage === 'ACTIVATED' && !isAdded && (
        <Permission restrictKeys={[ActionKeys.BENEFICIARY_ADD, ActionKeys.MONEYTRANSFERS_BENEFICIARY_ADD]}>
          <Button onPress={() => handOver.send()} loading={handOver.waiting || areBeneficiariesAwaited}>
            {text('addBeneficiary')}
          </Button>
        </Permission>
      )}
      {stage === 'INITIATED' && (
        <Button onPress={() => navigate(ROUTE_NRI_BANK_PREKYC_SCREEN, { isResume: true })}>{text('resume')}</Button>
      )}
      <View style={styles.line}>
        <Link text={t('codes.oza.dariruzBankNRI.contactModal.title')} onPress={() => setShowsContacts(true)} />
        {isOver && <Link text={text('hide')} onPress={hide} />}
      </View>
      <NRIContactModal visible={showsContacts} onDismiss={() => setShowsContacts(false)} />
    </OutlinedCard>
  )
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.md } })
