import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button, InfoMessageRow, rules, Text } from '@/core/components'
import { InfoIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { onPage } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import type { Translate } from '@/core/i18n/textKeys'
import { RegEx } from '@/core/utils/validators'
import '../texts'

/** Allows only the characters that the interbank network supports. */
export const plainText = (t: Translate) =>
  rules.matches(new RegExp(RegEx.ALPHA_NUMERIC_TEXT), t('moneyTransfer.review.additionalDetails.validation.noSplChars'))

/** A note with the texts `title` and `desc` of a section. */
export function InfoNote({ section }: { section: string }) {
  const { t } = useTranslation()
  return <InfoMessageRow title={t(`${section}.title`)} infoMessage={t(`${section}.desc`)} />
}

/** Says that continuing accepts the linked terms. */
export function TncCallout({ tncType }: { tncType: string }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <Text grey heighted variant="paragraph5">
        {t('moneyTransfer.tncCalloutTextMoneyTransfer')}
        <Text
          role="link"
          variant="paragraph5"
          color={onPage(theme.get('action'))}
          style={{ textDecorationLine: 'underline' }}
          onPress={() => setIsOpen(true)}
        >
          {t('moneyTransfer.tncCta')}
        </Text>
        {t('moneyTransfer.tncEndText')}
      </Text>
      <GotItInfoSheet
        showModel={isOpen}
        title={t('lable.tnc')}
        content={<TNCViewer tncType={tncType} />}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  )
}

/** Explains that a rate is indicative. */
export function ExchangeInfo() {
  const { t } = useTranslation()
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <Button link icon={<InfoIcon />} onPress={() => setIsOpen(true)}>
        {t('moneyTransfer.review.modalTitle')}
      </Button>
      <GotItInfoSheet
        showModel={isOpen}
        title={t('moneyTransfer.review.modalTitle')}
        content={t('moneyTransfer.review.indicative')}
        buttonLabel={t('lable.okaygotIt')}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  )
}
