namespace Arena.Content.Texts;

/// <summary>What the windows say, by the keys that their templates name.</summary>
public static class InterfaceTexts
{
    public const string PauseTitle = "Pause.Title";
    public const string PauseBack = "Pause.Back";
    public const string PauseSettings = "Pause.Settings";
    public const string PauseLobby = "Pause.Lobby";
    public const string PauseHint = "Pause.Hint";
    public const string RespawnTitle = "Respawn.Title";
    public const string RespawnHint = "Respawn.Hint";
    public const string RespawnRetry = "Respawn.Retry";
    public const string NextWave = "Battle.NextWave";
    public const string ComboNice = "Combo.Nice";
    public const string ComboGreat = "Combo.Great";
    public const string ComboSuperb = "Combo.Superb";
    public const string ComboUnreal = "Combo.Unreal";
    public const string SpaceKey = "Key.Space";
    public const string LoadingTip = "Loading.Tip";

    public static readonly PhraseList English = new()
    {
        { PauseTitle, "PAUSED" },
        { PauseBack, "BACK IN!" },
        { PauseSettings, "SETTINGS" },
        { PauseLobby, "LOBBY" },
        { PauseHint, "Leaving gives up this level." },
        { RespawnTitle, "KNOCKED OUT" },
        { RespawnHint, "Get up and show them." },
        { RespawnRetry, "AGAIN!" },
        { NextWave, "HERE COME MORE!" },
        { "Hit", "HIT" },
        { "Hits", "HITS" },
        { ComboNice, "NICE!" },
        { ComboGreat, "GREAT!" },
        { ComboSuperb, "SUPERB!" },
        { ComboUnreal, "UNREAL!" },
        { SpaceKey, "SPACE" },
        { LoadingTip, "A dodge just before the hit slows time." },
    };

    // "In a row" needs no plural.
    public static readonly PhraseList Russian = new()
    {
        { PauseTitle, "ПАУЗА" },
        { PauseBack, "В БОЙ!" },
        { PauseSettings, "НАСТРОЙКИ" },
        { PauseLobby, "В ЛОББИ" },
        { PauseHint, "Выйдешь, и уровень начнётся заново." },
        { RespawnTitle, "НОКАУТ" },
        { RespawnHint, "Вставай и покажи им." },
        { RespawnRetry, "ЕЩЁ РАЗ!" },
        { NextWave, "ИДУТ ЕЩЁ!" },
        { "Hit", "УДАР" },
        { "Hits", "ПОДРЯД" },
        { ComboNice, "НЕПЛОХО!" },
        { ComboGreat, "КРУТО!" },
        { ComboSuperb, "МОЩНО!" },
        { ComboUnreal, "НЕРЕАЛЬНО!" },
        { SpaceKey, "ПРОБЕЛ" },
        { LoadingTip, "Уклонись перед самым ударом, и время замедлится." },
    };
}
