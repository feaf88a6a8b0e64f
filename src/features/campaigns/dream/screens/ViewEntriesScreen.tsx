/*
 * Shows the customer's grand and weekly draw entries, then a card for each way of earning more.
 * One read feeds the whole page, and its answer is also handed to the weekly details screen as a
 * route parameter. `waysOf` turns the earned list into sorted cards, while this screen decides
 * whether each has a button and where it leads.
 */
import { useState } from 'react'
import { InfoMessageRow, Loaded, Page, Text, useUserSegment } from '@/core/components'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { useTexts } from '@/core/i18n/useTexts'
import { moneyTransferRoute, useMaySendMoney } from '@/core/journey/openMoneyTransfer'
import {
  ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES,
  ROUTE_DREAM_CAMPAIGN_WEEKLY_DRAW_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { entriesUrl, GrandEntriesCard, WeeklyEntriesCard } from '../components/drawCards'
import { EntriesCard } from '../components/EntriesCard'
import { DreamCampaignTypes } from '../constants'
import { weekOf } from '../dreams'
import { fetchDreamCampaignEntries } from '../state'
import { waysOf } from '../ways'

export default function ViewEntriesScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_DREAM_CAMPAIGN_VIEW_ENTRIES>) {
  const text = useTexts('codes.oza.dreamCampaign.viewEntries')
  const { userSegments: segment } = useUserSegment()
  const { isRestrictedKeys } = useEntitlement()
  // International transfers have a permission of their own, checked on top of the restriction
  // keys. If either forbids the way, its button text is empty.
  const maySend = useMaySendMoney()
  // Singles out the one way whose target is worked out here with `moneyTransferRoute` and not
  // taken from the table in `ways.ts`.
  const isTransfer = (type: string) => type === DreamCampaignTypes.INTL_REMITTANCE
  // The refresh on focus is skipped while there is no response, so it doesn't repeat a first
  // request that is still running.
  const read = useRead(fetchDreamCampaignEntries)
  // Opened from the info icon of the balance card, so the sheet can use fixed balance texts.
  const [isExplaining, setIsExplaining] = useState(false)
  // The customer may come back with more entries.
  useOnFocus(() => read.response && read.retry())

  // The heading for earning more disappears together with the cards when `waysOf` returns nothing.
  // A card's picture name comes from its type: INTL_REMITTANCE becomes intl-remittance.svg.
  // `replace` with a string changes the first underscore alone, which is enough for the present
  // types. The status line needs both steps and entries, but zero entries still count as known,
  // because the test is against undefined.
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
                buttonText={
                  isRestrictedKeys(restrictKeys) || (isTransfer(type) && !maySend) ? '' : text(`ways.${type}.button`)
                }
                target={isTransfer(type) ? linkTo(moneyTransferRoute(), { enableBack: true }) : way}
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
