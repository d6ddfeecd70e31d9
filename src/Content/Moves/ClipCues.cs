using Arena.Game.Foundation.Pools;
using Arena.Game.Units.Animation;

namespace Arena.Content.Moves;

/// <summary>Sounds and effects that belong to a clip rather than to a hit.</summary>
internal static class ClipCues
{
    /// <summary>Name of the point of a skin on the floor between its feet.</summary>
    public const string Ground = "ground";

    /// <summary>The skill that begins with this move is seen as its <see cref="CutIn"/> says.</summary>
    public static ClipBuilder CutsIn(this ClipBuilder clip, string move) => clip.On(0, CutIn.BeginOf(move));

    public static ClipBuilder CutsBack(this ClipBuilder clip, double time) => clip.On(time, CutIn.End);

    public static ClipBuilder Heard(this ClipBuilder clip, double time, string sound) =>
        clip.Call(time, nameof(UnitAnimator.PlaySFX), sound);

    /// <summary>At the figure's feet, where it stays.</summary>
    public static ClipBuilder Shown(this ClipBuilder clip, double time, EffectRecipe effect) => clip.Call(
        time, nameof(UnitAnimator.PlayEffect),
        new EffectPreset { Effect = new(effect.Name), Lifetime = effect.Length, NonHumanoidBone = Ground });

    /// <summary>At the figure's chest, moving along with the body.</summary>
    public static ClipBuilder Trailing(this ClipBuilder clip, double time, EffectRecipe effect) => clip.Call(
        time, nameof(UnitAnimator.PlayEffect),
        new EffectPreset { Effect = new(effect.Name), Lifetime = effect.Length, Bone = Bone.Chest, AttachToBoneTranslation = true });
}
