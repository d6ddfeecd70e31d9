namespace Arena.Content.Texts;

/// <summary>What the windows around a battle say.</summary>
public static class InterfaceTexts
{
    public static readonly PhraseTable Table = new();

    public static readonly string PauseTitle = Table.Add("Pause.Title", "PAUSED", "ПАУЗА");
    public static readonly string PauseBack = Table.Add("Pause.Back", "BACK IN!", "В БОЙ!");
    public static readonly string PauseSettings = Table.Add("Pause.Settings", "SETTINGS", "НАСТРОЙКИ");
    public static readonly string PauseLobby = Table.Add("Pause.Lobby", "LOBBY", "В ЛОББИ");
    public static readonly string PauseHint = Table.Add(
        "Pause.Hint", "Leaving gives up this level.", "Выйдешь, и уровень начнётся заново.");
    public static readonly string RespawnTitle = Table.Add("Respawn.Title", "KNOCKED OUT", "НОКАУТ");
    public static readonly string RespawnHint = Table.Add("Respawn.Hint", "Get up and show them.", "Вставай и покажи им.");
    public static readonly string RespawnRetry = Table.Add("Respawn.Retry", "AGAIN!", "ЕЩЁ РАЗ!");
    public static readonly string NextWave = Table.Add("Battle.NextWave", "HERE COME MORE!", "ИДУТ ЕЩЁ!");
    public static readonly string Hit = Table.Add("Hit", "HIT", "УДАР");

    // "In a row" needs no plural.
    public static readonly string Hits = Table.Add("Hits", "HITS", "ПОДРЯД");
    public static readonly string ComboNice = Table.Add("Combo.Nice", "NICE!", "НЕПЛОХО!");
    public static readonly string ComboGreat = Table.Add("Combo.Great", "GREAT!", "КРУТО!");
    public static readonly string ComboSuperb = Table.Add("Combo.Superb", "SUPERB!", "МОЩНО!");
    public static readonly string ComboUnreal = Table.Add("Combo.Unreal", "UNREAL!", "НЕРЕАЛЬНО!");
    public static readonly string SpaceKey = Table.Add("Key.Space", "SPACE", "ПРОБЕЛ");
    public static readonly string LoadingTip = Table.Add(
        "Loading.Tip", "A dodge just before the hit slows time.", "Уклонись перед самым ударом, и время замедлится.");
}
