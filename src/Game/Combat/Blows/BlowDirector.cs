using Arena.Engine.Effects;
using Arena.Game.Combat.Handlers;

namespace Arena.Game.Combat.Blows;

/// <summary>
/// Stops, shakes and whitens what is seen of the fighters, and has the camera shaken. Bodies, clocks and skills go on.
/// </summary>
public sealed class BlowDirector(World world, IConfigProviderService configProvider) : IBlowDirector, ILateTickable
{
    /// <summary>In seconds. Some skills strike eleven times in one, and more than three flashes in it can bring on a seizure.</summary>
    private const float BetweenFlashes = 0.34f;

    private readonly List<StruckFigure> _struck = [];
    private readonly BlowFeel _panelTime = new();
    private (FigureRenderer Victim, FigureRenderer? Attacker)? _finish;
    private (IUnit Victim, DamageObject Hit, FeltBlow Felt)? _strongest;
    private ComicScene? _panel;
    private double _lastFlash = double.NegativeInfinity;

    /// <summary>For players whom flashes and shaking trouble.</summary>
    public bool IsCalm { get; set; }

    private ImpactEffectsSettings Settings => configProvider.Get<ImpactEffectsSettings>();

    /// <summary>What hurts without an effect, such as poison, is no blow.</summary>
    public void Strike(IUnit victim, DamageObject damage)
    {
        if (damage.Effects.ShowFX) Strike(victim, damage, StrengthOf(damage));
    }

    public void Finish(IUnit victim, DamageObject damage)
    {
        if (Settings.FinishingBlow is not { } felt) return;
        Strike(victim, damage, felt);

        // A finisher's last hit shows this star itself, and two of them would write two words over each other.
        var star = felt.Blow.Star.Name;
        if (damage.Effects.Effect.Tag != star) victim.Animator.ShowHitEffect(star, damage.Effects.TargetBone);
        if (victim.Animator.SelectedSkin is { } skin) _finish = (skin, damage.LivingInflictor()?.Animator.SelectedSkin);
    }

    public void LateTick()
    {
        // Pauses stop a blow, slow motion does not.
        var seconds = world.Clock.IsPaused ? 0 : world.Clock.UnscaledDeltaTime;
        for (var i = _struck.Count - 1; i >= 0; i--)
        {
            if (!_struck[i].IsOver)
            {
                _struck[i].Show(seconds);
                continue;
            }

            _struck[i].Release();
            _struck.RemoveAt(i);
        }

        ShowPanel();
        ShakeCamera();
        _panelTime.Step(seconds);
    }

    private void ShowPanel()
    {
        if (_panel is not null && !_panelTime.ShowsPanel)
        {
            _panel.End();
            _panel = null;
        }

        if (_finish is { } finish && _panelTime.ShowsPanel) _panel ??= new(world, finish.Victim, finish.Attacker);
        _finish = null;
    }

    private FeltBlow? StrengthOf(DamageObject damage) =>
        damage.Effects.SlowMotion ? Settings.FinishingBlow : IsHeavy(damage) ? Settings.HeavyBlow : Settings.LightBlow;

    /// <summary>Does more to its victim than make him flinch.</summary>
    private static bool IsHeavy(DamageObject damage) =>
        damage.Effects.ShakeCamera > 0
        || damage.Reactions.Reactions.Exists(static reaction => reaction is not HitReactionData)
        || damage.HasAttributes(DamageAttributesUtility.KnockDown)
        || damage.HasAttributes(DamageAttributesUtility.ComboFinished);

    private void Strike(IUnit victim, DamageObject damage, FeltBlow? felt)
    {
        if (felt is null) return;
        if (_strongest is not { } other || ShakeOf(damage, felt) >= ShakeOf(other.Hit, other.Felt)) _strongest = (victim, damage, felt);
        var attacker = damage.LivingInflictor();
        var direction = attacker is null ? -victim.Body.Forward : victim.Body.Position - attacker.Body.Position;
        _panelTime.IsCalm = IsCalm;
        _panelTime.Strike(felt.Blow, direction);

        // Whoever is struck in the same frame turns white with the others: that is one flash.
        var now = world.Clock.UnscaledTime;
        if (now - _lastFlash >= BetweenFlashes) _lastFlash = now;
        var blow = now == _lastFlash ? felt.Blow : felt.Blow with { Whiteness = 0 };
        if (victim.Animator.SelectedSkin is { } skin) Find(skin).Strike(blow, direction, attacker?.Animator.SelectedSkin, IsCalm);
    }

    /// <summary>
    /// Each request replaces the one before, so the frame's strongest blow asks last: after every single hit, and after victims who
    /// strike the floor.
    /// </summary>
    private void ShakeCamera()
    {
        if (_strongest is var (victim, hit, felt) && victim.IsAlive() && !IsCalm)
        {
            victim.Animator.CamShake(ShakeOf(hit, felt));
            if (felt.Roll.Duration > 0) victim.Animator.EulerShake(felt.Roll);
            if (felt.Zoom.Duration > 0) victim.Animator.Zoom(hit.Effects.Zoom.Duration > 0 ? hit.Effects.Zoom : felt.Zoom);
        }

        _strongest = null;
    }

    private static float ShakeOf(DamageObject hit, FeltBlow felt) => MathF.Max(hit.Effects.ShakeCamera, felt.Shake);

    private StruckFigure Find(FigureRenderer skin)
    {
        foreach (var struck in _struck)
            if (struck.Victim == skin)
                return struck;
        var added = new StruckFigure(skin);
        _struck.Add(added);
        return added;
    }
}
