/*
 * Simulates a chain of four points in world space and turns it into the place and rotation of
 * three bones in the figure's space. Solve reads chest and head from the shared joints, so these
 * must be posed before it runs. Move then pins the first point to the root and carries the others
 * on from their last places and speeds, and WriteBones puts the result back into the joints. After
 * Hang, the next Solve lays the chain out afresh.
 */
namespace Arena.Engine.Animation;

/// <summary>The three bones of a scarf or cape: damped points that hang on the back and flutter in the wind.</summary>
internal sealed class Tail
{
    private const float Segment = 0.25f;

    private readonly Joints _joints;
    private readonly Matrix4x4[] _rests = new Matrix4x4[3];
    /// <summary>
    /// Three bones need four ends: the last point only gives the third bone its direction.
    /// </summary>
    private readonly Vector3[] _points = new Vector3[4];
    private readonly Vector3[] _speeds = new Vector3[4];
    private float _flutter;
    private bool _isHung;

    public Tail(Joints joints)
    {
        _joints = joints;
        var skeleton = joints.Skeleton;
        _rests[0] = TwoBoneIk.Rest(skeleton.Bind(Bone.Tail2) - skeleton.Bind(Bone.Tail1), Vector3.UnitX);
        // No joint follows the third bone, so it borrows the rest of the second.
        _rests[1] = _rests[2] = TwoBoneIk.Rest(skeleton.Bind(Bone.Tail3) - skeleton.Bind(Bone.Tail2), Vector3.UnitX);
    }

    /// <summary>Hangs it anew at the next step.</summary>
    public void Hang() => _isHung = false;

    public void Solve(in Matrix4x4 place, Vector3 wind, float seconds)
    {
        var scale = Vector3.TransformNormal(Vector3.UnitY, place).Length();
        var chest = _joints.Rotation(Bone.UpperChest);
        var right = Vector3.Transform(Vector3.UnitX, chest);
        var back = Vector3.Transform(-Vector3.UnitZ, chest);
        var root = Vector3.Transform(_joints.Hang(Bone.Tail1), place);
        var skull = Vector3.Transform(_joints.Point(Bone.Head, new(0, 0.12f, 0.03f)), place);

        // Dividing by scale makes the directions unit length again. Long frames count as 0.033
        // seconds, so the chain can't leap.
        Move(root, Vector3.TransformNormal(right, place) / scale, Vector3.TransformNormal(back, place) / scale,
            skull, place.Translation.Y, scale, wind, MathF.Min(seconds, 0.033f));
        WriteBones(place, right);
    }

    private void Move(
        Vector3 root, Vector3 right, Vector3 back, Vector3 skull, float floor, float scale, Vector3 wind, float seconds)
    {
        if (!_isHung) HangAt(root, back, scale);
        _points[0] = root;
        if (seconds <= 0) return;

        var breeze = new Vector2(wind.X, wind.Z).Length();
        _flutter += seconds * (9 + 2 * breeze);
        var across = (right + Vector3.UnitY / 2) * (2 + 2.2f * breeze);
        var pull = new Vector3(0, -7.5f, 0) + wind + back * 4;
        // From the root down, as each point is held to the one above after that has moved.
        for (var i = 1; i < _points.Length; i++)
        {
            // The lag of 1.7 a point sends the flutter down the chain as a wave.
            _speeds[i] += (pull + across * MathF.Sin(_flutter - i * 1.7f)) * seconds;
            _speeds[i] *= MathF.Exp(-3.2f * seconds);
            _points[i] = Hold(_points[i - 1], _points[i] + _speeds[i] * seconds, back, skull, scale);
            // Comes after Hold, so the floor wins over the segment's length.
            _points[i].Y = MathF.Max(_points[i].Y, floor + 0.04f);
        }
    }

    private void HangAt(Vector3 root, Vector3 back, float scale)
    {
        _isHung = true;
        var down = Vector3.Normalize(back * 0.66f - Vector3.UnitY * 0.75f);
        for (var i = 0; i < _points.Length; i++)
        {
            _points[i] = root + down * (Segment * scale * i);
            _speeds[i] = default;
        }
    }

    /// <summary>Keeps a point at its distance from the one above, off the back and off the face.</summary>
    private static Vector3 Hold(Vector3 above, Vector3 point, Vector3 back, Vector3 skull, float scale)
    {
        var direction = Vector3.Normalize(point - above);
        var off = Vector3.Dot(direction, back);
        // Straight down gives off = 0; adding 0.22 of back and normalizing leaves about 0.215.
        if (off < 0.22f) direction = Vector3.Normalize(direction + back * (0.22f - off));
        point = above + direction * (Segment * scale);

        var fromSkull = point - skull;
        var distance = fromSkull.Length();
        var least = 0.24f * scale;
        // Pushing out from the skull may change the segment's length; at its very centre there is
        // no direction to push.
        return distance < least && distance > 1e-3f ? skull + fromSkull * (least / distance) : point;
    }

    private void WriteBones(in Matrix4x4 place, Vector3 right)
    {
        Matrix4x4.Invert(place, out var toFigure);
        for (var i = 0; i < _rests.Length; i++)
        {
            var along = Vector3.TransformNormal(_points[i + 1] - _points[i], toFigure);
            _joints.Position(Bone.Tail1 + i) = Vector3.Transform(_points[i], toFigure);
            _joints.Rotation(Bone.Tail1 + i) = TwoBoneIk.Turn(_rests[i], along, right);
        }
    }
}
