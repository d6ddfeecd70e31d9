using Arena.Engine.Effects;
using Arena.Game.Combat.Handlers;

namespace Arena.Game.Combat.Blows;

/// <summary>
/// Stops, shakes and whitens what is seen of the fighters, and throws the picture about. Bodies, clocks and skills go on.
/// </summary>
public sealed class BlowDirector(World world, IConfigProviderService configProvider) : IBlowDirector, ILateTickable
{
    private readonly List<StruckFigure> _struck = [];
    private readonly BlowFeel _camera = new();
    private (FigureRenderer Victim, FigureRenderer? Attacker)? _finish;
    private ComicScene? _panel;

    /// <summary>For players whom flashes and shaking trouble.</summary>
    public bool IsCalm { get; set; }

    private ImpactEffectsSettings Settings => configProvider.Get<ImpactEffectsSettings>();

    /// <summary>What hurts without an effect, such as poison, is no blow.</summary>
    public void Strike(IUnit victim, DamageObject damage)
    {
        if (damage.Effects.ShowFX) Strike(victim, damage, IsHeavy(damage) ? Settings.HeavyBlow : Settings.LightBlow);
    }

    public void Finish(IUnit victim, DamageObject damage)
    {
        if (Settings.FinishingBlow is not { } blow) return;
        Strike(victim, damage, blow);

        // A finisher's last hit shows this star itself, and two of them would write two words over each other.
        if (damage.Effects.Effect.Tag != blow.Star.Name) victim.Animator.ShowHitEffect(blow.Star.Name, damage.Effects.TargetBone);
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
        if (world.Drawing.MainCamera is { } camera) camera.Jolt = new(_camera.CameraKick, _camera.CameraRoll, _camera.CameraNarrowing);
        _camera.Step(seconds);
    }

    private void ShowPanel()
    {
        if (_panel is not null && !_camera.ShowsPanel)
        {
            _panel.End();
            _panel = null;
        }

        if (_finish is { } finish && _camera.ShowsPanel) _panel ??= new(world, finish.Victim, finish.Attacker);
        _finish = null;
    }

    /// <summary>Does more to its victim than make him flinch.</summary>
    private static bool IsHeavy(DamageObject damage) =>
        damage.Effects.ShakeCamera > 0
        || damage.Reactions.Reactions.Exists(static reaction => reaction is not HitReactionData)
        || damage.HasAttributes(DamageAttributesUtility.KnockDown)
        || damage.HasAttributes(DamageAttributesUtility.ComboFinished);

    private void Strike(IUnit victim, DamageObject damage, Blow? blow)
    {
        if (blow is null) return;
        var attacker = damage.LivingInflictor();
        var direction = attacker is null ? -victim.Body.Forward : victim.Body.Position - attacker.Body.Position;
        _camera.IsCalm = IsCalm;
        _camera.Strike(blow, direction);
        if (victim.Animator.SelectedSkin is { } skin) Find(skin).Strike(blow, direction, attacker?.Animator.SelectedSkin, IsCalm);
    }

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
