import type { ReactElement } from 'react'
import { ActionItem, ActionList, AppHeader, Icon, Layout, Title } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { formattedNumber } from '@/core/utils/amounts'
import { getString } from '@/core/utils/texts'

type Props = {
  title: string
  rows: readonly (readonly [label: string, value: unknown])[]
  icon?: ReactElement<DrawingProps>
}

/** What is known about a product, under its title. */
export const InfoPage = ({ title, rows, icon }: Props) => (
  <Layout.Scrollable header={<AppHeader hideRight />}>
    <Title.Underlined text={title} />
    <ActionList
      data={rows}
      renderItem={({ item: [label, value] }) => (
        <ActionItem
          grey
          middleText={label}
          descText={typeof value === 'number' ? formattedNumber(value) : getString(value)}
          right={icon && <Icon>{icon}</Icon>}
        />
      )}
    />
  </Layout.Scrollable>
)
