import { type ReactElement, useState } from 'react'
import { ActionList } from '@/core/components/lists/ActionList'

type Props<Option> = {
  options?: Option[]
  /** The text that an option is known by: two options with the same one are chosen together. */
  textOf: (option: Option) => string | undefined
  onSelect?: (option: Option) => void
  scrolls?: boolean
  renderOption: (option: Option, chosen: boolean, choose: () => void) => ReactElement
}

/** Options to choose one from; remembers the choice. */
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
