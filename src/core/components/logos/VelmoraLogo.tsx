import { Svg } from 'react-native-svg'
import type { LogoProps } from './Logo'
import { Leaves, sunrise } from './Logo'
import { leaves } from './outlines'

/** The bank's symbol. It ignores `fill`, and so keeps its own colours within an `Icon`. */
export const VelmoraLogo = ({ width = 91, height = 44, scale = 1, testID }: LogoProps & { fill?: string }) => (
  <Svg
    width={width * scale}
    height={height * scale}
    viewBox="0 0 91 44"
    testID={testID}
    role="img"
    aria-label="Velmora"
  >
    <Leaves shapes={leaves} colours={sunrise} />
  </Svg>
)
