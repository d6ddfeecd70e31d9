/*
 * Checks how a hero finds enemies: by an angle or a tube in front of him, by ranking, by line of
 * sight and through the simpler TargetFinder. AddEnemy places an enemy by bearing and distance and
 * enters it in the hero's list of enemies, from which the searches draw. Search builds a searcher
 * over a given angle volume, with the ranking that the stage owns. Tests may change that ranking
 * or the hero's stick and ask the same searcher again.
 */
using Arena.Engine.Drawing;
using Arena.Game.Skills.Search;
using Arena.Game.Units.Conditions;
using Arena.Game.Units.Stats;

namespace Arena.Game.Tests.Skills;

public class SearchTests
{
    private readonly SkillStage _stage = new();
    private readonly FakeUnit _hero;

    public SearchTests()
    {
        _hero = _stage.Add(UnitType.Player);
        // A stick at rest, so that body and ranking alone decide until a test pushes it.
        _hero.Input = new Stick();
    }

    /// <summary>Distances are between the middle of the hero and that of the enemy, ends included.</summary>
    [Theory]
    [InlineData(0, 4, true)]
    [InlineData(0, 4.01f, false)]
    [InlineData(0, 0.99f, false)]
    [InlineData(29, 3, true)]
    [InlineData(-31, 3, false)]
    [InlineData(180, 3, false)]
    public void An_angle_holds_who_is_in_front_within_reach(float bearing, float distance, bool isFound)
    {
        // The view angle counts to each side: with 30, a bearing of 29 is inside and -31 outside.
        // The distance runs from 1 to 4, so 4 is found while 4.01 and 0.99 are not.
        var search = Search(new() { AvailableDistance = new(1, 4), HorizontalViewAngle = 30, VerticalViewAngle = 30 });
        AddEnemy(bearing, distance);
        Assert.Equal(isFound, search.GetUnits().Count == 1);
    }

    [Fact]
    public void An_angle_may_follow_the_stick_in_place_of_the_body()
    {
        var search = Search(new() { AvailableDistance = new(0, 4), HorizontalViewAngle = 30, VerticalViewAngle = 30, FollowsStick = true });
        // One enemy is to the right and one straight ahead of the body. With the stick to the
        // right only the first may be found.
        var (aside, _) = (AddEnemy(90, 3), AddEnemy(0, 3));
        _hero.Input = new Stick(Vector3.UnitX);
        Assert.Equal([aside], search.GetUnits());
    }

    [Fact]
    public void The_stick_picks_among_those_near_and_distance_among_equals()
    {
        var search = Search(new() { AvailableDistance = new(0, 10), HorizontalViewAngle = 180, VerticalViewAngle = 180 });
        // The ranking is changed after the searcher was made, so the test relies on its being read
        // at the time of the search.
        _stage.Ranking.AngleFactor = Curve.Linear((0, 0), (1, 1));
        _stage.Ranking.ForwardType = ForwardVectorType.Input;
        var (west, east, far) = (AddEnemy(-90, 3), AddEnemy(90, 3), AddEnemy(90, 5));

        _hero.Input = new Stick(Vector3.UnitX);
        // East and far lie the way the stick points, so they precede west although west is nearer
        // than far. Between those two, which share a bearing, 3 metres beats 5.
        Assert.Equal([east, far, west], search.GetUnits());
        _hero.Input = new Stick(-Vector3.UnitX);
        Assert.Equal([west, east, far], search.GetUnits());
        _hero.Input = new Stick();
        // With the stick at rest west and east are equal in angle and distance, and they keep the
        // order in which they were added.
        Assert.Equal([west, east, far], search.GetUnits());
    }

