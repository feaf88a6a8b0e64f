import { Svg } from 'react-native-svg'
import type { LogoProps } from './Logo'
import { Leaves, sunrise } from './Logo'
import { leaves } from './outlines'

/** The bank's mark. It keeps its own colours, whatever it is wrapped in. */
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
