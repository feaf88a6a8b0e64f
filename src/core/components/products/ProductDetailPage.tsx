import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Actions } from '@/core/components/containers/Actions'
import { SparklesIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { ActionList } from '@/core/components/lists/ActionList'
import { Loader } from '@/core/components/loaders/Loader'

export type ProductAction = { id?: string | number; actionLabel?: string; desc?: string; icon?: ReactNode }

const actionIcon = (
  <Icon size={ICON_SIZE.L}>
    <SparklesIcon />
  </Icon>
)

type ActionRowsProps = {
  actions?: readonly ProductAction[]
  fallbackIcon?: ReactElement | null
  onSelect?: (action: ProductAction) => void
}

/** The actions of a product. */
export const ActionRows = ({ actions, fallbackIcon = actionIcon, onSelect }: ActionRowsProps) => (
  <ActionList
    data={actions}
    renderItem={({ item }) => (
      <ActionItem
        grey
        left={item.icon ?? fallbackIcon}
        middleText={item.actionLabel}
        descText={item.desc}
        onSelect={onSelect && (() => onSelect(item))}
      />
    )}
  />
)

type PageProps = { loading?: boolean; info: ReactNode; children: ReactNode }

/** The body of a product's page: its details above a panel of actions. */
export const DetailPage = ({ loading, info, children }: PageProps) => (
  <View style={styles.page}>
    {loading ? (
      <Loader />
    ) : (
      <>
        {info}
        <Actions>{children}</Actions>
      </>
    )}
  </View>
)

const styles = StyleSheet.create({ page: { flexGrow: 1, backgroundColor: '#fbfbfb' } })
