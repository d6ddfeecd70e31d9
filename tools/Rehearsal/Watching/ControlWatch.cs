using Arena.Game.Units.Signals;

namespace Arena.Rehearsal.Watching;

/// <summary>How long a hero is at his enemies' mercy, and how often they strike him all the same.</summary>
public sealed class ControlWatch
{
    private readonly IUnit _hero;
    private bool _isHelpless;
    private float _seconds;

    public ControlWatch(PlayedBattle battle)
    {
        _hero = battle.Hero!;
        battle.Stepped += Look;
        _hero.Events.Subscribe<TakeDamageSignal>(() =>
        {
            Hits++;
            if (_isHelpless) HitsOnHelpless++;
        });
    }

    public int Hits { get; private set; }

    /// <summary>Among the hits: the hero was still reacting to another one, or getting up.</summary>
    public int HitsOnHelpless { get; private set; }

    /// <summary>In seconds.</summary>
    public float LongestWithoutControl { get; private set; }

    private void Look()
    {
        _isHelpless = !_hero.CanUseSkill && !_hero.IsDyingOrDead();
        _seconds = _isHelpless ? _seconds + _hero.World.Clock.DeltaTime : 0;
        LongestWithoutControl = MathF.Max(LongestWithoutControl, _seconds);
    }
}
