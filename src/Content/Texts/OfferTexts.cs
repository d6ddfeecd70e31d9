namespace Arena.Content.Texts;

/// <summary>What the shop, the offers and the login popups say.</summary>
public static class OfferTexts
{
    public static readonly PhraseTable Table = new();

    public static readonly string PolicyTitle = Table.Add("Policy.Title", "WELCOME!", "ПРИВЕТ!");
    public static readonly string PolicyHead = Table.Add("Policy.Head", "BEFORE THE FIRST PUNCH", "ПЕРЕД ПЕРВЫМ УДАРОМ");

    public static readonly string PolicyData = Table.Add(
        "Policy.Data",
        "The game keeps your progress and a diary of your play on this computer. It sends nothing anywhere.",
        "Игра хранит твой прогресс и дневник игры на этом компьютере. Она ничего никуда не отправляет.");

    public static readonly string PolicyMoney = Table.Add(
        "Policy.Money",
        "The shop is a test store: no money is ever taken.",
        "Магазин здесь тестовый: деньги не списываются.");

    public static readonly string PolicyAgree = Table.Add("Policy.Agree", "That's fine with me", "Меня это устраивает");
    public static readonly string PolicyPlay = Table.Add("Policy.Play", "PLAY!", "ИГРАТЬ!");

    public static readonly string PrivacyLink = Table.Add(
        "Policy.PrivacyLink", "<link=privacy_url>Privacy policy</link>", "<link=privacy_url>Приватность</link>");

    public static readonly string TermsLink = Table.Add(
        "Policy.TermsLink", "<link=terms_url>Terms of use</link>", "<link=terms_url>Условия использования</link>");

    public static readonly string PremiumTitle = Table.Add("Premium.Title", "HERO CLUB", "КЛУБ ГЕРОЕВ");
    public static readonly string PremiumPatron = Table.Add("Premium.Patron", "BECOME A PATRON", "СТАНЬ МЕЦЕНАТОМ");

    public static readonly string PremiumWelcomeAbout = Table.Add(
        "Premium.Welcome.About", "One payment, no renewal. The shop has fewer coins for this price.",
        "Платишь один раз. В магазине за эту цену монет меньше.");

    public static readonly string PremiumDaily = Table.Add("Premium.Daily", "{0} COINS A DAY", "{0} МОНЕТ В ДЕНЬ");
    public static readonly string PremiumParts = Table.Add("Premium.Parts", "HERO PARTS x{0}", "ЧАСТИ ГЕРОЕВ x{0}");

    public static readonly string PremiumForFree = Table.Add(
        "Premium.ForFree", "You're in! Yours for free:", "Ты в клубе! Это уже твоё:");

    public static readonly string PremiumJoin = Table.Add("Premium.Join", "BUY FOR {0}", "КУПИТЬ ЗА {0}");
    public static readonly string PremiumRestore = Table.Add("Premium.Restore", "RESTORE", "ВОССТАНОВИТЬ");
    public static readonly string PremiumPrivacy = Table.Add("Premium.Privacy", "PRIVACY", "ПРИВАТНОСТЬ");
    public static readonly string PremiumTerms = Table.Add("Premium.Terms", "TERMS", "УСЛОВИЯ");

    public static readonly string GiftTitle = Table.Add("PremiumReward.Title", "CLUB GIFT", "ПОДАРОК КЛУБА");

    public static readonly string GiftAbout = Table.Add(
        "PremiumReward.About", "The Hero Club has one for you every day.", "Клуб героев дарит подарки каждый день.");

    public static readonly string GiftTake = Table.Add("PremiumReward.Take", "TAKE", "ЗАБРАТЬ");

    public static readonly string DailyTitle = Table.Add("Daily.Title", "DAILY REWARDS", "НАГРАДЫ ДНЯ");

    public static readonly string DailyAbout = Table.Add(
        "Daily.About", "One reward for each ad. New ones every day.", "За каждую рекламу по награде. Каждый день новые.");

    public static readonly string DailyTake = Table.Add("Daily.Take", "TAKE", "ЗАБРАТЬ");

    public static readonly string ShopTitle = Table.Add("Shop.Title", "COIN SHOP", "МАГАЗИН МОНЕТ");
    public static readonly string ShopBiggest = Table.Add("Shop.Biggest", "BIGGEST HAUL", "ГЛАВНЫЙ КУШ");

    public static readonly string ShopNote = Table.Add(
        "Shop.Note", "A test store: no money is taken", "Тестовый магазин: деньги не списываются");

    public static readonly string StarterTitle = Table.Add("Starter.Title", "STARTER PACK", "НАБОР НОВИЧКА");
    public static readonly string LynxSkill = Table.Add("Offer.LynxSkill", "New skill for Lynx", "Новый приём для Рыси");
    public static readonly string Coins = Table.Add("Offer.Coins", "{0} COINS", "{0} МОНЕТ");
    public static readonly string CoinsAbout = Table.Add("Offer.Coins.About", "For more skills", "На новые приёмы");
    public static readonly string OneTimeTitle = Table.Add("OneTime.Title", "NOW OR NEVER", "ТОЛЬКО СЕЙЧАС");
    public static readonly string PromoWorth = Table.Add("Promo.Worth", "Joins with skills worth", "Приходит с приёмами на");
}
