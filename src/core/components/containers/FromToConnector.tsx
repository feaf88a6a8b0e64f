import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { ArrowDownIcon } from '@/core/components/icons/drawings'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'

type Props = {
  from?: ReactNode
  to?: ReactNode
  arrowLeftMargin?: number
  paddingVertical?: number
  lineHeight?: number
  arrowStyle?: ViewStyle['borderStyle']
}

/** Shows a source and a destination, with an arrow between them. */
export const FromToConnector = ({
  from,
  to,
  arrowLeftMargin = 40,
  paddingVertical = 0,
  lineHeight = 50,
  arrowStyle = 'dashed',
}: Props) => (
  <View>
    {from}
    <Spacer />
    <View style={{ marginStart: arrowLeftMargin, paddingVertical }}>
      <View
        style={{
          height: lineHeight,
          width: 1,
          backgroundColor: '#ddd',
          borderWidth: 1,
          borderColor: '#000',
          borderRadius: 1,
          borderStyle: arrowStyle,
          opacity: 0.3,
        }}
      />
      <View style={{ marginStart: -5, marginTop: -spacing.xs, alignSelf: 'flex-start' }}>
        <ArrowDownIcon width={12} height={12} />
      </View>
    </View>
    <Spacer />
    {to}
  </View>
)
