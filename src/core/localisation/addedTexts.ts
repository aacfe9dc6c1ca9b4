import { ownTexts } from './ownTexts';

/** Shown texts that the string tables lack. */
export const addedTexts = ownTexts({
  en: {
    'Choose Country': 'Choose Country',
    'Kalvora App needs access to your camera ': 'Kalvora needs your camera',
    'Try again': 'Try again',
    'This page can’t be shown right now': 'This page can’t be shown right now',
    'Main address': 'Main address',
    'Your Order is Processing.': 'Your Order is Processing.',
    Register: 'Register',
    'Your new password must be unique from those previously used.':
      'Your new password must be unique from those previously used.',
    "You don't have an account": "You don't have an account?",
    'Please enter your first and last name': 'Please enter your first and last name',
    'Welcome To Pellmar': 'Welcome To Pellmar',
    'How would you like to login to your Pellmar profile?':
      'How would you like to login to your Pellmar profile?',
    'Continue with email': 'Continue with email',
    Size: 'Size',
    'Continue with Google': 'Continue with Google',
    'Copied to the clipboard': 'Copied to the clipboard',
    'Product has been added to your cart': 'Product has been added to your cart',
    'Product has been updated in your cart': 'Product has been updated in your cart',
    'Please enter a valid link': 'Please enter a valid link',
    'Was your order placed?': 'Was your order placed?',
    'We got no answer. Please look at your orders before you order again.':
      'We got no answer. Please look at your orders before you order again.',
    'support-doubt':
      'We got no answer, but your message may have arrived. If you don’t hear from us, please send it again.',
    'order-doubt-unpaid':
      'We got no answer. Please look at your orders before you order again. If your order is there, it is not paid yet. Please contact us to pay it.',
    'We got no answer. Please look at your cart before you try again.':
      'We got no answer. Please look at your cart before you try again.',
    'Nothing was ordered, because you are in another section or country now.':
      'Nothing was ordered, because you are in another section or country now.',
    'The price has changed. Please look at it before you order.':
      'The price has changed. Please look at it before you order.',
    'Your order was placed, but is not paid yet. Please contact us to pay it.':
      'Your order was placed, but is not paid yet. Please contact us to pay it.',
    'Leave the payment? Your order can only be paid on this page.':
      'Leave the payment? Your order can only be paid on this page.',
    'Leave the payment? An ad that isn’t paid yet can only be paid on this page.':
      'Leave the payment? An ad that isn’t paid yet can only be paid on this page.',
    Leave: 'Leave',
    'Leave your ad? What you have written will be lost.':
      'Leave your ad? What you have written will be lost.',
    'Back to the ad': 'Back to the ad',
    'Back to payment': 'Back to payment',
    Invoice: 'Invoice',
    'There is no invoice yet': 'There is no invoice for this order yet',
    'I Want To Share Invoice With You': 'I want to share this invoice with you',
    From: 'From',
    To: 'To',
    'We can’t see where the driver is right now': 'We can’t see where the driver is right now',
    '{{sent}} of {{all}} were invited': '{{sent}} of {{all}} were invited',
    'This picture can’t be used': 'This picture can’t be used. Please choose another one.',
    'This video can’t be used': 'This video can’t be used. Please choose another one.',
    'This file can’t be used': 'This file can’t be used. Please choose another one.',
    'Start Recording': 'Start Recording',
    'Stop Recording': 'Stop Recording',
    'Nothing was recorded': 'Nothing was recorded. Please try again.',
    'Kalvora may not use your camera':
      'Kalvora may not use your camera. You can allow it in the settings of your phone.',
    'Kalvora may not read your contacts':
      'Kalvora may not read your contacts. You can allow it in the settings of your phone.',
    'Facebook can’t sign you in':
      'Facebook signs you in only if Kalvora may track you. You can allow it in the settings of your phone, or sign in another way.',
    'There is no phone number among your contacts': 'There is no phone number among your contacts',
    'Please enter a number with up to three decimals':
      'Please enter a number with up to three decimals',
    'Was the amount sent?': 'Was the amount sent?',
    'Show my balance': 'Show my balance',
    'We got no answer. Please look at your balance before you send it again.':
      'We got no answer. Please look at your balance before you send it again.',
    '{{days}}d ago': '{{days}}d ago',
    'Are you sure you want to delete this address?':
      'Are you sure you want to delete this address?',
    Spin: 'Spin',
    'Contact is not exist in our records': 'Contact is not exist in our records',
    'Your ad may have arrived':
      'We got no answer, but your ad may have arrived. Please look at “My Ads” before you post it again.',
    'Your comment may have arrived':
      'We got no answer, but your comment may have arrived. It will show once it is approved.',
    'Your message may have arrived':
      'We got no answer, but your message may have arrived. Please look above before you send it again.',
    'Your address may have been saved':
      'We got no answer, but your address may have been saved. Please look at your saved addresses before you add it again.',
    'This is too large to send':
      'This is too large to send. Please choose a shorter video or smaller files.',
    'WhatsApp number': 'WhatsApp number',
  },
  ar: {
    'Choose Country': 'اختر الدولة',
    'Kalvora App needs access to your camera ': 'كالفورا يحتاج إلى الكاميرا',
    'Try again': 'حاول مرة أخرى',
    'This page can’t be shown right now': 'لا يمكن عرض هذه الصفحة الآن',
    'Main address': 'العنوان الاساسي',
    'Your Order is Processing.': 'طلبك قيد التجهيز.',
    Register: 'تسجيل',
    'Your new password must be unique from those previously used.':
      'يجب أن تختلف كلمة المرور الجديدة عن كلمات المرور السابقة.',
    "You don't have an account": 'ليس لديك حساب؟',
    'Please enter your first and last name': 'من فضلك أدخل اسمك الأول والأخير',
    'Welcome To Pellmar': 'مرحباً بك في Pellmar',
    'How would you like to login to your Pellmar profile?':
      'كيف تود تسجيل الدخول إلى حسابك في Pellmar؟',
    'Continue with email': 'المتابعة بالبريد الإلكتروني',
    Size: 'الحجم',
    'Continue with Google': 'المتابعة بحساب Google',
    'Product has been added to your cart': 'تمت إضافة المنتج إلى سلتك',
    'Product has been updated in your cart': 'تم تحديث المنتج في سلتك',
    'Copied to the clipboard': 'تم النسخ إلى الحافظة',
    'Please enter a valid link': 'من فضلك أدخل رابطاً صحيحاً',
    'Was your order placed?': 'هل تم إرسال طلبك؟',
    'We got no answer. Please look at your orders before you order again.':
      'لم يصلنا رد. من فضلك راجع طلباتك قبل أن تطلب مرة أخرى.',
    'support-doubt':
      'لم يصلنا رد، لكن ربما وصلت رسالتك. إذا لم نتواصل معك، من فضلك أرسلها مرة أخرى.',
    'order-doubt-unpaid':
      'لم يصلنا رد. من فضلك راجع طلباتك قبل أن تطلب مرة أخرى. إذا وجدت طلبك هناك، فهو لم يُدفع بعد. من فضلك تواصل معنا لدفعه.',
    'Nothing was ordered, because you are in another section or country now.':
      'لم يتم طلب أي شيء، لأنك الآن في قسم أو بلد آخر.',
    'We got no answer. Please look at your cart before you try again.':
      'لم يصلنا رد. من فضلك راجع سلتك قبل أن تحاول مرة أخرى.',
    'The price has changed. Please look at it before you order.':
      'تغير السعر. من فضلك راجعه قبل أن تطلب.',
    'Your order was placed, but is not paid yet. Please contact us to pay it.':
      'تم إرسال طلبك، لكنه لم يُدفع بعد. من فضلك تواصل معنا لدفعه.',
    'Leave the payment? An ad that isn’t paid yet can only be paid on this page.':
      'هل تريد مغادرة الدفع؟ الإعلان الذي لم يُدفع بعد لا يمكن دفعه إلا في هذه الصفحة.',
    'Leave the payment? Your order can only be paid on this page.':
      'هل تريد مغادرة الدفع؟ لا يمكن دفع طلبك إلا في هذه الصفحة.',
    Leave: 'مغادرة',
    'Leave your ad? What you have written will be lost.': 'هل تريد ترك إعلانك؟ سيُفقد كل ما كتبته.',
    'Back to the ad': 'العودة إلى الإعلان',
    'Back to payment': 'العودة إلى الدفع',
    Invoice: 'فاتورة',
    'There is no invoice yet': 'لا توجد فاتورة لهذا الطلب بعد',
    'I Want To Share Invoice With You': 'أود مشاركة هذه الفاتورة معك',
    From: 'من',
    To: 'إلى',
    'We can’t see where the driver is right now': 'لا يمكننا معرفة مكان السائق الآن',
    '{{sent}} of {{all}} were invited': 'تمت دعوة {{sent}} من {{all}}',
    'This picture can’t be used': 'لا يمكن استخدام هذه الصورة. من فضلك اختر صورة أخرى.',
    'This video can’t be used': 'لا يمكن استخدام هذا الفيديو. من فضلك اختر فيديو آخر.',
    'This file can’t be used': 'لا يمكن استخدام هذا الملف. من فضلك اختر ملفاً آخر.',
    'Start Recording': 'بدء التسجيل',
    'Stop Recording': 'إيقاف التسجيل',
    'Nothing was recorded': 'لم يتم تسجيل أي شيء. من فضلك حاول مرة أخرى.',
    'Kalvora may not use your camera':
      'لا يمكن لكالفورا استخدام الكاميرا. يمكنك السماح بذلك من إعدادات هاتفك.',
    'Kalvora may not read your contacts':
      'لا يمكن لكالفورا قراءة جهات اتصالك. يمكنك السماح بذلك من إعدادات هاتفك.',
    'Facebook can’t sign you in':
      'لا يتيح Facebook تسجيل الدخول إلا إذا سمحت لكالفورا بالتتبع. يمكنك السماح بذلك من إعدادات هاتفك، أو تسجيل الدخول بطريقة أخرى.',
    'There is no phone number among your contacts': 'لا يوجد رقم هاتف بين جهات اتصالك',
    'Please enter a number with up to three decimals':
      'من فضلك أدخل رقماً بثلاث خانات عشرية على الأكثر',
    'Was the amount sent?': 'هل تم إرسال المبلغ؟',
    'Show my balance': 'عرض رصيدي',
    'We got no answer. Please look at your balance before you send it again.':
      'لم يصلنا رد. من فضلك راجع رصيدك قبل أن ترسل المبلغ مرة أخرى.',
    '{{days}}d ago': 'منذ {{days}} يوم',
    'Are you sure you want to delete this address?': 'هل أنت متأكد أنك تريد حذف هذا العنوان؟',
    Spin: 'أدر',
    'Contact is not exist in our records': 'جهة الاتصال غير موجودة في سجلاتنا',
    'Your ad may have arrived':
      'لم يصلنا رد، لكن ربما وصل إعلانك. من فضلك راجع «إعلاناتي» قبل أن تنشره مرة أخرى.',
    'Your comment may have arrived': 'لم يصلنا رد، لكن ربما وصل تعليقك. سيظهر بعد الموافقة عليه.',
    'Your message may have arrived':
      'لم يصلنا رد، لكن ربما وصلت رسالتك. من فضلك راجع الرسائل أعلاه قبل أن ترسلها مرة أخرى.',
    'Your address may have been saved':
      'لم يصلنا رد، لكن ربما تم حفظ عنوانك. من فضلك راجع عناوينك المحفوظة قبل أن تضيفه مرة أخرى.',
    'This is too large to send':
      'لا يمكن إرسال هذا لأن حجمه كبير جداً. من فضلك اختر فيديو أقصر أو ملفات أصغر.',
    'WhatsApp number': 'رقم الواتساب',
  },
});
