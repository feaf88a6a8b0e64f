import type { ReactNode } from 'react'
import { Text } from '@/core/components/typography/Text'
import { ActionItem, type ActionItemProps } from './ActionItem'

export type InfoRowProps = Omit<ActionItemProps, 'middleText' | 'descText'> & {
  middleText?: ReactNode
  middleVariant?: string
  middleColor?: string
  descText?: ReactNode
  descVariant?: string
}

/** A tinted row with information, which extends into the page's margins. */
export const InfoRow = ({
  middleText,
  middleVariant = 'subtitle3',
  middleColor,
  descText,
  descVariant = 'paragraph5',
  ...row
}: InfoRowProps) => (
  <ActionItem
    alignRight="center"
    size="md"
    paddingTop={4}
    paddingBottom={2}
    paddingLeft={20}
    paddingRight={20}
    marginHorizontal={-22}
    middle={
      middleText && (
        <Text variant={middleVariant} color={middleColor}>
          {middleText}
        </Text>
      )
    }
    desc={descText && <Text variant={descVariant}>{descText}</Text>}
    {...row}
  />
)
