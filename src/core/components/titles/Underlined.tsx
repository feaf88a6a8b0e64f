import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

type Props = {
  text?: string
  /** An element below the text, or instead of it. */
  typography?: ReactNode
  hideline?: boolean
}

/** A section's title, with a short line in the segment's colour below it. */
export function Underlined({ text = '', typography, hideline = false }: Props) {
  const theme = useTheme()
  const rule = {
    width: 40,
    borderBottomWidth: 2,
    marginVertical: 20,
    borderBottomColor: theme.get('primary'),
  }
  return (
    <View style={{ marginTop: 20, marginBottom: 5 }}>
      {!!text && (
        <Text variant="heading5Bold" align="left" role="heading">
          {text}
        </Text>
      )}
      {typography}
      {!hideline && <View style={rule} />}
    </View>
  )
}
