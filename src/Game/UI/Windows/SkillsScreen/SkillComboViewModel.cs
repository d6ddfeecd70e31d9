/*
 * Plain values for SkillComboView, which reads them when it is bound, so they must be set before.
 */
namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class SkillComboViewModel : ComponentViewModelBase
{
    public bool IsTap { get; set; }
    public Sprite? Icon { get; set; }
    public int Count { get; set; }
}
