/*
 * Holds the enemies whose bars the popup shows; the mediator adds and removes them here.
 */
namespace Arena.Game.UI.Windows.EnemyHealth;

public sealed class EnemiesHealthPopupViewModel : PopupViewModelBase
{
    [CollectionBinding(nameof(EnemiesHealthPopupView.AddEnemy))]
    public IReactiveCollection<EnemyHealthViewModel> Enemies { get; } = new ReactiveCollection<EnemyHealthViewModel>();
}
