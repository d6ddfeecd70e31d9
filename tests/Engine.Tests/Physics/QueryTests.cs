/*
 * Checks rays, overlaps and nearest points against one row of things, which the constructor builds
 * anew for each test. The queries run along x, mostly at a height of 0.5 to 1, above the floor's
 * surface at 0, so that the floor stays out of the results. Several tests change a thing and ask
 * again without a step, since a query must see the current state.
 */
using Arena.Game.Foundation.Objects;

namespace Arena.Engine.Tests.Physics;

public class QueryTests
{
    private readonly PhysicsStage _stage = new();
    private readonly BoxCollider _wall;
    private readonly BoxCollider _zone;
    private readonly Rigidbody _crate;

    /// <summary>Along x from 0: a zone at 3, a wall from 4.5 to 5.5, a crate from 6.5 to 7.5.</summary>
    public QueryTests()
    {
        _stage.Floor();
        _zone = _stage.Trigger("zone", new(3, 1, 0), new(1, 2, 1));
        _wall = _stage.Box("wall", new(5, 1, 0), new(1, 4, 4));
        _crate = _stage.Crate("crate", new(7, 0.5f, 0));
    }

    /// <summary>
    /// In the third case the ray ends at 4.4, just short of the wall, and the zone is ignored. In
    /// the last it starts at 5, inside the wall, and must pass on to the crate at 6.5.
    /// </summary>
    [Theory]
    [InlineData("the first thing that is solid", 0, 20, Triggers.Ignore, "wall", 4.5f)]
    [InlineData("a trigger when asked for", 0, 20, Triggers.Include, "zone", 2.5f)]
    [InlineData("nothing beyond the distance", 0, 4.4f, Triggers.Ignore, null, 0)]
    [InlineData("not what it starts in", 5, 20, Triggers.Ignore, "crate", 1.5f)]
    public void A_ray_finds(string what, float from, float distance, Triggers triggers, string? name, float hitDistance)
    {
        // The direction has a length of 3 on purpose of the check: distances must come out in
        // world units, not in multiples of it.
        var isHit = _stage.Physics.Ray(new(from, 0.5f, 0), 3 * Vector3.UnitX, distance, LayerMask.All, out var hit, triggers);

        // The pattern binds tighter than the comparison, so this reads as isHit == (name is not
        // null).
        Assert.True(isHit == name is not null, what);
        if (name is null) return;
        Assert.Equal(name, hit.Object.Name);
        Assert.Equal(hitDistance, hit.Distance, 3);
        Assert.Equal(from + hitDistance, hit.Point.X, 3);
        Assert.Equal(-1, hit.Normal.X, 3);
    }

    /// <summary>A box of 2 by 2 by 6, turned so that its long side lies along x.</summary>
    [Theory]
    [InlineData(1, 0, 1, 0)]
    [InlineData(-2, 4, -2, 1)]
    [InlineData(9, -5, 3, -1)]
    public void The_nearest_point_of_a_collider_is_on_its_side(float x, float z, float nearestX, float nearestZ)
    {
        // Once turned, the box spans -3 to 3 in x and -1 to 1 in z. The point (1, 0) is inside and
        // is its own answer, (-2, 4) goes to the side, and (9, -5) to the edge at (3, -1).
        var box = _stage.Box("turned", new(0, 10, 0), new(2, 2, 6), turn: Rotations.Euler(0, 90, 0));
        Assert.Equal(0, Vector3.Distance(new(nearestX, 10, nearestZ), box.NearestPoint(new(x, 10, z))), 0.001f);
    }

    [Fact]
    public void All_hits_come_nearest_first_and_a_small_buffer_keeps_the_nearest()
    {
        var hits = new RayHit[8];
        var count = _stage.Physics.RayAll(new(0, 0.5f, 0), Vector3.UnitX, 20, LayerMask.All, hits, Triggers.Include);
        Assert.Equal(["zone", "wall", "crate"], hits[..count].Select(hit => hit.Object.Name));

        // Asked from the far end, with room for one, the ray meets the crate at 7.5 before the
        // wall. The slot must hold the nearest hit, not whichever was found first.
        count = _stage.Physics.RayAll(new(20, 0.5f, 0), -Vector3.UnitX, 30, LayerMask.All, hits.AsSpan(0, 1));
        Assert.Equal(["crate"], hits[..count].Select(hit => hit.Object.Name));
    }

