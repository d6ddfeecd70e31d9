using Arena.Engine.Drawing;

namespace Arena.Engine.Scenery;

/// <summary>Shows a loose thing made with the building kit. It is lit for where it stood when it was first seen.</summary>
/// <param name="build">Builds the thing around the spot's origin.</param>
public sealed class PropRenderer(Action<Spot> build) : DrawnComponent
{
    private PropModel? _model;
    private PlaceLight? _light;

    public bool HasShadow { get; init; } = true;

    /// <summary>How much of it the main camera shows: less than 1 where it would hide the hero.</summary>
    public float Presence { get; internal set; } = 1;

    public PropModel ModelIn(PlaceLight light)
    {
        if (_model is null || _light != light) (_model, _light) = (new(build, light, Transform.Position, Transform.Rotation), light);
        return _model;
    }
}

/// <summary>What is seen of a loose thing, around its own origin.</summary>
public sealed class PropModel
{
    internal PropModel(Action<Spot> build, PlaceLight light, Vector3 position, Quaternion rotation)
    {
        var draft = new Draft(light);
        build(new(draft));
        Solid = draft.BuildFaces(light, position, rotation);
        Ink = draft.Ink.Build();
    }

    public SceneryMesh Solid { get; }
    public SceneryMesh Ink { get; }
}
