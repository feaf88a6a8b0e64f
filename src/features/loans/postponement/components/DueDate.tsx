import { useDispatch } from 'react-redux'
import { type Action, InfoMessageRow, Section } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { CalendarIcon } from '@/core/components/icons/drawings'
import { finishJourney } from '@/core/navigation/navigationService'
import { getFormattedDate } from '@/core/utils/dates'
import { ActionCard } from '../../shared/pieces'
import { clearPersonalLoanJourney } from '../../shared/state'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export function useBackToLoan(): Action {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const leave = () => {
    dispatch(clearPersonalLoanJourney())
    finishJourney()
  }
  useBackKey(leave)
  return { label: lt('actions.backToLoan'), onPress: leave }
}

export function DueDate({ title, date, caption }: { title: string; date?: string; caption: string }) {
  const lt = useLoanTranslation()
  return (
    <Section title={title}>
      <ActionCard icon={<CalendarIcon />} title={getFormattedDate(date)} text={caption} />
      <InfoMessageRow infoMessage={lt('postPonement.verification.infoNote')} />
    </Section>
  )
}
