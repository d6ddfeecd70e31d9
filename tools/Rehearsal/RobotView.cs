namespace Arena.Rehearsal;

/// <summary>What a <see cref="RobotPlayer"/> does with the mouse.</summary>
public enum RobotView
{
    /// <summary>He looks where the enemy is from his hero.</summary>
    AlongTheWay,

    /// <summary>He keeps the enemy in the middle of the picture, as people do.</summary>
    EnemyInTheMiddle,

    LeftAlone,
}
