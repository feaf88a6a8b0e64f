import type { ReactElement } from 'react'
import { ActivityIndicator, View } from 'react-native'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { Icon } from '@/core/components/icons/Icon'

type Props = { label: string; onPress: () => void; loading?: boolean; children: ReactElement<DrawingProps> }

const Spinner = ({ fill, width, height }: DrawingProps) => (
  <View style={{ width, height, alignItems: 'center', justifyContent: 'center' }}>
    <ActivityIndicator aria-hidden size="small" color={fill} />
  </View>
)

/** An icon button at the end of a header, for a page's `headerRight`. */
export const HeaderButton = ({ label, loading, children, onPress }: Props) => (
  <Icon
    touchable
    aria-label={label}
    aria-busy={loading}
    themeVariant="neutral.900"
    disabled={loading}
    onPress={onPress}
  >
    {loading ? <Spinner /> : children}
  </Icon>
)
