import { useState } from 'react'
import { Link, ResultPage, Section, Text } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { Markdown } from '@/core/components/markdown/Markdown'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { getFormattedDate } from '@/core/utils/dates'
import { ratingOf } from '../investor'
import type { RiskResult } from '../types'

export function RiskFacts({ result }: { result: RiskResult }) {
  const t = useTexts('codes.wealthOnboarding')
  const rating = ratingOf(result)
  const { riskRating, completionDate, nextRenewalDate } = result
  return (
    <ReviewList
      rows={[
        { label: t('confirmation.subtitle1'), value: rating ?? riskRating },
        { label: t('confirmation.subtitle2'), value: rating && t(`confirmation.riskRating.${rating}.classification`) },
        { label: t('confirmation.subtitle3'), value: completionDate && getFormattedDate(completionDate) },
        { label: t('confirmation.subtitle4'), value: nextRenewalDate && getFormattedDate(nextRenewalDate) },
      ]}
    />
  )
}

type Props = { postCpraData?: RiskResult; isNTB: boolean; onDone: () => void }

/** The risk profile that results from the answers. */
export function CpraResultDetails({ postCpraData, isNTB, onDone }: Props) {
  const t = useTexts('codes.wealthOnboarding')
  useBackKey(onDone)
  return (
    <ResultPage
      title={t(isNTB ? 'confirmation.title' : 'confirmation.cpra_renewal_title')}
      text={t('confirmation.cpra_renewal_discription2')}
      action={{ label: t('done'), onPress: onDone }}
    >
      {!!postCpraData?.riskRating && <Assessment result={postCpraData} />}
    </ResultPage>
  )
}

function Assessment({ result }: { result: RiskResult }) {
  const t = useTexts('codes.wealthOnboarding')
  const [showRiskDesc, setShowRiskDesc] = useState(false)
  const { assetAllocation = [] } = result
  const rating = ratingOf(result)
  return (
    <>
      <Section title={t('confirmation.crpa_renewal_details')} gap="none">
        <RiskFacts result={result} />
        {rating && (
          <Link role="button" text={t('confirmation.riskRating.discription')} onPress={() => setShowRiskDesc(true)} />
        )}
      </Section>
      {assetAllocation.length > 0 && (
        <Section title={t('confirmation.riskRating.asset_allocation')} gap="none">
          <Text grey>{t('confirmation.riskRating.allocationText')}</Text>
          <ReviewList
            rows={assetAllocation.map(({ assetClass, share }) => ({
              label: t(`assetClasses.${assetClass}`, { defaultValue: assetClass }),
              value: `${share}%`,
            }))}
          />
        </Section>
      )}
      {rating && (
        <GotItInfoSheet
          showModel={showRiskDesc}
          title={t(`confirmation.riskRating.${rating}.classification`)}
          content={
            <Markdown>
              {t(`confirmation.riskRating.${rating}.discription`, { joinArrays: '\n\n', defaultValue: '' })}
            </Markdown>
          }
          onDismiss={() => setShowRiskDesc(false)}
        />
      )}
    </>
  )
}
