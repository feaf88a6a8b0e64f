/*
 * Shows the current week's entries, how the weekly draw works with a link to the terms, and the
 * results of past weeks. The figures arrive as a route parameter from the entries screen, so they
 * are as old as that screen's last answer.
 */
import { ListRow, Page, Section, Text, useUserSegment } from '@/core/components'
import { CalendarIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import { TermsLine } from '../../shared/TermsLine'
import { WeeklyEntriesCard } from '../components/drawCards'
import { termsUrlOf, weekOf } from '../dreams'

export default function WeeklyDrawDetailsScreen({
  route,
}: ScreenProps<typeof ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS>) {
  const text = useTexts('codes.oza.dreamCampaign.viewEntries')
  const tnc = useTexts('codes.oza.dreamCampaign.enrolment.landing.tnc')
  const { userSegments: segment } = useUserSegment()
  // Without the parameter, the card gets undefined figures and the past weeks are left out.
  const { entries = {} } = route.params
  // Undefined hides the section, while an empty array shows it with a line saying that there are
  // none yet. Draw dates serve as React keys, so they must differ from week to week. A week
  // without a number counts as 0.
  const { pastWeeks } = entries
  return (
    <Page title={text('weekly.title')}>
      <WeeklyEntriesCard segment={segment} {...weekOf(entries)} />
      <Text grey>{text('weekly.how')}</Text>
      <TermsLine before={tnc('part1')} link={tnc('part2')} url={termsUrlOf(segment)} />
      {pastWeeks && (
        <Section title={text('weekly.past')}>
          {!pastWeeks.length && <Text grey>{text('weekly.noneYet')}</Text>}
          {pastWeeks.map(({ drawDate, entries: count = 0 }) => (
            <ListRow
              key={drawDate}
              icon={<CalendarIcon />}
              title={getFormattedDate(drawDate, DateFormat.DD_MMMM_YYYY)}
              value={text('weekly.entries', { count })}
            />
          ))}
        </Section>
      )}
    </Page>
  )
}
