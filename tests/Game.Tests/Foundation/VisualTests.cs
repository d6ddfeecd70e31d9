/*
 * Tests the change between day and night and the blending of material values. A VisualSetter moves
 * the scene from one palette to the next over several frames, a FlashLightController lets the lamp
 * follow, and the chosen time of day is kept in preferences. Build can be called twice in one
 * test: both scenes share the world and the preferences, which is how remembering is checked.
 */
using Arena.Engine.Effects;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;
using Arena.Game.Foundation.Visuals;

namespace Arena.Game.Tests.Foundation;

public class VisualTests
{
    private readonly World _world = new();
    private readonly EncryptedPreferences _preferences = new(new MemoryStore(), new(new()), new MemoryLogger());

    [Fact]
    public void Night_falls_over_its_duration_and_is_remembered()
    {
        var (setter, lamp) = Build();
        Assert.False(lamp.IsEnabled);

        VisualSetter.Next(_world);
        _world.Loop.StepFrames(31);
        Assert.True(lamp.IsEnabled);
        // Half way through, the lamp has 7.5 of its 15, the ambient light has gone from 1 to 0.5
        // and the sunlight from 1 to 0.75 on its way to 0.5. The tolerances take in the odd frame.
        Assert.Equal(7.5f, lamp.Intensity, 0.3f);
        Assert.Equal(0.5f, _world.Drawing.Atmosphere.Ambient.R, 0.02f);
        Assert.Equal(0.75f, _world.Drawing.Atmosphere.Sunlight.X, 0.02f);

        setter.Object.Destroy();
        (setter, lamp) = Build();
        // The new setter starts with night complete, although the old one was destroyed in
        // mid-change.
        Assert.Equal((true, 15, 0), (lamp.IsEnabled, lamp.Intensity, _world.Drawing.Atmosphere.Ambient.R));

        setter.InstantSwith = true;
        // No frame is stepped after this, so the switch must be finished when the call returns.
        VisualSetter.Next(_world);
        Assert.Equal((0, 1), (lamp.Intensity, _world.Drawing.Atmosphere.Ambient.R));
    }

    /// <summary>
    /// Progress is held between 0 and 1, so -1 gives the old 2 and 1.5 the new 4. Entries pair up
    /// by position, and "unpaired" is left out for want of a partner.
    /// </summary>
    [Theory]
    [InlineData(-1, 2)]
    [InlineData(0.5f, 3)]
    [InlineData(1.5f, 4)]
    public void Materials_blend_entry_by_entry_under_the_next_name(float progress, float value)
    {
        var switcher = new MaterialsSwitcher { Material = new(("_Glow", Vector4.Zero)) };
        switcher.Prepare(new([], [new("old name", 2), new("unpaired", 9)]), new([], [new("_Glow", 4)]));
        switcher.SetVisual(progress);
        Assert.Equal([new("_Glow", value)], switcher.GetFloatFields("_Glow"));
    }

    /// <summary>
    /// Components are added and the setter gets its preferences before the object is switched on;
    /// the one frame afterwards lets the first visual take effect.
    /// </summary>
    private (VisualSetter, PointLight) Build()
    {
        var cycle = new SceneObject(_world, "cycle");
        var night = new Palette { Time = TimeState.Night, Ambient = Color.Black, Light = new(Vector3.Zero, 0.5f, Color.White) };
        var provider = ArenaVisualProvider.AddTo(cycle, new(null!, new()));
        var setter = cycle.Add(new VisualSetter { Provider = provider, Palettes = [new(), night], AutoSetVisual = true });
        setter.Construct(_preferences);
        var lamp = cycle.Add<PointLight>();
        cycle.Add(new FlashLightController { Flashlight = [lamp] });
        cycle.SetActive(true);
        _world.Loop.StepFrames(1);
        return (setter, lamp);
    }
}
