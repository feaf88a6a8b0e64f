/*
 * Adds the articles about saving for children to the content, each in English and Arabic. An
 * article's name is the source of both its id and the address of its image, so the three have to
 * change together.
 */
import { content } from '../../content/content'
import { media } from '../../media/serveMedia'

/**
 * For each `name` here, `childPictures.ts` registers an image under the same name; a new article
 * needs a row there too. The keys other than `name` are published as they are spelled,
 * `shotrtDesc` included, so renaming one changes what the reader of the content receives.
 * `detailedDesc` holds HTML, the other texts are plain.
 */
const articles = [
  {
    name: 'three-jars',
    title: { en: 'The three-jar trick', ar: 'حيلة الحصّالات الثلاث' },
    shotrtDesc: { en: 'Split your pocket money the day you get it.', ar: 'قسّم مصروفك يوم تستلمه.' },
    detailedDesc: {
      en: '<p>Money without a plan disappears. Give every dirham a job:</p><ul><li><b>Spend</b> half on everyday things.</li><li><b>Save</b> most of the rest for a goal.</li><li><b>Give</b> a little to somebody who needs it.</li></ul><p>Save first. What you don’t see, you won’t miss.</p>',
      ar: '<p>المال بلا خطة يختفي. اجعل لكل درهم مهمة:</p><ul><li><b>أنفق</b> النصف على حاجاتك اليومية.</li><li><b>ادّخر</b> معظم الباقي لهدف.</li><li><b>تبرّع</b> بالقليل لمن يحتاجه.</li></ul><p>ادّخر أولاً، فما لا تراه لن تفتقده.</p>',
    },
  },
  {
    name: 'need-or-want',
    title: { en: 'Need it or want it?', ar: 'حاجة أم رغبة؟' },
    shotrtDesc: { en: 'One day of waiting can save you a lot.', ar: 'يوم واحد من الانتظار قد يوفّر عليك الكثير.' },
    detailedDesc: {
      en: '<p>Seen something you just have to have? <b>Wait 24 hours.</b></p><p>If you still think of it tomorrow, make it a goal. If you have forgotten it, you have kept your money for something better.</p>',
      ar: '<p>رأيت شيئاً لا تستطيع مقاومته؟ <b>انتظر 24 ساعة.</b></p><p>إن بقيت تفكر فيه غداً فاجعله هدفاً، وإن نسيته فقد احتفظت بمالك لشيء أفضل.</p>',
    },
  },
  {
    name: 'stay-safe',
    title: { en: 'Outsmart the scammers', ar: 'كن أذكى من المحتالين' },
    shotrtDesc: { en: 'Free game coins? Think twice.', ar: 'عملات ألعاب مجانية؟ فكّر مرتين.' },
    detailedDesc: {
      en: '<p>Nobody honest asks for your PIN, your password or a code that we sent you. Not even we do.</p><ul><li>Don’t tap links that promise prizes.</li><li>Never post a photo of your card.</li><li>Not sure? Ask your parent.</li></ul>',
      ar: '<p>لا يطلب شخص أمين رقمك السري أو كلمة مرورك أو رمزاً أرسلناه إليك، ولا حتى نحن.</p><ul><li>لا تضغط على روابط تعدك بجوائز.</li><li>لا تنشر صورة بطاقتك أبداً.</li><li>لست متأكداً؟ اسأل وليّ أمرك.</li></ul>',
    },
  },
]

// Taking `name` out leaves the rest as fields, so a key added to an article is published without a
// change here. For `stay-safe` the id becomes `{pim-article-stay-safe}` and the image address ends
// in `articles/stay-safe.png`.
content.add(
  '/pim/know-your-savings',
  articles.map(({ name, ...fields }) => ({
    id: `{pim-article-${name}}`,
    name,
    fields: { ...fields, imageUrl: `${media.base}oza/AE/mobile/pim/child/articles/${name}.png` },
  })),
)
