/*
 * Keeps one bar per enemy view model under a single parent transform. Binding shows the model's
 * collection, and the add and remove methods pass changes into the same lazily built list.
 */
namespace Arena.Game.UI.Windows.EnemyHealth;

public sealed class EnemiesHealthPopupView : PopupViewBase<EnemiesHealthPopupViewModel>
{
    public required Transform ParentTransform { get; init; }

    private ItemViews<EnemyHealthViewModel> Bars => field ??= new(ComponentFactory, ParentTransform);

    public void AddEnemy(EnemyHealthViewModel enemy) => Bars.Add(enemy);
    public void RemoveEnemy(EnemyHealthViewModel enemy) => Bars.Remove(enemy);
    public bool HasProduct(EnemyHealthViewModel enemy) => Bars.Find(shown => shown == enemy) is not null;

    protected override void OnBind() => Bars.Show(Model.Enemies);
}
