import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSharedValue } from 'react-native-reanimated'
import { CustomTab } from '@/core/components/tabs/CustomTab'
import { ATM_LOCATOR_DETAIL, type ATM_LOCATOR_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { LocatorPage } from '../components/LocatorPage'

const kinds = ['ATMs', 'branches'] as const

export default function LocatorListScreen({ navigation, route }: ScreenProps<typeof ATM_LOCATOR_LIST>) {
  const { t } = useTranslation()
  const [tab, setTab] = useState(Number(route.params.activeTab) === 1 ? 1 : 0)
  const underline = useSharedValue(tab)
  const open = (index: number) => {
    setTab(index)
    underline.set(index)
  }
  return (
    <LocatorPage
      title={t('atmLocator.title')}
      pick={(locations) => locations[kinds[tab]!]}
      onSelect={(bankDetail) => navigation.navigate(ATM_LOCATOR_DETAIL, { bankDetail })}
    >
      <CustomTab
        tabs={kinds.map((kind) => ({ label: t(`atmLocator.${kind}`) }))}
        activeTab={tab}
        goToPage={open}
        scrollValue={underline}
      />
    </LocatorPage>
  )
}
