/*
 * Renders the choices as a radio group and keeps the index of the ticked row in its own state. A
 * press moves the tick first and then reports the item, so callers need not pass the choice back
 * in for it to show.
 */
import { useState } from 'react'
import { CheckIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Text } from '@/core/components/typography/Text'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { ActionList, type ActionListProps } from '@/core/components/lists/ActionList'

type Choice = { code: string; label: string }

type Props<Item> = Omit<ActionListProps<Item>, 'renderItem'> & {
  data: readonly Item[]
  /** the code that is selected initially */
  active?: string
  onSelection?: (item: Item, index: number) => void
}

/** A list to choose one item from. The chosen row has a tick. */
export function Checked<Item extends Choice>({ data, active = '', onSelection, ...rest }: Props<Item>) {
  // The initialiser runs only on the first render, so a later change of `active` or of the order
  // of `data` leaves the tick at its index. Without a match `findIndex` gives -1, which equals no
  // row's index, so no row is ticked.
  const [ticked, setTicked] = useState(() => data.findIndex(({ code }) => code === active))
  return (
    <ActionList
      role="radiogroup"
      contentContainerStyle={{ paddingBottom: 15 }}
      {...rest}
      data={data}
      extraData={ticked}
      renderItem={({ item, index }) => (
        <ActionItem
          grey
          role="radio"
          aria-checked={index === ticked}
          borderBottom={index < data.length - 1}
          middle={<Text variant="paragraph4">{item.label}</Text>}
          alignRight="center"
          right={
            index === ticked && (
              <Icon>
                <CheckIcon />
              </Icon>
            )
          }
          onSelect={() => {
            setTicked(index)
            onSelection?.(item, index)
          }}
        />
      )}
    />
  )
}
