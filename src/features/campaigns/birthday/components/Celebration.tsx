import { useWindowDimensions } from 'react-native'
import { campaignUrl, Film } from '../../shared/pictures'

export function Celebration({ name, loop = true, share = 0.7 }: { name: string; loop?: boolean; share?: number }) {
  const { width, height } = useWindowDimensions()
  const side = Math.min(width * share, height * 0.3)
  return <Film url={campaignUrl(`birthdayProgram/Animations/${name}.json`)} loop={loop} width={side} height={side} />
}
