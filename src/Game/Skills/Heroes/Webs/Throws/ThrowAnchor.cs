using Arena.Game.Skills.Motion;

namespace Arena.Game.Skills.Heroes.Webs.Throws;

/// <summary>What a thrown object hangs on while it is swung round. Keeps it out of walls and of the floor.</summary>
internal sealed class ThrowAnchor : Component, IUpdate, ILateUpdate
{
    private Vector3 _detour;

    public required Transform Load { get; init; }

    /// <summary>Kept free between the object and a wall.</summary>
    public required float Room { get; init; }

    private bool IsLoaded => Load.IsAlive() && Load.Parent == Transform;

    /// <summary>Back on its orbit, which goes on behind the wall: so it comes out again where it should be by then.</summary>
    public void Update(float deltaTime)
    {
        if (IsLoaded) Load.Position -= _detour;
        _detour = default;
    }

    public void LateUpdate(float deltaTime) => KeepInside();

    /// <summary>The orbit runs through the place where the object was caught, which lies below a hero who stands on a crate.</summary>
    public void KeepInside()
    {
        if (!IsLoaded) return;
        var place = WallClearance.Confine(World, Transform.Position, Load.Position, Room);
        place.Y = MathF.Max(0, place.Y);
        _detour += place - Load.Position;
        Load.Position = place;
    }
}
