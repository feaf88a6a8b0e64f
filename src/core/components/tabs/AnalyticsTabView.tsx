import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import type { EventData } from '@/core/analytics/types'
import { type FireEvent, withAnalytics } from '@/core/analytics/withAnalytics'
import { Pager } from '@/core/components/carousels/Pager'
import { CustomTab } from './CustomTab'
import { TabContent } from './TabContent'

type TabProps = {
  title?: string
  /** the event for a press on the tab */
  eventName?: string
  eventData?: EventData
  /** the content, under either name */
  children?: ReactNode
  tabView?: ReactNode
  /** further properties for the content */
  props?: object
}

/** Defines a tab. The tab view only reads its properties. */
export const Tab = (_props: TabProps) => null

type Props = {
  /** One element per tab, with a `key`. Only its properties are used. */
  children?: ReactNode
  initialIndex?: number
  indexValue?: (index: number) => void
  /** false keeps the initial content of each tab */
  refresh?: boolean
  onFireEvent?: FireEvent
}

type Tab = { key: string; props: TabProps }

function readTabs(children: ReactNode) {
  const tabs: Tab[] = []
  Children.forEach(children, (child) => {
    if (isValidElement<TabProps>(child)) tabs.push({ key: child.key ?? String(tabs.length), props: child.props })
  })
  return tabs
}

function TabView({ children, initialIndex = 0, indexValue, refresh = true, onFireEvent }: Props) {
  const [tabs] = useState(() => readTabs(children))
  const [index, setIndex] = useState(initialIndex)
  const position = useSharedValue(initialIndex)

  const open = (page: number) => {
    setIndex(page)
    indexValue?.(page)
  }
  const jumpTo = (key: string) => {
    const page = tabs.findIndex((tab) => tab.key === key)
    if (page >= 0 && page !== index) open(page)
  }
  const press = (page: number) => {
    const { eventName, eventData } = tabs[page]?.props ?? {}
    if (eventName) onFireEvent?.(eventName, eventData)
    if (page !== index) open(page)
  }

  const content = refresh ? readTabs(children) : tabs
  return (
    <View style={styles.view}>
      <CustomTab
        activeTextColor="#000000"
        inactiveTextColor="#000"
        backgroundColor="#fff"
        underlineStyle={styles.indicator}
        tabs={tabs.map(({ key, props }) => ({ label: props.title ?? '', testID: key }))}
        activeTab={index}
        goToPage={press}
        scrollValue={position}
      />
      <Pager index={index} onIndexChange={open} position={position} style={styles.view}>
        {tabs.map(({ key }) => {
          const { children: own, tabView = own, props } = content.find((tab) => tab.key === key)?.props ?? {}
          return (
            <TabContent key={key}>
              {isValidElement(tabView)
                ? cloneElement(tabView as ReactElement<object>, { ...props, jumpTo } as object)
                : tabView}
            </TabContent>
          )
        })}
      </Pager>
    </View>
  )
}

const styles = StyleSheet.create({
  view: { flexGrow: 1, flexShrink: 1 },
  indicator: { backgroundColor: '#000' },
})

/** Pages under tabs that report their presses. */
export const AnalyticsTabView = withAnalytics()(TabView)
