import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Page, Section, SkeletonRows, Text } from '@/core/components'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { useDebounced } from '@/core/state/useDebounced'
import { useRead } from '@/core/state/useRead'
import { aed, getCurrencyFormattedString } from '@/core/utils/amounts'
import { CURRENCY } from '../../investmentConstants'
import { HoldingRow } from '../components/HoldingRow'
import { holdingKinds, type HoldingSection } from '../holdings'
import { investmentBonds, localTrading } from '../state'

/** How long the local trading waits for the other holdings, which belong above it, in milliseconds. */
const PATIENCE = 1000

/**
 * All holdings at the securities arm. If one request fails or takes long, the others are still shown, and what loads
 * later is added below them, so that they don't move.
 */
export default function SecuritiesList() {
  const { t } = useTranslation()
  const bonds = useRead(investmentBonds)
  const local = useRead(localTrading)
  const [isLocalFirst, setIsLocalFirst] = useState(false)
  const isWaiting = !isLocalFirst && Boolean(local.response) && !bonds.response
  const isOverdue = useDebounced(isWaiting, PATIENCE) || Boolean(bonds.error)
  if (isWaiting && isOverdue) setIsLocalFirst(true)
  const reads = isLocalFirst ? [local, bonds] : [bonds, local]
  const sections = reads.flatMap(({ response }) => response ?? []).filter(({ data }) => data?.length)
  const failed = reads.filter(({ error }) => error)
  const state = {
    loading: reads.some(({ loading }) => loading),
    response: sections.length && !isWaiting ? sections : null,
    error: failed[0]?.error,
    retry: () => failed.forEach(({ retry }) => retry()),
  }
  return (
    <Page title={t('velmoraSecurities.title')}>
      <Loaded state={state} empty={{ title: t('velmoraSecurities.none'), text: t('velmoraSecurities.noneText') }}>
        {() => (
          <>
            {sections.map((section) => (
              <Holdings key={section.title} {...section} />
            ))}
            {state.loading && <SkeletonRows count={1} />}
            {failed.length > 0 && (
              <ListRow
                icon={<RefreshIcon />}
                title={t('velmoraSecurities.partlyFailed')}
                text={t('global.tapToRefresh')}
                onPress={state.retry}
              />
            )}
          </>
        )}
      </Loaded>
    </Page>
  )
}

function Holdings({ title, data = [], total, totalInAed }: HoldingSection) {
  const { t } = useTranslation()
  // A total of 0 above holdings means that the bank has sent none.
  const totals = [total && getCurrencyFormattedString(total, CURRENCY), totalInAed && aed(totalInAed)]
  return (
    <Section title={t(`velmoraSecurities.sections.${title}`)} gap="none">
      <Text grey>{totals.filter(Boolean).join(' · ')}</Text>
      {data.map((item, at) => (
        <HoldingRow key={at} item={item} {...holdingKinds[title]} />
      ))}
    </Section>
  )
}
