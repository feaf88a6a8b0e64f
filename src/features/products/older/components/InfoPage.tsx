import type { ReactElement } from 'react'
import { ActionItem, ActionList, AppHeader, Icon, Layout, Title } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'

type Props = {
  title: string
  rows: readonly (readonly [label: string, value?: string])[]
  icon?: ReactElement<DrawingProps>
}

/** A title, and the details of a product below it. */
export const InfoPage = ({ title, rows, icon }: Props) => (
  <Layout.Scrollable header={<AppHeader hideRight />}>
    <Title.Underlined text={title} />
    <ActionList
      data={rows}
      renderItem={({ item: [label, value] }) => (
        <ActionItem grey middleText={label} descText={value} right={icon && <Icon>{icon}</Icon>} />
      )}
    />
  </Layout.Scrollable>
)
