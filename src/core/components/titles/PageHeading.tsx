import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useShortScreen } from '@/core/components/layouts/useShortScreen'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useHeading } from './useHeading'

export type PageHeadingProps = {
  /** The large first line: what the page asks or tells. */
  heading?: ReactNode
  /** A sentence or two under it. */
  intro?: ReactNode
}

/** What a page's content begins with. */
export function PageHeading({ heading, intro }: PageHeadingProps) {
  const isShort = useShortScreen()
  const place = useHeading(heading)
  if (!heading && !intro) return null
  return (
    <View style={[styles.words, !isShort && styles.roomy]}>
      {!!heading && (
        <Text {...place} variant={isShort ? 'heading5' : 'heading4'} role="heading">
          {heading}
        </Text>
      )}
      {!!intro && (
        <Text heighted grey>
          {intro}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ words: { gap: spacing.sm }, roomy: { marginBottom: spacing.sm } })
