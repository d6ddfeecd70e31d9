namespace Arena.Engine.Animation;

/// <summary>Poses are written upright; this turns and lifts the whole figure about its hips, for falls, flips and lying.</summary>
internal readonly struct Tipping
{
    private readonly Vector3 _hips;

    public Tipping(Pose pose, float legLength)
    {
        var turn = pose[Channel.Tip];
        Rotation = turn == default ? Quaternion.Identity : Rotations.Euler(turn);
        Lift = pose[Channel.Lift] * legLength;
        _hips = pose[Channel.Hips] * legLength + new Vector3(0, Skeleton.AnkleHeight, 0);
        Upright = 1 - Math.Clamp(MathF.Max(FromUpright(turn.X), FromUpright(turn.Z)) / 25, 0, 1);
    }

    public Quaternion Rotation { get; }
    public Vector3 Lift { get; }
    public Vector3 Hips => _hips + Lift;

    /// <summary>1 for a figure that stands, 0 for one that lies or flies head over heels.</summary>
    public float Upright { get; }

    public Vector3 Point(Vector3 upright) => Hips + Vector3.Transform(upright - _hips, Rotation);
    public Vector3 Direction(Vector3 upright) => Vector3.Transform(upright, Rotation);

    /// <summary>Whole turns leave a figure upright.</summary>
    private static float FromUpright(float degrees) => MathF.Abs(Angles.WrapSigned(degrees));
}
