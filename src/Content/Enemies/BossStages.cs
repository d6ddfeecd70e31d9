using Arena.Game.Skills.Passive;

namespace Arena.Content.Enemies;

/// <summary>A boss changes his attacks as his health falls, each time by the same share.</summary>
internal static class BossStages
{
    /// <param name="entrance">The move with which he begins a stage.</param>
    /// <param name="attacks">For each stage. He uses the first one that is available.</param>
    public static UnitStage[] Of(string entrance, params ActiveSkillModel[][] attacks) =>
    [
        .. attacks.Select((onStage, i) => new UnitStage
        {
            HealthBorders = new(1 - (float)i / attacks.Length, 1 - (i + 1f) / attacks.Length),
            EnableStageAnimation = Hits.Play(entrance),
            SkillsOnStage = [.. onStage.Select(attack => new ActiveSkillContainer(attack))],
        }),
    ];
}
