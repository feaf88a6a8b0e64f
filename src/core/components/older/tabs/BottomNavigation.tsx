import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { BillIcon, HomeIcon, MoreIcon, TransferIcon, WalletIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Text } from '@/core/components/typography/Text'
import { makeStyles, useTheme } from '@/core/theme/theme'

const tabs = [
  { key: 'main', title: 'Main', Drawing: HomeIcon },
  { key: 'transfers', title: 'Transfers', Drawing: TransferIcon },
  { key: 'payments', title: 'Payments', Drawing: BillIcon },
  { key: 'products', title: 'Products', Drawing: WalletIcon },
  { key: 'more', title: 'More', Drawing: MoreIcon },
]

function Auth(_props: { header?: unknown; children?: unknown }) {
  const theme = useTheme()
  const styles = useStyles()
  const [index, setIndex] = useState(0)
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map(({ key, title, Drawing }, at) => {
        const colour = theme.get(at === index ? 'primary' : 'neutral.700')
        return (
          <Touchable key={key} role="tab" aria-selected={at === index} onPress={() => setIndex(at)} style={styles.tab}>
            <Icon colour={colour}>
              <Drawing />
            </Icon>
            <Text variant="caption3" align="center" color={colour}>
              {title}
            </Text>
          </Touchable>
        )
      })}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    bar: { flexDirection: 'row', marginTop: -50, backgroundColor: theme.get('background') },
    tab: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  }),
)

/** A bar with five tabs, which covers the end of the content above it. */
export const BottomNavigation = { Auth }
