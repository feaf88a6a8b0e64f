import { useTranslation } from 'react-i18next'
import { finishJourney } from '@/core/navigation/navigationService'
import { type ROUTE_ESCALATION_DETAILS, ROUTE_ESCALATION_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { lookInComplaints } from '../../help/backToHelp'
import { caseName } from '../../help/caseName'
import { OwnWordsPage } from '../components/OwnWordsPage'
import { escalateComplaint } from '../state'

export default function EscalationDetailsScreen({ route }: ScreenProps<typeof ROUTE_ESCALATION_DETAILS>) {
  const { referenceNo = '', caseSubType } = route.params.complaint
  const { t } = useTranslation()
  const { send, waiting } = useOrder(escalateComplaint, {
    onSuccess: () => finishJourney(ROUTE_ESCALATION_SUCCESS),
    lost: lookInComplaints(),
  })
  return (
    <OwnWordsPage
      about={referenceNo}
      title={t('global.contactForm.escalationComplaint.title')}
      heading={t('global.contactForm.escalationComplaint.heading')}
      rows={[{ label: t('global.contactForm.complaint.topic'), value: caseName(caseSubType), note: referenceNo }]}
      label={t('global.contactForm.escalationComplaint.reason')}
      onSend={(reason) => send({ referenceNo, reason })}
      waiting={waiting}
    />
  )
}
