import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Tabs } from '@/core/components/tabs/Tabs'
import { Base } from './Base'
import { PageHeader, type PageHeaderProps } from './Page'

type Tab = { label: string; badge?: number; content: ReactNode }

/** A page of tabs that scroll separately. A new `openTab` switches to that tab. */
export const TabbedPage = ({ tabs, openTab = 0, ...header }: PageHeaderProps & { tabs: Tab[]; openTab?: number }) => (
  <Base appbody={false} header={<PageHeader {...header} />}>
    <Tabs key={openTab} initialPage={openTab} setTab={() => undefined}>
      {tabs.map(({ label, badge, content }) => (
        <TabPage key={label} tabLabel={label} badge={badge}>
          {content}
        </TabPage>
      ))}
    </Tabs>
  </Base>
)

const TabPage = ({ children }: { tabLabel: string; badge?: number; children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
)

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: spacing.md, paddingHorizontal: GUTTER, paddingVertical: spacing.lg },
})
