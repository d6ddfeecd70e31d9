/*
 * Holds the units in a plain list, passes layer checks and contact reports on to each, and pushes
 * overlapping ones apart. Separate compares each pair once, and both units give way equally.
 */
namespace Arena.Engine.Physics;

/// <summary>All units that are on their feet. Those who stand in each other part gently.</summary>
internal sealed class Crowd(PhysicsWorld physics)
{
    private const float SeparationSpeed = 2;

    private readonly List<CharacterController> _units = [];

    public void Add(CharacterController unit) => _units.Add(unit);

    public void Remove(CharacterController unit) => _units.Remove(unit);

    public void NoticeLayers()
    {
        // A unit must have its body while it is listed here.
        foreach (var unit in _units) unit.Body!.NoticeLayers();
    }

    public void ReportContacts()
    {
        foreach (var unit in _units) unit.ReportContacts(physics.Contacts);
    }

    public void Separate(float seconds)
    {
        for (var i = 0; i < _units.Count; i++)
            for (var j = i + 1; j < _units.Count; j++)
                Separate(_units[i], _units[j], SeparationSpeed * seconds);
    }

    private void Separate(CharacterController one, CharacterController other, float longestWay)
    {
        var way = other.Middle - one.Middle;
        var (radii, heights) = (one.WorldRadius + other.WorldRadius, (one.WorldHeight + other.WorldHeight) / 2);
        var distance = way.Flat().Length();
        // Both the flat distance and the height must overlap, so units one above the other are
        // left alone.
        if (distance >= radii || MathF.Abs(way.Y) >= heights || !MindEachOther(one, other)) return;
        // Units in the same spot have no direction between them, so they part along X instead of
        // dividing by zero.
        var direction = distance > Vectors.ShortestDirection ? way.Flat() / distance : Vector3.UnitX;
        // With radii summing to 1, a distance of 0.9 and a step of 0.02 s, each would need 0.05
        // but moves 0.04.
        var push = direction * MathF.Min((radii - distance) / 2, longestWay);
        one.Shove(-push);
        other.Shove(push);
    }

    private bool MindEachOther(CharacterController one, CharacterController other) =>
        one.DetectsCollisions && other.DetectsCollisions && physics.Matrix.Collides(one.Layer, other.Layer);
}
