namespace Arena.Game.Units.Webs;

public enum WebState
{
    None,

    /// <summary>On its way.</summary>
    Spawn,

    /// <summary>Let go: it falls and fades.</summary>
    Destroy,

    /// <summary>Holds on to its target.</summary>
    Spawned,
}
