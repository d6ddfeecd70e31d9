using Arena.Content;
using Arena.Content.Demonstrations;
using Arena.Content.Heroes;
using Arena.Engine.Maths;
using Arena.Engine.Scenery;
using Arena.Game.Levels.Enemies;

namespace Arena.Bench.Sight;

/// <summary>
/// A finisher or an ultimate wherever on an arena it may begin: in the middle, along the border and in the corners, in all directions,
/// with more enemies standing about.
/// </summary>
internal sealed class StagedShow
{
    /// <summary>From the middle of the ground to a hero with his back to the border.</summary>
    private const float Edge = ArenaScenery.HalfWidth - 0.8f;

    private const int Places = 3, Bearings = 8;

    /// <summary>Looking takes longer than the frame itself.</summary>
    private const int FramesApart = 3;

    private static readonly Vector2[] Bystanders = [new(-1.9f, 3.4f), new(2.1f, 2.6f), new(0.4f, -2.2f)];

    private readonly World _world = ArenaGame.CreateWorld(seed: 1, new MemoryLogger());
    private readonly TrainingGround _ground;
    private readonly PlayersSight _sight;

    public StagedShow(ArenaScenery place)
    {
        _ground = new(_world, place: place);
        _sight = new(_world, _ground.Container.Resolve<IActiveEnemyProvider>(), _ground.Scenery.Get(place).GetAwaiter().GetResult());
    }

    /// <summary>In how many frames hero or victim are not seen.</summary>
    /// <param name="turn">Of how many stages. Together they see every case once.</param>
    public (Missed InTheMiddle, Missed AtTheBorder) Watch(SkillDefinition skill, int turn, int stages)
    {
        var (middle, border) = (new Missed(), new Missed());
        for (var i = turn; i < Places * Places * Bearings; i += stages)
        {
            var (x, z) = (i / Bearings % Places - 1, i / Bearings / Places - 1);
            var missed = Watch(skill, new Vector3(x, 0, z) * Edge, i % Bearings * 360f / Bearings);
            if (x == 0 && z == 0) middle += missed;
            else border += missed;
        }

        return (middle, border);
    }

    private Missed Watch(SkillDefinition skill, Vector3 place, float bearing)
    {
        // Where there is no room ahead of him, he has driven the enemy to the border.
        var ahead = Angles.DirectionOf(bearing) * skill.Demo.Enemies[0].Y;
        place = Vector3.Clamp(place + ahead, new(-Edge), new(Edge)) - ahead;

        var demo = skill.Demo with { Enemies = [.. skill.Demo.Enemies, .. Bystanders] };
        using var show = new SkillDemonstration(_ground, skill, demo, (place, bearing));
        var missed = new Missed();
        while (!show.IsOver)
        {
            for (var frame = 0; frame < FramesApart; frame++) show.Step();
            _sight.Look();
            if (_sight.LookAtShow(show.Hero) is { } isSeen) missed = missed.Count(isSeen);
        }

        return missed;
    }
}
