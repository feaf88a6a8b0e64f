import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FooterProps } from '@/core/components/buttons/Footer'
import { Page } from '@/core/components/layouts/Page'
import { spacing } from '@/core/components/spacing/Spacer'
import { useHeading } from '@/core/components/titles/useHeading'
import { useOutcome } from '@/core/navigation/leaving'
import { MessageBlock } from './MessageBlock'
import { StatusPicture } from './StatusPicture'
import type { Variant } from './variants'

export type ResultPageProps = FooterProps & {
  variant?: Variant
  /** Replaces the variant's illustration. */
  picture?: ReactElement
  title?: ReactNode
  titleID?: string
  text?: ReactNode
  header?: ReactNode
  /** Details of the result: an amount, a reference. */
  children?: ReactNode
}

/** The result of a journey, and where to go from here. */
export function ResultPage({
  variant = 'success',
  picture,
  title,
  titleID,
  text,
  header = null,
  children,
  ...footer
}: ResultPageProps) {
  useOutcome()
  return (
    <Page header={header} isTextOnly {...footer}>
      <View style={styles.middle}>
        <MessageBlock
          centered
          mark={picture ?? <StatusPicture variant={variant} />}
          title={title}
          titleID={titleID}
          text={text}
          titleProps={useHeading(title)}
        />
        {children}
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', gap: spacing.lg, paddingTop: spacing.md },
})
