import type { ReactNode } from 'react'
import { IconChip } from '@/core/components/icons/IconChip'
import { Icon } from '@/core/components/icons/Icon'
import { SparklesIcon } from '@/core/components/icons/drawings'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { ActionList } from '@/core/components/lists/ActionList'

type Action = { icon?: ReactNode; actionLabel?: string; desc?: string }
type Props<Item> = { actions?: readonly Item[]; onSelect?: (action: Item, index: number) => void }

/** A list of actions, each with an icon on a grey circle. */
export const ActionListUI = <Item extends Action>({ actions = [], onSelect }: Props<Item>) => (
  <ActionList
    data={actions}
    renderItem={({ item, index }) => (
      <ActionItem
        grey
        left={
          <IconChip size={40} color="#ddd">
            {item.icon ?? (
              <Icon size={ICON_SIZE.L} colour="#313131">
                <SparklesIcon />
              </Icon>
            )}
          </IconChip>
        }
        middleText={item.actionLabel}
        descText={item.desc}
        onSelect={() => onSelect?.(item, index)}
      />
    )}
  />
)
