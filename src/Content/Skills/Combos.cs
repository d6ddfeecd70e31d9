namespace Arena.Content.Skills;

internal static class Combos
{
    /// <summary>
    /// How near an enemy must be for the hero to go for him, and how fast he does: even his quickest blow must not come too early.
    /// </summary>
    public const float HeroReach = 3.6f, StepUpSpeed = 11;

    /// <summary>Most of it comes with the last blows: power is earned by finishing combos, not by single jabs.</summary>
    private const int PowerOfWholeCombo = 6;

    private const int ShortestWholeCombo = 3;

    /// <param name="key">Tells the combos of one hero from each other.</param>
    /// <param name="blows">In their order; the last one throws its victim down.</param>
    public static AttackSkillModel OfHero(string key, params DamageObject[] blows) =>
        new ComboModel
        {
            AssetName = key,
            OptimalUsageDistance = new(0, HeroReach),
            Attacks = [.. blows.Select((blow, index) => InCombo(blow, PowerOf(index, blows.Length)))],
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

    /// <summary>The second brings four times as much as the first, the third nine times, and so on.</summary>
    private static int PowerOf(int index, int count)
    {
        var squares = Enumerable.Range(1, Math.Max(count, ShortestWholeCombo)).Sum(blow => blow * blow);
        return (int)MathF.Round(PowerOfWholeCombo * (index + 1f) * (index + 1) / squares);
    }

    private static DamageObject InCombo(DamageObject blow, int power)
    {
        blow.Data.Focus = power;
        return blow.HasAttributes(DamageAttributesUtility.KnockDown) || blow.Reactions.Reactions.Count > 0
            ? blow.Linked()
            : blow.Linked().Staggering();
    }
}
