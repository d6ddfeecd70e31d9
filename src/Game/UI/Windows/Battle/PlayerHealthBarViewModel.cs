/*
 * Carries the hero's portrait, health, power and reset from the battle screen's mediator to the
 * bar's view, where each binding names the member that receives it.
 */
namespace Arena.Game.UI.Windows.Battle;

public sealed class PlayerHealthBarViewModel : ComponentViewModelBase
{
    /// <summary>
    /// Filled with the selected character's sprite each time the battle screen is enabled.
    /// </summary>
    [DataBinding(nameof(PlayerHealthBarView.Icon))]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>(null);

    /// <summary>0 to 1.</summary>
    [DataBinding(nameof(PlayerHealthBarView.Health))]
    public IReactiveProperty<float> Health { get; } = new ReactiveProperty<float>(1);

    /// <summary>
    /// False hides the power bar, which happens when the hero has no enabled ultimate skill.
    /// </summary>
    [DataBinding(nameof(PlayerHealthBarView.HasPowerBar))]
    public IReactiveProperty<bool> HasPowerBar { get; } = new ReactiveProperty<bool>(true);

    /// <summary>0 to 1.</summary>
    [DataBinding(nameof(PlayerHealthBarView.Power))]
    public IReactiveProperty<float> Power { get; } = new ReactiveProperty<float>(0);

    /// <summary>Full health, until it is told again.</summary>
    [CommandBinding(nameof(PlayerHealthBarView.Reset))]
    public IActionCommand Reset { get; } = new ActionCommand();
}
