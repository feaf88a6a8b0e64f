import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { type FooterProps, footerOf } from '@/core/components/buttons/Footer'
import { AppHeaderWithProgress } from '@/core/components/headers/AppHeaderWithProgress'
import { spacing } from '@/core/components/spacing/Spacer'
import { PageHeading, type PageHeadingProps } from '@/core/components/titles/PageHeading'
import { useIsInTab } from '@/core/navigation/useIsInTab'
import { Scrollable, type ScrollableProps } from './Scrollable'

export type PageHeaderProps = {
  /** The title in the header. */
  title?: string
  /** The journey's progress at this step, from 0 to 1. */
  progress?: number
  /** Replaces going back one screen. `false` hides the arrow. */
  onBack?: (() => void) | false
  /**
   * Adds a close control, which asks for confirmation. `true` then closes the journey. That is the default of a `Page`
   * without the back arrow, unless it is in a tab. Set `false` if its buttons lead out, or if nothing may.
   */
  onExit?: (() => void) | boolean
  /** The text of that confirmation, where the default (nothing is saved) isn't true. */
  exitText?: string
  exitTitle?: string
  /** A control at the header's end. */
  headerRight?: ReactNode
  /** Replaces the whole header; `null` removes it. */
  header?: ReactNode
}

export type PageProps = PageHeaderProps &
  PageHeadingProps &
  FooterProps &
  Pick<
    ScrollableProps,
    'refreshControl' | 'scrollRef' | 'isTextOnly' | 'backgroundColor' | 'imageBgProps' | 'testID'
  > & {
    /** An illustration above the heading. */
    picture?: ReactNode
    children?: ReactNode
  }

export function PageHeader({
  title,
  progress,
  onBack,
  onExit,
  exitText,
  exitTitle,
  headerRight,
  header,
}: PageHeaderProps) {
  if (header !== undefined) return header
  return (
    <AppHeaderWithProgress
      headerText={title}
      progress={progress}
      hideProgress={progress === undefined}
      hideLeft={onBack === false}
      handleLeft={onBack || undefined}
      right={headerRight}
      hideRight={!onExit && !headerRight}
      onExitConfirm={typeof onExit === 'function' ? onExit : undefined}
      closeConfirmTitle={exitTitle}
      closeConfirmMessage={exitText}
    />
  )
}

/** The base of most screens: a fixed header and footer, and evenly spaced children that scroll between them. */
export function Page(props: PageProps) {
  const { heading, intro, picture, progress, children } = props
  const { refreshControl, scrollRef, isTextOnly, backgroundColor, imageBgProps, testID } = props
  const isInTab = useIsInTab()
  // An iPhone has no back key, and most journeys have no swipe.
  const { onExit = props.onBack === false && !props.headerRight && !isInTab } = props
  return (
    <Scrollable
      {...{ refreshControl, scrollRef, isTextOnly, backgroundColor, imageBgProps, testID }}
      header={props.header === null ? undefined : <PageHeader {...props} onExit={onExit} />}
      footer={footerOf(props)}
      style={[styles.body, (progress !== undefined || props.header === null) && styles.underBar]}
    >
      {picture && <View style={styles.picture}>{picture}</View>}
      <PageHeading heading={heading} intro={intro} />
      {children}
    </Scrollable>
  )
}

const styles = StyleSheet.create({
  body: { gap: spacing.md, paddingTop: spacing.sm, paddingBottom: spacing.md },
  underBar: { paddingTop: spacing.lg },
  picture: { alignItems: 'center' },
})
