using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.Nodes.Attacks;
using Arena.Game.Skills.Graphs.Nodes.Visuals;
using Arena.Game.Skills.Graphs.Variables;
using static Arena.Content.Skills.Graphs.CommonSteps;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Content.Skills.Graphs;

/// <summary>
/// The boss conducts lightning: it strikes marked places one after the other. In a row before him, whoever steps aside is safe; in a
/// circle round him, whoever runs up to him.
/// </summary>
internal static class Thunder
{
    /// <summary>Seconds from one place to the next.</summary>
    private const float Beat = 0.05f;

    /// <summary>A mark goes out by itself when it is full, and would leave its place to the next one.</summary>
    private const float Early = 0.02f;

    public static ContextBasedSkillModel Row(string key, float damage, float cooldown) => Model(
        key, cooldown, range: new(0.5f, 5),
        Graph("Thunder row", Move.DownBeat, damage, radius: 0.85f, [.. Ahead(1.2f, 3, 4.8f, 6.6f, 8.4f)]));

    public static ContextBasedSkillModel Circle(string key, float damage, float cooldown) => Model(
        key, cooldown, range: new(1, 4.2f),
        Graph("Thunder circle", Move.Crescendo, damage, radius: 1.3f, [.. Around(places: 8, distance: 3.5f)]));

    private static ContextBasedSkillModel Model(string key, float cooldown, Vector2 range, SkillContext context) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Attack,
        BreakPriority = Priorities.HeavyBlow,
        Cooldown = cooldown,
        IsRange = true,
        UsageRange = range,
        SearchConfig = Searches.Somebody(12),
        Context = context,
    };

    private static IEnumerable<Vector3> Ahead(params IEnumerable<float> distances) =>
        distances.Select(distance => Vector3.UnitZ * distance);

    private static IEnumerable<Vector3> Around(int places, float distance) =>
        Enumerable.Range(0, places).Select(i => Rotations.Euler(0, 360f * i / places, 0).Forward() * distance);

    /// <param name="places">In metres, as seen from the boss.</param>
    private static SkillContext Graph(string name, string move, float damage, float radius, IReadOnlyList<Vector3> places)
    {
        var graph = new GraphBuilder(name);
        var target = graph.Variable<UnitSharedVariable>("Target");
        var flash = graph.Variable<TransformSharedVariable>("Flash");
        var marks = places.Select((_, i) => graph.Variable<PoolableEffectSharedVariable>($"Mark {i}")).ToArray();
        var hit = Hits.Blast(damage, 2 * radius).OnHero();

        return graph
            .OnStart(
                graph.Aim(target),
                graph.Play(move),
                Chain([.. places.Select(Strike)]),
                Pause(DangerMark.Seconds - Early),
                new ShakeCameraTaskNode { Unit = graph.Unit, ShakeFactor = 0.4f },
                Pause(places.Count * Beat + 0.7f))
            .OnInterrupt(Chain([.. marks.Select(DangerMark.Remove)]))
            .Build();

        GraphStep Strike(Vector3 place, int i)
        {
            var point = graph.Variable<Vector3SharedVariable>($"Point {i}");
            return Meanwhile(
                Pause(i * Beat),
                DangerMark.Beside(graph.Unit, place, radius, marks[i]),
                Read(marks[i], $"{nameof(Transform)}/{nameof(Transform.Position)}", point),
                Write(point, nameof(Vector3.Y), new FloatSharedVariable(0)),
                Pause(DangerMark.Seconds - Early),
                DangerMark.Remove(marks[i]),
                graph.Show(StormEffects.Lightning, point, flash),
                new SplashDamageTaskNode { Sender = graph.Unit, Damage = hit, ExplosionPoint = point, Radius = radius - DangerMark.Mercy });
        }
    }
}
