/*
 * Computes the pose of a clip at any moment from its key poses. Sample treats each channel on its
 * own: it shifts the time by the channel's delay, wraps or clamps it, finds the two keys around it
 * and blends between them. Keys reached with Flow go through a Hermite curve instead, with speeds
 * taken from the neighbouring keys. Sampling writes only to the pose it is given.
 */
using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>A few key poses and how each is reached.</summary>
public sealed class KeyTrack : IPoseTrack
{
    public readonly record struct Key(float Time, Easing Easing, Pose Pose);

    private readonly Key[] _keys;
    private readonly bool _loops;
    private readonly float _length;

    public KeyTrack(IEnumerable<Key> keys, bool loops)
    {
        // The array is the track's own, so a list that grows later doesn't change it. Times must
        // rise from key to key: KeyBefore and the division in Sample rely on it.
        _keys = [.. keys];
        _loops = loops;
        if (_keys.Length < 2) throw new ArgumentException("A clip needs at least two key poses.");
        _length = _keys[^1].Time;
    }

    public IReadOnlyList<Key> Keys => _keys;

    /// <summary>The same moves with other poses.</summary>
    public KeyTrack Posed(Func<Pose, Pose> change) =>
        new(_keys.Select(key => key with { Pose = change(key.Pose) }), _loops);

    public void Sample(float time, Pose into)
    {
        for (var channel = Hips; channel <= Lift; channel++)
        {
            // A negative delay reads ahead. Without a loop, the head still shows the first pose at
            // 0.025 s and ends the clip 0.025 s short of the last key.
            var at = Within(time - Delay(channel));
            var index = KeyBefore(at);
            var share = Math.Clamp((at - _keys[index].Time) / (_keys[index + 1].Time - _keys[index].Time), 0, 1);
            into[channel] = Between(index, channel, share);
        }
    }

    /// <summary>Hips lead a move, head and elbows drag behind. Hands and feet are on time: they do the hitting.</summary>
    private static float Delay(Channel channel) => channel switch
    {
        Hips => -0.015f,
        HipsTurn => -0.02f,
        HeadTurn => 0.025f,
        LeftElbow or RightElbow => 0.01f,
        LeftWrist or RightWrist => 0.015f,
        _ => 0,
    };

    private float Within(float time)
    {
        if (!_loops) return Math.Clamp(time, 0, _length);
        // The remainder keeps its sign: with a length of 1, the head at time 0 asks for -0.025 and
        // gets 0.975.
        time %= _length;
        return time < 0 ? time + _length : time;
    }

    private int KeyBefore(float time)
    {
        // Stops at the last key but one so that index + 1 exists. With keys at 0, 0.2 and 0.5,
        // time 0.2 gives 1, and so does 0.5, with a share of 1.
        var index = 0;
        while (index < _keys.Length - 2 && _keys[index + 1].Time <= time) index++;
        return index;
    }

    private Vector3 Between(int index, Channel channel, float share)
    {
        ref readonly var from = ref _keys[index];
        ref readonly var to = ref _keys[index + 1];
        var eased = to.Easing.At(share);
        var value = to.Easing == Easing.Flow
            ? Through(index, channel, share)
            : Pose.Blend(channel, from.Pose[channel], to.Pose[channel], eased);

        if (channel is LeftFoot or RightFoot)
            value.Y += Step(from.Pose[channel] + from.Pose[Lift], to.Pose[channel] + to.Pose[Lift], eased);
        return value;
    }

    /// <summary>A foot that next stands elsewhere steps there. Less than a step is left to <see cref="Footing"/>.</summary>
    private static float Step(Vector3 from, Vector3 to, float share)
    {
        if (from.Y >= 0.01f || to.Y >= 0.01f) return 0;
        var way = Vector2.Distance(new(from.X, from.Z), new(to.X, to.Z));
        // Half a sine wave, so the foot is down at both keys. A way of 0.2 peaks at 0.08; from
        // 0.24 on the cap of 0.09 holds.
        return way < 0.1f ? 0 : MathF.Sin(MathF.PI * share) * MathF.Min(0.09f, 0.03f + way * 0.25f);
    }

    private Vector3 Through(int index, Channel channel, float x)
    {
        // The curve runs over a share from 0 to 1, so speeds per second are scaled by the seconds
        // between the keys.
        var duration = _keys[index + 1].Time - _keys[index].Time;
        return new Hermite(x).Between(
            _keys[index].Pose[channel], Speed(index, channel) * duration, _keys[index + 1].Pose[channel],
            Speed(index + 1, channel) * duration);
    }

    /// <summary>Speed through a key. A key that isn't flowed into and out of is a stop.</summary>
    private Vector3 Speed(int index, Channel channel)
    {
        var last = _keys.Length - 1;
        var isEnd = index == 0 || index == last;
        if (isEnd && !_loops) return default;
        if (!isEnd && (_keys[index].Easing != Easing.Flow || _keys[index + 1].Easing != Easing.Flow)) return default;

        // In a loop the first and last key are the same moment, so both look across the seam. With
        // keys at 0, 0.3, 0.6 and 1, each measures from 0.6 to 1.3, over 0.7 s. The equal speeds
        // make a smooth seam if the last pose repeats the first.
        var (before, beforeTime) = index > 0 ? (_keys[index - 1], 0f) : (_keys[last - 1], -_length);
        var (after, afterTime) = index < last ? (_keys[index + 1], 0f) : (_keys[1], _length);
        return (after.Pose[channel] - before.Pose[channel]) / (after.Time + afterTime - before.Time - beforeTime);
    }
}