    /// <summary>
    /// Bearings are relative to the hero's own. At 18 degrees and 4.5 metres the enemy is 1.39
    /// aside and 4.28 along, where the tube's half width is 0.5 + 1.5 * 4.28 / 5 = 1.78, so he is
    /// inside. At 40 degrees and 2 metres he is 1.29 aside and 1.53 along, where it is only 0.96.
    /// Directions combine as flags, and none at all finds nobody.
    /// </summary>
    [Theory]
    [InlineData(SearchDirection.Forward, 0, 3, true)]
    [InlineData(SearchDirection.Forward, 180, 3, false)]
    [InlineData(SearchDirection.Forward | SearchDirection.Backward, 180, 3, true)]
    [InlineData(SearchDirection.Left, -90, 3, true)]
    [InlineData(SearchDirection.Right, -90, 3, false)]
    [InlineData(SearchDirection.Forward, 0, 5.01f, false)]
    [InlineData(SearchDirection.Forward, 18, 4.5f, true)]
    [InlineData(SearchDirection.Forward, 40, 2, false)]
    [InlineData((SearchDirection)0, 0, 3, false)]
    public void A_tube_widens_with_distance(SearchDirection direction, float bearing, float distance, bool isFound)
    {
        // One metre wide at its beginning, four at its end; the hero looks aslant.
        _hero.Body.Forward = Angles.DirectionOf(37);
        var scanner = new MeshVolumeScanner(new()
        {
            Direction = direction, AvailableDistance = new(0, 5), EllipseSegments = 16, CloseEllipse = new(0.5f), FarEllipse = new(2),
        });
        Assert.Equal(isFound, scanner.GetTargets(_hero, [AddEnemy(37 + bearing, distance)]).Count == 1);
    }

    [Fact]
    public void Walls_and_others_block_the_view()
    {
        var search = Search(new() { AvailableDistance = new(0, 10), HorizontalViewAngle = 180, VerticalViewAngle = 180 });
        var (near, behind, free) = (AddEnemy(0, 3), AddEnemy(0, 6), AddEnemy(90, 3));
        // Sight is tested against colliders, so the units need bodies before one can hide another.
        // The near enemy then covers the one 6 metres away on the same line.
        foreach (var unit in new[] { _hero, near, behind, free })
            unit.Object.Add(new CapsuleCollider { Radius = 0.4f, Height = 1.8f, Center = new(0, 0.9f, 0) });
        Assert.Equal([near, free], search.GetUnits());

        var wall = new SceneObject(_stage.Arena.World, "wall") { Layer = _stage.Arena.World.Layers[ArenaLayers.Environment] };
        wall.Add(new BoxCollider { Size = new(0.2f, 4, 4) });
        // The wall is 0.2 thick and stands across the way to the enemy at x = 3. It reaches only
        // from -2 to 2 in z and leaves the line to the near enemy open.
        wall.Transform.Position = new(1.5f, 0, 0);
        wall.SetActive(true);
        Assert.Equal([near], search.GetUnits());
    }

    /// <summary>
    /// 49 attack power is too little and 50 is just enough for a RequiredEnergy of 0.5. With the
    /// energy there, the health condition decides: after a loss of 50 out of 100 it fails, so
    /// exactly half is not enough.
    /// </summary>
    [Fact]
    public void Without_attack_power_nobody_asks_the_condition()
    {
        var config = SkillStage.Around(5);
        config.RequiredEnergy = 0.5f;
        config.UnitConditions = new UnitHealthCondition(0.5f);
        var search = new UnitSearcher(_hero, config, _stage.Ranking);
        _hero.State.ReceiveAttackPower(49);
        Assert.False(search.CanSearch);
        _hero.State.ReceiveAttackPower(1);
        Assert.True(search.CanSearch);
        _hero.State.SpendHealth(50);
        Assert.False(search.CanSearch);
    }

