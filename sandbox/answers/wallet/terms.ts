const sections = {
  en: [
    [
      'Your wallet',
      'Vevo holds dirhams for you, apart from your accounts. The wallet is linked to your mobile number and earns no interest or profit.',
    ],
    [
      'Payments',
      'A payment reaches the payee at once and <b>can’t be recalled</b>. Check the number or the name before you confirm.',
    ],
    [
      'Fees and limits',
      'Topping up, paying and withdrawing are free of charge. Your limits are shown in the wallet’s settings.',
    ],
    [
      'Keeping it safe',
      'You confirm payments with your face or fingerprint. If your phone is lost, lock the wallet and call us.',
    ],
    [
      'Your details',
      'We share your name, date of birth, Emirates ID, mobile number and email address with Vevo, so that it can provide the wallet.',
    ],
  ],
  ar: [
    ['محفظتك', 'تحتفظ فيفو برصيدك بمعزل عن حساباتك. ترتبط المحفظة برقم هاتفك المتحرك ولا تُحتسب عليها فوائد أو أرباح.'],
    ['المدفوعات', 'تصل الدفعة إلى المستفيد فوراً و<b>لا يمكن استرجاعها</b>. تحقق من الرقم أو الاسم قبل التأكيد.'],
    ['الرسوم والحدود', 'الشحن والدفع والسحب من دون رسوم. تجد حدودك في إعدادات المحفظة.'],
    ['حماية محفظتك', 'تؤكد مدفوعاتك ببصمة الوجه أو الإصبع. إذا فقدت هاتفك فاقفل المحفظة واتصل بنا.'],
    ['بياناتك', 'نشارك اسمك وتاريخ ميلادك وهويتك الإماراتية ورقم هاتفك وبريدك الإلكتروني مع فيفو لتقديم خدمة المحفظة.'],
  ],
}

export const termsIn = (language: string) =>
  sections[language === 'ar' ? 'ar' : 'en']
    .map(([title, text], at) => `<h4>${at + 1}. ${title}</h4><p>${text}</p>`)
    .join('')
