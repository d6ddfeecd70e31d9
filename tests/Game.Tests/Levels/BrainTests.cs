/*
 * Tests how a brain shares out a limited number of attack tokens among enemies. Enemies come from
 * a Camp, are made ready to attack and get their tokens when play starts or at a later tick of the
 * brain. A token comes back when it is used, when its holder is interrupted, leaves or gets too
 * far away, or when play stops; depending on the reason it rests before somebody else may have it.
 * Steps are counted in frames, and the brain ticks every quarter of a second unless a test sets
 * another pace.
 */
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Enemies;

namespace Arena.Game.Tests.Levels;

public class BrainTests
{
    private const int Second = 60;

    /// <summary>
    /// Two tokens in all. Melee may hold both and ranged one, but ranged has the higher priority
    /// number.
    /// </summary>
    private readonly Camp _camp = new(Turns(2, Group("melee", 1, 2), Group("ranged", 2, 1)));

    private IBotsBrain Brain => _camp.Brain.Current;

    [Fact]
    public void The_nearest_who_are_ready_may_attack_and_no_more_than_the_limit()
    {
        var far = Ready(4);
        var near = Ready(1);
        var middle = Ready(2);
        var asleep = Ready(0.9f);
        asleep.EnableAI = false;
        var busy = Ready(0.9f);
        busy.Tactic = EnemyTactic.Wait;
        Brain.SetPlay(true);
        // The sleeping and the busy enemy stand nearest and are passed over; of the ready ones the
        // two nearest fill the limit.
        Assert.Equal([false, true, true, false, false], HaveTokens(far, near, middle, asleep, busy));

        var marksman = Ready(4.5f, "ranged");
        _camp.Step(Second);
        Assert.False(marksman.Bot.HasToken.Value);
        Assert.Equal(0, Brain.TotalAvailableTokens);

        // Stopping calls in the tokens without a rest, so they can be dealt again at once.
        Brain.SetPlay(false);
        Assert.Equal(2, Brain.TotalAvailableTokens);
        Brain.SetPlay(true);
        // Now that tokens are free, the priority of his group puts the marksman first although he
        // stands farthest away. One token is left for the nearest melee fighter.
        Assert.Equal([true, true, false], HaveTokens(marksman, near, middle));
    }

    /// <summary>Seconds until somebody else may attack: after an attack, after one that was thwarted, after one that never began.</summary>
    [Theory]
    [InlineData("used", 2)]
    [InlineData("interrupted", 1)]
    [InlineData("unused", 0)]
    public void A_token_comes_back_and_rests(string fate, float seconds)
    {
        var first = Ready(1);
        // With a single token, the second enemy can attack only once the first one's token has
        // come back and rested.
        Brain.SetConfiguration(Turns(1, Group("melee", 1, 1)));
        Brain.SetPlay(true);
        Assert.True(first.Bot.HasToken.Value);
        if (fate == "used") first.Bot.Token!.Use();
        if (fate == "interrupted") ((FakeUnit)first.Unit).CanUseSkill = false;
        // At 9 he stands beyond the aggro range of 5 that Camp sets.
        if (fate == "unused") first.Transform.Position = new(9, 0, 0);

        var second = Ready(2);
        // 20 frames are longer than a tick of 15, so the brain has had time to take the token
        // back.
        _camp.Step(20);
        Assert.False(first.Bot.HasToken.Value);
        Assert.Equal(EnemyTactic.Wait, first.Tactic);
        // Looks shortly before and shortly after the rest ends: for "used", a rest of 120 frames,
        // at frame 110 and at frame 140.
        _camp.Step((int)(seconds * Second) - 30);
        Assert.Equal(seconds == 0, second.Bot.HasToken.Value);
        _camp.Step(30);
        Assert.True(second.Bot.HasToken.Value);
    }

    [Fact]
    public void Who_still_needs_his_token_keeps_it()
    {
        var enemy = Ready(1);
        Brain.SetPlay(true);
        _camp.Step(2 * Second);
        Assert.True(enemy.Bot.HasToken.Value);

        // Out of range he would lose the token, as the "unused" case shows, but a skill in
        // progress holds it.
        enemy.Transform.Position = new(9, 0, 0);
        ((FakeSkillsManager)enemy.Unit.CombatManager.ActiveSkills).HasActive = true;
        _camp.Step(Second);
        Assert.True(enemy.Bot.HasToken.Value);

        ((FakeSkillsManager)enemy.Unit.CombatManager.ActiveSkills).HasActive = false;
        // With the skill over, this attribute alone has to hold the token.
        enemy.Unit.State.Attributes.Apply(UnitAttributesUtility.IgnoreTokenReturnOnHit);
        _camp.Step(Second);
        Assert.True(enemy.Bot.HasToken.Value);
    }

    [Fact]
    public void A_running_brain_takes_over_a_new_pace()
    {
        var slow = Turns(1, Group("melee", 1, 1));
        slow.TickRate = 3;
        Brain.SetPlay(true);
        Brain.SetConfiguration(slow);
        _camp.Step(Second);
        var enemy = Ready(1);
        _camp.Step(Second);
        // Two seconds after the new pace was set no tick has come yet; the one at 3 seconds deals
        // the token.
        Assert.False(enemy.Bot.HasToken.Value);
        _camp.Step(2 * Second);
        Assert.True(enemy.Bot.HasToken.Value);
    }

    [Fact]
    public void Who_leaves_gives_his_token_back()
    {
        var enemy = Ready(1);
        Brain.SetPlay(true);
        Assert.Equal(1, Brain.TotalAvailableTokens);
        // The token returns within the call and without a rest, so no frame is stepped.
        enemy.Object.SetActive(false);
        Assert.False(enemy.Bot.HasToken.Value);
        Assert.Equal(2, Brain.TotalAvailableTokens);
    }

    [Fact]
    public void Nobody_attacks_a_dead_hero()
    {
        var enemy = Ready(1);
        _camp.Hero.State.SpendHealth(100);
        Brain.SetPlay(true);
        _camp.Step(Second);
        Assert.False(enemy.Bot.HasToken.Value);
    }

    [Fact]
    public void An_unknown_group_never_attacks_and_targets_are_named_once()
    {
        var stranger = Ready(1, "stranger");
        Brain.DeclareTargets(_camp.Hero, _camp.Hero);
        Brain.SetPlay(true);
        _camp.Step(Second);
        Assert.False(stranger.Bot.HasToken.Value);
        Assert.Single(Brain.Targets);
        // The unknown group gets an entry beside melee and ranged, though no right to attack. The
        // hero, already declared by Camp and named twice more here, is still one target.
        Assert.Equal(3, Brain.Groups.Count);
    }

    private EnemyController Ready(float distance, string group = "melee")
    {
        var enemy = _camp.AddEnemy(new(distance, 0, 0), group);
        enemy.Tactic = EnemyTactic.ReadyToAttack;
        return enemy;
    }

    private static bool[] HaveTokens(params EnemyController[] enemies) => [.. enemies.Select(enemy => enemy.Bot.HasToken.Value)];

    private static BrainConfig Turns(int limit, params BotGroupConfig[] groups) =>
        new() { MaxAttackers = limit, TickRate = 0.25f, BaseGroupConfigs = groups };

    private static BotGroupConfig Group(string name, int priority, int attackers) => new()
    {
        GroupId = new(name), Priority = priority, MaxAttackers = attackers, TokenCooldown = 2, TakeBackTokenCooldown = 1,
    };
}
