/*
 * Drives an active skill through its life and checks its cooldowns, availability, cleanup and
 * signals. The constructor puts a player unit on the stage, Give hands it a Trick built from a
 * model, and the test then moves that trick on by Use, Complete, an interruption or frames of the
 * arena. xUnit builds the class anew for every test case, so no case sees the units, enemies or
 * cooldowns of another.
 */
using Arena.Game.Units.Signals;

namespace Arena.Game.Tests.Skills;

public class ActiveSkillTests
{
    private readonly SkillStage _stage = new();
    private readonly FakeUnit _unit;

    public ActiveSkillTests() => _unit = _stage.Add(UnitType.Player);

    [Fact]
    public void A_series_of_uses_ends_with_the_full_cooldown_and_starts_anew_after_an_interruption()
    {
        var skill = Give(new("trick") { AttackSeriesCount = 3, CooldownInAttacksSeries = 1, Cooldown = 5 });
        Assert.Equal((0, SkillStatus.Inactive), (skill.Cooldown, skill.Status));

        // The third use closes the series and brings the full 5, so the fourth counts as the first
        // of a new series.
        Assert.Equal([1, 1, 5, 1], Enumerable.Range(0, 4).Select(_ => UseOnce(skill)));

        // This is the second use of the new series. Had the interruption not restarted the count,
        // the next cooldown would be 5 instead of 1.
        skill.Use();
        Assert.Equal((false, true), (skill.TryInterrupt(-1), skill.TryInterrupt(0)));
        Assert.Equal([1, 1, 5], Enumerable.Range(0, 3).Select(_ => UseOnce(skill)));

        skill.Reset();
        Assert.Equal((0, SkillStatus.Inactive), (skill.Cooldown, skill.Status));
    }

    /// <summary>
    /// With units allowed, the count must keep within both bounds: of 1 to 3, three enemies pass
    /// while none or four do not. With units disallowed the area must be empty, so two enemies
    /// refuse the skill although 0 to 3 would admit them.
    /// </summary>
    [Theory]
    [InlineData(0, 3, true, 0, true)]
    [InlineData(1, 3, true, 0, false)]
    [InlineData(1, 3, true, 4, false)]
    [InlineData(1, 3, true, 3, true)]
    [InlineData(0, 3, false, 2, false)]
    [InlineData(0, 3, false, 0, true)]
    [InlineData(1, 3, false, 2, false)]
    public void Is_there_while_it_finds_as_many_as_it_wants(int fewest, int most, bool allowsUnits, int enemies, bool isAvailable)
    {
        for (var i = 0; i < enemies; i++) _unit.FakeCombat.Enemies.Add(_stage.Add(UnitType.Enemy, new(i, 0, 1)));
        var search = SkillStage.Around(10, fewest, most);
        search.AllowUnitsInSearchArea = allowsUnits;
        Assert.Equal(isAvailable, Give(new("trick") { SearchConfig = search }).IsAvailable());
    }

    /// <summary>The follow-up may be the very same skill: what the finished one cleans up must not be the new one's.</summary>
    [Fact]
    public void Who_hears_of_its_success_finds_nothing_left_to_clean_up()
    {
        var skill = Give(new("trick"));
        skill.Use();
        skill.OnSetStatus += status =>
        {
            // Runs inside Complete, so the skill is started again before Complete has returned.
            if (status == SkillStatus.Success) skill.Use();
        };

        skill.Complete();
        var steps = skill.Steps;
        _stage.Arena.Step(2);

        Assert.True(skill is { Status: SkillStatus.Running, IsHolding: true } && skill.Steps > steps);
        // Zero would mean that the old run took away the new run's mark, and two that it left its
        // own behind.
        Assert.Equal(1, _unit.State.Attributes.Power(UnitAttributesUtility.UsingSkill));
    }

