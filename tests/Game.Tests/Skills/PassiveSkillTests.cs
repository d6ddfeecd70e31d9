using Arena.Game.Skills.Passive;
using Arena.Game.Units.Conditions;
using Arena.Game.Units.Signals;
using Arena.Game.Units.Stats;

namespace Arena.Game.Tests.Skills;

public class PassiveSkillTests
{
    private static readonly UnitAttribute Calm = new("Calm"), Ready = new("Ready");

    private readonly SkillStage _stage = new();
    private readonly FakeUnit _unit;
    private readonly IPassiveSkillsManager _skills;

    public PassiveSkillTests()
    {
        _unit = _stage.Add(UnitType.Enemy);
        _skills = _unit.CombatManager.PassiveSkills;
    }

    [Theory]
    [InlineData(-1, 1000, true)]
    [InlineData(2, 1.9f, true)]
    [InlineData(2, 2, false)]
    [InlineData(0, 0.01f, false)]
    public void Lasts_as_long_as_it_is_meant_to(float duration, float time, bool lasts)
    {
        _skills.Initialize();
        _skills.Add(new AddAttributesModel { Attributes = [Calm], Duration = duration });
        _skills.Tick(time);
        Assert.Equal((lasts, lasts), (_unit.State.Attributes.Has(Calm), _skills.Skills[0].IsEnable));
    }

    /// <summary>A weapon and a stage may bring the same skill.</summary>
    [Fact]
    public void Added_twice_it_works_once_and_leaves_nothing_behind()
    {
        var models = new PassiveSkillModel[]
        {
            new SetStatsModel { Stats = [new("damage", StatOperation.Plus, 1), new("damage", StatOperation.Multiplie, 2)] },
            Gate(attempts: 0, cooldown: 0),
        };
        foreach (var model in models) _skills.Add(model);
        Assert.Empty(_unit.FakeStats.Decorators);

        _skills.Initialize();
        foreach (var model in models) _skills.Add(model);
        Assert.Equal((2, 1), (_unit.FakeStats.Decorators.Count, _unit.State.Attributes.Power(Calm)));

        foreach (var model in models) _skills.Remove(model);
        TakeHit(0);
        Assert.Equal((0, 0), (_unit.FakeStats.Decorators.Count, _unit.State.Attributes.Power(Calm)));
        Assert.False(_unit.State.Attributes.Has(Ready));
    }

    [Fact]
    public void Little_health_earns_more_power()
    {
        _skills.Add(new ExtraAttackPowerForHealthModel { AttackPowerBonus = 0.5f });
        _skills.Initialize();
        Assert.Equal([0, 1, 0], new[] { 49, 1, -2 }.Select(loss =>
        {
            if (loss > 0) _unit.State.SpendHealth(loss);
            else _unit.State.ReceiveHealth(-loss);
            _stage.Arena.Step(2);
            return _unit.FakeStats.Decorators.Count;
        }));
    }

    [Fact]
    public void An_answer_is_ready_after_so_many_hits_and_then_cools_down()
    {
        _skills.Add(Gate(attempts: 2, cooldown: 5));
        _skills.Initialize();

        Assert.Equal([false, false, true, false, true], new[] { 0, 0, 0, 9, 0 }.Select(TakeHit));
        _unit.Events.Fire(new StartCounterReactionSignal(new("block")));

        Assert.Equal([false, false, false], new[] { 0, 0, 0 }.Select(TakeHit));
        _stage.Arena.Step(301);
        Assert.True(TakeHit(0));
    }

    private bool TakeHit(int priority)
    {
        _unit.Events.Fire(new TakeDamageSignal(new DamageObject { TemporaryData = { Priority = priority } }, IsInterrupt: true));
        return _unit.State.Attributes.Has(Ready);
    }

    private static CounterReactionPassiveSkillModel Gate(int attempts, float cooldown) => new()
    {
        ReactionType = new("Block"),
        InstantAttributes = [Calm],
        TemporarryAttributes = [Ready],
        ConditionToTrigger = new(new UnitAndCondition(), new DamageAttributesAndCondition()),
        Priority = 5,
        AttemptsQuantityForLaunch = attempts,
        Cooldown = cooldown,
    };
}
