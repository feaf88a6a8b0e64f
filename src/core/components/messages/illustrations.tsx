import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  ArrowUpIcon,
  CheckIcon,
  CloseIcon,
  EditIcon,
  LockIcon,
  SearchIcon,
  WrenchIcon,
} from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { contrast } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

export type IllustrationProps = { width?: number; height?: number }
type Inks = { line: string; soft: string; strong: string }

type Scene = IllustrationProps & {
  /** The icon in the corner, which shows what has happened. */
  sign?: ReactElement<DrawingProps>
  /** A status badge that replaces the icon. */
  badge?: ReactNode
  children: (inks: Inks) => ReactNode
}

/** The base of all pictures: an object on a light background with an icon at its corner, in the segment's colours. */
export function Scene({ width = 240, height = width, sign, badge, children }: Scene) {
  const theme = useTheme()
  // The light shades of gold and yellow are invisible on white.
  const soft = theme.get(contrast('#ffffff', theme.get('action.100')) < 1.2 ? 'action.500' : 'action.100')
  const inks = { line: theme.get('neutral.800'), soft, strong: theme.get('action') }
  // On a short screen the picture shrinks before the texts and the button do.
  const screen = useWindowDimensions().height
  const side = Math.min(width, height, Math.max(120, (screen - 280) * 0.45))
  return (
    <View style={{ width: side, height: side }} aria-hidden>
      <Svg width={side} height={side} viewBox="0 0 240 240" fill="none">
        <Path
          d="M42 78C62 34 110 18 152 30s70 50 64 96-44 78-92 80-88-16-100-52 2-44 18-76Z"
          fill={theme.get('action.50')}
        />
        <Circle cx={36} cy={60} r={5} fill={inks.soft} />
        <Circle cx={206} cy={52} r={8} fill={inks.soft} />
        <Circle cx={222} cy={84} r={3} fill={inks.strong} />
        <Ellipse cx={120} cy={206} rx={66} ry={5} fill={inks.soft} />
        <G stroke={inks.line} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
          {children(inks)}
        </G>
      </Svg>
      <View style={[styles.sign, { start: side * 0.56, top: side * 0.56 }]}>
        {badge}
        {sign && (
          <Icon
            chip
            chipSize={side * 0.22}
            size={side * 0.12}
            colour={theme.get('onPrimary')}
            bgcolour={theme.get('action')}
          >
            {sign}
          </Icon>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  sign: { position: 'absolute', borderWidth: 4, borderColor: '#fff', borderRadius: 999 },
})

const Phone = ({ children }: { children: ReactNode }) => (
  <>
    <Rect x={78} y={44} width={84} height={156} rx={16} fill="#fff" />
    <Path d="M110 58h20" />
    {children}
  </>
)

export const OfflineIllustration = (props: IllustrationProps) => (
  <Scene {...props} sign={<CloseIcon strokeWidth={2.5} />}>
    {({ soft, strong }) => (
      <Phone>
        <Path d="M94 104c15-14 37-14 52 0" stroke={soft} strokeWidth={7} />
        <Path d="M103 117c10-9 24-9 34 0" stroke={soft} strokeWidth={7} />
        <Circle cx={120} cy={131} r={3} fill={strong} stroke={strong} />
      </Phone>
    )}
  </Scene>
)

/** A torn page. */
export const TroubleIllustration = (props: IllustrationProps & { badge: ReactNode }) => (
  <Scene {...props}>
    {({ soft }) => (
      <>
        <G transform="rotate(-6 120 110)">
          <Path
            d="M72 54a12 12 0 0 1 12-12h72a12 12 0 0 1 12 12v54l-16 10-16-10-16 10-16-10-16 10-16-10Z"
            fill="#fff"
          />
          <Path d="M94 68h52M94 88h30" stroke={soft} strokeWidth={7} />
        </G>
        <Path d="M72 134l16 10 16-10 16 10 16-10 16 10 16-10v52a12 12 0 0 1-12 12H84a12 12 0 0 1-12-12Z" fill="#fff" />
        <Path d="M94 170h26" stroke={soft} strokeWidth={7} />
      </>
    )}
  </Scene>
)

export const UpdateIllustration = (props: IllustrationProps) => (
  <Scene {...props} sign={<ArrowUpIcon strokeWidth={2.5} />}>
    {({ soft, strong }) => (
      <Phone>
        <Rect x={102} y={82} width={36} height={36} rx={10} fill={soft} stroke="none" />
        <Path d="M112 101l6 6 11-13" stroke={strong} />
        <Path d="M96 134h48" stroke={soft} strokeWidth={7} />
        <Path d="M96 134h26" stroke={strong} strokeWidth={7} />
      </Phone>
    )}
  </Scene>
)

export const MaintenanceIllustration = (props: IllustrationProps) => (
  <Scene {...props} sign={<WrenchIcon strokeWidth={2.25} />}>
    {({ soft }) => (
      <>
        <Path d="M120 52l64 36v12H56V88Z" fill="#fff" />
        <Circle cx={120} cy={80} r={7} fill={soft} stroke="none" />
        <Path d="M72 112v58M104 112v58M136 112v58M168 112v58" stroke={soft} strokeWidth={14} strokeLinecap="butt" />
        <Rect x={52} y={174} width={136} height={24} rx={4} fill="#fff" />
      </>
    )}
  </Scene>
)

export const EmptyIllustration = (props: IllustrationProps) => (
  <Scene {...props} sign={<SearchIcon strokeWidth={2.5} />}>
    {({ soft }) => (
      <>
        <Path d="M70 56a12 12 0 0 1 12-12h52l36 36v106a12 12 0 0 1-12 12H82a12 12 0 0 1-12-12Z" fill="#fff" />
        <Path d="M134 44v24a12 12 0 0 0 12 12h24" fill={soft} />
        <Path d="M92 106h56M92 126h56M92 146h28" stroke={soft} strokeWidth={7} />
      </>
    )}
  </Scene>
)

export const FaceIllustration = (props: IllustrationProps) => (
  <Scene {...props} sign={<CheckIcon strokeWidth={2.5} />}>
    {({ strong }) => (
      <Phone>
        <Path
          d="M96 108v-7a9 9 0 0 1 9-9h7M128 92h7a9 9 0 0 1 9 9v7M144 136v7a9 9 0 0 1-9 9h-7M112 152h-7a9 9 0 0 1-9-9v-7"
          stroke={strong}
        />
        <Path d="M111 113v6M129 113v6M111 132c5 5 13 5 18 0" />
      </Phone>
    )}
  </Scene>
)

export const FingerprintIllustration = (props: IllustrationProps) => (
  <Scene {...props} sign={<CheckIcon strokeWidth={2.5} />}>
    {({ strong }) => (
      <Phone>
        <Path
          d="M98 130v-7a22 22 0 0 1 44 0v7M108 146c1-6 1-12 1-22a11 11 0 0 1 22 0c0 9 0 16-2 24M120 124c0 13 0 21-3 30"
          stroke={strong}
        />
      </Phone>
    )}
  </Scene>
)

export const NewNumberIllustration = (props: IllustrationProps) => (
  <Scene {...props} sign={<EditIcon strokeWidth={2.25} />}>
    {({ soft, strong }) => (
      <Phone>
        <Path d="M104 90h20l14 14v34a6 6 0 0 1-6 6h-28a6 6 0 0 1-6-6V96a6 6 0 0 1 6-6Z" fill={soft} />
        <Rect x={108} y={112} width={20} height={20} rx={4} stroke={strong} />
      </Phone>
    )}
  </Scene>
)

/** A phone that asks for its passcode. */
export const SvgPasscodeIntro = (props: IllustrationProps) => (
  <Scene {...props} sign={<LockIcon strokeWidth={2.25} />}>
    {({ soft, strong }) => (
      <Phone>
        {[0, 1, 2, 3].map((at) => (
          <Circle key={at} cx={99 + at * 14} cy={86} r={3} fill={at < 2 ? strong : soft} stroke="none" />
        ))}
        {[0, 1, 2, 3, 4, 5, 6, 7, 8].map((at) => (
          <Circle
            key={at}
            cx={100 + (at % 3) * 20}
            cy={112 + Math.floor(at / 3) * 20}
            r={5}
            fill={soft}
            stroke="none"
          />
        ))}
      </Phone>
    )}
  </Scene>
)
