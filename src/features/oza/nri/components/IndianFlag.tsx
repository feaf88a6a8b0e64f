import Svg, { Circle, Rect } from 'react-native-svg'

export const IndianFlag = () => (
  <Svg width={84} height={56} viewBox="0 0 90 60">
    <Rect width={90} height={20} fill="#FF9933" />
    <Rect y={20} width={90} height={20} fill="#F7F7F8" />
    <Rect y={40} width={90} height={20} fill="#138808" />
    <Circle cx={45} cy={30} r={8} fill="none" stroke="#000080" />
    <Circle cx={45} cy={30} r={4} fill="none" stroke="#000080" strokeWidth={8} strokeDasharray="0.35 0.697" />
  </Svg>
)
