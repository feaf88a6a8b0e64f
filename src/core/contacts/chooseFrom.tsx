import { prompt } from '@/core/components/sheets/Prompts'
import { type PickListProps, PickSheet } from '@/core/lists/PickList'

export const chooseFrom = <Item,>(title: string, list: Pick<PickListProps<Item>, 'items' | 'titleOf' | 'textOf'>) =>
  prompt<Item>(({ visible, answer }) => (
    <PickSheet {...list} visible={visible} title={title} onDismiss={() => answer()} onChange={answer} />
  ))
