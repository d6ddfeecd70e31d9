/*
 * Checks the lines that the debug view draws for colliders, triggers and navigation ground. A test
 * chooses the views through Lines.Shown, steps the stage so that the frame's lines are made, and
 * then reads Lines.All. Colours are only compared with each other, never with fixed values.
 */
using Arena.Engine.Navigation;
using Arena.Game.Foundation.Objects;

namespace Arena.Engine.Tests.Physics;

public class DebugViewTests
{
    private readonly PhysicsStage _stage = new();

    private DebugLines Lines => _stage.World.Drawing.DebugLines;

    [Fact]
    public void Colliders_are_outlined_where_they_stand_while_the_view_is_on()
    {
        var zone = _stage.Trigger("zone", new(0, 1, 0), new(2, 4, 2));
        Lines.Shown = DebugViews.Colliders;
        _stage.Step();
        // The only collider is a trigger, which the view of colliders alone leaves out.
        Assert.True(Lines.All.IsEmpty);

        Lines.Shown |= DebugViews.Triggers;
        _stage.Step(2);
        // A box has 12 edges. There are still 12 after two frames, so lines are replaced and do
        // not pile up.
        Assert.Equal(12, Lines.All.Length);
        var empty = Lines.All[0].Color;
        // Each line must start at a corner, which lies half the size, (1, 2, 1), from the centre.
        Assert.All(Lines.All.ToArray(), line => Assert.Equal(new(1, 2, 1), Vector3.Abs(line.From - zone.WorldCenter)));

        _stage.Unit("unit", Vector3.Zero);
        _stage.Step();
        // The zone's 12 lines still come first but have changed colour now that a unit is inside.
        // The rest outline the unit, from its foot at 0 to its height of 1.8.
        Assert.DoesNotContain(Lines.All[..12].ToArray(), line => line.Color == empty);
        Assert.All(Lines.All[12..].ToArray(), line => Assert.InRange(line.From.Y, -0.001f, 1.801f));
    }

    [Fact]
    public void The_ground_is_outlined_in_the_colour_of_its_area()
    {
        _stage.Floor(6);
        _stage.Put("ground", Vector3.Zero, ArenaLayers.Default, new NavigationGround { Size = new(6, 2, 6) });
        var gate = new NavigationZone { Size = new(2, 1, 6), Area = NavigationArea.SpawnZone };
        _stage.Put("gate", new(2, 0, 0), ArenaLayers.Default, gate);
        Lines.Shown = DebugViews.Ground;
        _stage.Step();
        Assert.Equal(2, Lines.All.ToArray().DistinctBy(line => line.Color).Count());

        // The gate's lines come last, so the final one shows its colour before and after it
        // closes.
        var open = Lines.All[^1].Color;
        gate.IsOpen = false;
        _stage.Step();
        Assert.NotEqual(open, Lines.All[^1].Color);
    }
}
