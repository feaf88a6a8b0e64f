import { Circle, Path, Rect } from 'react-native-svg'
import { ArrowUpIcon, ChartIcon, SwapIcon } from '@/core/components/icons/drawings'
import { type IllustrationProps, Scene } from '@/core/components/messages/illustrations'

/** The exchange. */
export const FinancialMarket = (props: IllustrationProps) => (
  <Scene {...props} sign={<ChartIcon strokeWidth={2.25} />}>
    {({ soft, strong }) => (
      <>
        <Rect x={62} y={100} width={116} height={86} fill="#fff" />
        <Path d="M52 100l68-46 68 46Z" fill={soft} />
        <Circle cx={120} cy={82} r={6} fill={strong} stroke="none" />
        <Path d="M84 118v50M108 118v50M132 118v50M156 118v50" stroke={strong} strokeWidth={7} />
        <Rect x={50} y={186} width={140} height={14} rx={4} fill={soft} />
      </>
    )}
  </Scene>
)

/** Prices on a phone. */
export const Trading = (props: IllustrationProps) => (
  <Scene {...props} sign={<SwapIcon strokeWidth={2.25} />}>
    {({ soft, strong }) => (
      <>
        <Rect x={74} y={44} width={92} height={156} rx={16} fill="#fff" />
        <Path d="M110 58h20M98 108v44M120 94v44M142 76v44" strokeWidth={3} />
        <Rect x={92} y={118} width={12} height={24} rx={3} fill={strong} stroke="none" />
        <Rect x={114} y={104} width={12} height={22} rx={3} fill={soft} stroke="none" />
        <Rect x={136} y={84} width={12} height={28} rx={3} fill={strong} stroke="none" />
        <Path d="M92 176h30" stroke={soft} strokeWidth={8} />
      </>
    )}
  </Scene>
)

/** A portfolio's chart. */
export const Stocks = (props: IllustrationProps) => (
  <Scene {...props} sign={<ArrowUpIcon strokeWidth={2.5} />}>
    {({ soft, strong }) => (
      <>
        <Rect x={48} y={62} width={144} height={124} rx={14} fill="#fff" />
        <Path d="M74 166v-14M98 166v-26M122 166v-20M146 166v-38" stroke={soft} strokeWidth={12} />
        <Path d="M70 128l28-22 22 10 46-32M150 82h18v18" stroke={strong} strokeWidth={5} />
      </>
    )}
  </Scene>
)
