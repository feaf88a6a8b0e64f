import { InfoMessageRow, ListRow, Page, Section, Text, useUserSegment } from '@/core/components'
import { CalendarIcon, ClockIcon, DocumentIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isIslamic, isOzaApp } from '@/core/utils/segments'
import { useCardTexts } from '../../shared/hooks'
import { keyFactsDocuments, openLink } from '../documents'
import { CardBenefitsList, CardFeesAndChargesList, CardKeyBenefits, CardWelcomeOffersCarousel } from '../sections'
import '../texts'

const otherFees = ['late', 'overLimit', 'cash', 'foreign']
const facts = { repay: CalendarIcon, cooling: ClockIcon, safety: ShieldIcon }

export function KeyFactsStatement({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS>) {
  const text = useCardTexts('cardOnboarding.kfs')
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
      <Text variant="paragraph5" grey>
        {text(hasProfit ? 'feeNoteIslamic' : 'feeNote')}
      </Text>
      <Section title={text('otherFees')}>
        <ReviewList
          rows={[
            ...otherFees.map((fee) => ({ label: text(`fees.${fee}`), value: text(`fees.${fee}Value`) })),
            !hasProfit && { label: text('otherFeeDesc13'), value: text('fees.interestValue') },
          ]}
        />
      </Section>
      <Section title={text('goodToKnow')} gap="none">
        {Object.entries(facts).map(([key, Drawing]) => (
          <ListRow key={key} icon={<Drawing />} title={text(`facts.${key}`)} text={text(`facts.${key}Desc`)} />
        ))}
      </Section>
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
