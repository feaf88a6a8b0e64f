import { useTranslation } from 'react-i18next'
import { Page, Section, Text } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { type ROUTE_DETAILS, ROUTE_ESCALATION_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { caseName } from '../../help/caseName'
import { LabelContainer } from '../components/LabelContainer'
import { canBeEscalated, trackComplaint } from '../state'

export default function CaseDetailsScreen({ navigation, route }: ScreenProps<typeof ROUTE_DETAILS>) {
  const { complaint: opened } = route.params
  const { referenceNo } = opened
  const { response: cases } = useRead(trackComplaint, undefined, { skip: !referenceNo })
  const complaint = cases?.find((one) => one.referenceNo === referenceNo) ?? opened
  const { t } = useTranslation()
  const escalate = () => navigation.navigate(ROUTE_ESCALATION_DETAILS, { complaint })
  return (
    <Page
      title={caseName(complaint.caseType)}
      heading={caseName(complaint.caseSubType)}
      action={
        canBeEscalated(complaint) && { label: t('global.contactForm.escalationComplaint.title'), onPress: escalate }
      }
    >
      <LabelContainer status={complaint.status} />
      <ReviewList
        rows={[
          { label: t('global.contactForm.track.reference'), value: complaint.referenceNo },
          { label: t('global.contactForm.track.createdOn'), value: getFormattedDate(complaint.createdOn) },
        ]}
      />
      {(['description', 'resolution'] as const).map(
        (part) =>
          !!complaint[part] && (
            <Section key={part} title={t(`global.contactForm.track.${part}`)} gap="sm">
              <Text heighted>{complaint[part]}</Text>
            </Section>
          ),
      )}
    </Page>
  )
}
