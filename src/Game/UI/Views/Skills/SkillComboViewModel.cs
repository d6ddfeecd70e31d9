/*
 * Holds plain values that raise no change notice when set.
 */
namespace Arena.Game.UI.Views.Skills;

public sealed class SkillComboViewModel : ComponentViewModelBase
{
    public bool IsTap { get; set; }
    public Sprite? Icon { get; set; }
    public int Count { get; set; }
}
