/** The undertaking by customers who were born in a sanctioned country, when they update their details. */
export const sanctionsUndertaking = {
  en: `I undertake that:

- I don’t live in a country under comprehensive sanctions, and run no business there.
- I won’t use my accounts to send money to or receive money from such a country, directly or through others.
- I won’t use them for a person or company on a sanctions list.
- I will tell the bank at once if any of this changes.

The bank may refuse a payment or close my accounts if I break this undertaking.`,
  ar: `أتعهد بما يلي:

- لا أقيم في دولة خاضعة لعقوبات شاملة، ولا أدير فيها أي نشاط تجاري.
- لن أستخدم حساباتي لتحويل الأموال إلى تلك الدول أو استلامها منها، مباشرةً أو عبر آخرين.
- لن أستخدمها لصالح شخص أو شركة على قوائم العقوبات.
- سأبلغ البنك فوراً إذا تغيّر أي من ذلك.

يحق للبنك رفض أي دفعة أو إغلاق حساباتي إذا أخللت بهذا التعهد.`,
}
