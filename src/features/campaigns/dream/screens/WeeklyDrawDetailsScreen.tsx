import { ListRow, Page, Section, Text, useUserSegment } from '@/core/components'
import { CalendarIcon } from '@/core/components/icons/drawings'
import { Points } from '@/core/components/lists/Points'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import { WeeklyEntriesCard } from '../components/drawCards'
import { weekOf } from '../dreams'

export default function WeeklyDrawDetailsScreen({
  route,
}: ScreenProps<typeof ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS>) {
  const text = useTexts('codes.oza.dreamCampaign.viewEntries')
  const { entries = {} } = route.params
  const { pastWeeks } = entries
  return (
    <Page title={text('weekly.title')}>
      <WeeklyEntriesCard segment={useUserSegment().userSegments} {...weekOf(entries)} />
      <Section title={text('weekly.how')}>
        <Points lines={[1, 2, 3].map((at) => text(`weekly.rules.${at}`))} />
      </Section>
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
