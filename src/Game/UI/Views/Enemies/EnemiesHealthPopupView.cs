/*
 * Keeps one health view for each enemy it is given. AddEnemy builds a view and RemoveEnemy
 * destroys it, both finding it by its model, and OnBind adds the enemies that are already in the
 * collection.
 */
namespace Arena.Game.UI.Views.Enemies;

public sealed class EnemiesHealthPopupViewModel : PopupViewModelBase
{
    [DataBinding("Enemy")]
    public IReactiveCollection<EnemyHealthViewModel> Enemies { get; } = new ReactiveCollection<EnemyHealthViewModel>();
}

public sealed class EnemiesHealthPopupView : PopupViewBase<EnemiesHealthPopupViewModel>
{
    private readonly List<IView<EnemyHealthViewModel>> _productViews = [];

    public Transform ParentTransform { get; set; } = null!;

    public void AddEnemy(EnemyHealthViewModel enemy)
    {
        // An enemy that already has a view is skipped, so OnBind may meet one that was added
        // earlier.
        if (!HasProduct(enemy)) _productViews.Add(ComponentFactory.Build(enemy, ParentTransform));
    }

    public void RemoveEnemy(EnemyHealthViewModel enemy)
    {
        var index = _productViews.FindIndex(view => view.ViewModel == enemy);
        // Removing an enemy without a view does nothing.
        if (index < 0) return;
        ((Component)_productViews[index]).Object.Destroy();
        _productViews.RemoveAt(index);
    }

    public bool HasProduct(EnemyHealthViewModel enemy) => _productViews.Exists(view => view.ViewModel == enemy);

    protected override void OnBind()
    {
        foreach (var enemy in ViewModel!.Enemies) AddEnemy(enemy);
    }
}
