import { type ReactElement, useState } from 'react'
import { ActionList } from '@/core/components/lists/ActionList'

type Props<Option> = {
  options?: Option[]
  /** The text that identifies an option. Options with the same text are chosen together. */
  textOf: (option: Option) => string | undefined
  onSelect?: (option: Option) => void
  scrolls?: boolean
  renderOption: (option: Option, chosen: boolean, choose: () => void) => ReactElement
}

/** Options to choose one from. It stores the choice. */
export function OptionList<Option extends object>({
  options = [],
  textOf,
  onSelect,
  scrolls = false,
  renderOption,
}: Props<Option>) {
  const [chosen, setChosen] = useState<Option>()
  return (
    <ActionList
      role="radiogroup"
      data={options}
      extraData={chosen}
      scrollEnabled={scrolls}
      renderItem={({ item }) =>
        renderOption(item, chosen !== undefined && textOf(chosen) === textOf(item), () => {
          setChosen({ ...item })
          onSelect?.({ ...item })
        })
      }
    />
  )
}
