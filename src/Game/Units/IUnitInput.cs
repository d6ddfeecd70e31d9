namespace Arena.Game.Units;

public interface IUnitInput
{
    /// <summary>Where the unit means to act.</summary>
    Vector3 Direction { get; }
}
