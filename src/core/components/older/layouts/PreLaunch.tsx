import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type ImageSourcePropType, StyleSheet } from 'react-native'
import { AppBody } from '@/core/components/containers/AppBody'
import { AppContainer } from '@/core/components/containers/AppContainer'
import { AppSurface } from '@/core/components/containers/AppSurface'
import { ImageBackground } from '@/core/components/older/containers/ImageBackground'
import { FadeInView } from '@/core/components/motion/FadeInView'
import { BACKGROUND_IMG_1, pictures } from '@/core/components/layouts/imageBackground'

type Props = {
  header?: ReactNode
  linearGradient?: LinearGradientProps
  /** A picture, or the name of a bundled one. */
  imgBackground?: ImageSourcePropType | string
  children?: ReactNode
}

const darkerBelow: LinearGradientProps = {
  colors: ['#00000000', '#00000077', '#00000077'],
  style: { flexGrow: 1 },
}

/** The start screen: light text on a picture, which is darkened behind the text. */
export const PreLaunch = ({
  header,
  linearGradient = darkerBelow,
  imgBackground = BACKGROUND_IMG_1,
  children,
}: Props) => (
  <FadeInView>
    <AppSurface style={styles.fill}>
      <ImageBackground source={typeof imgBackground === 'string' ? pictures[imgBackground] : imgBackground}>
        <LinearGradient {...linearGradient}>
          <AppContainer>
            {header}
            <AppBody>{children}</AppBody>
          </AppContainer>
        </LinearGradient>
      </ImageBackground>
    </AppSurface>
  </FadeInView>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
