namespace Arena.Content.Texts;

/// <summary>What the main screen and the level strip say.</summary>
public static class LobbyTexts
{
    public static readonly PhraseTable Table = new();

    public static readonly string Fight = Table.Add("Lobby.Fight", "FIGHT!", "В БОЙ!");
    public static readonly string Skills = Table.Add("Lobby.Skills", "SKILLS", "ПРИЁМЫ");
    public static readonly string Shop = Table.Add("Lobby.Shop", "SHOP", "МАГАЗИН");
    public static readonly string Rewards = Table.Add("Lobby.Rewards", "REWARDS", "НАГРАДЫ");
    public static readonly string StarterPack = Table.Add("Lobby.StarterPack", "STARTER PACK", "НАБОР НОВИЧКА");
    public static readonly string ClubGift = Table.Add("Lobby.ClubGift", "CLUB GIFT", "ПОДАРОК КЛУБА");
    public static readonly string Take = Table.Add("Lobby.Take", "TAKE", "ЗАБРАТЬ");
    public static readonly string Boss = Table.Add("Lobby.Boss", "BOSS", "БОСС");
}
