import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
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
  children?: ReactNode
}

/** What every message of the app is made of: a sign, a heading, an explanation and what belongs to it. */
export function MessageBlock({
  mark,
  title,
  titleVariant = 'heading4',
  titleID,
  text,
  textVariant = 'paragraph3',
  color,
  centered = false,
  children,
}: MessageBlockProps) {
  const align = centered ? 'center' : 'start'
  return (
    <View style={[styles.block, centered && styles.centered]}>
      {mark && <View style={centered && styles.mark}>{mark}</View>}
      {!!title && (
        <Text variant={titleVariant} align={align} color={color} role="heading" testID={titleID}>
          {title}
        </Text>
      )}
      {!!text && (
        <Text variant={textVariant} align={align} color={color} grey={!color}>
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
  mark: { marginBottom: spacing.sm },
})
