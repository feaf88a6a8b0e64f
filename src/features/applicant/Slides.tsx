import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageDots } from '@/core/components/carousels/PageDots'
import { Pager } from '@/core/components/carousels/Pager'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'

type Props = {
  slides: { mark: ReactElement; title: string; text: string }[]
  index: number
  onIndexChange: (index: number) => void
}

/** What an account offers, a slide at a time, in the middle of a page. */
export function Slides({ slides, ...position }: Props) {
  const styles = useStyles()
  return (
    <View style={styles.middle}>
      <Pager {...position}>
        {slides.map((slide) => (
          <MessageBlock centered key={slide.title} {...slide} />
        ))}
      </Pager>
      <PageDots
        {...position}
        count={slides.length}
        dot={<View style={styles.dot} />}
        activeDot={<View style={[styles.dot, styles.active]} />}
        style={styles.dots}
      />
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    middle: { flexGrow: 1, justifyContent: 'center', gap: spacing.md },
    dots: { alignSelf: 'center' },
    dot: { width: 8, height: 8, borderRadius: 4, margin: spacing.xs, backgroundColor: theme.get('neutral.400') },
    active: { width: 20, backgroundColor: theme.get('action') },
  }),
)
