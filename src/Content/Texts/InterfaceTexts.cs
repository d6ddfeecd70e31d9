namespace Arena.Content.Texts;

/// <summary>What the windows say, by the keys that their templates name.</summary>
public static class InterfaceTexts
{
    public const string PauseTitle = "Pause.Title";
    public const string PauseBack = "Pause.Back";
    public const string PauseSettings = "Pause.Settings";
    public const string PauseLobby = "Pause.Lobby";
    public const string PauseHint = "Pause.Hint";

    public static readonly PhraseList English = new()
    {
        { PauseTitle, "PAUSED" },
        { PauseBack, "BACK IN!" },
        { PauseSettings, "SETTINGS" },
        { PauseLobby, "LOBBY" },
        { PauseHint, "Leaving gives up this level." },
    };

    public static readonly PhraseList Russian = new()
    {
        { PauseTitle, "ПАУЗА" },
        { PauseBack, "В БОЙ!" },
        { PauseSettings, "НАСТРОЙКИ" },
        { PauseLobby, "В ЛОББИ" },
        { PauseHint, "Выйдешь, и уровень начнётся заново." },
    };
}
