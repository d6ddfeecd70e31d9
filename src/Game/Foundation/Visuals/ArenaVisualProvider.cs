using Arena.Engine.Scenery;

namespace Arena.Game.Foundation.Visuals;

/// <summary>
/// Applies palettes to an arena: ambient light, sun, sky and lamps. They colour the <see cref="Daylight"/> in which the arena was built,
/// so they suit changes while it is seen, and a new time of day is better built.
/// </summary>
public sealed class ArenaVisualProvider : VisualProvider
{
    public required AmbientSwitcher Ambient { get; init; }
    public required DirectionLightSwitcher Sun { get; init; }
    public required MaterialsSwitcher Sky { get; init; }
    public required FlashLampSwitcher Lamps { get; init; }

    /// <summary>Adds one with all its switchers.</summary>
    public static ArenaVisualProvider AddTo(SceneObject owner, PlaceRenderer arena) => owner.Add(new ArenaVisualProvider
    {
        Ambient = owner.Add<AmbientSwitcher>(),
        Sun = owner.Add(new DirectionLightSwitcher { DirLight = new SceneObject(owner, "sun").Add<DirectionalLight>() }),
        Sky = owner.Add(new MaterialsSwitcher { Material = arena.Sky }),
        Lamps = owner.Add<FlashLampSwitcher>(),
    });

    public override void Prepare(Palette palette)
    {
        var isFirst = CurrentPalette is null;
        base.Prepare(palette);
        var previous = PreviousPalette!;
        Ambient.Prepare(previous.Ambient, palette.Ambient);
        Sun.Prepare(previous.Light, palette.Light);
        Sky.Prepare(previous.Skybox, palette.Skybox);
        Lamps.Prepare(previous.Time, palette.Time);
        if (isFirst) Lamps.SetActiveLight(FlashLampSwitcher.IsEnableLight(palette.Time), 1);
    }

    public override void SetVisual(float progress)
    {
        Ambient.SetVisual(progress);
        Sun.SetVisual(progress);
        Sky.SetVisual(progress);
        Lamps.SetVisual(progress);
    }

    public override void SaveToPalette()
    {
        if (PaletteForSave is not { } palette) return;
        palette.Ambient = World.Drawing.Atmosphere.Ambient;
        palette.Light = new(Sun.DirLight.Transform.LocalEulerAngles, Sun.DirLight.Intensity, Sun.DirLight.Color);
        palette.Skybox = new(Sky.GetColorFields(PlaceRenderer.TintColor), []);
    }
}
