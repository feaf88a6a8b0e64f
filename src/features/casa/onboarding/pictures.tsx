import { ArrowDownIcon, CheckIcon, PlusIcon, StarIcon } from '@/core/components/icons/drawings'
import { type IllustrationProps, Scene } from '@/core/components/messages/illustrations'
import { Circle, Path, Rect } from 'react-native-svg'

export const AccountPicture = (props: IllustrationProps) => (
  <Scene {...props} sign={<PlusIcon strokeWidth={2.5} />}>
    {({ soft, strong }) => (
      <>
        <Path d="M52 94l68-44 68 44Z" fill={soft} />
        <Path d="M72 108v62M104 108v62M136 108v62M168 108v62" />
        <Rect x={52} y={180} width={136} height={18} rx={5} fill="#fff" />
        <Circle cx={120} cy={78} r={5} fill={strong} stroke={strong} />
      </>
    )}
  </Scene>
)

export const IslamicPicture = (props: IllustrationProps) => (
  <Scene {...props} sign={<StarIcon />}>
    {({ soft }) => (
      <>
        <Path d="M66 198v-84c0-34 36-46 54-70 18 24 54 36 54 70v84Z" fill="#fff" />
        <Path d="M94 198v-68c0-18 16-26 26-40 10 14 26 22 26 40v68Z" fill={soft} />
      </>
    )}
  </Scene>
)

export const SalaryPicture = (props: IllustrationProps) => (
  <Scene {...props} sign={<ArrowDownIcon strokeWidth={2.5} />}>
    {({ soft, strong }) => (
      <>
        <Rect x={62} y={66} width={132} height={78} rx={10} fill={soft} />
        <Rect x={46} y={88} width={132} height={78} rx={10} fill="#fff" />
        <Circle cx={112} cy={127} r={17} stroke={strong} />
        <Path d="M66 127h6M152 127h6" />
      </>
    )}
  </Scene>
)

export const AppPicture = (props: IllustrationProps) => (
  <Scene {...props} sign={<CheckIcon strokeWidth={2.5} />}>
    {({ soft, strong }) => (
      <>
        <Rect x={78} y={44} width={84} height={156} rx={16} fill="#fff" />
        <Rect x={92} y={72} width={56} height={34} rx={6} fill={strong} stroke={strong} />
        <Path d="M94 126h52M94 144h36M94 162h28" stroke={soft} strokeWidth={7} />
      </>
    )}
  </Scene>
)
