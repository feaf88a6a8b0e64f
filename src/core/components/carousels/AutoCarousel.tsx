import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { Pager } from './Pager'
import { useAutoplay } from './useAutoplay'

type Props = {
  data?: readonly { title?: string; description?: string }[]
  /** milliseconds for each slide */
  timer?: number
  loop?: boolean
  /** Passed by callers, but ignored. */
  width?: number
  animation?: boolean
  autoscroll?: boolean
}

/** Short messages that change automatically. */
export function AutoCarousel({ data = [], timer = 6000, loop = true }: Props) {
  const theme = useTheme()
  const [index, setIndex] = useState(0)
  const more = data.length > 1 && (loop || index < data.length - 1)
  useAutoplay(more, index, () => setIndex((index + 1) % data.length), timer)
  return (
    <Pager index={index} onIndexChange={setIndex} loop={loop} swipeable={false}>
      {data.map(({ title, description }, at) => (
        <View key={at} style={styles.slide}>
          <Text align="center" variant="subtitle2" color={inkOf(theme)}>
            {title}
          </Text>
          <Text align="center" variant="caption2">
            {description}
          </Text>
        </View>
      ))}
    </Pager>
  )
}

const styles = StyleSheet.create({ slide: { paddingHorizontal: spacing.xxl, gap: spacing.sm } })
