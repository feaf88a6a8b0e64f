import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SvgUri } from 'react-native-svg'
import { CHIP_SIZE, useUserSegment } from '@/core/components'
import { PageDots } from '@/core/components/carousels/PageDots'
import { Pager } from '@/core/components/carousels/Pager'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { getDotBacgroundColor } from '@/themes/dotColor'
import { Framed } from '../../shared/tiles'

export function PosStoreCarousel({ data }: { data: { illustrationUrl: string; textComponent: ReactNode }[] }) {
  const [index, setIndex] = useState(0)
  const theme = useTheme()
  const color = getDotBacgroundColor(useUserSegment().userSegments) || theme.get('primary')
  return (
    <View>
      <Pager index={index} onIndexChange={setIndex}>
        {data.map(({ illustrationUrl, textComponent }) => (
          <Framed key={illustrationUrl}>
            <View style={styles.slide}>
              <SvgUri aria-hidden uri={illustrationUrl} width={CHIP_SIZE.L} height={CHIP_SIZE.L} />
              <View style={styles.words}>{textComponent}</View>
            </View>
          </Framed>
        ))}
      </Pager>
      <PageDots count={data.length} index={index} onIndexChange={setIndex} color={color} style={styles.dots} />
    </View>
  )
}

const styles = StyleSheet.create({
  slide: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, minHeight: CHIP_SIZE.XL },
  words: { flex: 1 },
  dots: { alignSelf: 'center', marginTop: spacing.sm },
})
