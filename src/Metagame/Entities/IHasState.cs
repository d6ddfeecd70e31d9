namespace Arena.Common.Metagame.Entities;

/// <summary>An entity over a saved record: it keeps nothing itself, so the two can never disagree.</summary>
public interface IHasState<out T>
{
    T State { get; }
}
