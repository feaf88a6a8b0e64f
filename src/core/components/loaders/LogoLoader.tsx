import { StyleSheet, View } from 'react-native'
import { MotionView } from '@/core/components/motion/MotionView'
import { useTranslation } from 'react-i18next'
import { Overlay } from '@/core/components/banners/Overlay'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { appearLate } from '@/core/components/motion/FadeInView'
import { useIsInFront } from '@/core/navigation/useIsInFront'
import { useTheme } from '@/core/theme/theme'
import { LogoAnimation } from './LogoAnimation'

/** The opacity of the white layer over the covered screen. */
export const LogoLoaderOpacity = { TRANSPARENT: 0.1, TRANSLUCENT: 0.9, MEDIUM_OPACITY: 0.5, OPAQUE: 1 } as const

type Props = {
  display?: boolean
  backgroundOpacity?: number
  color?: string
  /** Shows no logo, because the page has a spinner of its own. */
  unseen?: boolean
}

const ignore = () => {}

/**
 * Covers its screen while a request is pending and the screen is focused. Touches and the phone's back key are blocked
 * immediately. It becomes visible after a short delay, unless it is opaque and has to hide the screen. The back key is
 * blocked for as long as this is mounted, whatever `display` is: write `{waiting && <LogoLoader />}`.
 */
export function LogoLoader({
  display = true,
  backgroundOpacity = LogoLoaderOpacity.TRANSLUCENT,
  color,
  unseen = false,
}: Props) {
  const theme = useTheme()
  const { t } = useTranslation()
  useBackKey(ignore, { holds: true })
  const isInFront = useIsInFront()

  if (!display || !isInFront) return null
  const veil = { backgroundColor: `rgba(255,255,255,${backgroundOpacity})` }
  const opaque = backgroundOpacity === LogoLoaderOpacity.OPAQUE
  return (
    <Overlay loader>
      <View
        style={[StyleSheet.absoluteFill, opaque && veil]}
        accessible
        role="progressbar"
        aria-busy
        aria-label={t('kit.loading')}
      >
        {!unseen && (
          <MotionView style={[styles.middle, !opaque && veil, appearLate]}>
            <LogoAnimation color={color ?? theme.get('accent')} />
          </MotionView>
        )}
      </View>
    </Overlay>
  )
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
