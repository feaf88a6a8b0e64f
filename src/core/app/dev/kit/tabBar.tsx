import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { type ComponentProps, useState } from 'react'
import { View } from 'react-native'
import { BottomNavigation } from '@/core/components/older/tabs/BottomNavigation'
import { TabBar } from '@/features/dashboard/tabs/components/TabBar'
import { tabsFor } from '../../tabs'
import '@/features/dashboard/tabs/texts'

/** A tab bar without a navigator: a press only changes the selected tab. */
function Bar({ tabs }: Pick<ComponentProps<typeof TabBar>, 'tabs'>) {
  const [index, setIndex] = useState(0)
  const routes = tabs.map(({ name }) => ({ key: name, name }))
  const navigation = {
    emit: ({ target }: { target: string }) => {
      setIndex(routes.findIndex(({ key }) => key === target))
      return { defaultPrevented: true }
    },
  }
  return <TabBar {...({ state: { index, routes }, navigation } as unknown as BottomTabBarProps)} tabs={tabs} />
}

const nothingWithheld = () => false

export default function TabBars() {
  const all = tabsFor(false, nothingWithheld)
  return (
    <View style={{ gap: 24 }}>
      <Bar tabs={all} />
      <Bar tabs={all.filter((_, at) => at !== 1 && at !== 3)} />
      <Bar tabs={tabsFor(true, nothingWithheld)} />
      {/* It overlaps the content above it. */}
      <View style={{ paddingTop: 50 }}>
        <BottomNavigation.Auth />
      </View>
    </View>
  )
}
