namespace Arena.Content.Texts;

/// <summary>What advertisements, the test store and notifications say.</summary>
public static class ServiceTexts
{
    public static readonly PhraseTable Table = new();

    public static readonly string Advertisement = Table.Add("Ad.Label", "ADVERTISEMENT", "РЕКЛАМА");
    public static readonly string AdMeet = Table.Add("Ad.Meet", "NOW FIGHTING", "СЕГОДНЯ НА АРЕНЕ");

    public static readonly string AdRewardNote = Table.Add(
        "Ad.RewardNote", "Stay to the end for your reward", "Досмотри до конца и получи награду");

    public static readonly string[] AdSlogans =
    [
        Table.Add("Ad.Slogan.1", "Nine out of ten thugs would rather stay home.", "Девять из десяти громил предпочли бы остаться дома."),
        Table.Add("Ad.Slogan.2", "Delivers every punch. On time, to the door.", "Каждый удар с доставкой. Вовремя и до двери."),
        Table.Add("Ad.Slogan.3", "Removes even the most stubborn gangs.", "Выводит даже самые въевшиеся банды."),
        Table.Add("Ad.Slogan.4", "Side effects may include flying.", "Побочное действие: внезапные полёты."),
    ];

    public static readonly string StoreTitle = Table.Add("Store.Title", "TEST STORE", "ТЕСТОВЫЙ МАГАЗИН");

    public static readonly string StoreNote = Table.Add(
        "Store.Note", "This is a test store. No money is taken.", "Это тестовый магазин. Деньги не списываются.");

    public static readonly string StoreConfirm = Table.Add("Store.Confirm", "BUY", "КУПИТЬ");
    public static readonly string StoreCancel = Table.Add("Store.Cancel", "CANCEL", "ОТМЕНА");

    /// <summary>Under the ids by which the store knows them.</summary>
    public static readonly string[] Products =
    [
        Table.Add("arena.offer.starter", "Starter pack", "Набор новичка"),
        Table.Add("arena.offer.premium", "Patron of the Hero Club", "Меценат Клуба героев"),
        Table.Add("arena.offer.vanguard", "Vanguard with his skills", "Авангард с приёмами"),
        Table.Add("arena.offer.titan", "Titan with his skills", "Титан с приёмами"),
        Table.Add("arena.offer.comet", "Comet with his skills", "Комета с приёмами"),
        Table.Add("arena.offer.pocketful", "A pocketful of coins", "Карман монет"),
        Table.Add("arena.offer.bagful", "A bagful of coins", "Мешок монет"),
        Table.Add("arena.offer.suitcase", "A suitcase of coins", "Чемодан монет"),
        Table.Add("arena.offer.safe", "A safe of coins", "Сейф монет"),
        Table.Add("arena.offer.getawayvan", "A getaway van of coins", "Фургон монет"),
        Table.Add("arena.offer.chandelier", "A skill for Lynx, with coins", "Приём для Рыси и монеты"),
        Table.Add("arena.offer.returntosender", "A skill for Lynx, with coins", "Приём для Рыси и монеты"),
        Table.Add("arena.offer.ninelives", "A skill for Lynx, with coins", "Приём для Рыси и монеты"),
    ];

    public static readonly (string Title, string Message)[] SoonReminders =
    [
        Reminder("Breath", ("Caught your breath?", "The next gang is warming up."), ("Отдышался?", "Следующая банда уже разминается.")),
        Reminder("Roof", ("Noise on the roof", "Somebody should go and have a word."), ("Шум на крыше", "Кому-то пора с ними поговорить.")),
    ];

    public static readonly (string Title, string Message)[] DailyReminders =
    [
        Reminder("Gift", ("A gift is waiting", "The Hero Club has coins for you."), ("Тебя ждёт подарок", "Клуб героев припас монеты.")),
        Reminder("Bold", ("They are getting bold", "The gangs think you have retired."),
            ("Они осмелели", "Банды решили, что ты на пенсии.")),
        Reminder("Move", ("Time for a new skill", "Your hero has ideas."), ("Пора выучить приём", "У твоего героя есть идеи.")),
    ];

    public static readonly (string Title, string Message)[] LateReminders =
    [
        Reminder("Dust", ("Dust on the cape", "The city misses its hero."), ("Плащ запылился", "Город скучает по герою.")),
        Reminder("Boss", ("The boss sends regards", "Deliver your answer in person."), ("Привет от босса", "Ответь ему лично.")),
    ];

    private static (string, string) Reminder(string name, (string Title, string Message) english, (string Title, string Message) russian) =>
        (Table.Add($"Reminder.{name}.Title", english.Title, russian.Title),
            Table.Add($"Reminder.{name}", english.Message, russian.Message));
}
