import * as routes from '../../src/core/navigation/routeNames'
import { type ContentItem, content, type Text } from '../content/content'
import { media } from '../media/serveMedia'

type Offer = {
  type: string
  title: Text
  text: Text
  picture: string
  benefits?: Text[]
  links?: Record<string, string>
}

const offers: Offer[] = [
  {
    type: 'DC_OFFERS',
    title: { en: 'Free coffee on Fridays', ar: 'قهوة مجانية كل جمعة' },
    text: { en: 'Pay with your debit card at Karak Stop.', ar: 'ادفع ببطاقة الخصم لدى كرك ستوب.' },
    picture: 'coffee',
    benefits: [
      { en: 'One coffee each Friday', ar: 'فنجان قهوة كل يوم جمعة' },
      { en: 'In all 14 shops in Dubai and Sharjah', ar: 'في جميع الفروع الأربعة عشر في دبي والشارقة' },
    ],
  },
  {
    type: 'DC_OFFERS',
    title: { en: '15% off at Souk Lane', ar: 'خصم 15% لدى سوق لين' },
    text: { en: 'On everything, until the end of the month.', ar: 'على كل المشتريات حتى نهاية الشهر.' },
    picture: 'shopping',
    benefits: [{ en: 'No minimum purchase', ar: 'من دون حد أدنى للشراء' }],
  },
  {
    type: 'YOUR_OFFERS',
    title: { en: 'A term deposit at 4.5%', ar: 'وديعة لأجل بنسبة 4.5%' },
    text: { en: 'For 12 months, from AED 10,000.', ar: 'لمدة 12 شهراً ابتداءً من 10,000 درهم.' },
    picture: 'savings',
    links: { deepURL: routes.ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT },
  },
  {
    type: 'YOUR_OFFERS',
    title: { en: 'Send money home free of charge', ar: 'حوّل إلى بلدك من دون رسوم' },
    text: { en: 'Your next three quick remittances.', ar: 'تحويلاتك السريعة الثلاثة المقبلة.' },
    picture: 'transfer',
    links: { deepURL: 'velmoraoza://moneytransfer' },
  },
  {
    type: 'WHATS_NEW_OFFERS',
    title: { en: 'Savings groups', ar: 'مجموعات الادخار' },
    text: { en: 'Save together with friends and earn more.', ar: 'ادّخر مع أصدقائك واربح أكثر.' },
    picture: 'friends',
  },
  {
    type: 'INSURANCE',
    title: { en: 'Motor insurance from AED 850', ar: 'تأمين السيارة ابتداءً من 850 درهماً' },
    text: { en: 'Your quote in two minutes.', ar: 'عرض السعر في دقيقتين.' },
    picture: 'car',
  },
  {
    type: 'CUSTOMER_STORIES',
    title: { en: "Grace's first flat", ar: 'شقة غريس الأولى' },
    text: { en: 'How she saved for it in two years.', ar: 'كيف ادّخرت لها في عامين.' },
    picture: 'story-grace',
  },
  {
    type: 'CUSTOMER_STORIES',
    title: { en: "Miguel's food truck", ar: 'عربة طعام ميغيل' },
    text: { en: 'From a hobby to a business.', ar: 'من هواية إلى مشروع.' },
    picture: 'story-miguel',
  },
]

const none = { deepURL: '', internalURL: '', externalURL: '' }

content.add(
  '/offers',
  offers.map(({ type, title, text, picture, benefits = [], links }, at): ContentItem => {
    const address = `${media.base}offers/${picture}`
    return {
      id: `{OFFER-${at + 1}}`,
      name: picture,
      fields: {
        theme: 'OZA',
        country: 'AE',
        ozaOfferType: type,
        offerTitle: title,
        offerDescription: text,
        logo: `${address}.png`,
        thumbnail: `${address}-round.png`,
        benefits: benefits.map((benefit, order) => ({
          id: `{OFFER-${at + 1}-${order + 1}}`,
          name: `benefit ${order + 1}`,
          fields: { value: benefit },
        })),
        ...none,
        ...links,
      },
    }
  }),
)

/** The slides before sign-in: those of the bank's app and those of Oza's stand in one file. */
media.data(/^channel\/app_login\/(welcome|offers)\/data_\w+\.json$/, () => [
  {
    app: 'velmora',
    event: 'casa',
    route: `Prelogin/${routes.ROUTE_CASA_ONBOARDING_CAROUSAL}`,
    source: 'channel/app_login/welcome/account.png',
    heading: { en: 'Open an account in minutes', ar: 'افتح حسابك في دقائق' },
    text: { en: 'All you need is your Emirates ID.', ar: 'كل ما تحتاجه هو هويتك الإماراتية.' },
  },
  {
    app: 'velmora',
    route: `Prelogin/${routes.ROUTE_VELMORA_OFFERS}`,
    source: 'channel/app_login/welcome/rewards.png',
    heading: { en: 'Rewards on what you buy anyway', ar: 'مكافآت على مشترياتك اليومية' },
    text: { en: 'Orvana points on every purchase.', ar: 'نقاط أورفانا مع كل عملية شراء.' },
  },
  {
    app: 'velmora',
    route: `Prelogin/${routes.NAVIGATOR_ATM_LOCATOR}`,
    source: 'channel/app_login/welcome/places.png',
    heading: { en: 'Always near you', ar: 'قريبون منك دائماً' },
    text: { en: 'Find the nearest branch or ATM.', ar: 'اعثر على أقرب فرع أو صراف آلي.' },
  },
  {
    app: 'oza',
    event: 'casa',
    route: `Prelogin/${routes.ROUTE_CASA_ONBOARDING_CAROUSAL}`,
    source: 'channel/app_login/welcome/oza-account.png',
    heading: { en: 'An account as quick as you', ar: 'حساب بسرعتك' },
    text: { en: 'No minimum balance, no paper.', ar: 'من دون حد أدنى للرصيد ومن دون أوراق.' },
  },
])
