import { Fragment, type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import {
  Button,
  Icon,
  ICON_SIZE,
  InfoMessageRow,
  ListRow,
  Section,
  SkeletonBlock,
  SkeletonRows,
  Text,
  TitledText,
  Touchable,
} from '@/core/components'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import {
  ROUTE_CARD_ONBOARDING_BENEFIT_DETAILS,
  ROUTE_CARD_ONBOARDING_FAQ_DETAILS,
  ROUTE_CARD_ONBOARDING_RENDER_PDF,
  ROUTE_CARD_ONBOARDING_WELCOME_OFFER_DETAILS,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { Bullets } from '../shared/lists'
import {
  FETCH_CARD_BENEFITS,
  FETCH_CARD_CASHBACK_OFFERS,
  FETCH_CARD_ELIGIBILITY,
  FETCH_CARD_FEES_N_CHARGES,
  FETCH_CARD_HIGHLIGHTS,
  FETCH_CARD_KEY_BENEFITS,
  FETCH_CARD_SET_OF_FAQS,
  FETCH_CARD_WELCOME_OFFERS,
} from './cardCmsQueries'
import { getIcon } from './getIcon'
import {
  type Benefit,
  type CardCmsRecord,
  type FaqSet,
  type Fee,
  type Highlight,
  useCardSection,
  type WelcomeOffer,
} from './useCardContent'
import './texts'

type Props = { card: CardCmsRecord | undefined }

/** Hides a section without entries, including its title. */
function Part({
  title,
  of,
  children,
}: {
  title?: string
  of: { entries: unknown[]; loading: boolean }
  children: ReactNode
}) {
  if (of.loading) return <SkeletonBlock />
  if (!of.entries.length) return null
  return (
    <Section title={title} gap="none">
      {children}
    </Section>
  )
}

/** Reports to analytics what the customer sees. An empty list clears the value of the previous card. */
function useReport(key: string, names: (string | undefined)[]) {
  const { addEventParam } = useJourneyAnalytics()
  const value = names.join(',')
  const report = useEffectEvent(() => addEventParam(key, value && `[${value}]`))
  useEffect(() => {
    report()
  }, [value])
}

const rowsOf = (entries: Highlight[]) =>
  entries.map(({ icon, title, subTitle, subPoints = '' }) => (
    <ListRow
      key={title}
      icon={getIcon(icon)}
      title={title}
      text={[subTitle, ...subPoints.split('<n>')].filter(Boolean).join('\n')}
    />
  ))

export function CardHighlightsList({ card }: Props) {
  const highlights = useCardSection<Highlight>(FETCH_CARD_HIGHLIGHTS, card, 'highlights')
  if (highlights.loading) return <SkeletonRows count={2} />
  return highlights.entries.map(({ icon, subTitle }) => (
    <View key={subTitle} style={styles.highlight}>
      <Icon chip size={ICON_SIZE.S}>
        {getIcon(icon)}
      </Icon>
      <Text grey style={styles.words}>
        {subTitle}
      </Text>
    </View>
  ))
}

export function CardHighlightsBulletList({ card }: Props) {
  const highlights = useCardSection<Highlight>(FETCH_CARD_HIGHLIGHTS, card, 'highlights')
  return (
    <Part of={highlights}>
      <Bullets lines={highlights.entries.map(({ subTitle = '' }) => subTitle)} />
    </Part>
  )
}

/** One line per entry. Entries of the type "marginTop" are set apart. */
const CompactList = ({ entries }: { entries: Fee[] }) => (
  <Section gap="sm">
    {entries.map(
      ({ type, compactDescription }) =>
        !!compactDescription && (
          <View key={compactDescription} style={type === 'marginTop' && styles.apart}>
            <Bullets lines={[compactDescription]} />
          </View>
        ),
    )}
  </Section>
)

export function CardKeyBenefits({ card }: Props) {
  const benefits = useCardSection<Fee>(FETCH_CARD_KEY_BENEFITS, card, 'keyBenefits')
  return (
    <Part of={benefits}>
      <CompactList entries={benefits.entries} />
    </Part>
  )
}

export function CardCashbackOffersList({ card }: Props) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.productPage')
  const offers = useCardSection<Highlight>(FETCH_CARD_CASHBACK_OFFERS, card, 'cashbackOffer')
  return (
    <Part title={text('cashbackLabel')} of={offers}>
      {rowsOf(offers.entries)}
    </Part>
  )
}

export function CardEligibilityList({ card }: Props) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.productPage')
  const terms = useCardSection<Highlight>(FETCH_CARD_ELIGIBILITY, card, 'eligibility')
  return (
    <Part title={text('eligibilityLabel')} of={terms}>
      {rowsOf(terms.entries)}
    </Part>
  )
}

const FOLDED = 5

