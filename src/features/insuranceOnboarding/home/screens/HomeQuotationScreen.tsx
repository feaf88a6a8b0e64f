/*
 * Shows the price of a home quotation and lets the customer add, change or remove domestic helpers
 * before going on to the personal details. The route's params pass through useLatestQuote, and its
 * result feeds the frame, the price, the helper order and the params of the next screens. Removing
 * helpers happens here by ordering a count of zero, while adding or changing them takes place on
 * the extra coverage screen.
 */
import { Icon, InfoMessageRow, ListRow, Loaded, OutlinedCard, Text, ThemedTag } from '@/core/components'
import { CloseIcon, UsersIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ReviewRows } from '@/core/journey/summary'
import {
  ROUTE_INSURANCE_HOME_CUSTOMER_DETAILS,
  ROUTE_INSURANCE_HOME_EXTRA_COVERAGE,
} from '@/core/navigation/routeNames'
import { Spread } from '../../shared/components/pieces'
import { PlanHead } from '../../shared/components/PlanHead'
import { Step } from '../../shared/components/Step'
import { inDirhams } from '../../shared/formats'
import { NoPrice } from '../components/NoPrice'
import { DOMESTIC_HELPER_CHARGE } from '../covers'
import { type HomePrice, type QuotedProps, useDomesticHelpers, useLatestQuote } from '../quoted'
import { useHomeQuote } from '../useHomeQuoteRows'
import { useHomeQuoteFrame } from '../useHomeStep'

export default function HomeQuotationScreen({ navigation, route }: QuotedProps) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance')
  // Use this value below and not route.params: mixing the two could show the price of one
  // quotation and pass on another.
  const quoted = useLatestQuote(route.params)
  const frame = useHomeQuoteFrame(0.6, quoted.quoteId)
  // With a count of 0 or none, the card gets no removal button and the row offers to add helpers
  // instead of changing them.
  const { state, price, rows, helpers: count } = useHomeQuote(quoted)
  const { cover, waiting } = useDomesticHelpers(quoted)
  // The button needs a price that has finished loading, so the customer can't go on without one.
  // If the read succeeds but brings no price, NoPrice takes the place of the card and its retry
  // runs the same read again.
  return (
    <Step
      frame={frame}
      heading={w('quoteHeading')}
      loading={waiting}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_CUSTOMER_DETAILS, quoted)}
      disabled={!price || state.loading}
    >
      <Loaded state={state}>
        {() =>
          price ? (
            <>
              {quoted.lacksHelpers && <InfoMessageRow infoMessage={w('helpers.refused')} />}
              <HomeQuoteCard price={price} rows={rows} removeAddOn={count ? () => cover(0) : undefined} />
              <ListRow
                icon={<UsersIcon />}
                title={w(count ? 'helpers.change' : 'helpers.add')}
                text={w('helpers.each', { amount: inDirhams(DOMESTIC_HELPER_CHARGE) })}
                onPress={() => navigation.navigate(ROUTE_INSURANCE_HOME_EXTRA_COVERAGE, { ...quoted, count })}
              />
            </>
          ) : (
            <NoPrice onRetry={state.retry} />
          )
        }
      </Loaded>
    </Step>
  )
}
type CardProps = {
  price: HomePrice
  rows: ReviewRows
  /** Only set if the quotation covers domestic helpers. */
  removeAddOn?: () => void
}

function HomeQuoteCard({ price: { total, totalBeforeDiscount }, rows, removeAddOn }: CardProps) {
  const w = useTexts('codes.insuranceOnboarding')
  // The saving is kept from going below zero. With 1,200 before and 1,000 now it is 200; without
  // an earlier price, 0 - 1,000 is raised to 0, which hides the tag and leaves the saved row
  // without a value.
  const totalSaved = Math.max(0, (totalBeforeDiscount ?? 0) - total)
  return (
    <OutlinedCard>
      {!!totalSaved && (
        <ThemedTag themeVariant="semantic.success" alignSelf="flex-start">
          {w('promotionalOffer')}
        </ThemedTag>
      )}
      <PlanHead name={w('quote.homeInsurance.perYear')} total={total} before={totalBeforeDiscount} />
      <ReviewList rows={[...rows, { label: w('youSaved'), value: totalSaved ? inDirhams(totalSaved) : undefined }]} />
      {removeAddOn && (
        <Spread>
          <Text wrap variant="subtitle3">
            {w('quotation.homeInsurance.domesticAdded')}
          </Text>
          <Icon
            touchable
            testID="removeAddon"
            aria-label={w('quote.homeInsurance.helpers.remove')}
            onPress={removeAddOn}
          >
            <CloseIcon />
          </Icon>
        </Spread>
      )}
    </OutlinedCard>
  )
}