    [Fact]
    public void Overlaps_test_the_form_and_not_only_its_bounds()
    {
        var found = new Collider[4];
        // Takes the stage's layer out and puts it back through the wall's layer, so the result
        // depends on both operators of the mask.
        var solid = ~_stage.Mask(ArenaLayers.Stage) | _wall.Layer;

        // The sphere reaches from 3.4 to 4.6, into the wall at 4.5 and also into the zone, which
        // ends at 3.5 and counts only when triggers are included.
        Assert.Equal(1, _stage.Physics.OverlapSphere(new(4, 1, 0), 0.6f, solid, found));
        Assert.Same(_wall, found[0]);
        Assert.Equal(2, _stage.Physics.OverlapSphere(new(4, 1, 0), 0.6f, solid, found, Triggers.Include));
        // The wall's edge is at (5.5, 3), about 0.57 from the centre and so out of reach of 0.5,
        // although the bounds of the two overlap.
        Assert.Equal(0, _stage.Physics.OverlapSphere(new(5.9f, 3.4f, 0), 0.5f, solid, found));
        // The size given is half the box: it spans 5.4 to 6.6 and touches both wall and crate.
        // Read as the full size it would touch neither.
        Assert.Equal(2, _stage.Physics.OverlapBox(new(6, 0.6f, 0), new(0.6f, 0.2f, 0.2f), solid, found));
        // The count is what was written to the buffer, not what there was to find.
        Assert.Equal(1, _stage.Physics.OverlapBox(new(6, 0.6f, 0), new(0.6f, 0.2f, 0.2f), solid, found.AsSpan(0, 1)));
        Assert.Equal(0, _stage.Physics.OverlapBox(new(6, 0.6f, 0), new(0.6f, 0.2f, 0.2f), _stage.Mask(ArenaLayers.Enemy), found));
    }

    [Fact]
    public void Queries_see_every_change_at_once()
    {
        string? First() =>
            _stage.Physics.Ray(new(0, 0.6f, 0), Vector3.UnitX, 20, LayerMask.All, out var hit)
                ? $"{hit.Object.Name} {hit.Distance:0.0}"
                : null;

        // The changes below build on each other and no step comes between them. The crate now
        // begins at 1.5, in front of the wall.
        _crate.Transform.Position = new(2, 0.5f, 0);
        Assert.Equal("crate 1.5", First());
        _crate.Object.SetActive(false);
        Assert.Equal("wall 4.5", First());
        _wall.Size = new(3, 4, 4);
        Assert.Equal("wall 3.5", First());
        // The width of 3 is doubled to 6 about the centre at 5, so the near side moves to 2.
        _wall.Transform.LocalScale = new(2, 1, 1);
        Assert.Equal("wall 2.0", First());
        _wall.IsEnabled = false;
        _zone.IsTrigger = false;
        Assert.Equal("zone 2.5", First());
        _zone.Object.Destroy();
        Assert.Null(First());
    }

    [Fact]
    public void A_place_that_is_none_is_logged_and_does_no_harm()
    {
        _wall.Transform.Position = new(float.NaN, 0, 0);
        // The wall is still hit, so the impossible place has not removed it from the queries.
        Assert.True(_stage.Physics.Ray(new(0, 0.5f, 0), Vector3.UnitX, 20, LayerMask.All, out var hit));
        Assert.Equal("wall", hit.Object.Name);
        Assert.Contains("'wall'", Assert.Single(_stage.Log.Errors));
    }

    [Fact]
    public void What_moved_and_went_in_the_same_frame_is_gone()
    {
        foreach (var thing in new[] { _wall.Object, _crate.Object })
        {
            // Moves first and destroys after, so that a change of place is still fresh when its
            // object goes.
            thing.Transform.Position += Vector3.UnitY;
            thing.Destroy();
        }

        _stage.Step(2);
        Assert.False(_stage.Physics.Ray(new(0, 0.5f, 0), Vector3.UnitX, 20, LayerMask.All, out _));
        Assert.Empty(_stage.Log.Errors);
    }

    [Fact]
    public void Queries_leave_no_garbage()
    {
        var hits = new RayHit[8];
        var found = new Collider[8];
        void Ask()
        {
            for (var i = 0; i < 100; i++)
            {
                // Moving the crate each time makes the queries follow a change, so the cost of
                // that is measured too.
                _crate.Transform.Position = new(7, 0.5f, i * 0.01f);
                _stage.Physics.Ray(new(0, 0.5f, 0), Vector3.UnitX, 20, LayerMask.All, out _);
                _stage.Physics.RayAll(new(0, 0.5f, 0), Vector3.UnitX, 20, LayerMask.All, hits);
                _stage.Physics.OverlapSphere(new(4, 1, 0), 2, LayerMask.All, found);
                _stage.Physics.OverlapBox(new(4, 1, 0), Vector3.One, LayerMask.All, found);
            }
        }

        // The first round lets code be compiled and buffers grow, so that the second one measures
        // only what each query allocates.
        Ask();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Ask();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
