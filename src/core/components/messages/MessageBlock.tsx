import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useShortScreen } from '@/core/components/layouts/useShortScreen'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

export type MessageBlockProps = {
  /** A badge, chip or illustration above the words. */
  mark?: ReactNode
  title?: ReactNode
  titleVariant?: string
  titleID?: string
  text?: ReactNode
  textVariant?: string
  color?: string
  centered?: boolean
  'aria-live'?: 'polite'
  children?: ReactNode
}

/** What every message of the app is made of: a sign, a heading, an explanation and what belongs to it. */
export function MessageBlock({
  mark,
  title,
  titleVariant,
  titleID,
  text,
  textVariant,
  color,
  centered = false,
  'aria-live': live,
  children,
}: MessageBlockProps) {
  const isShort = useShortScreen()
  const align = centered ? 'center' : 'start'
  return (
    <View aria-live={live} style={[styles.block, centered && styles.centered]}>
      {mark && <View style={centered && styles.mark}>{mark}</View>}
      {!!title && (
        <Text
          variant={titleVariant ?? (isShort ? 'heading5' : 'heading4')}
          align={align}
          color={color}
          role="heading"
          testID={titleID}
        >
          {title}
        </Text>
      )}
      {!!text && (
        <Text
          variant={textVariant ?? (isShort ? 'paragraph4' : 'paragraph3')}
          heighted
          align={align}
          color={color}
          grey={!color}
        >
          {text}
        </Text>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: spacing.sm, alignItems: 'flex-start' },
  centered: { alignItems: 'center' },
  mark: { marginBottom: spacing.md },
})
