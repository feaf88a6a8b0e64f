import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE, ListRow, SkeletonBlock, Text, Touchable } from '@/core/components'
import { ChevronForwardIcon, WarningIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { CardHighlightsList } from '../../content/sections'
import { type CardCmsRecord, useCardContent } from '../../content/useCardContent'
import { aed } from '../../shared/card'
import { useCardTexts } from '../../shared/hooks'
import { CardFront } from '../../shared/pictures'
import type { EligibleCard } from '../application'
import '../texts'

type Props = {
  item: EligibleCard
  tag?: string
  onCardSelect: () => void
  children?: (content: CardCmsRecord) => ReactNode
}

/** A card that the bank offers. One with a tag stands out, and shows its highlights. */
export function EligibleCardItem({ item, tag, onCardSelect, children }: Props) {
  const text = useCardTexts('cardOnboarding.cardSelection')
  const theme = useTheme()
  const { response: content, loading, retry } = useCardContent('variantId', item.variantId)
  if (loading) return <SkeletonBlock />
  if (!content) return <ListRow icon={<WarningIcon />} title={item.cardName} text={text('notLoaded')} onPress={retry} />
  return (
    <View style={[styles.card, { borderColor: theme.get(tag ? 'primary' : 'neutral.300') }]}>
      <Touchable role="button" onPress={onCardSelect} style={styles.body}>
        {!!tag && (
          <Text variant="caption1" color={inkOf(theme)}>
            {tag}
          </Text>
        )}
        <View style={styles.head}>
          <CardFront code={content.productCode} width={tag ? 88 : 64} />
          <View style={styles.words}>
            <Text variant="subtitle2Bold">{content.title}</Text>
            {!tag && <Text variant="paragraph5">{content.productDescLabel}</Text>}
            <Text variant="paragraph5" grey>
              {text('minSalaryLabel', { amount: aed(content.minSalaryRequired) })}
            </Text>
          </View>
          <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
            <ChevronForwardIcon />
          </Icon>
        </View>
        {!!tag && <CardHighlightsList card={content} />}
      </Touchable>
      {children?.(content)}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: spacing.md, padding: spacing.md, borderWidth: 1, borderRadius: radius.lg },
  body: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: spacing.xxs },
})
