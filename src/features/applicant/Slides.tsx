import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageDots } from '@/core/components/carousels/PageDots'
import { Pager } from '@/core/components/carousels/Pager'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'

type Props = {
  slides: { mark: ReactElement; title: string; text: string }[]
  index: number
  onIndexChange: (index: number) => void
}

/** Slides about an account's benefits, centred on the page. */
export function Slides({ slides, ...position }: Props) {
  const color = useTheme().get('action')
  return (
    <View style={styles.middle}>
      <Pager {...position}>
        {slides.map((slide) => (
          <MessageBlock centered key={slide.title} {...slide} />
        ))}
      </Pager>
      <PageDots {...position} count={slides.length} color={color} style={styles.dots} />
    </View>
  )
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', gap: spacing.md },
  dots: { alignSelf: 'center' },
})
