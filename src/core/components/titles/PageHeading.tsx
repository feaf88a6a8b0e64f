import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useShortScreen } from '@/core/components/layouts/useShortScreen'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useHeading } from './useHeading'

export type PageHeadingProps = {
  /** The large first line: what the page asks for or shows. */
  heading?: ReactNode
  /** One or two sentences below it. */
  intro?: ReactNode
}

/** The start of a page's content. */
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
