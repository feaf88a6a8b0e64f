import { ListRow, ResultPage, Section } from '@/core/components'
import {
  BriefcaseIcon,
  CalendarIcon,
  ClockIcon,
  FlagIcon,
  RepeatIcon,
  WarningIcon,
} from '@/core/components/icons/drawings'
import type { ROUTE_LOANS_POSTPONEMENT_DECLINE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { DueDate, useBackToLoan } from '../components/DueDate'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

const reasonIcons: Record<string, typeof ClockIcon> = {
  'CL-PT01': ClockIcon,
  'CL-PT03': RepeatIcon,
  'CL-PT04': WarningIcon,
  'CL-PT06': CalendarIcon,
  'CL-PT07': BriefcaseIcon,
  'CL-PT10': FlagIcon,
}

export default function PostponementDecline({ route }: ScreenProps<typeof ROUTE_LOANS_POSTPONEMENT_DECLINE>) {
  const { answer } = route.params
  const lt = useLoanTranslation()
  const back = useBackToLoan()
  return (
    <ResultPage variant="error" title={lt('postPonement.verification.declinePostponement')} action={back}>
      <Section gap="none">
        {answer.reasons?.map((code) => {
          const Drawing = reasonIcons[code] ?? ClockIcon
          return (
            <ListRow
              key={code}
              icon={<Drawing />}
              title={lt(`postPonement.verification.reasonsCode.${code}`, {
                defaultValue: lt('postPonement.verification.otherReason'),
              })}
            />
          )
        })}
      </Section>
      <DueDate
        title={lt('postPonement.verification.dueTitle')}
        date={answer.previousDueDate}
        caption={lt('postPonement.verification.currentDueTitle')}
      />
    </ResultPage>
  )
}
