import { ScrollView, StyleSheet, View } from 'react-native'
import { InfoMessageRow, ListRow, Page, Section, Text, useUserSegment } from '@/core/components'
import {
  CalendarIcon,
  CardIcon,
  CashIcon,
  ChartIcon,
  ClockIcon,
  DocumentIcon,
  GlobeIcon,
  ShieldIcon,
} from '@/core/components/icons/drawings'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { entriesOf } from '@/core/utils/records'
import { isIslamic, isOzaApp } from '@/core/utils/segments'
import { CardIllustration } from '../../shared/pictures'
import { keyFactsDocuments, openLink } from '../documents'
import { CardBenefitsList, CardFeesAndChargesList, CardKeyBenefits, CardWelcomeOffersCarousel } from '../sections'

const otherFees = { late: CalendarIcon, overLimit: CardIcon, cash: CashIcon, foreign: GlobeIcon, interest: ChartIcon }
const facts = { repay: CalendarIcon, cooling: ClockIcon, safety: ShieldIcon }

function KeyFactTiles() {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.kfs')
  const borderColor = useTheme().get('neutral.300')
  return (
    <Section title={text('goodToKnow')}>
      <ScrollView
        horizontal
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.tiles}
      >
        {entriesOf(facts).map(([key, Drawing]) => (
          <View key={key} accessible style={[styles.tile, { borderColor }]}>
            <CardIllustration width={96} sign={<Drawing />} />
            <Text variant="subtitle3">{text(`facts.${key}`)}</Text>
            <Text variant="paragraph5" grey>
              {text(`facts.${key}Desc`)}
            </Text>
          </View>
        ))}
      </ScrollView>
    </Section>
  )
}

export default function KeyFactsStatement({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.kfs')
  const { cardData, onKFSAgree, supplementaryCard } = route.params
  const { userSegments } = useUserSegment()
  const hasProfit = isIslamic(userSegments)
  const pddNote = isOzaApp() ? 'pddNoteOza' : hasProfit ? 'pddNoteIslamic' : 'pddNote'
  return (
    <Page
      title={text('pageTitle')}
      heading={cardData.title}
      intro={text('intro')}
      action={{ label: text('agree'), onPress: onKFSAgree }}
    >
      <CardKeyBenefits card={cardData} />
      {!supplementaryCard && <CardWelcomeOffersCarousel card={cardData} />}
      <CardBenefitsList card={cardData} />
      <CardFeesAndChargesList card={cardData} />
      <InfoMessageRow infoMessage={text(hasProfit ? 'feeNoteIslamic' : 'feeNote')} />
      <Section title={text('otherFees')}>
        <Text grey>{text('otherFeesIntro')}</Text>
        <View>
          {entriesOf(otherFees)
            .filter(([fee]) => !hasProfit || fee !== 'interest')
            .map(([fee, Drawing]) => (
              <ListRow
                key={fee}
                icon={<Drawing />}
                title={text(fee === 'interest' ? 'otherFeeDesc13' : `fees.${fee}`)}
                text={text(`fees.${fee}Desc`)}
              />
            ))}
        </View>
      </Section>
      <KeyFactTiles />
      <InfoMessageRow infoMessage={text(pddNote)} />
      <Section title={text('documentsLabel')} gap="none">
        {keyFactsDocuments(userSegments).map(({ key, url }) => (
          <ListRow
            key={key}
            icon={<DocumentIcon />}
            title={text(`documents.${key}`)}
            onPress={() => openLink(text(`documents.${key}`), url)}
          />
        ))}
      </Section>
    </Page>
  )
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -GUTTER },
  tiles: { gap: spacing.sm, paddingHorizontal: GUTTER },
  tile: { width: 200, gap: spacing.xs, padding: spacing.md, borderWidth: 1, borderRadius: radius.lg },
})
