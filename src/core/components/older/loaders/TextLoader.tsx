/*
 * Lays a white page over the screen, with a title and subtitle at the top, an animated logo in the
 * middle and a message at the bottom. It keeps no state: the caller shows and hides it through
 * `display`.
 */
import { StyleSheet, View } from 'react-native'
import { Overlay } from '@/core/components/banners/Overlay'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { LogoAnimation } from '@/core/components/loaders/LogoAnimation'

/**
 * These are alpha values for the white page: `TRANSLUCENT` gives `rgba(255,255,255,0.9)`, so a
 * little of what lies behind shows through.
 */
export const TextLoaderOpacity = { TRANSPARENT: 0.1, TRANSLUCENT: 0.9, OPAQUE: 1 } as const

type Props = {
  title?: string
  subtitle?: string
  bottomMessage?: string
  display?: boolean
  backgroundOpacity?: number
}

/** Covers the screen during a long wait, with an explanation. */
export function TextLoader({
  title = '',
  subtitle = '',
  bottomMessage = '',
  display = true,
  backgroundOpacity = TextLoaderOpacity.OPAQUE,
}: Props) {
  const theme = useTheme()
  // This comes after `useTheme`, because React needs the same hooks to run in each render, whether
  // the loader is displayed or not.
  if (!display) return null
  return (
    <Overlay loader>
      <View
        role="progressbar"
        aria-busy
        aria-label={title}
        style={[styles.page, { backgroundColor: `rgba(255,255,255,${backgroundOpacity})` }]}
      >
        <Spacer size="xxxl" />
        <Spacer size="xxxl" />
        <Text variant="heading4" align="center" color={inkOf(theme)} style={styles.title}>
          {title}
        </Text>
        <Spacer size="lg" />
        <Text variant="paragraph4" heighted align="center" style={styles.line}>
          {subtitle}
        </Text>
        <View style={styles.logo}>
          <LogoAnimation color={theme.get('accent')} width={200} />
        </View>
        <Text variant="paragraph5" heighted align="center" color={theme.get('neutral.BlueishGray')} style={styles.line}>
          {bottomMessage}
        </Text>
        <Spacer size="xxxl" />
        <Spacer size="xxxl" />
      </View>
    </Overlay>
  )
}

/**
 * `logo` takes all the height that the texts and spacers leave, which pushes the bottom message
 * down to the end of the page.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  title: { marginHorizontal: spacing.lg },
  line: { marginHorizontal: 64 },
  logo: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
