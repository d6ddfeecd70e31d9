using Arena.Game.Combat.Messages;
using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Fights;

public class ShootingTests
{
    private const int Second = 60;

    private readonly Fight _fight = new("Lynx");
    private readonly List<CombatMessageType> _words = [];

    public ShootingTests() => _fight.Messages.OnMessageReceived += message => _words.Add(message.Condition.CombatMessageType);

    /// <summary>Bullets that hit: one of the pistol, three of the rifle; none when the hero dives while he is aimed at.</summary>
    [Theory]
    [InlineData("Gunman", false, 1)]
    [InlineData("Gunner", false, 3)]
    [InlineData("Gunman", true, 0)]
    public void Who_stands_in_the_laser_is_hit_and_who_dives_is_missed(string name, bool dives, int hits)
    {
        var shooter = _fight.AddEnemy(name, new(0, 6));
        var skill = Attack(shooter);
        var (health, counted) = (_fight.Hero.State.Health.Value, 0);
        for (var frame = 0; frame < 5 * Second; frame++)
        {
            if (dives && frame == Second) _fight.Player.Hold(Key.Space);
            _fight.Step();
            if (_fight.Hero.State.Health.Value < health) counted++;
            health = _fight.Hero.State.Health.Value;
        }

        Assert.Equal(hits, counted);
        Assert.Equal(dives, _words.Contains(CombatMessageType.Miss));
        Assert.Equal(SkillStatus.Success, skill.Status);
        Assert.Empty(_fight.Log.Errors);
    }

    [Fact]
    public void Who_comes_close_is_shoved()
    {
        var shooter = _fight.AddEnemy("Gunman", new(0, 6));
        Attack(shooter);
        _fight.Step(Second / 2);
        _fight.Hero.Body.Transform.Position = shooter.Body.Position - _fight.Hero.Body.Forward * 1.2f;
        var health = _fight.Hero.State.Health.Value;
        _fight.Step(2 * Second);
        Assert.True(_fight.Hero.State.Health.Value < health);
        Assert.False(shooter.Weapons.CurrentWeapon!.EnableLaser);
        Assert.Same(shooter.Body.Transform.Object, shooter.Weapons.CurrentWeapon.Object.Parent!.GetInParents<AbstractUnit>()!.Object);
    }

    /// <summary>To whichever side, and with a single press: nobody waits for the one right moment.</summary>
    [Theory]
    [InlineData(0.2f, Key.S)]
    [InlineData(0.2f, Key.A)]
    [InlineData(0.4f, Key.S)]
    [InlineData(0.4f, Key.A)]
    public void Whoever_was_hit_by_the_first_bullet_of_a_burst_can_dodge_the_others(float seconds, Key stick)
    {
        var shooter = _fight.AddEnemy("Gunner", new(0, 7));
        var hits = 0;
        _fight.Hero.Events.Subscribe<TakeDamageSignal>(() => hits++);
        Attack(shooter);
        while (hits == 0) _fight.Step();
        _fight.Step((int)(seconds * Second));
        _fight.Player.Hold(stick);
        _fight.Press(Key.Space);
        _fight.Step(Second);
        Assert.Equal(1, hits);
    }

    private static IActiveSkill Attack(IUnit enemy)
    {
        var skill = enemy.CombatManager.SkillTaskManager.GetPreparedSkill(SkillFamilies.Attack)!;
        skill.Use();
        return skill;
    }
}