    [Fact]
    public void A_finder_prefers_the_nearest_and_looks_behind_last()
    {
        _hero.FakeStats.Values[StaticStatsUtility.HIT_Z_RANGE] = 1.5f;
        var finder = new TargetFinder(_hero, new(3, 0), forwardOnly: false, onlyGrounded: false, isRangeSkill: false, null);
        var marksman = new TargetFinder(_hero, new(0, 9), forwardOnly: true, onlyGrounded: false, isRangeSkill: true, null);
        var behind = AddEnemy(180, 1);
        // Only the enemy behind is there yet. The finder settles for him, while the marksman, who
        // is limited to the front, gets null.
        Assert.Equal((behind, null), (finder.Find(), marksman.Find()));

        var (second, _) = (AddEnemy(0, 2.5f), AddEnemy(50, 2.9f));
        var aside = AddEnemy(20, 1.5f);
        // Target is read without another Find and must take in the enemies just added. The finder
        // takes the one at 1.5 metres in front and no longer the one at 1 metre behind. The
        // marksman prefers the enemy straight ahead at 2.5 to the nearer one 20 degrees aside.
        Assert.Equal((aside, second), (finder.Target, marksman.Target));

        aside.State.Attributes.Apply(UnitAttributesUtility.Dead);
        Assert.Equal(second, finder.Target);
    }

    /// <summary>
    /// Exactly 90 degrees is the border between front and back, and nobody may fall between the
    /// two.
    /// </summary>
    [Theory]
    [InlineData(90)]
    [InlineData(-90)]
    public void A_marksman_finds_who_stands_exactly_beside_him(float bearing)
    {
        var enemy = AddEnemy(bearing, 4);
        Assert.Equal(enemy, new TargetFinder(_hero, new(0, 9), forwardOnly: false, onlyGrounded: false, isRangeSkill: true, null).Find());
    }

    /// <summary>
    /// A preset wins over the Mesh method, and a value that the enum does not define gives the mock
    /// scanner in place of an error.
    /// </summary>
    [Theory]
    [InlineData(VolumeScanMethod.Mesh, false, typeof(MeshVolumeScanner))]
    [InlineData(VolumeScanMethod.Angle, false, typeof(AngleVolumeScanner))]
    [InlineData(VolumeScanMethod.Mesh, true, typeof(AngleVolumeScanner))]
    [InlineData((VolumeScanMethod)7, false, typeof(MockVolumeScanner))]
    public void The_scan_method_chooses_the_scanner_unless_there_is_a_preset(VolumeScanMethod method, bool hasPreset, Type scanner)
    {
        var search = SkillStage.Around(5);
        (search.ScanMethod, search.MeshScanVolumeConfig, search.AngleScanVolumePreset) = (method, new(), hasPreset ? new() : null);
        Assert.IsType(scanner, search.GetScanner(_stage.Ranking));
    }

    [Fact]
    public void The_gizmo_joins_the_near_and_far_arcs_at_their_corners()
    {
        var gizmo = _hero.Object.Add(new SearchVolumeGizmo { SearchConfig = SkillStage.Around(5) });
        gizmo.Construct(_stage);
        var lines = _stage.Arena.World.Drawing.DebugLines;
        lines.Shown = DebugViews.Searches;
        gizmo.LateUpdate(0);
        // The volume runs from 0 to 5 metres, so the lines that join near and far corners are 5
        // long, one for each of four corners. The pieces of the arcs are shorter and drop out at
        // 4.9.
        Assert.Equal(4, lines.All.ToArray().Count(line => Vector3.Distance(line.From, line.To) > 4.9f));
    }

    /// <summary>
    /// The two conditions are empty and-conditions, which bar nobody here, so the volume, sight and
    /// ranking decide the result.
    /// </summary>
    private UnitSearcher Search(AngleScanVolumeConfig volume) => new(_hero, new()
    {
        UnitConditions = new UnitAndCondition(), TargetConditions = new UnitAndCondition(), AngleScanVolumeConfig = volume,
    }, _stage.Ranking);

    /// <summary>
    /// A bearing of 0 is straight ahead, 90 is along +X and -90 along -X.
    /// </summary>
    private FakeUnit AddEnemy(float bearing, float distance)
    {
        var enemy = _stage.Add(UnitType.Enemy, Angles.DirectionOf(bearing) * distance);
        _hero.FakeCombat.Enemies.Add(enemy);
        return enemy;
    }

    /// <summary>
    /// Supplies only a direction, zero by default. The rest of IUnitInput comes from the
    /// interface's own defaults.
    /// </summary>
    private sealed record Stick(Vector3 Direction = default) : IUnitInput;
}
