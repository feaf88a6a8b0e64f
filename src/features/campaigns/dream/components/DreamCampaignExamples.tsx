import { useTranslation } from 'react-i18next'
import { ListRow, Section, useUserSegment } from '@/core/components'
import { Drawing } from '../../shared/pictures'
import { TermsLine } from '../../shared/TermsLine'
import { getDreamCampaignExamples, termsUrlOf } from '../dreams'

export function DreamCampaignExamples() {
  const { t } = useTranslation()
  const { userSegments } = useUserSegment()
  return (
    <>
      <Section title={t('codes.oza.dreamCampaign.enrolment.landing.examplesHeading')}>
        {getDreamCampaignExamples(t, userSegments).map(({ key, title, subtitle, icon }) => (
          <ListRow key={key} left={<Drawing uri={icon} width={48} height={48} />} title={title} text={subtitle} />
        ))}
      </Section>
      <TermsLine
        before={t('codes.oza.dreamCampaign.enrolment.landing.tnc.part1')}
        link={t('codes.oza.dreamCampaign.enrolment.landing.tnc.part2')}
        url={termsUrlOf(userSegments)}
      />
    </>
  )
}
