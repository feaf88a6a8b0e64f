import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { withAnalytics } from '@/core/analytics/withAnalytics'
import { Touchable, type TouchableProps } from '@/core/components/buttons/Touchable'
import { Text } from '@/core/components/typography/Text'
import { looksLikeText, onPage } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

type Props = Omit<TouchableProps, 'children'> & {
  text?: string
  /** Whom or what the link is for, read after the text by screen readers. For a link that every row of a list has. */
  about?: string
  variant?: string
  /** A colour path of the theme. */
  themeVariant?: string
  /** Centres the link in its row. */
  center?: boolean
  children?: ReactNode
}

function PlainLink({
  text,
  about,
  variant = 'buttonLink2',
  themeVariant = 'action',
  center,
  children,
  style,
  ...rest
}: Props) {
  const theme = useTheme()
  const ink = onPage(theme.get(themeVariant))
  return (
    <Touchable
      role="link"
      pressedOpacity={1}
      aria-label={about && `${text}, ${about}`}
      {...rest}
      style={[styles.link, center && styles.center, style]}
    >
      {!!text && (
        <Text
          variant={variant}
          align={center ? 'center' : undefined}
          color={ink}
          style={looksLikeText(theme, ink) && styles.underlined}
        >
          {text}
        </Text>
      )}
      {children}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  // Enlarges the touch target without moving the content around it.
  link: { paddingVertical: 14, marginVertical: -14 },
  underlined: { textDecorationLine: 'underline' },
  center: { alignSelf: 'center' },
})

export const Link = withAnalytics()(PlainLink)
