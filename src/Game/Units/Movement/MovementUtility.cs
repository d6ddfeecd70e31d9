using Arena.Engine.Scenes;

namespace Arena.Game.Units.Movement;

public static class MovementUtility
{
    public static void LookAtTarget(this IUnitMovement movement, Transform target, bool ignoreState) =>
        movement.LookAtTarget(target.Position, ignoreState);
}
