import type { ReactNode } from 'react'
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native'
import { AnimatedSlideUp } from '@/core/components/sheets/AnimatedSlideUp'
import { SheetTitle } from '@/core/components/sheets/SheetTitle'
import { SlideUp, type SlideUpProps } from '@/core/components/sheets/SlideUp'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

type Props<Item> = Omit<SlideUpProps, 'children' | 'style'> & {
  variant?: 'slideUp' | 'animatedSlideUp'
  icon?: ReactNode
  title?: string
  description?: string
  listData?: readonly Item[]
  renderItem: NonNullable<FlatListProps<Item>['renderItem']>
  renderSeparator?: FlatListProps<Item>['ItemSeparatorComponent'] | null
  renderHeader?: () => ReactNode
  renderFooter?: () => ReactNode
  marginBottom?: number
  /** The list scrolls beyond this height. */
  maxListHeight?: number
  renderCTA?: () => ReactNode
}

export function SlideUpListModal<Item>({
  variant = 'slideUp',
  icon,
  title = '',
  description = '',
  listData = [],
  renderItem,
  renderSeparator = LineSeparator,
  renderHeader = () => <Spacer size="xs" />,
  renderFooter = () => <Spacer size="md" />,
  marginBottom = 0,
  maxListHeight,
  renderCTA,
  ...modal
}: Props<Item>) {
  const Sheet = variant === 'slideUp' ? SlideUp : AnimatedSlideUp
  return (
    <Sheet backdrop topbar animationType="fade" scrolls={false} aria-label={title} {...modal}>
      {icon}
      {!!icon && <Spacer size="sm" />}
      {!!(title || description) && (
        <View testID="listDialogTitle" style={styles.title}>
          {!!title && <SheetTitle>{title}</SheetTitle>}
          {!!description && <Text grey>{description}</Text>}
        </View>
      )}
      <FlatList
        data={listData}
        renderItem={renderItem}
        keyExtractor={(_, index) => String(index)}
        ItemSeparatorComponent={renderSeparator ?? undefined}
        ListHeaderComponent={<>{renderHeader()}</>}
        ListFooterComponent={<>{renderFooter()}</>}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={[styles.list, { marginBottom, maxHeight: maxListHeight }]}
        contentContainerStyle={styles.rows}
      />
      {renderCTA?.()}
    </Sheet>
  )
}

const styles = StyleSheet.create({
  title: { paddingVertical: spacing.sm, gap: spacing.xs },
  // Space for the shadows of cards, which the list would clip.
  list: { flexGrow: 0, flexShrink: 1, marginHorizontal: -12 },
  rows: { paddingHorizontal: 12 },
})
