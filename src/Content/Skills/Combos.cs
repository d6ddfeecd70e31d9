namespace Arena.Content.Skills;

internal static class Combos
{
    /// <summary>
    /// How near an enemy must be for the hero to go for him, and how fast he does: even his quickest blow must not come too early.
    /// </summary>
    public const float HeroReach = 3.6f, StepUpSpeed = 11;

    /// <param name="key">Tells the combos of one hero from each other.</param>
    /// <param name="blows">In their order; the last one throws its victim down.</param>
    public static AttackSkillModel OfHero(string key, params DamageObject[] blows) =>
        new ComboModel
        {
            AssetName = key,
            OptimalUsageDistance = new(0, HeroReach),
            Attacks = [.. blows.Select(InCombo)],
        }.InitModel(new()
        {
            Key = key,
            BreakPriority = Priorities.Blow,
            SearchConfig = Searches.AnybodyStanding(HeroReach),
            AimsByStick = true,
            StepUpSpeed = StepUpSpeed,
            FinalAttackDuration = 0.1f,
        });

    /// <summary>The search is wider than the reach: the enemy chooses the attack from afar, then closes in.</summary>
    public static AttackSkillModel OfEnemy(string key, int priority, float reach, float cooldown, params DamageObject[] blows) =>
        new ComboModel
        {
            AssetName = key, OptimalUsageDistance = new(0, reach), Attacks = [.. blows.Select(blow => blow.OnHero())],
        }.InitModel(new()
        {
            Key = key,
            BreakPriority = priority,
            Cooldown = cooldown,
            SearchConfig = Searches.Somebody(10),
        });

    /// <summary>The hero doesn't stand to the end of its clip: the next blow may come, or he runs on.</summary>
    public static DamageObject Linked(this DamageObject blow)
    {
        blow.AttackTrigger =
            Hits.Play(LinkedMoves.Of(MoveTable.MoveOf(blow.AttackTrigger.ParameterName, blow.AttackTrigger.ParameterValue)));
        return blow;
    }

    private static DamageObject InCombo(DamageObject blow) => blow.HasAttributes(DamageAttributesUtility.KnockDown)
        || blow.Reactions.Reactions.Count > 0 ? blow.Linked() : blow.Linked().Staggering();
}
