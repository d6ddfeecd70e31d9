namespace Arena.Game.Skills.Heroes.Webs;

public sealed class TestWebSkillModel : ActiveSkillModel
{
    public List<TestWebConfig> WebList { get; set; } = [];

    /// <summary>Seconds in which each web falls away.</summary>
    public float DespawnDelay { get; set; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<TestWebSkill>(unit, this);
}

/// <param name="SpawnBone">Where the web starts.</param>
/// <param name="Distance">How far ahead it ends.</param>
/// <param name="SpawnDuration">Seconds that the skill waits for it.</param>
public sealed record TestWebConfig(Bone SpawnBone, float Distance, float SpawnDuration);
