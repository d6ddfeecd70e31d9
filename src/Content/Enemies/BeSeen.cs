using Arena.Engine.Behaviours;
using Arena.Game.Cameras;
using Arena.Game.Levels.Enemies;

namespace Arena.Content.Enemies;

/// <summary>
/// Succeeds once the player has the enemy in view, or looks elsewhere for too long: nobody can dodge what comes from behind the picture.
/// </summary>
internal sealed class BeSeen(TreeVariable<EnemyController> enemy) : TreeTask
{
    private const float LongestWait = 3;

    private double _end;

    protected override void OnStart() => _end = World.Clock.Time + LongestWait;

    protected override TreeStatus OnUpdate() =>
        World.Clock.Time >= _end || World.Drawing.MainCamera?.InCameraView(enemy.Value.Unit.Animator.GetBone(Bone.Chest).Position) != false
            ? TreeStatus.Success
            : TreeStatus.Running;
}
