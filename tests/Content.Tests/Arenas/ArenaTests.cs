/*
 * Tests built arenas by walking, looking and drawing. BuiltArena supplies the running world: its
 * physics tell where a hero fits, its navigation who gets in or out, and its mesh what a ray
 * meets. The frame test compares the groups that SceneryView drops with an independent clipping of
 * their triangles, done by the two IsSeen helpers. The gate test steps the world's loop, since the
 * curtain changes over frames.
 */
using Arena.Content.Arenas;
using Arena.Engine.Drawing;
using Arena.Engine.Navigation;
using Arena.Engine.Scenery;
using Arena.Game.Levels.Stage;

namespace Arena.Content.Tests.Arenas;

public class ArenaTests
{
    public static TheoryData<string> Names => [.. ArenaList.All.Select(place => place.Name)];
    public static TheoryData<string> NamesInEveryLight => ArenaLightTests.Names;

    /// <summary>Floods the ground from the hero's start, around everything that stops him.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void The_hero_can_go_everywhere_and_never_gets_out(string name)
    {
        const float step = 0.25f;
        var arena = new BuiltArena(name);
        var seen = new HashSet<(int X, int Z)>();
        // The flood runs on whole-number cells a quarter of a metre apart, so that the set
        // compares them exactly. The cast moves the start to a nearby cell.
        var open = new Stack<(int X, int Z)>([((int)(arena.Place.Start.X / step), (int)(arena.Place.Start.Z / step))]);
        while (open.TryPop(out var cell))
        {
            var point = new Vector3(cell.X * step, 0, cell.Z * step);
            // A blocked cell is not remembered and may be tested again from another side, but it
            // never spreads the flood.
            if (seen.Contains(cell) || !arena.IsFreeFor(ArenaLayers.Player, point)) continue;
            seen.Add(cell);
            // Besides reporting a gap, this ends the flood, which would otherwise run on outside
            // without a limit.
            Assert.True(MathF.Max(MathF.Abs(point.X), MathF.Abs(point.Z)) < ArenaScenery.HalfWidth, $"The hero gets out at {point}.");
            foreach (var (x, z) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) }) open.Push((cell.X + x, cell.Z + z));
        }

        // A cell stands for 0.0625 square metres, so between 8000 and 9216 cells must be reached.
        // The lower limit catches closed-off ground.
        Assert.InRange(seen.Count * step * step, 500, 576);
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Enemies_come_in_through_every_entrance_but_nobody_goes_out(string name)
    {
        var arena = new BuiltArena(name);
        var path = new NavigationPath();
        Assert.Equal(5, arena.Place.Entrances.Count);
        foreach (var entrance in arena.Place.Entrances)
        {
            var outside = entrance.Point(2.5f);
            // The way in may use all navigation areas, while the way out below is limited to
            // walkable ground. That difference is what makes an entrance one-way.
            arena.World.Navigation.FindPath(outside, arena.Place.Start, NavigationArea.All, path);
            Assert.True(path.Status == PathStatus.Complete, $"No way in through {entrance.Name}.");
            Assert.True(arena.IsFreeFor(ArenaLayers.TransparentUnit, entrance.Point(0.5f)), $"{entrance.Name} stops who comes in.");

            arena.World.Navigation.FindPath(arena.Place.Start, outside, NavigationArea.Walkable, path);
            // A partial path is as good as none here; only a complete one would let somebody out.
            Assert.NotEqual(PathStatus.Complete, path.Status);
        }
    }

    /// <summary>Looks out over the border at every half metre: closed where a wall stops the hero, open where enemies come in.</summary>
    [Theory]
    [MemberData(nameof(NamesInEveryLight))]
    public void Walls_are_seen_where_they_stand_and_entrances_where_they_are_open(string name)
    {
        const float inside = 0.5f;
        const float deepest = 0.2f;
        var arena = new BuiltArena(name);
        foreach (var side in Sides.All.ToArray())
            foreach (var (along, width) in Border.Stretches(side, arena.Place.Entrances))
                for (var x = along - width / 2 + 0.1f; x < along + width / 2; x += 0.5f)
                    Assert.True(Depth(side, x) <= deepest, $"Nothing is seen of the wall in the {side} at {x}.");
        // Entrances are tested at their middle only. A ray that meets nothing gives infinity,
        // which counts as open.
        foreach (var entrance in arena.Place.Entrances)
            Assert.True(Depth(entrance.Side, entrance.Along) > deepest, $"A wall is seen in the entrance {entrance.Name}.");

        // The ray starts half a metre inside, at a height of 0.4, and that half metre is taken off
        // again. A hit after 0.6 therefore means a depth of 0.1, which counts as a wall; things in
        // front of the border give a negative depth.
        float Depth(Side side, float along) => arena.DistanceSeen(side.Point(along, -inside, 0.4f), side.Outward()) - inside;
    }

    /// <summary>Parts that a frame leaves out must lie outside the picture as a whole.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void What_is_left_out_of_a_frame_could_not_be_seen(string name)
    {
        const float fieldOfView = 48;
        const float aspect = 16 / 9f;
        var model = new BuiltArena(name).Model;
        var random = new RandomSource(1);
        var leftOut = 0;
        for (var i = 0; i < 100; i++)
        {
            var eye = new Vector3(random.Range(-16f, 16), random.Range(1f, 4), random.Range(-16f, 16));
            var turn = Rotations.Euler(random.Range(-15f, 40), random.Range(0f, 360), 0);
            // The picture has to use the same eye, turn, field of view and aspect as the
            // SceneryView below, or the comparison means nothing.
            var picture = Projection.Look(eye, turn) * Projection.Perspective(fieldOfView, aspect, 0.15f, 160);
            var view = new SceneryView(eye, turn, fieldOfView, aspect);
            foreach (var mesh in new[] { model.Solid, model.Houses })
            {
                // All groups minus those the view keeps leaves the ones it drops.
                var missing = new SceneryGroups(SceneryGroups.All.Bits & ~view.Of(mesh).Bits);
                leftOut += int.PopCount(missing.Bits);
                Assert.False(IsSeen(mesh, missing, picture), $"From {eye}, turned {turn.ToEuler()}, something is missing.");
            }
        }

        // A view that dropped nothing would pass every check above, so the 200 combinations of
        // view and mesh must drop more than 500 groups together.
        Assert.True(leftOut > 500, $"Only {leftOut} parts were left out.");
    }

    [Fact]
    public void A_gate_closes_and_opens()
    {
        var arena = new BuiltArena("rooftop");
        var gate = arena.Root.FindChild("plank bridge/barrier")!.Require<Gate>();
        var curtain = gate.Object.Require<BarrierRenderer>();
        Assert.False(curtain.IsRunning);

        gate.Close();
        // The curtain needs frames to reach full strength, and again to fade before it stops
        // running.
        arena.World.Loop.StepFrames(60);
        Assert.True(curtain.IsRunning);
        Assert.Equal(1, curtain.Strength);

        gate.Open();
        arena.World.Loop.StepFrames(60);
        Assert.False(curtain.IsRunning);
    }

    private static bool IsSeen(SceneryMesh mesh, SceneryGroups groups, Matrix4x4 picture)
    {
        // The loop has no step of its own because NextRun moves the group on through the
        // reference.
        for (var group = 0; mesh.NextRun(groups, ref group, out var first, out var count);)
            for (var i = first; i < first + count; i += 3)
                if (IsSeen([Corner(i), Corner(i + 1), Corner(i + 2)]))
                    return true;
        return false;

        // The corners stay in clip space, not divided by w, so that triangles reaching behind the
        // eye can still be cut correctly.
        Vector4 Corner(int index) => Vector4.Transform(new Vector4(mesh.Vertices[mesh.Indices[index]].Position, 1), picture);
    }

    /// <summary>Cuts a triangle by the edges of the picture and asks whether anything is left.</summary>
    private static bool IsSeen(List<Vector4> corners)
    {
        // A corner is inside an edge when the dot product is not negative: the first one tests x +
        // w >= 0. Four edges bound the sides and the fifth tests z + w. Nothing cuts at the far
        // end, so distance alone never hides a triangle.
        foreach (var edge in (ReadOnlySpan<Vector4>)[new(1, 0, 0, 1), new(-1, 0, 0, 1), new(0, 1, 0, 1), new(0, -1, 0, 1), new(0, 0, 1, 1)])
        {
            var kept = new List<Vector4>();
            for (var i = 0; i < corners.Count; i++)
            {
                var (here, next) = (corners[i], corners[(i + 1) % corners.Count]);
                var (depth, nextDepth) = (Vector4.Dot(here, edge), Vector4.Dot(next, edge));
                if (depth >= 0) kept.Add(here);
                // Where a side crosses the edge, the crossing point is added. Depths 1 and -3 give
                // 1 / 4, a quarter of the way. A corner exactly on the edge has product 0 and is
                // not added twice.
                if (depth * nextDepth < 0) kept.Add(Vector4.Lerp(here, next, depth / (depth - nextDepth)));
            }

            corners = kept;
        }

        return corners.Count > 0;
    }
}
