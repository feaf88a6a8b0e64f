import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useShortScreen } from '@/core/components/layouts/useShortScreen'
import { spacing } from '@/core/components/spacing/Spacer'
import { Announcement, liveRegion } from '@/core/components/typography/Announcement'
import { Text, type TextProps } from '@/core/components/typography/Text'

export type MessageBlockProps = {
  /** A badge, chip or illustration above the texts. */
  mark?: ReactNode
  title?: ReactNode
  titleVariant?: string
  titleID?: string
  text?: ReactNode
  textVariant?: string
  color?: string
  centered?: boolean
  /** Announces the texts whenever they change. */
  isLive?: boolean
  /** Set if the message is the main content of its page. Screen readers then start with the title. */
  titleProps?: TextProps
  children?: ReactNode
}

/** The base of every message: an icon, a heading, an explanation and further content. */
export function MessageBlock({
  mark,
  title,
  titleVariant,
  titleID,
  text,
  textVariant,
  color,
  centered = false,
  isLive = false,
  titleProps,
  children,
}: MessageBlockProps) {
  const isShort = useShortScreen()
  const align = centered ? 'center' : 'start'
  return (
    <View {...(isLive && liveRegion)} style={[styles.block, centered && styles.centered]}>
      {isLive && <Announcement isNews>{[title, text]}</Announcement>}
      {mark && <View style={centered && styles.mark}>{mark}</View>}
      {!!title && (
        <Text
          {...titleProps}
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
  // Phones need a width for pictures that fill it.
  mark: { alignSelf: 'stretch', alignItems: 'center', marginBottom: spacing.md },
})
