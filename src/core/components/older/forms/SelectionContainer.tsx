import { type ReactNode, useState } from 'react'
import { FullScreen } from '@/core/components/sheets/FullScreen'
import { ChoiceField, chevronForward } from '@/core/components/forms/ChoiceField'
import { SearchInput } from './SearchInput'

type Props<Item> = {
  data?: readonly Item[]
  /** The field with an entry's text. */
  itemKey?: string
  onItemSelected?: (text: string) => void
  selection?: string
  label?: string
  left?: ReactNode
  rightImage?: ReactNode
  searchViewTitle?: string
  disabled?: boolean
  testID?: string
}

/** A field whose value is chosen on a page with a search. */
export function SelectionContainer<Item extends object>({
  data,
  itemKey,
  onItemSelected,
  selection,
  label,
  left,
  rightImage = chevronForward,
  searchViewTitle,
  disabled,
  testID,
}: Props<Item>) {
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <>
      <ChoiceField
        label={label}
        value={selection}
        left={left}
        right={rightImage}
        disabled={disabled}
        testID={testID}
        onPress={() => setIsOpen(true)}
      />
      <FullScreen aria-label={searchViewTitle || label} visible={isOpen} onDismiss={close}>
        <SearchInput
          data={data}
          itemKey={itemKey}
          title={searchViewTitle}
          onBackPressed={close}
          onInputItemSelected={(text) => {
            close()
            onItemSelected?.(text)
          }}
        />
      </FullScreen>
    </>
  )
}
