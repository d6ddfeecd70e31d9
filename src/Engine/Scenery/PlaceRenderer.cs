using Arena.Engine.Drawing;

namespace Arena.Engine.Scenery;

/// <summary>Shows a place, as soon as its picture is built, and gives the world its light and air.</summary>
public sealed class PlaceRenderer(ArenaScenery place, PlaceLibrary library) : DrawnComponent
{
    public const string TintColor = "_TintColor";

    /// <summary>Its tint multiplies the sky.</summary>
    public Material Sky { get; } = new((TintColor, Vector4.One));

    /// <summary>Null while it is still being built.</summary>
    public PlaceModel? Model { get; private set; }

    /// <summary>It can't be built, as the log says, and nobody may wait for it.</summary>
    public bool HasFailed { get; private set; }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        World.Drawing.Atmosphere = place.Light.Atmosphere;
        if (Model is null) World.Tasks.Run(ToString(), Load);
    }

    private async Task Load()
    {
        try
        {
            Model = await library.Get(place);
        }
        catch
        {
            HasFailed = true;
            throw;
        }
    }
}
