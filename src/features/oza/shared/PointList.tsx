import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import type { TextKey } from '@/core/i18n/textKeys'

/** The text keys of a row. They may be numbered. */
export type Point = {
  Drawing: ComponentType<DrawingProps>
  text: TextKey | `codes.oza.${string}.${'benefit' | 'requsite' | 'subHeader'}${number}`
  note?: TextKey
}

/** A list of a product's benefits or requirements, each with an icon and a sentence. */
export function PointList({ points, values }: { points: readonly Point[]; values?: Record<string, unknown> }) {
  const { t } = useTranslation()
  return points.map(({ Drawing, text, note }) => (
    <BenefitRow key={text} icon={<Drawing />} text={t(text, { ...values })} note={note && t(note)} />
  ))
}
