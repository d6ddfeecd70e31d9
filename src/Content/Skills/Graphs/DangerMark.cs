using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.Nodes.Visuals;
using Arena.Game.Skills.Graphs.Variables;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Content.Skills.Graphs;

/// <summary>
/// The red ring that announces an enemy's special attack. It always takes as long to fill, so the player learns its beat.
/// </summary>
internal static class DangerMark
{
    public const string Tag = "dangerMark";
    public const float Seconds = 1.1f;

    /// <summary>Hits are measured to a body's edge. A radius smaller by this spares a hero whose centre is outside the ring.</summary>
    public const float Mercy = 0.35f;

    public static EffectContainer Pool => new(Tag, new Template(Tag, root =>
    {
        root.Add(new EffectPoolableElement { Lifetime = Seconds });
        root.Add(new FloorMarker { Radius = 1, FillTime = Seconds });
    }));

    public static GraphStep Under(UnitSharedVariable unit, float radius, PoolableEffectSharedVariable? mark = null, bool follows = false) =>
        Beside(unit, Vector3.Zero, radius, mark, follows);

    /// <param name="place">As seen from the unit if the mark follows it.</param>
    public static GraphStep Beside(
        UnitSharedVariable unit, Vector3 place, float radius, PoolableEffectSharedVariable? mark = null, bool follows = true) =>
        new CreatePoolEffectTaskNode
        {
            Unit = unit,
            OutputEffect = mark ?? new(),
            Effect = new EffectPreset
            {
                Effect = new(Tag),
                Lifetime = Seconds,
                Bone = Bone.Hips,
                SetScale = true,
                Scale = new(radius),
                Offset = place,
                AttachToBoneTranslation = follows,
            },
        };

    /// <summary>Also clears the variable: once in its pool, the mark may be reused by another unit.</summary>
    public static GraphStep Remove(PoolableEffectSharedVariable mark) =>
        Chain(new ReturnEffectTaskNode { Effect = mark }, CommonSteps.Clear(mark));
}
