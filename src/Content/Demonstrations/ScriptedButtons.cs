using Arena.Engine.Input;
using Arena.Game.Units.Animation;

namespace Arena.Content.Demonstrations;

/// <summary>Presses buttons one after the other as a player would: the next one when a blow has landed, or when the hero is idle.</summary>
public sealed class ScriptedButtons
{
    private const float TapTime = 0.05f, HoldTime = 0.4f;

    /// <summary>From a blow to the next press. The finger needs longer to get to another button.</summary>
    private const float SameButtonDelay = 0.04f, OtherButtonDelay = 0.35f;

    private static readonly Dictionary<string, Key> Keys =
        Controls.Create().KeyboardControls.DistinctBy(control => control.Action)
            .ToDictionary(control => control.Action, control => control.Key);

    private readonly IUnit _hero;
    private readonly Queue<ButtonPress> _presses;
    private Key? _key;
    private double _releaseTime;
    private double _blowTime = double.MaxValue;

    public ScriptedButtons(IUnit hero, IEnumerable<ButtonPress> presses)
    {
        _hero = hero;
        _presses = new(presses.SelectMany(press => Enumerable.Repeat(press, press.Count)));
        hero.Animator.RegisterAnimatorEvent(called =>
        {
            if (called == AnimatorEventsConfig.CHECK_FOR_HIT) _blowTime = Math.Min(_blowTime, Now);
        });
    }

    public ScriptedInput Keyboard { get; } = new();

    /// <summary>The last button has been let go.</summary>
    public bool IsOver => _presses.Count == 0 && (_key is not { } key || !Keyboard.IsDown(key));

    private double Now => _hero.World.Clock.Time;

    public static Key KeyOf(string family) => Keys[family];

    /// <summary>Sets the keys that the next frame will read.</summary>
    public void Act()
    {
        if (_key is { } down && Now >= _releaseTime) Keyboard.Release(down);
        if (!_presses.TryPeek(out var next) || !IsDue(next)) return;
        _presses.Dequeue();
        _key = KeyOf(next.Family);
        Keyboard.Hold(_key.Value);
        (_releaseTime, _blowTime) = (Now + (next.IsHold ? HoldTime : TapTime), double.MaxValue);
    }

    private bool IsDue(ButtonPress next)
    {
        if (_key is null) return true;
        if (Now < _releaseTime + TapTime || !_hero.IsAlive()) return false;
        var isIdle = _hero.CanUseSkill && !_hero.CombatManager.ActiveSkills.HasActive;
        return isIdle || Now >= _blowTime + (KeyOf(next.Family) == _key ? SameButtonDelay : OtherButtonDelay);
    }
}
