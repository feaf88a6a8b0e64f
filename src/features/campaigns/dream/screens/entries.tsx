/*
 * Shows campaign entries on three screens: the overview with ways to earn more, the details of the
 * weekly draw, and help with funding the account. The overview and the funding screen each use the
 * same entries read, whereas the weekly details receive the answer through the route. `weekOf`
 * gives both weekly cards the same figures. Cards on the overview lead on to the routes that
 * `waysOf` supplies.
 */
import { useState } from 'react'
import { InfoMessageRow, ListRow, Loaded, Page, Section, Text, useUserSegment } from '@/core/components'
import { CalendarIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { Points } from '@/core/components/lists/Points'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES,
  ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS,
  ROUTE_TRANSFERS_YOUR_SALARY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnVisit } from '@/core/navigation/useOnOpen'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import { formatIban } from '@/core/utils/masks'
import { CouponCode } from '../../shared/CouponCode'
import { Drawing } from '../../shared/pictures'
import { entriesUrl, GrandEntriesCard, WeeklyEntriesCard } from '../components/drawCards'
import { EntriesCard } from '../components/EntriesCard'
import { DreamCampaignTypes } from '../constants'
import { type Entries, fetchDreamCampaignEntries } from '../state'
import { waysOf } from '../ways'

/**
 * Picks the weekly card's properties out of the full answer. The number becomes text, so 0 turns
 * into "0", while a missing number stays undefined and can still be told apart from zero.
 */
const weekOf = ({ currentWeekEntries, nextWeeklyDrawDate, weekEntriesEndDate }: Entries) => ({
  currentWeekEntries: currentWeekEntries?.toString(),
  nextWeeklyDrawDate,
  weekEntriesEndDate,
})

/**
 * Shows the totals and a card for each way of earning entries, with unfinished ways first because
 * `waysOf` sorts them. The dream type comes from the route, as the entries answer doesn't carry
 * it.
 */
export function ViewEntriesScreen({ navigation, route }: ScreenProps<typeof ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES>) {
  const text = useTexts('codes.oza.dreamCampaign.viewEntries')
  const { userSegments: segment } = useUserSegment()
  // A way with a restricted key keeps its card but gets an empty button text. Ways without keys
  // are checked against an empty list.
  const { isRestrictedKeys } = useEntitlement()
  // On a visit, the read is repeated only if it already has a response. This keeps the first visit
  // from sending a second request alongside the initial one.
  const read = useRead(fetchDreamCampaignEntries)
  // Belongs to the balance card, the one card with an info icon, which is why the sheet's texts
  // are fixed.
  const [isExplaining, setIsExplaining] = useState(false)
  // The customer may come back with more entries.
  useOnVisit(() => read.response && read.retry())

  // `waysOf` has already capped the count, so a status line can't report more steps than the
  // threshold. The line stays empty if steps or entries are undefined, yet 0 entries still produce
  // one. The picture's file name is the type in lower case with its first underscore turned into a
  // hyphen: CARD_SPENDS gives card-spends.svg.
  return (
    <Page title={text('title')}>
      <Loaded state={read}>
        {(entries) => (
          <>
            <GrandEntriesCard
              segment={segment}
              dreamType={route.params.dreamType}
              totalGrandEntries={entries.totalGrandEntries?.toString()}
              grandDrawDate={entries.grandDrawDate}
              entriesEndDate={entries.entriesEndDate}
            />
            <WeeklyEntriesCard
              segment={segment}
              {...weekOf(entries)}
              onClick={() => navigation.navigate(ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS, { entries })}
            />
            <InfoMessageRow infoMessage={text('banner')} />
            {waysOf(entries.earned).length > 0 && (
              <Text role="heading" variant="subtitle1">
                {text('earnMore')}
              </Text>
            )}
            {waysOf(entries.earned).map(({ type, steps, restrictKeys = [], ...way }) => (
              <EntriesCard
                key={type}
                imageUrl={entriesUrl(`${segment}/${type.toLowerCase().replace('_', '-')}.svg`)}
                title={text(`ways.${type}.title`)}
                subtitle={text(`ways.${type}.subtitle`)}
                statusInfo={
                  steps && way.entries !== undefined
                    ? text('status', { done: steps.count, threshold: steps.threshold, entries: way.entries })
                    : ''
                }
                steps={steps}
                complete={way.complete}
                buttonText={isRestrictedKeys(restrictKeys) ? '' : text(`ways.${type}.button`)}
                route={way.route}
                routeParams={way.params}
                infoModal={type === DreamCampaignTypes.BALANCE}
                onInfoIconPress={() => setIsExplaining(true)}
              />
            ))}
          </>
        )}
      </Loaded>
      <GotItInfoSheet
        showModel={isExplaining}
        title={text('ways.BALANCE.title')}
        content={text('ways.BALANCE.info')}
        onDismiss={() => setIsExplaining(false)}
      />
    </Page>
  )
}

/**
 * Shows the weekly figures handed over by the overview, without a read of its own. It therefore
 * doesn't change while open, even if the overview later gets a newer answer.
 */
export function WeeklyDrawDetailsScreen({ route }: ScreenProps<typeof ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS>) {
  const text = useTexts('codes.oza.dreamCampaign.viewEntries')
  // An empty object stands in for a missing parameter, so `weekOf` and the line below can take it
  // apart without failing.
  const { entries = {} } = route.params
  // Undefined leaves out the section on past weeks, but an empty array shows it with a note that
  // there are none yet.
  const { pastWeeks } = entries
  // `useUserSegment` is called inside the markup, which works because every render reaches it.
  // Moving it under a condition would break React's rule on hook order. The rules are numbered
  // texts, so a fourth one needs both a new text and a 4 in the array.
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

/**
 * Tells the customer how to raise the balance, offers a salary transfer and shows the IBAN that
 * can be copied into another bank's form.
 */
export function FundYourAccountScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.dreamCampaign.viewEntries')
  const { userSegments } = useUserSegment()
  // Only the IBAN section depends on this read. The picture, the advice and the button show
  // straight away.
  const read = useRead(fetchDreamCampaignEntries)
  // The raw IBAN is passed as the code, and the formatted one is just for display.
  return (
    <Page
      title={text('fund.title')}
      picture={<Drawing uri={entriesUrl(`${userSegments}/balance.svg`)} height={120} />}
      heading={text('fund.heading')}
      intro={text('ways.BALANCE.info')}
      action={{ label: text('fund.salary'), onPress: () => navigation.navigate(ROUTE_TRANSFERS_YOUR_SALARY) }}
    >
      <Points lines={[1, 2].map((at) => text(`fund.ways.${at}`))} />
      <Loaded state={read}>
        {({ iban }) =>
          !!iban && (
            <Section title={text('fund.iban')}>
              <CouponCode code={iban} shown={formatIban(iban)} />
            </Section>
          )
        }
      </Loaded>
    </Page>
  )
}