export function CardBenefitsList({ card }: Props) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.productPage')
  const navigation = useNavigation()
  const benefits = useCardSection<Benefit>(FETCH_CARD_BENEFITS, card, 'benefits')
  const [isOpen, setIsOpen] = useState(false)
  return (
    <Part title={text('benefitsLabel')} of={benefits}>
      {benefits.entries
        .slice(0, isOpen ? undefined : FOLDED)
        .map(({ icon, title, subTitle, clause = [] }) =>
          icon === 'SpecialInformationBox' ? (
            <InfoMessageRow key={title} infoMessage={title} />
          ) : (
            <ListRow
              key={title}
              icon={getIcon(icon)}
              title={title}
              text={subTitle}
              onPress={
                clause.length
                  ? () => navigation.navigate(ROUTE_CARD_ONBOARDING_BENEFIT_DETAILS, { title, clause })
                  : undefined
              }
            />
          ),
        )}
      {benefits.entries.length > FOLDED && (
        <Button link onPress={() => setIsOpen(!isOpen)}>
          {text(isOpen ? 'seeLessBenefitsLabel' : 'seeAllBenefitsLabel')}
        </Button>
      )}
    </Part>
  )
}

export function CardFeesAndChargesList({
  card,
  hideLink,
  isCompact,
}: Props & { hideLink?: boolean; isCompact?: boolean }) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.productPage')
  const navigation = useNavigation()
  const fees = useCardSection<Fee>(FETCH_CARD_FEES_N_CHARGES, card, 'feesNcharges')
  useReport(
    'feesNCharges',
    fees.entries.map(({ subTitle }) => subTitle),
  )
  if (isCompact)
    return (
      <Part title={text('feesNchargesLabel')} of={fees}>
        <CompactList entries={fees.entries} />
      </Part>
    )
  return (
    <Part title={text('feesNchargesLabel')} of={fees}>
      {fees.entries.map(({ icon, title, subTitle, link, linkText }) => (
        <Fragment key={title}>
          <ListRow icon={getIcon(icon)} title={title} text={subTitle} />
          {!hideLink && !!link && !!linkText && (
            <Button
              link
              onPress={() => navigation.navigate(ROUTE_CARD_ONBOARDING_RENDER_PDF, { title: linkText, url: link })}
            >
              {linkText}
            </Button>
          )}
        </Fragment>
      ))}
    </Part>
  )
}

export function CardFaqSetsList({ card }: Props) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.productPage')
  const navigation = useNavigation()
  const sets = useCardSection<FaqSet>(FETCH_CARD_SET_OF_FAQS, card, 'setOffaqs')
  return (
    <Part title={text('faqsLabel')} of={sets}>
      {sets.entries.map((faqData) => (
        <ListRow
          key={faqData.title}
          title={faqData.title}
          text={faqData.subTitle}
          onPress={() => navigation.navigate(ROUTE_CARD_ONBOARDING_FAQ_DETAILS, { faqData })}
        />
      ))}
    </Part>
  )
}

export const OfferPicture = ({ name = '', height }: { name?: string; height?: number }) => (
  <SegmentPicture fills path={`cards/onboarding/welcomeOffers/{segment}/${name}.png`} height={height} />
)

function WelcomeOfferCard({ offer, onSelect }: { offer: WelcomeOffer; onSelect: () => void }) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.productPage')
  const theme = useTheme()
  return (
    <Touchable role="button" style={[styles.offer, { borderColor: theme.get('neutral.300') }]} onPress={onSelect}>
      <OfferPicture name={offer.mainImageUrl} height={96} />
      <TitledText title={offer.title} text={offer.subTitle} />
      <Text variant="buttonLink2" color={inkOf(theme, 'action')}>
        {text('viewDetailsLabel')}
      </Text>
    </Touchable>
  )
}

export function CardWelcomeOffersCarousel({ card }: Props) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.productPage')
  const navigation = useNavigation()
  const offers = useCardSection<WelcomeOffer>(FETCH_CARD_WELCOME_OFFERS, card, 'welcomeOffers')
  useReport(
    'welcomeOffers',
    offers.entries.map(({ title }) => title),
  )
  return (
    <Part title={text('welcomeOffersLabel')} of={offers}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.offers}
      >
        {offers.entries.map((welcomeOffer) => (
          <WelcomeOfferCard
            key={welcomeOffer.title}
            offer={welcomeOffer}
            onSelect={() => navigation.navigate(ROUTE_CARD_ONBOARDING_WELCOME_OFFER_DETAILS, { welcomeOffer })}
          />
        ))}
      </ScrollView>
    </Part>
  )
}

const styles = StyleSheet.create({
  highlight: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  apart: { marginTop: spacing.md },
  strip: { marginHorizontal: -GUTTER },
  offers: { gap: 12, paddingHorizontal: GUTTER },
  offer: { width: 216, gap: spacing.xs, padding: 12, borderWidth: 1, borderRadius: radius.lg },
})
