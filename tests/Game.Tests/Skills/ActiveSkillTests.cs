using Arena.Game.Combat.Damage;
using Arena.Game.Skills;
using Arena.Game.Tests.Fakes;
using Arena.Game.Units;
using Arena.Game.Units.Attributes;
using Arena.Game.Units.Signals;
using Xunit;

namespace Arena.Game.Tests.Skills;

public class ActiveSkillTests
{
    private readonly Stage _stage = new();
    private readonly FakeUnit _unit;

    public ActiveSkillTests() => _unit = _stage.Add(UnitType.Player);

    [Fact]
    public void ASeriesOfUsesEndsWithTheFullCooldownAndStartsAnewAfterAnInterruption()
    {
        var skill = Give(new("trick") { AttackSeriesCount = 3, CooldownInAttacksSeries = 1, Cooldown = 5 });
        Assert.Equal((0, SkillStatus.Inactive), (skill.Cooldown, skill.Status));

        Assert.Equal([1, 1, 5, 1], Enumerable.Range(0, 4).Select(_ => UseOnce(skill)));

        skill.Use();
        Assert.Equal((false, true), (skill.TryInterrupt(-1), skill.TryInterrupt(0)));
        Assert.Equal([1, 1, 5], Enumerable.Range(0, 3).Select(_ => UseOnce(skill)));

        skill.Reset();
        Assert.Equal((0, SkillStatus.Inactive), (skill.Cooldown, skill.Status));
    }

    [Theory]
    [InlineData(0, 3, true, 0, true)]
    [InlineData(1, 3, true, 0, false)]
    [InlineData(1, 3, true, 4, false)]
    [InlineData(1, 3, true, 3, true)]
    [InlineData(0, 3, false, 2, false)]
    [InlineData(0, 3, false, 0, true)]
    [InlineData(1, 3, false, 2, false)]
    public void IsThereWhileItFindsAsManyAsItWants(int fewest, int most, bool allowsUnits, int enemies, bool isAvailable)
    {
        for (var i = 0; i < enemies; i++) _unit.FakeCombat.Enemies.Add(_stage.Add(UnitType.Enemy, new(i, 0, 1)));
        var search = Stage.Around(10, fewest, most);
        search.AllowUnitsInSearchArea = allowsUnits;
        Assert.Equal(isAvailable, Give(new("trick") { SearchConfig = search }).IsAvailable());
    }

    /// <summary>The follow-up may be the very same skill: what the finished one cleans up must not be the new one's.</summary>
    [Fact]
    public void WhoHearsOfItsSuccessFindsNothingLeftToCleanUp()
    {
        var skill = Give(new("trick"));
        skill.Use();
        skill.OnSetStatus += status =>
        {
            if (status == SkillStatus.Success) skill.Use();
        };

        skill.Complete();
        var steps = skill.Steps;
        _stage.Arena.Step(2);

        Assert.True(skill is { Status: SkillStatus.Running, IsHolding: true } && skill.Steps > steps);
        Assert.Equal(1, _unit.State.Attributes.Power(UnitAttributesUtility.UsingSkill));
    }

    [Fact]
    public void AUnitWithoutHealthDiesWhenItsSkillHasEnded()
    {
        var skill = Give(new("trick"));
        skill.Use();
        _unit.State.SpendHealth(100);
        Assert.Empty(_unit.FakeDeath.Requests);

        skill.Complete();
        Assert.Equal([false], _unit.FakeDeath.Requests);
    }

    /// <summary>Somebody may wait for the skill to end before he dies of it.</summary>
    [Fact]
    public void ADestroyedUnitLeavesNothingRunningAndTellsThoseWhoWait()
    {
        var skill = Give(new("trick"));
        var heard = new List<SkillStatus>();
        skill.Use();
        skill.OnSetStatus += heard.Add;

        _unit.Body.Destroy();
        var steps = skill.Steps;
        _stage.Arena.Step(3);

        Assert.Equal(steps, skill.Steps);
        Assert.Equal([SkillStatus.Failed], heard);
        Assert.True(skill.IsHolding);
    }

    [Fact]
    public void HitsNameWhoSendsThemAndTheGameHearsOfTheHeroOnly()
    {
        var started = new List<IActiveSkill>();
        var skill = Give(new("trick") { BreakPriority = 4 });
        var enemy = _stage.Add(UnitType.Enemy);
        foreach (var unit in new[] { _unit, enemy }) unit.Events.Subscribe<SkillStartSignal>(signal => started.Add(signal.Skill));

        var authored = new DamageObject { Data = { Damage = 3 } };
        var hit = skill.ConstructDamage(authored).TemporaryData;
        skill.Use();
        _stage.Give(enemy, new TrickModel("trick")).Use();

        Assert.Equal((_unit, 4, skill), (hit.Inflictor, hit.Priority, hit.Skill));
        Assert.Null(authored.TemporaryData.Inflictor);
        Assert.Equal([skill], started);
    }

    /// <summary>Enemies' minds and every press ask it of many skills.</summary>
    [Fact]
    public void AskingWhetherItIsAvailableMakesNoGarbage()
    {
        for (var i = 0; i < 12; i++) _unit.FakeCombat.Enemies.Add(_stage.Add(UnitType.Enemy, new(i / 3f, 0, 1)));
        var around = Give(new("around"));
        var tube = Give(new("tube")
        {
            SearchConfig = new()
            {
                TargetsCount = new(1, 99),
                UnitConditions = Stage.Around(1).UnitConditions,
                TargetConditions = Stage.Around(1).TargetConditions,
                MeshScanVolumeConfig = new()
                {
                    Direction = (Game.Skills.Search.SearchDirection)15, AvailableDistance = new(0, 5),
                    EllipseSegments = 12, CloseEllipse = new(1, 2), FarEllipse = new(2, 2),
                },
            },
        });
        Assert.True(around.IsAvailable() && tube.IsAvailable());

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) _ = around.IsAvailable() & tube.IsAvailable();
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }

    private Trick Give(TrickModel model) => (Trick)_stage.Give(_unit, model);

    private static float UseOnce(Trick skill)
    {
        skill.Use();
        var cooldown = skill.Cooldown;
        skill.Complete();
        return cooldown;
    }
}
