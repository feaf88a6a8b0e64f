import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Touchable } from '@/core/components/buttons/Touchable'
import { GUTTER, radius } from '@/core/components/scales'
import { FadeInView } from '@/core/components/motion/FadeInView'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useWindowState } from '@/core/platform/windows'
import { makeStyles } from '@/core/theme/theme'
import { Window } from './Window'

type Props<Item> = { data?: readonly Item[]; onItemSelected?: (item: Item) => void; onDismiss?: () => void }

/** A menu with a few actions at the top of the screen. It is open while it is mounted. */
export function OverlayActionMenu<Item extends { title: string; icon?: ReactNode }>(props: Props<Item>) {
  const { data = [], onItemSelected, onDismiss } = props
  const { t } = useTranslation()
  const styles = useStyles()
  const { top } = useSafeAreaInsets()
  return (
    <Window
      visible={useWindowState(true) === 'open'}
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={t('kit.menu')}
      onRequestClose={onDismiss}
    >
      <FadeInView>
        <View role="menu" style={[styles.panel, { paddingTop: top + spacing.sm }]}>
          {data.map((item, at) => (
            <View key={at}>
              {at > 0 && <LineSeparator />}
              <Touchable role="menuitem" onPress={() => onItemSelected?.(item)} style={styles.row}>
                {item.icon}
                <Text wrap variant="paragraph4">
                  {item.title}
                </Text>
              </Touchable>
            </View>
          ))}
        </View>
        <Pressable role="button" aria-label={t('common.close')} onPress={onDismiss} style={styles.backdrop} />
      </FadeInView>
    </Window>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.33)' },
    panel: {
      zIndex: 1,
      paddingHorizontal: GUTTER,
      paddingBottom: spacing.sm,
      borderBottomStartRadius: radius.lg,
      borderBottomEndRadius: radius.lg,
      backgroundColor: theme.get('surface'),
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.md },
  }),
)
