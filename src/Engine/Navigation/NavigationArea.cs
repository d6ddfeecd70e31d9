namespace Arena.Engine.Navigation;

/// <summary>Kinds of ground. Who walks says which of them he may use.</summary>
[Flags]
public enum NavigationArea
{
    None = 0,
    Walkable = 1,

    /// <summary>Where enemies come in: outside the fighting ground and through its gates.</summary>
    SpawnZone = 2,

    All = Walkable | SpawnZone,
}