    [Fact]
    public void A_unit_without_health_dies_when_its_skill_has_ended()
    {
        var skill = Give(new("trick"));
        skill.Use();
        _unit.State.SpendHealth(100);
        // The health is gone, yet death is asked for only once Complete has ended the skill.
        Assert.Empty(_unit.FakeDeath.Requests);

        skill.Complete();
        Assert.Equal([false], _unit.FakeDeath.Requests);
    }

    /// <summary>Somebody may wait for the skill to end before he dies of it.</summary>
    [Fact]
    public void A_destroyed_unit_leaves_nothing_running_and_tells_those_who_wait()
    {
        var skill = Give(new("trick"));
        var heard = new List<SkillStatus>();
        skill.Use();
        // Subscribed after Use, so the list holds only what the destruction causes.
        skill.OnSetStatus += heard.Add;

        _unit.Body.Destroy();
        var steps = skill.Steps;
        _stage.Arena.Step(3);

        Assert.Equal(steps, skill.Steps);
        Assert.Equal([SkillStatus.Failed], heard);
        Assert.True(skill.IsHolding);
    }

    [Fact]
    public void Hits_name_who_sends_them_and_the_game_hears_of_the_hero_only()
    {
        var started = new List<IActiveSkill>();
        var skill = Give(new("trick") { BreakPriority = 4 });
        var enemy = _stage.Add(UnitType.Enemy);
        // Both units are listened to. The enemy's skill missing from the list therefore shows that
        // it sent no signal, not that nobody heard it.
        foreach (var unit in new[] { _unit, enemy }) unit.Events.Subscribe<SkillStartSignal>(signal => started.Add(signal.Skill));

        var authored = new DamageObject { Data = { Damage = 3 } };
        var hit = skill.ConstructDamage(authored).TemporaryData;
        skill.Use();
        _stage.Give(enemy, new TrickModel("trick")).Use();

        Assert.Equal((_unit, 4, skill), (hit.Inflictor, hit.Priority, hit.Skill));
        // The sender is written to the constructed damage only; the authored object has to stay
        // blank because it can serve further hits.
        Assert.Null(authored.TemporaryData.Inflictor);
        Assert.Equal([skill], started);
    }

    /// <summary>Enemies' minds and every press ask it of many skills.</summary>
    [Fact]
    public void Asking_whether_it_is_available_makes_no_garbage()
    {
        for (var i = 0; i < 12; i++) _unit.FakeCombat.Enemies.Add(_stage.Add(UnitType.Enemy, new(i / 3f, 0, 1)));
        var around = Give(new("around"));
        var tube = Give(new("tube")
        {
            SearchConfig = new()
            {
                TargetsCount = new(1, 99),
                UnitConditions = SkillStage.Around(1).UnitConditions,
                TargetConditions = SkillStage.Around(1).TargetConditions,
                MeshScanVolumeConfig = new()
                {
                    Direction = (Game.Skills.Search.SearchDirection)15, AvailableDistance = new(0, 5),
                    EllipseSegments = 12, CloseEllipse = new(1, 2), FarEllipse = new(2, 2),
                },
            },
        });
        // Proves that both searches find targets, and lets first-time allocations happen before
        // the measuring starts.
        Assert.True(around.IsAvailable() && tube.IsAvailable());

        var before = GC.GetAllocatedBytesForCurrentThread();
        // The single & asks both skills in each round, whatever the first one answers.
        for (var i = 0; i < 100; i++) _ = around.IsAvailable() & tube.IsAvailable();
        // A thousand bytes over 100 rounds is 10 a round, less than one small object takes, so
        // even a single allocation per round fails here.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }

    private Trick Give(TrickModel model) => (Trick)_stage.Give(_unit, model);

    /// <summary>
    /// Reads the cooldown between Use and Complete, so it is the value set for this use while the
    /// skill still runs.
    /// </summary>
    private static float UseOnce(Trick skill)
    {
        skill.Use();
        var cooldown = skill.Cooldown;
        skill.Complete();
        return cooldown;
    }
}
