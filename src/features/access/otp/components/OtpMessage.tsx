import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageFooter, UserMessage } from '@/core/components'

type Props = { title: string; text: ReactNode; children: ReactNode }

/** Replaces the form when no code can be entered. The children are its buttons. */
export const OtpMessage = ({ title, text, children }: Props) => (
  <View style={styles.page}>
    <UserMessage variant="warning" flexGrow={0} heading={title} subHeading={text} />
    <PageFooter footer={children} />
  </View>
)

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center' },
})
