import { View } from 'react-native'
import { ListRow } from '@/core/components/lists/ListRow'
import { prompt } from '@/core/components/sheets/Prompts'
import { Sheet } from '@/core/components/sheets/Sheet'

export const chooseFrom = <Item,>(title: string, items: Item[], labelOf: (item: Item) => string) =>
  prompt<Item>(({ visible, answer }) => (
    <Sheet visible={visible} onDismiss={() => answer()} title={title}>
      <View>
        {items.map((item) => (
          <ListRow key={labelOf(item)} title={labelOf(item)} onPress={() => answer(item)} />
        ))}
      </View>
    </Sheet>
  ))
