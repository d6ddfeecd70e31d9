/*
 * Takes an effect from the pools by the preset's tag and places it relative to this object before
 * it is switched on. A null preset, or a tag without a pool, plays nothing.
 */
namespace Arena.Game.Foundation.Pools;

/// <summary>Plays effects where its object is.</summary>
public sealed class EffectInvoker : Component
{
    private IEffectsPoolsManger _effectsPoolsManger = null!;

    public void Construct(IEffectsPoolsManger effectsPoolsManger) => _effectsPoolsManger = effectsPoolsManger;

    public void PlayEffect(EffectPreset? preset)
    {
        if (preset is null) return;
        _effectsPoolsManger.RetrieveElement<EffectPoolableElement>(preset.Effect.Tag, effect => Place(effect, preset));
    }

    private void Place(EffectPoolableElement effect, EffectPreset preset)
    {
        effect.Lifetime = preset.Lifetime;
        var at = effect.Transform;
        if (preset.SetScale) at.LocalScale = preset.Scale;
        // The offset turns with this object only under AttachToBoneTranslation; otherwise it is
        // measured along the world's axes.
        var offset = preset.AttachToBoneTranslation ? Transform.ToWorldDirection(preset.Offset) : preset.Offset;
        at.Position = Transform.Position + offset;
        at.Rotation = Transform.Rotation * Rotations.Euler(preset.Rotation);
        // Either flag makes the effect a child that follows this object; with neither it is put at
        // the root and stays behind.
        effect.Object.SetParent(preset.AttachToBoneRotation || preset.AttachToBoneTranslation ? Object : null);
    }
}
