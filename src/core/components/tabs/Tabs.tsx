import { Children, isValidElement, type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { Pager } from '@/core/components/carousels/Pager'
import { type Badge, CustomTab, type TabLook } from './CustomTab'

type PageProps = { tabLabel?: string; badge?: Badge }

type Props = Omit<TabLook, 'textStyle'> & {
  /** The pages, each with a `tabLabel` and optionally a `badge`. */
  children?: ReactNode
  /** called with `{ i }`, the index of the new page */
  setTab: (change: { i: number }) => void
  initialPage?: number
  containerStyle?: StyleProp<ViewStyle>
  tabTextColor?: string
  tabBarInactiveTextColor?: string
  tabBarUnderlineStyle?: StyleProp<ViewStyle>
  tabBarTextStyle?: StyleProp<TextStyle>
  /** Ignored: the labels are translated already. */
  language?: string
}

/** Pages of one screen, with a tab for each. */
export function Tabs({
  children,
  setTab,
  initialPage = 0,
  containerStyle,
  tabTextColor,
  tabBarInactiveTextColor,
  tabBarUnderlineStyle,
  tabBarTextStyle,
  language: _language,
  ...look
}: Props) {
  const [index, setIndex] = useState(initialPage)
  const position = useSharedValue(initialPage)
  const pages = Children.toArray(children).filter((page) => isValidElement<PageProps>(page))
  const open = (page: number) => {
    setIndex(page)
    setTab({ i: page })
  }
  return (
    <View style={[styles.view, containerStyle]}>
      <CustomTab
        activeTextColor={tabTextColor}
        inactiveTextColor={tabBarInactiveTextColor}
        underlineStyle={tabBarUnderlineStyle}
        textStyle={tabBarTextStyle}
        {...look}
        tabs={pages.map(({ props }) => ({ label: props.tabLabel ?? '', badge: props.badge }))}
        activeTab={index}
        goToPage={(page) => page !== index && open(page)}
        scrollValue={position}
      />
      <Pager index={index} onIndexChange={open} position={position} style={styles.view}>
        {pages}
      </Pager>
    </View>
  )
}

const styles = StyleSheet.create({ view: { flexGrow: 1, flexShrink: 1 } })
