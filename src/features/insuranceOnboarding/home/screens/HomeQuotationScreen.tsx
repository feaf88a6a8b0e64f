import { Icon, ListRow, Loaded, OutlinedCard, Text, ThemedTag } from '@/core/components'
import { CloseIcon, UsersIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ReviewRows } from '@/core/journey/summary'
import {
  ROUTE_INSURANCE_HOME_CUSTOMER_DETAILS,
  ROUTE_INSURANCE_HOME_EXTRA_COVERAGE,
  ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE,
} from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import { Spread } from '../../shared/components/pieces'
import { PlanHead } from '../../shared/components/PlanHead'
import { Step } from '../../shared/components/Step'
import { inDirhams } from '../../shared/formats'
import { lookInQuotes } from '../../shared/tellAsFailed'
import { useWords } from '../../shared/useWords'
import { NoPrice } from '../components/NoPrice'
import { DOMESTIC_HELPER_CHARGE } from '../covers'
import { type HomePrice, type QuotedProps, withHelpers } from '../quoted'
import { updateDomesticHelpers } from '../state'
import '../texts'
import { useHomeQuote } from '../useHomeQuoteRows'
import { useHomeQuoteFrame } from '../useHomeStep'

export default function HomeQuotationScreen({ navigation, route: { params } }: QuotedProps) {
  const w = useWords('quote.homeInsurance')
  const frame = useHomeQuoteFrame(0.6, params.quoteId)
  const { state, price, rows, helpers: count } = useHomeQuote(params)
  const removing = useOrder(updateDomesticHelpers, {
    onSuccess: (answer, sent) => navigation.setParams(withHelpers(params, sent.count, answer.quoteId)),
    lost: lookInQuotes(ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE),
  })
  const removeAddOn = () => removing.send({ quoteId: params.quoteId, count: 0 })
  return (
    <Step
      frame={frame}
      heading={w('quoteHeading')}
      loading={removing.waiting}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_CUSTOMER_DETAILS, params)}
      disabled={!price || state.loading}
    >
      <Loaded state={state}>
        {() =>
          price ? (
            <>
              <HomeQuoteCard price={price} rows={rows} removeAddOn={count ? removeAddOn : undefined} />
              <ListRow
                icon={<UsersIcon />}
                title={w(count ? 'helpers.change' : 'helpers.add')}
                text={w('helpers.each', { amount: inDirhams(DOMESTIC_HELPER_CHARGE) })}
                onPress={() => navigation.navigate(ROUTE_INSURANCE_HOME_EXTRA_COVERAGE, { ...params, count })}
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
  /** Given while domestic helpers are covered. */
  removeAddOn?: () => void
}

function HomeQuoteCard({ price: { total, totalBeforeDiscount }, rows, removeAddOn }: CardProps) {
  const w = useWords()
  const totalSaved = totalBeforeDiscount && totalBeforeDiscount - total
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
