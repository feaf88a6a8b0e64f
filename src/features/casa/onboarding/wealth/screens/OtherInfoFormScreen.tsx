import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { OtherSourceForm } from '@/features/applicant/wealth/forms'
import { WealthInfoType } from '@/features/applicant/wealth/wealth'
import { onOpeningPages } from '../onPages'
import type { WealthItem } from '../state'
import { useSowItems } from '../useSowItems'

export default function OtherInfoFormScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { add } = useSowItems()
  const save = (source: WealthItem) => {
    add(WealthInfoType.OTHERS, source)
    navigation.goBack()
  }
  return (
    <Page
      title={t('codes.casa.onboarding.sourceOfWealth.others.heading')}
      intro={t('codes.casa.onboarding.sourceOfWealth.others.addSourceDetails')}
    >
      <OtherSourceForm pickers={onOpeningPages} onSave={save} />
    </Page>
  )
}
