import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTranslation } from 'react-i18next'
import { MessagePage } from '@/core/components/messages/MessagePage'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { GUTTER } from '@/core/components/scales'

type Props = { title?: string; description?: string; retryLabel?: string; handleRetry: () => void }

/** Stands in place of what could not be loaded, and loads it again. */
export function RetryError({ title, description, retryLabel, handleRetry }: Props) {
  const { t } = useTranslation()
  return (
    <MessagePage
      mark={title || description ? <StatusPicture variant="warning" /> : undefined}
      title={title}
      text={description}
      actions={[{ label: retryLabel ?? t('errors.tryAgain'), onPress: handleRetry }]}
    />
  )
}

/** Fills the room and holds its content in the middle. */
export const CenteredWrapper = ({ children }: { children?: ReactNode }) => (
  <View style={styles.centered}>{children}</View>
)

/** Fills the room and holds its content at the bottom. */
export const BottomedWrapper = ({ children }: { children?: ReactNode }) => (
  <View style={styles.bottomed}>{children}</View>
)

const styles = StyleSheet.create({
  centered: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: GUTTER },
  bottomed: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
})
