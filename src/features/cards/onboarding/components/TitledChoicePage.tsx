import { Layout } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { PickList, type PickListProps } from '@/core/lists/PickList'
import { useNavigation } from '@/core/navigation/screenProps'
import '../texts'

export type TitledOption = { value: string; title: string }

/** A page that hands one of its items to its opener. */
export function ChoicePage<Item>({ title, onChange, ...list }: PickListProps<Item> & { title: string }) {
  const navigation = useNavigation()
  const choose = (item: Item) => {
    onChange(item)
    navigation.goBack()
  }
  return (
    <Layout.Base header={<PageHeader title={title} />}>
      <PickList {...list} onChange={choose} />
    </Layout.Base>
  )
}
