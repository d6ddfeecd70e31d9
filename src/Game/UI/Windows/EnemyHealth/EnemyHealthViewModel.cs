namespace Arena.Game.UI.Windows.EnemyHealth;

public sealed class EnemyHealthViewModel : ComponentViewModelBase
{
    /// <summary>0 to 1.</summary>
    [DataBinding(nameof(EnemyHealthView.Health))]
    public IReactiveProperty<float> Health { get; } = new ReactiveProperty<float>(1);

    /// <summary>The enemy is about to attack.</summary>
    [DataBinding(nameof(EnemyHealthView.HasAttackToken))]
    public IReactiveProperty<bool> HasAttackToken { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(EnemyHealthView.HeadPosition))]
    public IReactiveProperty<Vector3> EnemyHeadPosition { get; } = new ReactiveProperty<Vector3>(Vector3.Zero);

    /// <summary>Once a frame, with the camera that the player looks through.</summary>
    [CommandBinding(nameof(EnemyHealthView.UpdatePosition))]
    public INotifyCommand<Camera?> UpdatePosition { get; } = new NotifyCommand<Camera?>();

    /// <summary>Puts the bar over a head without gliding there.</summary>
    [CommandBinding(nameof(EnemyHealthView.Init))]
    public INotifyCommand<Vector3, Camera?> Init { get; } = new NotifyCommand<Vector3, Camera?>();
}
