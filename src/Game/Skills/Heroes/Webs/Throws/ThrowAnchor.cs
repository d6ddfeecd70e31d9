using Arena.Game.Skills.Motion;

namespace Arena.Game.Skills.Heroes.Webs.Throws;

/// <summary>What a thrown object hangs on while it is swung round. Keeps it out of walls and of the floor.</summary>
internal sealed class ThrowAnchor : Component, ILateUpdate
{
    /// <summary>Above 0, so that the object keeps its direction.</summary>
    private const float SmallestRadius = 0.05f;

    private float _shortenedFrom;

    public required Transform Load { get; init; }

    /// <summary>Kept free between the object and a wall.</summary>
    public required float Room { get; init; }

    /// <summary>While set, the object swings out again after a wall. In flight it follows a way of its own.</summary>
    public bool IsOrbiting { get; set; } = true;

    public void LateUpdate(float deltaTime)
    {
        if (!Load.IsAlive() || Load.Parent != Transform) return;
        var way = (Load.Position - Transform.Position).Flat();
        var radius = way.Length();
        var wanted = IsOrbiting ? MathF.Max(radius, _shortenedFrom) : radius;
        var free = MathF.Max(WallClearance.FreeDistance(World, Transform.Position, way, wanted, Room), MathF.Min(wanted, SmallestRadius));
        _shortenedFrom = free < wanted ? wanted : 0;
        // Height too, or the orbit correction would stretch a short orbit upwards or into the floor.
        if (free != radius && radius > 0) Load.LocalPosition *= free / radius;
        KeepAboveFloor();
    }

    /// <summary>The orbit runs through the place where the object was caught, which lies below a hero who stands on a crate.</summary>
    public void KeepAboveFloor()
    {
        if (Load.IsAlive() && Load.Position.Y < 0) Load.Position = Load.Position.Flat();
    }
}
