import { Layout } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { PickList, type PickListProps } from '@/core/lists/PickList'

/** A page with a list to choose from, and a search field if the list is long. */
export function BankSearchList<Item>({ headerTitle, ...list }: PickListProps<Item> & { headerTitle: string }) {
  return (
    <Layout.Base header={<PageHeader title={headerTitle} />}>
      <PickList {...list} />
    </Layout.Base>
  )
}
