import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Link } from '@/core/components/links/Link'
import { type SpacerSize, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useLargeText } from '@/core/components/typography/useLargeText'

type Props = {
  title?: string
  /** At the end of the title's line, or below it with large text: "See all", "Edit". */
  link?: { label: string; onPress: () => void }
  /** The gap between the children. The rows of a list have their own. */
  gap?: SpacerSize | 'none'
  children?: ReactNode
}

/** A part of a page with a title. */
export function Section({ title, link, gap = 'md', children }: Props) {
  const isLarge = useLargeText()
  return (
    <View style={!!title && styles.titled}>
      {!!title && (
        <View style={[styles.line, isLarge && styles.wrapped]}>
          <Text variant="subtitle2Bold" role="heading" wrap>
            {title}
          </Text>
          {link && <Link text={link.label} onPress={link.onPress} />}
        </View>
      )}
      <View style={gap !== 'none' && { gap: spacing[gap] }}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  titled: { marginTop: spacing.sm, gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.md },
  wrapped: { flexWrap: 'wrap' },
})
