using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>
/// Melts the pose that was shown last into whatever comes next. The old pose keeps its momentum for a moment, so a blow
/// flows into the next move and never freezes.
/// </summary>
internal sealed class CrossFade
{
    private const float Momentum = 0.05f;

    private static readonly Channel[] Turns = [HipsTurn, HeadTurn, LeftFootTurn, RightFootTurn, Tip];

    private readonly Pose _shown = new();
    private readonly Pose _speed = new();
    private readonly Pose _old = new();
    private readonly Pose _oldSpeed = new();
    private float _duration;
    private float _elapsed;
    private bool _hasShown;

    public void Begin(float seconds)
    {
        if (!_hasShown) return;
        _shown.CopyTo(_old);
        _speed.CopyTo(_oldSpeed);
        _duration = seconds;
        _elapsed = 0;
    }

    /// <summary>For a figure that wasn't shown for a while: there is nothing to melt.</summary>
    public void Forget()
    {
        _hasShown = false;
        _elapsed = _duration;
    }

    public void Apply(Pose pose, float seconds)
    {
        if (_elapsed < _duration) Melt(pose, seconds);
        Remember(pose, seconds);
    }

    private void Melt(Pose pose, float seconds)
    {
        if (_elapsed == 0)
            foreach (var turn in Turns)
                _old[turn] = Nearest(_old[turn], pose[turn]);

        _elapsed += seconds;
        var share = Ease.Smooth(MathF.Min(_elapsed / _duration, 1));
        var drift = Momentum * (1 - MathF.Exp(-_elapsed / Momentum));
        for (var channel = Hips; channel <= Lift; channel++)
            pose[channel] = Pose.Blend(channel, _old[channel] + _oldSpeed[channel] * drift, pose[channel], share);
    }

    private void Remember(Pose pose, float seconds)
    {
        if (seconds > 0)
        {
            for (var channel = Hips; channel <= Lift; channel++)
            {
                var fastest = channel is Hips or Lift or LeftHand or RightHand or LeftFoot or RightFoot ? 8 : 500;
                _speed[channel] = _hasShown ? ((pose[channel] - _shown[channel]) / seconds).ClampLength(fastest) : default;
            }
        }

        pose.CopyTo(_shown);
        _hasShown = true;
    }

    /// <summary>The same turn, whole circles added so that the way to the other one is short: spins end a circle away.</summary>
    private static Vector3 Nearest(Vector3 turn, Vector3 to) =>
        new(Nearest(turn.X, to.X), Nearest(turn.Y, to.Y), Nearest(turn.Z, to.Z));

    private static float Nearest(float turn, float to) => turn + 360 * MathF.Round((to - turn) / 360);
}
