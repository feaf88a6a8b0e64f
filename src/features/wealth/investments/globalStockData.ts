/*
 * Supplies the sliders of an investor survey and the row labels of a price plan, both as fixed
 * tables turned into translated data by a function that takes `t`.
 */
import { intToString } from '@/core/utils/amounts'
import type { Translate } from '@/core/i18n/textKeys'
import './texts'
import type { PricePlan } from './types'

/**
 * The keys are the slider ids. Each value must lie in its slider's range and on a step: 5000 is
 * 1000 plus four steps of 1000.
 */
export const defaultSliderValue = { answer1: 5000, answer2: 10_000, answer3: 5 }

/**
 * `words` is the index of the question's texts, and `as const` keeps it literal for the typed text
 * keys.
 */
const sliders = [
  { id: 'answer1', words: 0, minimumValue: 1000, maximumValue: 100_000, step: 1000 },
  { id: 'answer2', words: 1, minimumValue: 0, maximumValue: 200_000, step: 5000 },
  { id: 'answer3', words: 2, minimumValue: 0, maximumValue: 50, step: 1 },
] as const

export type SurveyQuestion = ReturnType<typeof questionary>[number]

/**
 * `words` is left out of the result. For `answer2` it is 1, so `questionId` is 2 and the end
 * labels are made from 0 and 200,000.
 */
export const questionary = (t: Translate) =>
  sliders.map(({ words, ...slider }) => ({
    ...slider,
    questionId: words + 1,
    question: t(`products.investmentDetails.survey.questions.${words}.label`),
    tip: t(`products.investmentDetails.survey.questions.${words}.tip`),
    rightText: t(`products.investmentDetails.survey.questions.${words}.unit`),
    sliderLables: [slider.minimumValue, slider.maximumValue].map((mark) => intToString(mark)),
  }))

/**
 * The order here is the order of the rows.
 */
const charges = ['currency', 'minimumDeposit', 'conversionFee', 'custodyFee'] as const satisfies (keyof PricePlan)[]

/** The row labels of a plan in the category "Currency". */
export const getDescriptionLabels = (t: Translate) =>
  charges.map((key) => ({
    key,
    lable: t(`products.investmentDetails.globalStock.pricePlan.labels.${key}`),
  }))
