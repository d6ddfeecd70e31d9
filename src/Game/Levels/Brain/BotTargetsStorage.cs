namespace Arena.Game.Levels.Brain;

public interface IBotTargetsStorage
{
    /// <summary>A snapshot: it stays as it is when the targets change.</summary>
    IReadOnlyList<IUnit> Targets { get; }

    /// <summary>A unit that is stored already keeps its place.</summary>
    void Add(IUnit unit);

    void Clear();
}

public sealed class BotTargetsStorage : IBotTargetsStorage
{
    public IReadOnlyList<IUnit> Targets { get; private set; } = [];

    public void Add(IUnit unit) => Targets = [.. Targets.Union([unit])];
    public void Clear() => Targets = [];
}
