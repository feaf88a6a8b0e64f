import type { ReactNode } from 'react'
import { ListRow, Section, SkeletonRows } from '@/core/components'
import { BasketIcon, GlobeIcon, WarningIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  ROUTE_CARD_CONTROL_BLOCK_CONTINENT_LIST,
  ROUTE_CARD_LIMIT_CONTROL,
  ROUTE_CARD_MERCHANT_CONTROL,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { formatNumber } from '@/core/utils/amounts'
import { aed, type AnyCard, bodyOf, isPrimary, refOf } from '../../shared/card'
import { blockedOf, countriesOf, lacksControls, limitControls, type LimitControlsType, type Limits } from '../rules'
import { fetchCountryControl, fetchLimitControl, fetchMCC, fetchSupLimit } from '../state'

type RowsProps<Answer> = {
  state: { response: Answer | null; loading: boolean; error: unknown; retry: () => void }
  count?: number
  children: (answer: Answer) => ReactNode
}

/** Rows that load separately, so that a failure doesn't affect the rest of the page. */
function Rows<Answer>({ state, count = 1, children }: RowsProps<Answer>) {
  const text = useSegmentTexts('productCreditCard.creditCards.cardControl')
  // While it reloads after a change, the old response must not be opened and saved again.
  if (state.response && !state.loading) return children(state.response)
  if (!state.error) return <SkeletonRows count={count} />
  return (
    <ListRow
      icon={<WarningIcon />}
      title={text('errorUnableToLoadTitle')}
      text={text('tapToRefresh')}
      onPress={state.retry}
    />
  )
}

export function BlockControls({ card }: { card: AnyCard }) {
  const text = useSegmentTexts('productCreditCard.creditCards.cardControl')
  const navigation = useNavigation()
  const ref = refOf(card)
  const disabled = lacksControls(card)
  return (
    <Section title={text('blockControlsLabel')} gap="none">
      <Rows state={useRead(fetchCountryControl, bodyOf(ref))}>
        {(blockedCountryList) => (
          <ListRow
            icon={<GlobeIcon />}
            title={text('blockCountriesTitleLabel')}
            text={text('blockCountriesValueLabel', { count: blockedOf(countriesOf(blockedCountryList)).length })}
            disabled={disabled}
            onPress={() => navigation.navigate(ROUTE_CARD_CONTROL_BLOCK_CONTINENT_LIST, { ...ref, blockedCountryList })}
          />
        )}
      </Rows>
      <Rows state={useRead(fetchMCC, bodyOf(ref))}>
        {(blockedCategories) => (
          <ListRow
            icon={<BasketIcon />}
            title={text('blockMerchantTitleLabel')}
            text={text('blockMerchantValueLabel', { count: blockedOf(blockedCategories).length })}
            disabled={disabled}
            onPress={() => navigation.navigate(ROUTE_CARD_MERCHANT_CONTROL, { ...ref, blockedCategories })}
          />
        )}
      </Rows>
    </Section>
  )
}

export function LimitRows({ card }: { card: AnyCard }) {
  const text = useSegmentTexts('productCreditCard.creditCards.limitControl')
  const navigation = useNavigation()
  const ref = refOf(card)
  const hasShare = ref.isCredit && !isPrimary(card)
  const own = useRead(fetchLimitControl, bodyOf(ref))
  const share = useRead(fetchSupLimit, { cardNumber: ref.encryptedCardNumber }, { skip: !hasShare })
  const rows = (limits: Limits, ...types: LimitControlsType[]) =>
    // Hides limits that are missing in the response.
    types
      .filter((type) => limits[limitControls[type].field] !== undefined)
      .map((type) => {
        const { label, field } = limitControls[type]
        return (
          <ListRow
            key={type}
            title={text(label)}
            text={type === 'NUMBER_TRANSACTIONS' ? formatNumber(limits[field]) : aed(limits[field])}
            onPress={() => navigation.navigate(ROUTE_CARD_LIMIT_CONTROL, { ...ref, type, limits })}
          />
        )
      })
  return (
    <Section title={text('title')} gap="none">
      {hasShare && (
        <Rows state={share} count={2}>
          {({ totalCreditLimit, cashLimit }) => rows({ totalCreditLimit, cashLimit }, 'CARD_LIMIT', 'CASH_LIMIT')}
        </Rows>
      )}
      <Rows state={own} count={3}>
        {(limits) => rows(limits, 'TRANSACTION_LIMIT', 'DAILY_LIMIT', 'NUMBER_TRANSACTIONS')}
      </Rows>
    </Section>
  )
}
