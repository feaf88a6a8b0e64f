import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { PlusIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ActionItem, type ActionItemProps } from '@/core/components/lists/ActionItem'
import { forward } from '@/core/components/lists/CTAItem'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { readableOn } from '@/core/theme/readableOn'

type Props = ActionItemProps & {
  heading?: string
  subHeading?: string
  /** the colour of the product family */
  themeColor?: string
  icon?: ReactNode
  children?: ReactNode
}

/** A placeholder for products that the customer doesn't have yet, with a link to them. */
export const ProductPlaceholder = ({
  heading = 'heading',
  subHeading = 'subHeading',
  themeColor,
  shadow,
  icon = (
    <Icon chip colour={themeColor && readableOn(themeColor, '#ffffff', 3)} bgcolour={themeColor}>
      <PlusIcon />
    </Icon>
  ),
  right = forward,
  children,
  ...row
}: Props) => (
  <ActionItem
    size="md"
    paddingLeft={spacing.md}
    paddingRight={spacing.md}
    {...(themeColor ? { borderWidth: 2, borderRadius: 15, borderColor: themeColor } : { shadow })}
    left={icon}
    middle={
      <View style={[styles.texts, !subHeading && styles.single]}>
        <Text heighted variant="subtitle3">
          {heading}
        </Text>
        {!!subHeading && (
          <Text heighted grey variant="paragraph5">
            {subHeading}
          </Text>
        )}
        {children}
      </View>
    }
    alignRight="center"
    right={right}
    {...row}
  />
)

const styles = StyleSheet.create({
  texts: { justifyContent: 'center', gap: spacing.xs },
  single: { minHeight: 32 },
})
