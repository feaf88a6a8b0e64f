import { type ReactElement, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CheckField, InfoMessageRow, Page, ResultPage } from '@/core/components'
import type { PageHeaderProps } from '@/core/components/layouts/Page'
import { FaceIllustration } from '@/core/components/messages/illustrations'
import { backToDashboard } from '@/core/navigation/navigationService'
import { askPermission } from '@/core/permissions/permissions'
import { MFLBridge } from '../MFLBridge'

type Props = PageHeaderProps & { loading?: boolean; ofChild?: boolean; picture?: ReactElement; onStart: () => void }

/** Explains the face check and asks for consent and for camera access. */
export function FaceConsentPage({ loading, ofChild, picture, onStart, ...header }: Props) {
  const { t } = useTranslation()
  const [hasConsented, setHasConsented] = useState(false)
  const start = async () => {
    if (await askPermission('camera')) onStart()
  }
  if (!MFLBridge)
    return (
      <ResultPage
        variant="error"
        title={t('faceCheck.unavailable.title')}
        text={t('faceCheck.unavailable.text')}
        action={{ label: t('common.close'), onPress: backToDashboard }}
      />
    )
  return (
    <Page
      title={t('efrCheck.livenessCheck.landing.header')}
      {...header}
      picture={picture ?? <FaceIllustration width={180} />}
      heading={t(ofChild ? 'faceCheck.child.heading' : 'efrCheck.livenessCheck.landing.subHeader')}
      intro={t(ofChild ? 'faceCheck.child.why' : 'faceCheck.why')}
      action={{
        label: t('efrCheck.livenessCheck.landing.bottomCta'),
        onPress: start,
        disabled: !hasConsented,
        loading,
      }}
    >
      <InfoMessageRow infoMessage={t('efrCheck.livenessCheck.landing.info')} />
      <CheckField
        label={t(ofChild ? 'faceCheck.child.consent' : 'efrCheck.livenessCheck.landing.consent')}
        value={hasConsented}
        onChange={setHasConsented}
      />
    </Page>
  )
}
