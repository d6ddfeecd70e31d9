namespace Arena.Content.Progress;

/// <summary>The heroes' ids, which are their units' ids too.</summary>
public static class Heroes
{
    public static readonly CharacterId
        Lynx = new("Lynx"),
        Jester = new("Jester"),
        Vanguard = new("Vanguard"),
        Titan = new("Titan"),
        Comet = new("Comet");
}
