import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { UserMessage } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'

type Props = { title: string; text: ReactNode; children: ReactNode }

/** Stands in the place of the form when there is no code to enter; the children are its buttons. */
export const OtpMessage = ({ title, text, children }: Props) => (
  <View style={styles.page}>
    <UserMessage variant="warning" flexGrow={0} heading={title} subHeading={text} />
    <View style={styles.buttons}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between' },
  buttons: { gap: spacing.sm },
})
