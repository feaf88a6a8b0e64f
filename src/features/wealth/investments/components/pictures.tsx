/*
 * Draws three decorative pictures as vector shapes, each inside a shared scene that takes a small
 * sign icon and hands its child function the colours to paint with. Later shapes cover earlier
 * ones, so their order matters.
 */
import { Circle, Ellipse, Path, Rect } from 'react-native-svg'
import { CheckIcon, InvestmentIcon, SwapIcon } from '@/core/components/icons/drawings'
import { Scene } from '@/core/components/messages/illustrations'

/**
 * The ellipse shares the circle's centre and its vertical radius of 66, so the two meet at top and
 * bottom.
 */
export const MarketsPicture = () => (
  <Scene sign={<InvestmentIcon />}>
    {({ soft }) => (
      <>
        <Circle cx={116} cy={120} r={66} fill="#fff" />
        <Ellipse cx={116} cy={120} rx={30} ry={66} fill={soft} />
        <Path d="M54 98h124M54 142h124" />
      </>
    )}
  </Scene>
)

/**
 * The white card starts at y 86 and the soft one ends at y 112, so the white card hides the
 * overlap.
 */
export const FundingPicture = () => (
  <Scene sign={<SwapIcon />}>
    {({ soft }) => (
      <>
        <Rect x={66} y={62} width={104} height={50} rx={8} fill={soft} />
        <Rect x={50} y={86} width={136} height={100} rx={16} fill="#fff" />
        <Path d="M70 116h50M70 136h30" />
      </>
    )}
  </Scene>
)

/**
 * The line ends at (166, 86), which is also the corner of the arrowhead.
 */
export const ChartPicture = () => (
  <Scene sign={<CheckIcon />}>
    {({ strong }) => (
      <>
        <Rect x={48} y={60} width={140} height={124} rx={16} fill="#fff" />
        <Path d="m68 150 26-32 22 16 50-48M148 86h18v18" stroke={strong} />
      </>
    )}
  </Scene>
)
