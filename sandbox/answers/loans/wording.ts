/**
 * Writes the contract text of a loan as Markdown, in English and Arabic side by side. The caller
 * supplies the heading in both languages; the Islamic variant speaks of profit instead of interest
 * and adds the agency fee.
 */
type Words = { en: string; ar: string }

/** The agreement, general terms and key facts of a loan, with their heading. */
export function writeLoanTerms({ en, ar }: Words, isIslamic: boolean): Words {
  const charge = isIslamic ? { en: 'Profit', ar: 'الربح' } : { en: 'Interest', ar: 'سعر الفائدة' }
  // The figures are plain text and don't follow the code that charges them: 1% and AED 500 have to
  // match checkUnder in pricing.ts, and AED 105 the fee in postponement.ts. The escapes around the
  // percentage isolate it as left-to-right text, so that it keeps its order within the Arabic
  // sentence.
  return {
    en: `## ${en}

### 1. Amount and term
The amount, the term and the rate are those of the offer that you accept. The rate is fixed for the whole term.

### 2. ${charge.en}
It is worked out each month on what you still owe. What accrues before the first instalment is spread over all instalments.

### 3. Fees
The processing fee is 1% of the amount${isIslamic ? ', and the agency fee is AED 500' : ''}. Fees bear VAT and are taken from the amount before it is paid out.

### 4. Repayment
We take each instalment from your account on its due date. The last one settles what is left.

### 5. Postponing an instalment
You may ask to postpone an instalment twice a year, for AED 105 each time.

### 6. If you miss an instalment
Your account goes into arrears, and we report this to the credit bureau.`,
    ar: `## ${ar}

### 1. المبلغ والمدة
المبلغ والمدة والمعدل كما وردت في العرض الذي تقبله، ويبقى المعدل ثابتاً طوال المدة.

### 2. ${charge.ar}
يُحتسب شهرياً على الرصيد المتبقي، ويوزَّع ما يُستحق قبل القسط الأول على جميع الأقساط.

### 3. الرسوم
رسوم المعالجة \u20661%\u2069 من المبلغ${isIslamic ? '، ورسوم الوكالة AED 500' : ''}. تخضع الرسوم لضريبة القيمة المضافة وتُخصم من المبلغ قبل صرفه.

### 4. السداد
نخصم كل قسط من حسابك في تاريخ استحقاقه، ويسدّد القسط الأخير ما تبقّى.

### 5. تأجيل قسط
يمكنك طلب تأجيل قسط مرتين في السنة مقابل AED 105 في كل مرة.

### 6. التأخر في السداد
تُسجَّل على حسابك متأخرات، ونبلغ بها شركة المعلومات الائتمانية.`,
  }
}
