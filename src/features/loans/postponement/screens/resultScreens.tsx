import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { type Action, InfoMessageRow, ListRow, ResultPage, Section, ThemedTag } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import {
  BriefcaseIcon,
  CalendarIcon,
  ClockIcon,
  FlagIcon,
  RepeatIcon,
  WarningIcon,
} from '@/core/components/icons/drawings'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import { NAVIGATOR_NEW_MONEY_TRANSFER } from '@/core/navigation/routeNames'
import { aed } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { ActionCard } from '../../components/pieces'
import { clearPersonalLoanJourney } from '../../shared/state'
import { useLoanTranslation } from '../../useLoanTranslation'
import { usePostponement } from '../usePostponement'

const reasonIcons: Record<string, typeof ClockIcon> = {
  'CL-PT01': ClockIcon,
  'CL-PT03': RepeatIcon,
  'CL-PT04': WarningIcon,
  'CL-PT06': CalendarIcon,
  'CL-PT07': BriefcaseIcon,
  'CL-PT10': FlagIcon,
}

function useBackToLoan(): Action {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const leave = () => {
    dispatch(clearPersonalLoanJourney())
    finishJourney()
  }
  useBackKey(leave)
  return { label: lt('actions.backToLoan'), onPress: leave }
}

function DueDate({ title, date, caption }: { title: string; date?: string; caption: string }) {
  const { of } = usePostponement()
  return (
    <Section title={title}>
      <ActionCard icon={<CalendarIcon />} title={getFormattedDate(date)} text={caption} />
      <InfoMessageRow infoMessage={of('verification.infoNote')} />
    </Section>
  )
}

export function InsufficientFundsScreen() {
  const dispatch = useDispatch()
  const { answer, lt, of } = usePostponement()
  const back = useBackToLoan()
  const transfer = () => {
    dispatch(clearPersonalLoanJourney())
    finishJourney(NAVIGATOR_NEW_MONEY_TRANSFER)
  }
  return (
    <ResultPage
      variant="error"
      title={of('verification.declineInsufficientTitle')}
      text={of('verification.declineInsufficientSubtitle')}
      secondary={back}
      action={{ label: lt('actions.transferFunds'), onPress: transfer }}
    >
      <ReviewList
        rows={[{ label: `${of('apply.fee1')} ${of('apply.fee2')}`, value: aed(answer.applicationFees), strong: true }]}
      />
      <Section title={of('verification.repayAccount')} gap="xs">
        <AccountSlab
          itemTitle={of('apply.currentAccount')}
          accountNumber={answer.primaryAccount}
          balance={answer.balance}
          currency="AED"
        />
        <View style={styles.tag}>
          <ThemedTag themeVariant="semantic.error">{of('apply.insufficientFunds')}</ThemedTag>
        </View>
      </Section>
    </ResultPage>
  )
}

export function PostponementDecline() {
  const { answer, lt, of } = usePostponement()
  const back = useBackToLoan()
  return (
    <ResultPage variant="error" title={of('verification.declinePostponement')} action={back}>
      <Section gap="none">
        {answer.reasons?.map((code) => {
          const Drawing = reasonIcons[code] ?? ClockIcon
          return (
            <ListRow
              key={code}
              icon={<Drawing />}
              title={lt(`postPonement.verification.reasonsCode.${code}`, {
                defaultValue: of('verification.otherReason'),
              })}
            />
          )
        })}
      </Section>
      <DueDate
        title={of('verification.dueTitle')}
        date={answer.previousDueDate}
        caption={of('verification.currentDueTitle')}
      />
    </ResultPage>
  )
}

export function PostponementSuccess() {
  const { answer, of } = usePostponement()
  const back = useBackToLoan()
  return (
    <ResultPage title={of('verification.successInsufficientTitle')} action={back}>
      <DueDate
        title={of('verification.newInstallmentTitle')}
        date={answer.newDueDate}
        caption={of('verification.duePostponedTitle')}
      />
    </ResultPage>
  )
}

const styles = StyleSheet.create({ tag: { alignSelf: 'flex-start' } })
