using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>Keeps feet that stand where they are in the world, whatever moves the body or blends the pose.</summary>
internal sealed class Footing(Skeleton skeleton)
{
    private readonly StandingFoot _left = new(LeftFoot, LeftFootTurn);
    private readonly StandingFoot _right = new(RightFoot, RightFootTurn);

    /// <summary>For a figure that was put somewhere else at once, or wasn't shown for a while.</summary>
    public void Forget()
    {
        _left.Forget();
        _right.Forget();
    }

    /// <summary>The legs have stopped stepping by themselves.</summary>
    public void Land()
    {
        _left.Land();
        _right.Land();
    }

    /// <param name="body">Where the body stands.</param>
    /// <param name="heading">Its bearing.</param>
    /// <param name="turned">Degrees by which something other than its clip has turned the body since the last time.</param>
    /// <param name="scale">Size of the figure in the world.</param>
    /// <param name="canStep">False while the legs step anyway.</param>
    public void Apply(Pose pose, Vector3 body, float heading, float turned, float scale, bool canStep, float seconds)
    {
        var ground = new FootContext(new(body.X, body.Z), heading, skeleton.Leg * scale, skeleton.Ball * scale, IsWhole(pose[Tip]));
        _left.Apply(pose, ground, turned, canStep, _right, seconds);
        _right.Apply(pose, ground, turned, canStep, _left, seconds);
    }

    /// <summary>Whole turns leave a figure on its feet.</summary>
    private static bool IsWhole(Vector3 turn) =>
        MathF.Abs(Angles.WrapSigned(turn.X)) + MathF.Abs(Angles.WrapSigned(turn.Y)) + MathF.Abs(Angles.WrapSigned(turn.Z)) < 1;
}
