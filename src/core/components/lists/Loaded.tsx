import type { ReactElement, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { type Action, ActionButton } from '@/core/components/buttons/Footer'
import { Boundary, Drawn } from '@/core/components/errors/Boundary'
import { SkeletonRows } from '@/core/components/loaders/SkeletonRows'
import { EmptyIllustration } from '@/core/components/messages/illustrations'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { spacing } from '@/core/components/spacing/Spacer'
import type { ApiFailure } from '@/core/state/requestState'

type Notice = { title: string; text?: string; picture?: ReactElement; action?: Action }

/** Stands in the middle of the room that a list or a page's content would have taken. */
export const EmptyState = ({ title, text, picture = <EmptyIllustration width={140} />, action }: Notice) => (
  <View style={styles.notice}>
    <MessageBlock
      centered
      mark={picture}
      title={title}
      titleVariant="subtitle2Bold"
      text={text}
      textVariant="paragraph4"
    />
    {action && <ActionButton transparent style={styles.button} {...action} />}
  </View>
)

/** Stands in place of what could not be loaded, and asks for it again. */
export function FailedState({ onRetry, title, text }: { onRetry?: () => void; title?: string; text?: string }) {
  const { t } = useTranslation()
  return (
    <EmptyState
      picture={<StatusPicture small variant="warning" />}
      title={title ?? t('kit.notLoaded')}
      text={text ?? t('kit.notLoadedText')}
      action={onRetry && { label: t('common.tryAgain'), onPress: onRetry }}
    />
  )
}

export type LoadedProps<Answer> = {
  /** What `useRead` gives, or a request's state from the store. */
  state: { loading?: boolean; response?: Answer | null; error?: unknown; retry?: () => void }
  /** For a state that has no `retry` of its own. */
  onRetry?: () => void
  /** What is said of a failure, in place of the usual words. */
  failed?: { title?: string; text?: string }
  /** What is said when the answer is an empty list, or when `isEmpty` finds nothing in it. */
  empty?: Notice | string
  isEmpty?: (answer: Answer) => boolean
  /** What holds the place meanwhile, when that is not a list of rows. */
  skeleton?: ReactNode
  children: (answer: Answer) => ReactNode
}

const hasNoRows = (answer: unknown) => Array.isArray(answer) && answer.length === 0

/** What a request has brought, and in its place that it is loading, has failed or has found nothing. */
export function Loaded<Answer>({
  state,
  onRetry,
  failed,
  empty,
  isEmpty = hasNoRows,
  skeleton,
  children,
}: LoadedProps<Answer>) {
  const { t } = useTranslation()
  const { response, error, loading } = state
  const retry = onRetry ?? state.retry
  const ofBank = t('codes.apiCodes.SYSTEM_ERROR')
  const nothing = <EmptyState {...(typeof empty === 'object' ? empty : { title: empty ?? t('kit.nothingHere') })} />
  if (response !== null && response !== undefined) {
    if (isEmpty(response)) return nothing
    const Instead = ({ onRetry: drawAgain }: { onRetry: () => void }) => (
      <FailedState text={ofBank} {...failed} onRetry={() => (retry?.(), drawAgain())} />
    )
    return (
      <Boundary Instead={Instead}>
        <Drawn draw={() => children(response)} />
      </Boundary>
    )
  }
  // With a code the bank has answered, so it wasn't the connection.
  const hasAnswered = Boolean((error as ApiFailure | undefined)?.errorCode)
  if (error && !loading) return <FailedState text={hasAnswered ? ofBank : undefined} {...failed} onRetry={retry} />
  // A screen's own read is loading from its first moment, so this is an answer without data.
  if (state.retry && !loading) return nothing
  return (
    <View role="progressbar" aria-label={t('kit.loading')}>
      {skeleton ?? <SkeletonRows />}
    </View>
  )
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.lg, paddingVertical: spacing.lg },
  button: { minWidth: 160 },
})
