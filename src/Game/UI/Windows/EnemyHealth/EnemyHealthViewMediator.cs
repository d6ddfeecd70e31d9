/*
 * Follows the provider's active enemies. Each one added gets a view model that is stored by unit
 * in a dictionary and put in the popup's collection; removal takes it out of both, so the two must
 * change together. LateTick then passes the head position and the camera to the stored models.
 */
namespace Arena.Game.UI.Windows.EnemyHealth;

/// <summary>Keeps a bar over the head of every enemy who takes part in the battle.</summary>
public sealed class EnemyHealthViewMediator(IActiveEnemyProvider activeEnemyProvider, World world)
    : WindowMediator<EnemiesHealthPopupViewModel>, IInitializable, ILateTickable
{
    private readonly Dictionary<IUnit, EnemyHealthViewModel> _enemiesList = [];
    private Camera? _camera;

    public void LateTick()
    {
        // Null until the first OnEnable, so no bar is moved before the popup has been enabled
        // once.
        if (_camera is null) return;
        _camera = world.Drawing.MainCamera;
        foreach (var (unit, enemy) in _enemiesList)
        {
            // The position goes first, because the command moves the bar towards the point stored
            // last; the other way round it would trail the head by a frame.
            enemy.EnemyHeadPosition.Value = unit.Animator.GetBone(Bone.Head).Position;
            enemy.UpdatePosition.Execute(_camera);
        }
    }

    /// <summary>The bars follow the enemies also while the popup is hidden.</summary>
    protected override void OnInitialize()
    {
        activeEnemyProvider.ActiveEnemy.Added.Subscribe(enemy => AddEnemy(enemy.Value)).AddTo(Lifetime);
        activeEnemyProvider.ActiveEnemy.Removed.Subscribe(enemy => RemoveEnemy(enemy.Value.Unit)).AddTo(Lifetime);
    }

    protected override void OnEnable()
    {
        Show();
        _camera = world.Drawing.MainCamera;
    }

    private void AddEnemy(EnemyController controller)
    {
        var unit = controller.Unit;
        var body = unit.Body.Transform.Object;
        var enemy = new EnemyHealthViewModel();
        // Tied to the enemy's body and not to this mediator, so the subscription ends with the
        // enemy.
        unit.Health.ReactiveHealth.Subscribe(_ => enemy.Health.Value = unit.Health.Normalize).AddTo(body);
        controller.Bot?.HasToken.Subscribe(hasToken => enemy.HasAttackToken.Value = hasToken).AddTo(body);
        var head = unit.Animator.GetBone(Bone.Head).Position;
        enemy.EnemyHeadPosition.Value = head;
        _enemiesList.Add(unit, enemy);
        ViewModel.Enemies.Add(enemy);
        // Comes after the enemy has joined the collection, since only then is there a bar that can
        // receive the command.
        enemy.Init.Execute(head, _camera);
    }

    private void RemoveEnemy(IUnit unit)
    {
        if (_enemiesList.Remove(unit, out var enemy)) ViewModel.Enemies.Remove(enemy);
    }
}
