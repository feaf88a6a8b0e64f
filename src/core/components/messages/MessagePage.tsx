import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { Footer } from '@/core/components/buttons/Footer'
import { EdgedScroll } from '@/core/components/layouts/EdgedScroll'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { MessageBlock, type MessageBlockProps } from './MessageBlock'

type MessageAction = { label?: string; onPress?: () => void; secondary?: boolean }

type Props = MessageBlockProps & {
  /** From top to bottom. Actions without a label are left out. */
  actions?: MessageAction[]
  footer?: ReactNode
}

/** A message that fills its space, with the texts in the middle and the buttons at the bottom. */
export const MessagePage = ({ actions = [], footer, centered = true, ...message }: Props) => (
  <View style={styles.page}>
    <EdgedScroll
      edgeAbove={false}
      roomStyle={styles.page}
      contentContainerStyle={[styles.words, centered && styles.middle]}
      alwaysBounceVertical={false}
    >
      <MessageBlock centered={centered} {...message} />
    </EdgedScroll>
    <Footer
      footer={
        <>
          {actions.map(
            ({ label, onPress, secondary }) =>
              label && (
                <Button key={label} transparent={secondary} onPress={onPress}>
                  {label}
                </Button>
              ),
          )}
          {footer}
        </>
      }
    />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'stretch' },
  words: { flexGrow: 1, paddingHorizontal: GUTTER, paddingVertical: spacing.lg },
  middle: { justifyContent: 'center' },
})
