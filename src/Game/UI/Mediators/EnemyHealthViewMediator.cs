using Arena.Game.UI.Views.Enemies;

namespace Arena.Game.UI.Mediators;

/// <summary>Keeps a bar over the head of every enemy who takes part in the battle.</summary>
public sealed class EnemyHealthViewMediator(IWindowModelsFactory windowModelsFactory, IActiveEnemyProvider activeEnemyProvider, World world)
    : IViewMediator, IInitializable, ILateTickable
{
    private readonly Dictionary<IUnit, EnemyHealthViewModel> _enemiesList = [];
    private EnemiesHealthPopupViewModel _enemiesHealthPopupViewModel = null!;
    private Camera? _camera;

    public void Initialize()
    {
        _enemiesHealthPopupViewModel = windowModelsFactory.Build<EnemiesHealthPopupViewModel>(asSingle: true);
        _enemiesHealthPopupViewModel.TryShow.AddListener(_ => Enable());
        activeEnemyProvider.ActiveEnemy.Added.Subscribe(enemy => AddEnemy(enemy.Value));
        activeEnemyProvider.ActiveEnemy.Removed.Subscribe(enemy => RemoveEnemy(enemy.Value.Unit));
    }

    public void Enable()
    {
        _enemiesHealthPopupViewModel.Show.Execute(null);
        _camera = world.Drawing.MainCamera;
    }

    /// <summary>Bars are kept up while they are hidden.</summary>
    public void Disable()
    {
    }

    public void LateTick()
    {
        if (_camera is null) return;
        _camera = world.Drawing.MainCamera;
        foreach (var (unit, enemy) in _enemiesList)
        {
            enemy.EnemyHeadPosition.Value = unit.Animator.GetBone(Bone.Head).Position;
            enemy.UpdatePosition.Execute(_camera);
        }
    }

    private void AddEnemy(EnemyController controller)
    {
        var unit = controller.Unit;
        var body = unit.Body.Transform.Object;
        var enemy = new EnemyHealthViewModel();
        unit.Health.ReactiveHealth.Subscribe(_ => enemy.Health.Value = unit.Health.Normalize).AddTo(body);
        controller.Bot?.HasToken.Subscribe(hasToken => enemy.HasAttackToken.Value = hasToken).AddTo(body);
        var head = unit.Animator.GetBone(Bone.Head).Position;
        enemy.EnemyHeadPosition.Value = head;
        _enemiesList.Add(unit, enemy);
        _enemiesHealthPopupViewModel.Enemies.Add(enemy);
        enemy.Init.Execute(head, _camera);
    }

    private void RemoveEnemy(IUnit unit)
    {
        if (_enemiesList.Remove(unit, out var enemy)) _enemiesHealthPopupViewModel.Enemies.Remove(enemy);
    }
}
