import { useDispatch } from 'react-redux'
import type { Dispatch } from 'redux'
import { InfoMessageRow, ListRow, Loaded, Page, PageFooter, Section } from '@/core/components'
import { DocumentIcon, HelpIcon, ScaleIcon } from '@/core/components/icons/drawings'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { currentLanguage } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_IPO_SUBSCRIPTION_ELIGIBILITY_ERROR_SCREEN,
  ROUTE_IPO_SUBSCRIPTION_SELECT_LEVERAGE,
  ROUTE_IPO_SUBSCRIPTION_VIEW_PDF,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { useToday } from '@/core/state/useToday'
import { aed } from '@/core/utils/amounts'
import { daysUntil, getFormattedDate } from '@/core/utils/dates'
import { useClearOnLeaving } from '../../shared/useClearOnLeaving'
import { getFactsIcon } from '../components/getFactsIcon'
import { CURRENT_IPO, CURRENT_IPO_TEXT_VIEW, faqUrl, prospectusUrl, tncUrl, TRANCHE_CATEGORY } from '../ipoConstants'
import {
  clearAllIpoDataRequest,
  clearEntryPointData,
  ipoDetailsContent,
  ipoJourneyDetails,
  ipoProspectus,
  ipoSubscriptionEligibility,
} from '../state'
import type { Tranche } from '../types'

const offer = { issuer: CURRENT_IPO }

const documents = [
  { name: 'offer.prospectus', filePath: prospectusUrl, icon: <DocumentIcon /> },
  { name: 'offer.faq', filePath: faqUrl, icon: <HelpIcon /> },
  { name: 'offer.tnc', filePath: tncUrl, icon: <ScaleIcon /> },
] as const

/** Leaves out the employees' tranche, whose lower minimum would mislead other customers. */
function publicMinimum(tranches: Tranche[]) {
  const open = tranches.filter(({ category }) => Number(category) !== TRANCHE_CATEGORY.TRANCHE_3)
  // A missing minimum is sorted last.
  return (open.length ? open : tranches).map(({ minAmount }) => minAmount).sort((one, other) => one - other)[0]
}

function clearJourney(dispatch: Dispatch) {
  dispatch(clearAllIpoDataRequest())
  dispatch(clearEntryPointData())
}

export default function IpoSelectionScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.wealthOnboarding.ipoSubscription')
  const dispatch = useDispatch()
  // Runs before the first request. The previous journey may still be mounted, and would leave its choices in the store.
  useOnMount(() => clearJourney(dispatch))
  useClearOnLeaving(clearJourney)
  const content = useRead(ipoDetailsContent, currentLanguage()).response
  const prospectus = useRead(ipoProspectus, offer)
  const details = useRead(ipoJourneyDetails, offer)
  const eligibility = useLazyRead(ipoSubscriptionEligibility, {
    onSuccess: () => navigation.navigate(ROUTE_IPO_SUBSCRIPTION_SELECT_LEVERAGE),
    onError: ({ errorCode }) => navigation.navigate(ROUTE_IPO_SUBSCRIPTION_ELIGIBILITY_ERROR_SCREEN, { errorCode }),
  })

  const isLoading = !content || prospectus.loading
  const terms = prospectus.response
  const closing = getFormattedDate(terms?.closingDate)
  const isClosed = daysUntil(terms?.closingDate, useToday()) < 0
  return (
    <Page
      title={w('appHeader.title')}
      heading={w('offer.title', { issuer: CURRENT_IPO_TEXT_VIEW })}
      intro={content?.about}
    >
      <Loaded state={isLoading ? { loading: true } : details} isEmpty={({ tranches }) => !tranches?.length}>
        {({ tranches }) => (
          <>
            {isClosed && <InfoMessageRow infoMessage={w('offer.closed', { date: closing })} />}
            <ReviewList
              rows={[
                !!terms?.minPrice &&
                  !!terms.maxPrice && {
                    label: w('offer.price'),
                    value: w('offer.range', { from: aed(terms.minPrice), to: aed(terms.maxPrice) }),
                  },
                { label: w('offer.minimum'), value: aed(publicMinimum(tranches)) },
                !isClosed && { label: w('offer.closes'), value: closing },
                terms?.listingDate && { label: w('offer.listing'), value: getFormattedDate(terms.listingDate) },
              ]}
            />
            {!!content?.facts?.length && (
              <Section title={w('offer.facts')}>
                {content.facts.map(({ icon, text }) => (
                  <BenefitRow key={text} icon={getFactsIcon(icon)} text={text} />
                ))}
              </Section>
            )}
            <Section title={w('offer.documents')} gap="none">
              {documents.map(({ name, filePath, icon }) => (
                <ListRow
                  key={name}
                  icon={icon}
                  title={w(name)}
                  onPress={() => navigation.navigate(ROUTE_IPO_SUBSCRIPTION_VIEW_PDF, { filePath, pageTitle: w(name) })}
                />
              ))}
            </Section>
            {!isClosed && (
              <PageFooter
                action={{
                  label: w('cta.subscribe'),
                  onPress: () => eligibility.send(offer),
                  loading: eligibility.waiting,
                }}
              />
            )}
          </>
        )}
      </Loaded>
    </Page>
  )
}
