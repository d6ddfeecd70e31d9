namespace Arena.Engine.Animation;

/// <summary>
/// What a pose says of a figure. Lengths are in leg lengths from the floor below the figure (hands: in arm lengths
/// from the shoulder), x right, y up, z forward. Turns are in degrees: x leans forward, y turns right, z leans left.
/// </summary>
public enum Channel
{
    Hips,
    HipsTurn,

    /// <summary>Bend of the back: the chest against the hips.</summary>
    ChestTurn,
    HeadTurn,

    LeftHand,
    RightHand,

    /// <summary>Direction in which the elbow points; so for the knees.</summary>
    LeftElbow,
    RightElbow,

    /// <summary>x lifts the hand towards the thumb, y bends it to the palm, z twists it.</summary>
    LeftWrist,
    RightWrist,

    LeftFoot,
    RightFoot,
    LeftFootTurn,
    RightFootTurn,
    LeftKnee,
    RightKnee,

    /// <summary>Turns the whole figure about its hips: falls, flips, lying.</summary>
    Tip,

    /// <summary>Moves the whole figure after <see cref="Tip"/>.</summary>
    Lift,
}
