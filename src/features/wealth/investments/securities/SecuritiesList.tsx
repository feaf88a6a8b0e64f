import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Page, Section, Text } from '@/core/components'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { ROUTE_SECURITIES_DETAIL } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { aed, formatNumber, getCurrencyFormattedString } from '@/core/utils/amounts'
import { CURRENCY } from '../investmentConstants'
import '../texts'
import { holdingKinds, type HoldingSection, nameOf, valueOf } from './holdings'
import { investmentBonds, localTrading } from './state'

/** All that the customer holds with the securities arm. What fails of it leaves the rest in sight. */
export default function SecuritiesList() {
  const { t } = useTranslation()
  const reads = [useRead(investmentBonds), useRead(localTrading)]
  const sections = reads.flatMap(({ response }) => response ?? []).filter(({ data }) => data?.length)
  const failed = reads.filter(({ error }) => error)
  const state = {
    loading: reads.some(({ loading }) => loading),
    response: sections.length ? sections : null,
    error: failed[0]?.error,
    retry: () => failed.forEach(({ retry }) => retry()),
  }
  return (
    <Page title={t('velmoraSecurities.title')}>
      <Loaded state={state} empty={{ title: t('velmoraSecurities.none'), text: t('velmoraSecurities.noneText') }}>
        {() => (
          <>
            {failed.length > 0 && (
              <ListRow
                icon={<RefreshIcon />}
                title={t('velmoraSecurities.partlyFailed')}
                text={t('global.tapToRefresh')}
                onPress={state.retry}
              />
            )}
            {sections.map((section) => (
              <Holdings key={section.title} {...section} />
            ))}
          </>
        )}
      </Loaded>
    </Page>
  )
}

function Holdings({ title, data = [], total, totalInAed }: HoldingSection) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <Section title={t(`velmoraSecurities.sections.${title}`)} gap="none">
      <Text grey>{[getCurrencyFormattedString(total, CURRENCY), aed(totalInAed)].filter(Boolean).join(' · ')}</Text>
      {data.map((item, at) => {
        const detail = { item, ...holdingKinds[title] }
        const quantity = formatNumber(item.quantity ?? item.unitsAmountInvested)
        return (
          <ListRow
            key={at}
            title={nameOf(detail) ?? t('velmoraSecurities.name')}
            text={quantity && t('velmoraSecurities.quantityOf', { quantity })}
            value={getCurrencyFormattedString(...valueOf(detail))}
            onPress={() => navigation.navigate(ROUTE_SECURITIES_DETAIL, { detail })}
          />
        )
      })}
    </Section>
  )
}
