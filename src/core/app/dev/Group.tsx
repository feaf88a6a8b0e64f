import type { ReactNode } from 'react'
import { View } from 'react-native'
import { List } from '@/core/components/older'
import { isRightToLeft } from '@/core/i18n/texts'

/** A sample text in the language that the page shows. */
export const say = (english: string, arabic: string) => (isRightToLeft() ? arabic : english)

/** Related components with a heading. */
export const Group = ({ title, gap = 16, children }: { title: string; gap?: number; children: ReactNode }) => (
  <View style={{ marginBottom: 32, gap }}>
    <List.Heading text={title} />
    {children}
  </View>
)
