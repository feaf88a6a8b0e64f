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

/** A centred message in place of an empty list or page. */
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

/** Shown in place of content that couldn't be loaded, with a retry button. */
export function ErrorState({ onRetry, title, text }: { onRetry?: () => void; title?: string; text?: string }) {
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
  /** The result of `useRead`, or a request's state from the store. */
  state: { loading?: boolean; response?: Answer | null; error?: unknown; retry?: () => void }
  /** For a state without its own `retry`. */
  onRetry?: () => void
  /** Replaces the default texts of the error state. */
  failed?: { title?: string; text?: string }
  /** Shown if the response is an empty list, or `isEmpty` returns true for it. */
  empty?: Notice | string
  isEmpty?: (answer: Answer) => boolean
  /** Shown while loading, if the content isn't a list of rows. */
  skeleton?: ReactNode
  children: (answer: Answer) => ReactNode
}

const hasNoRows = (answer: unknown) => Array.isArray(answer) && answer.length === 0

/** Renders the response of a request, or its loading, error or empty state. */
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
  const bankErrorText = t('codes.apiCodes.SYSTEM_ERROR')
  const nothing = <EmptyState {...(typeof empty === 'object' ? empty : { title: empty ?? t('kit.nothingHere') })} />
  if (response !== null && response !== undefined) {
    if (isEmpty(response)) return nothing
    const Instead = ({ onRetry: renderAgain }: { onRetry: () => void }) => (
      <ErrorState text={bankErrorText} {...failed} onRetry={() => (retry?.(), renderAgain())} />
    )
    return (
      <Boundary Instead={Instead}>
        <Drawn draw={() => children(response)} />
      </Boundary>
    )
  }
  // An error with a code is a response, so the connection works.
  const hasCode = Boolean((error as ApiFailure | undefined)?.errorCode)
  if (error && !loading) return <ErrorState text={hasCode ? bankErrorText : undefined} {...failed} onRetry={retry} />
  // `useRead` is loading from the first render on, so this is a response without data.
  if (state.retry && !loading) return nothing
  return (
    <View accessible role="progressbar" aria-label={t('kit.loading')}>
      {skeleton ?? <SkeletonRows />}
    </View>
  )
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.lg, paddingVertical: spacing.lg },
  button: { minWidth: 160 },
})
