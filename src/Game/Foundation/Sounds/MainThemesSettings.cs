namespace Arena.Game.Foundation.Sounds;

/// <summary>Which music plays where, and how loud.</summary>
public sealed class MainThemesSettings
{
    /// <summary>Plays in the lobby, and in a battle that has no theme of its own.</summary>
    public string MainTheme { get; set; } = "";

    public string BattleTheme { get; set; } = "";
    public string BossTheme { get; set; } = "";

    public float SwitchVolumeDuration { get; set; } = 1;
    public float LobbyVolume { get; set; } = 0.5f;
    public float BattleVolume { get; set; } = 0.8f;

    public string GetBattleTheme(bool isBoss)
    {
        if (isBoss && BossTheme.Length > 0) return BossTheme;
        return BattleTheme.Length > 0 ? BattleTheme : MainTheme;
    }
}
