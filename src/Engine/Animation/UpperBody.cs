using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>A second layer: chest, head and arms play a clip of their own, whatever the legs do.</summary>
internal sealed class UpperBody(ClipRun run)
{
    private const float BlendIn = 0.08f;
    private const float BlendOut = 0.14f;

    private static readonly Channel[] Covered =
        [LeftHand, RightHand, LeftElbow, RightElbow, LeftWrist, RightWrist, HeadTurn];

    private readonly Pose _pose = new();
    private readonly Pose _left = new();
    private float _sinceLeft = BlendIn;
    private Clip? _held;
    private float _share;

    /// <summary>How far this layer covers the one below while it plays.</summary>
    public float Weight { get; set; } = 1;

    public bool IsOn { get; private set; }

    public void Start(Clip clip, double lead)
    {
        if (clip.End == ClipEnd.Hold) _held = clip;
        LeavePose();
        run.Start(clip, lead);
        IsOn = true;
    }

    public void Stop()
    {
        IsOn = false;
        _held = null;
    }

    public void Advance(double seconds)
    {
        if (!IsOn) return;
        run.Advance(seconds);
        if (run.IsOver) Return();
    }

    public void Apply(Pose pose, float seconds)
    {
        _share = Math.Clamp(_share + (IsOn ? seconds / BlendIn : -seconds / BlendOut), 0, 1);
        if (_share == 0 || run.Clip is not { } clip) return;

        clip.Sample(run.Time, _pose);
        Melt(seconds);
        var share = Ease.Smooth(_share) * Weight;
        foreach (var channel in Covered) pose[channel] = Pose.Blend(channel, pose[channel], _pose[channel], share);

        // The chest faces where the clip wants it, so aim holds whatever the hips do.
        var chest = _pose[HipsTurn] + _pose[ChestTurn] - pose[HipsTurn];
        pose[ChestTurn] += (chest - pose[ChestTurn]) * share;
    }

    private void LeavePose()
    {
        if (_share == 0) return;
        _pose.CopyTo(_left);
        _sinceLeft = 0;
    }

    /// <summary>From one clip into the next, as the layer stays on between them.</summary>
    private void Melt(float seconds)
    {
        if (_sinceLeft >= BlendIn) return;
        _sinceLeft += seconds;
        Pose.Blend(_left, _pose, Ease.Smooth(MathF.Min(_sinceLeft / BlendIn, 1)), _pose);
    }

    /// <summary>After a shot the gun stays up if it was aimed before.</summary>
    private void Return()
    {
        if (_held is not { } held)
        {
            IsOn = false;
            return;
        }

        LeavePose();
        run.StartAtEnd(held);
    }
}
