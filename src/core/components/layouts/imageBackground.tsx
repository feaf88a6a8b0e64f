import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTheme } from '@/core/theme/theme'

/** The bundled pictures, by name. */
export const BACKGROUND_IMG_1 = 'bgimage'
export const BACKGROUND_IMG_2 = 'bgpng'
export const pictures: Record<string, ImageSourcePropType> = {
  [BACKGROUND_IMG_1]: require('./bgimage.png'),
  [BACKGROUND_IMG_2]: require('./bgpng.png'),
}

export type ImageBgProps = {
  /** Shows the segment's picture behind the page. */
  showImageBackground?: boolean
  /** Shows it behind the header only. The body has its own background. */
  headerOnly?: boolean
  headerHeight?: number
}

type Options = ImageBgProps & { backgroundColor?: string }

/** Returns what a layout needs to show the segment's picture behind its page. */
export function useImageBackgroundLayout({
  showImageBackground = false,
  headerOnly = false,
  backgroundColor = '#FFFFFF',
  headerHeight,
}: Options) {
  const { height } = useWindowDimensions()
  const { imageBg } = useTheme()
  if (!showImageBackground || !imageBg)
    return {
      isImageBackgroundView: false,
      appBodyProps: {},
      imageBgHeight: 0,
      bgColor: backgroundColor,
      imageBgFromTheme: undefined,
    }
  return {
    isImageBackgroundView: true,
    appBodyProps: headerOnly ? { backgroundColor } : {},
    imageBgHeight: headerOnly ? (headerHeight ?? height / 3) : ('100%' as const),
    bgColor: 'transparent',
    imageBgFromTheme: imageBg,
  }
}

type Background = Pick<ReturnType<typeof useImageBackgroundLayout>, 'imageBgFromTheme' | 'imageBgHeight'>

/** A page with its background picture, if it has one. */
export function PageBackground({ imageBgFromTheme, imageBgHeight, children }: Background & { children: ReactNode }) {
  if (!imageBgFromTheme) return children
  return (
    <View style={styles.page}>
      <Image
        source={imageBgFromTheme}
        resizeMode="cover"
        aria-hidden
        style={[styles.picture, { height: imageBgHeight }]}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { position: 'absolute', top: 0, start: 0, width: '100%' },
})
