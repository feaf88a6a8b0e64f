import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { ROUTE_SOW_DECLARE_NET_INFO } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { kindText } from '@/features/applicant/wealth/WealthItemsList'
import { DeclaredValueForm } from '@/features/applicant/wealth/forms'
import { useSow } from '../useSow'

export default function SowDeclareValueScreen({ route }: ScreenProps<typeof ROUTE_SOW_DECLARE_NET_INFO>) {
  const { kind } = route.params
  const { t } = useTranslation()
  const { sow, save } = useSow()
  return (
    <Page title={t(kindText(kind, 'declarationTitle'))} heading={t(kindText(kind, 'declarationHeading'))}>
      <DeclaredValueForm
        initial={sow[kind]?.assetValue}
        maxLength={15}
        onSave={(assetValue) => save({ [kind]: { ...sow[kind], assetValue } })}
      />
    </Page>
  )
}
