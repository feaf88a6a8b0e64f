import { SvgUri } from 'react-native-svg'
import { pictureUrl } from '@/core/utils/pictureUrl'

export const PartnerIcon = ({ name, size }: { name: string; size: number }) => (
  <SvgUri aria-hidden uri={pictureUrl(`rewards/common/icons/${name}.svg`)} width={size} height={size} />
)
