/*
 * A pressable card that puts a title, a text and a link line beside a picture. The press handler
 * sits on the card as a whole, so the link is plain text in the theme's action ink and has no
 * handler of its own. The picture is hidden from screen readers, which leaves the words to carry
 * the meaning.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { OutlinedCard, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

type Props = { title: string; text: ReactNode; link: string; picture: ReactNode; onPress: () => void }

/** Links from a home page to an additional service of the digital brand. */
export function EntryCard({ title, text, link, picture, onPress }: Props) {
  const theme = useTheme()
  return (
    <OutlinedCard row onPress={onPress}>
      <View style={styles.words}>
        <Text variant="subtitle2">{title}</Text>
        <Text variant="paragraph5">{text}</Text>
        <Text variant="caption2" color={inkOf(theme, 'action')}>
          {link}
        </Text>
      </View>
      <View aria-hidden style={styles.picture}>
        {picture}
      </View>
    </OutlinedCard>
  )
}

/**
 * The words get two parts of the free width and the picture one.
 */
const styles = StyleSheet.create({ words: { flex: 2, gap: spacing.xs }, picture: { flex: 1, alignItems: 'center' } })
