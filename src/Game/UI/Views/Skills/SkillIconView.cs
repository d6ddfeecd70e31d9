/*
 * Shows a skill's icon in the look of its upgrade state. The view model holds both as reactive
 * properties, and the binding attributes name the view setters that receive them. The state setter
 * picks one of three looks and applies its ground and tint, while the sprite comes separately
 * through Icon.
 */
namespace Arena.Game.UI.Views.Skills;

public sealed class SkillIconViewModel : ComponentViewModelBase
{
    public enum SkillUpgradeState
    {
        Locked,
        CanUpgrade,
        MaxLevel,
    }

    [DataBinding(nameof(SkillIconView.Icon))]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(SkillIconView.SkillUpgradeState))]
    public IReactiveProperty<SkillUpgradeState> SkillState { get; } = new ReactiveProperty<SkillUpgradeState>(SkillUpgradeState.Locked);
}

/// <summary>Ground and colour of an icon in one state.</summary>
public sealed record SkillIconLook(Sprite? Background, Color Color);

public sealed class SkillIconView : ComponentViewBase<SkillIconViewModel>
{
    public required Image SkillIcon { get; init; }
    public required Image Background { get; init; }
    public SkillIconLook UnavailableSkill { get; set; } = new(null, Color.White);
    public SkillIconLook AvailableSkill { get; set; } = new(null, Color.White);
    public SkillIconLook PurchasedSkill { get; set; } = new(null, Color.White);

    /// <summary>Shown while the skill is locked.</summary>
    public SceneObject? UnavailableMark { get; set; }

    public Sprite? Icon
    {
        set => SkillIcon.Sprite = value;
    }

    public SkillIconViewModel.SkillUpgradeState SkillUpgradeState
    {
        set
        {
            // MaxLevel takes the default arm, as would a state added later, so a new state looks
            // purchased until it gets an arm of its own.
            var look = value switch
            {
                SkillIconViewModel.SkillUpgradeState.Locked => UnavailableSkill,
                SkillIconViewModel.SkillUpgradeState.CanUpgrade => AvailableSkill,
                _ => PurchasedSkill,
            };
            (Background.Sprite, SkillIcon.Color) = (look.Background, look.Color);
            // The mark is optional; CanUpgrade and MaxLevel both hide it.
            UnavailableMark?.SetActive(value == SkillIconViewModel.SkillUpgradeState.Locked);
        }
    }
}
