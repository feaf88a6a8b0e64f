import { StyleSheet, View } from 'react-native'
import { PageHeading } from '@/core/components'
import { CardFront } from '../../shared/pictures'
import {
  CardBenefitsList,
  CardCashbackOffersList,
  CardEligibilityList,
  CardFaqSetsList,
  CardFeesAndChargesList,
  CardHighlightsBulletList,
  CardWelcomeOffersCarousel,
} from '../sections'
import type { CardCmsRecord } from '../useCardContent'

export const CardHero = ({ productCode }: CardCmsRecord) => (
  <View style={styles.hero}>
    <CardFront code={productCode} width={220} />
  </View>
)

export const CardProductView = ({ card, supplementary }: { card: CardCmsRecord; supplementary?: boolean }) => (
  <>
    <CardHero {...card} />
    <PageHeading heading={card.title} intro={card.productDescLabel} />
    <CardHighlightsBulletList card={card} />
    {!supplementary && <CardWelcomeOffersCarousel card={card} />}
    <CardCashbackOffersList card={card} />
    <CardBenefitsList card={card} />
    <CardFeesAndChargesList card={card} hideLink />
    {!supplementary && <CardEligibilityList card={card} />}
    <CardFaqSetsList card={card} />
  </>
)

const styles = StyleSheet.create({ hero: { alignItems: 'center' } })
