namespace Arena.Content.Texts;

/// <summary>What the screens after a won level say.</summary>
public static class RewardTexts
{
    public static readonly PhraseTable Table = new();

    public static readonly string LevelReward = Table.Add("Reward.Level", "LEVEL REWARD", "НАГРАДА ЗА БОЙ");
    public static readonly string Continue = Table.Add("Reward.Continue", "CONTINUE", "ДАЛЬШЕ");

    public static readonly string LevelClear = Table.Add("Roulette.Title", "LEVEL CLEAR!", "ПОБЕДА!");
    public static readonly string WithBonus = Table.Add("Roulette.WithBonus", "WITH BONUS", "С БОНУСОМ");
    public static readonly string TakePlain = Table.Add("Roulette.Take", "JUST TAKE IT", "ПРОСТО ЗАБРАТЬ");
    public static readonly string Multiply = Table.Add("Roulette.Multiply", "TAKE", "ЗАБРАТЬ");

    public static readonly string PickACase = Table.Add("Cases.Title", "PICK A CHEST", "ВЫБЕРИ СУНДУК");
    public static readonly string BossLoot = Table.Add("Cases.BossTitle", "THE BOSS'S STASH", "ЗАНАЧКА БОССА");
    public static readonly string BestPrize = Table.Add("Cases.Best", "BEST PRIZE", "ГЛАВНЫЙ ПРИЗ");
    public static readonly string Open = Table.Add("Cases.Open", "OPEN", "ОТКРЫТЬ");
    public static readonly string Taken = Table.Add("Cases.Taken", "TAKEN", "ЗАБРАНО");

    public static readonly string NewSkills = Table.Add("Cards.Title", "NEW SKILLS!", "НОВЫЕ ПРИЁМЫ!");
    public static readonly string Payday = Table.Add("Cards.Payday", "PAYDAY!", "ПОЛУЧКА!");
    public static readonly string ShortOfCoins = Table.Add("Cards.Bonus", "Short of coins?", "Не хватает монет?");
    public static readonly string Watch = Table.Add("Cards.Watch", "WATCH", "СМОТРЕТЬ");

    public static readonly string NextHero = Table.Add("Unlock.Next", "NEXT HERO", "НОВЫЙ ГЕРОЙ");
    public static readonly string PartsHint = Table.Add(
        "Unlock.Hint", "Wins bring parts of new heroes.", "Победы приносят части новых героев.");
    public static readonly string PremiumBonus = Table.Add("Unlock.Premium", "CLUB BONUS", "БОНУС КЛУБА");
    public static readonly string Hire = Table.Add("Unlock.Hire", "HIRE!", "НАНЯТЬ!");
}
