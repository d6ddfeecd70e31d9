namespace Arena.Game.Levels.Tactics;

/// <summary>Knows the ways through the level and leads an enemy along them.</summary>
public interface IEnemyMovement
{
    /// <summary>Corners of the way that was last asked for.</summary>
    ReadOnlySpan<Vector3> Path { get; }

    Vector3 Velocity { get; }

    /// <summary>Along the ground, one step of the way.</summary>
    Vector3 GetDirection(Vector3 destinationPoint, float speed);

    /// <summary>The nearest place to a point where the enemy can stand and no other enemy does.</summary>
    Vector3 ValidatePoint(Vector3 point);

    /// <summary>To be called in every frame until it reports that the enemy is there.</summary>
    bool MoveToPosition(Vector3 position, bool isRun);

    /// <summary>Decides what ground the enemy may walk on.</summary>
    void SetTactic(EnemyTactic tactic);
}
