import { Fragment, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { type FooterProps, footerOf } from '@/core/components/buttons/Footer'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { Icon, type IconProps } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { SheetTitle } from './SheetTitle'
import { SlideUp, type SlideUpProps } from './SlideUp'

export type SheetProps = FooterProps &
  Pick<SlideUpProps, 'visible' | 'uninvited' | 'onDismiss' | 'dismissable' | 'scrolls' | 'testID' | 'aria-label'> & {
    title?: string
    text?: ReactNode
    testIDs?: { title?: string; text?: string }
    /** A drawing, shown in a chip above the title. */
    icon?: ReactElement<DrawingProps>
    iconProps?: Partial<IconProps>
    children?: ReactNode
  }

/** The base of most sheets: as high as its content, with the title and the buttons always visible. */
export function Sheet({
  title,
  text,
  testIDs,
  icon,
  iconProps,
  action,
  secondary,
  footer,
  children,
  ...sheet
}: SheetProps) {
  const isWaiting = Boolean(action && action.loading)
  const foot = footerOf({ action, secondary, footer })
  const heading = (!!title || icon) && (
    <View style={styles.heading}>
      {icon && (
        <Icon chip {...iconProps}>
          {icon}
        </Icon>
      )}
      {!!title && <SheetTitle testID={testIDs?.title}>{title}</SheetTitle>}
    </View>
  )
  return (
    <SlideUp
      backdrop
      topbar
      keepsTaps
      aria-label={title}
      {...sheet}
      dismissable={sheet.dismissable !== false && !isWaiting}
      header={heading}
      // A new title is the sheet's next step, with new buttons, so that a double press doesn't reach them.
      footer={foot && <Fragment key={title}>{foot}</Fragment>}
    >
      <View
        style={[
          styles.content,
          foot && styles.aboveFoot,
          sheet.scrolls === false && styles.shrinks,
          !text && !!children && styles.apart,
        ]}
      >
        {!!text && (
          <Text heighted grey testID={testIDs?.text}>
            {text}
          </Text>
        )}
        {children}
      </View>
    </SlideUp>
  )
}

const styles = StyleSheet.create({
  heading: { gap: 12, paddingVertical: spacing.sm, alignItems: 'flex-start' },
  content: { gap: spacing.md },
  aboveFoot: { paddingBottom: 12 },
  apart: { paddingTop: spacing.sm },
  shrinks: { flexShrink: 1 },
})
