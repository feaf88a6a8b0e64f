import { StyleSheet, View } from 'react-native'
import { Button, Icon, ICON_SIZE, ListRow, SkeletonBlock, Text, Touchable } from '@/core/components'
import { ChevronForwardIcon, WarningIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { CardHighlightsList } from '../../content/sections'
import { type CardCmsRecord, useCardContent } from '../../content/useCardContent'
import { aed } from '../../shared/card'
import { CardFront } from '../../shared/pictures'
import type { EligibleCard } from '../application'

type Props = {
  item: EligibleCard
  tag?: string
  onCardSelect: () => void
  /** Set if this card is offered instead of the chosen one. It can be applied for directly. */
  nextBestCard?: { onPressApplyCard: (content: CardCmsRecord) => void; waiting: boolean }
}

/** A card that the bank offers. With a tag or `nextBestCard` it is larger and shows its highlights. */
export function EligibleCardItem({ item, tag, onCardSelect, nextBestCard }: Props) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.cardSelection')
  const theme = useTheme()
  const { response: content, loading, retry } = useCardContent('variantId', item.variantId)
  if (loading) return <SkeletonBlock />
  if (!content) return <ListRow icon={<WarningIcon />} title={item.cardName} text={text('notLoaded')} onPress={retry} />
  const isLarge = Boolean(tag ?? nextBestCard)
  const label = nextBestCard ? content.category : tag
  const frame = [styles.card, { borderColor: theme.get(isLarge ? 'primary' : 'neutral.300') }]
  const summary = (
    <>
      {!!label && (
        <Text variant="caption1" color={inkOf(theme)}>
          {label}
        </Text>
      )}
      <View style={styles.head}>
        <CardFront code={content.productCode} width={isLarge ? 88 : 64} />
        <View style={styles.words}>
          <Text variant="subtitle2Bold">{content.title}</Text>
          {!isLarge && <Text variant="paragraph5">{content.productDescLabel}</Text>}
          {Number(content.minSalaryRequired || 0) !== 0 && (
            <Text variant="paragraph5" grey>
              {text('minSalaryLabel', { amount: aed(content.minSalaryRequired) })}
            </Text>
          )}
        </View>
        {!nextBestCard && (
          <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
            <ChevronForwardIcon />
          </Icon>
        )}
      </View>
      {isLarge && <CardHighlightsList card={content} />}
    </>
  )
  if (!nextBestCard)
    return (
      <Touchable role="button" onPress={onCardSelect} style={frame}>
        {summary}
      </Touchable>
    )
  return (
    <View style={frame}>
      {summary}
      <Button link disabled={nextBestCard.waiting} onPress={onCardSelect}>
        {text('viewDetailsLabel')}
      </Button>
      <Button loading={nextBestCard.waiting} onPress={() => nextBestCard.onPressApplyCard(content)}>
        {text('applyCardBtn')}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: spacing.md, borderWidth: 1, borderRadius: radius.lg },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: spacing.xxs },
})
