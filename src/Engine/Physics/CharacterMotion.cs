using Jitter2.LinearMath;

namespace Arena.Engine.Physics;

/// <summary>How a unit gets from one place to another: along walls, up and down steps, down to the ground.</summary>
internal sealed class CharacterMotion(PhysicsWorld physics)
{
    private const int MaximumSlides = 5;
    private const int MaximumRecoveries = 6;
    private const float ShortestWay = 1e-5f;

    private readonly CapsuleSurroundings _around = new(physics);
    private CharacterController _unit = null!;
    private Vector3 _at;
    private float _flattestWall;

    /// <summary>Returns where the middle of the capsule ends up.</summary>
    public Vector3 Move(CharacterController unit, Vector3 from, Vector3 way)
    {
        Begin(unit, from, way, passesUnits: false);
        if (unit.RecoversFromOverlap) Recover();

        var wasGrounded = unit.IsGrounded;
        unit.IsGrounded = false;
        if (way.Y > 0) Rise(way.Y);
        Slide(way.Flat(), canStep: wasGrounded);
        if (way.Y <= 0) Fall(-way.Y);
        if (wasGrounded && !unit.IsGrounded && way.Y <= 0) StepDown();
        return _at;
    }

    /// <summary>Pushes a unit aside, past other units but not through walls.</summary>
    public Vector3 Shove(CharacterController unit, Vector3 from, Vector3 way)
    {
        Begin(unit, from, way, passesUnits: true);
        Slide(way.Flat(), canStep: false);
        return _at;
    }

    private void Begin(CharacterController unit, Vector3 from, Vector3 way, bool passesUnits)
    {
        _unit = unit;
        _at = from;

        // A degree more than the limit, since a slope of just that much must still be climbed.
        _flattestWall = MathF.Cos((unit.SlopeLimit + 1) * Angles.ToRadians);
        _around.Gather(unit, from, way, passesUnits);
    }

    private void Recover()
    {
        for (var i = 0; i < MaximumRecoveries && _around.FindWayOut(_at, out var way); i++) _at += way;
    }

    private void Slide(Vector3 way, bool canStep)
    {
        var wanted = way;
        var lastNormal = Vector3.Zero;
        for (var i = 0; i < MaximumSlides; i++)
        {
            var length = way.Length();
            if (length < ShortestWay) return;
            var direction = way / length;
            if (!Advance(direction, length, out var hit)) return;

            var rest = direction * (length - hit.Free);
            var normal = hit.Normal;
            if (normal.Y >= _flattestWall)
            {
                // Uphill and downhill a unit keeps its speed over the ground plan.
                way = rest.Flat();
                way.Y = -Vector3.Dot(way, normal) / normal.Y;
            }
            else
            {
                if (canStep && hit.Collider is not CharacterController && StepUp(rest.Flat())) return;
                normal = normal.Flat().NormalizedOrZero();
                if (normal == Vector3.Zero) return;
                way = rest - normal * Vector3.Dot(rest, normal);
            }

            if (lastNormal != Vector3.Zero && Vector3.Dot(way, lastNormal) < 0)
            {
                // Between two surfaces only their common edge is left to go along.
                var edge = Vector3.Cross(normal, lastNormal).NormalizedOrZero();
                way = edge * Vector3.Dot(edge, rest);
            }

            if (Vector3.Dot(way, wanted) <= 0) return;
            lastNormal = normal;
        }
    }

    private bool StepUp(Vector3 way)
    {
        var length = way.Length();
        if (length < ShortestWay) return false;
        var direction = way / length;

        _around.Cast(_at, Vector3.UnitY, _unit.StepHeight + CapsuleSurroundings.Skin, out var above);
        var at = _at + new Vector3(0, above.Free, 0);
        _around.Cast(at, direction, length, out var ahead);
        if (ahead.Free < length * 0.1f) return false;
        at += direction * ahead.Free;
        if (!_around.Cast(at, -Vector3.UnitY, above.Free, out var step) || !IsWalkable(step)) return false;
        if (step.Point.Y > Foot + _unit.StepHeight + CapsuleSurroundings.Skin) return false;

        _at = at - new Vector3(0, step.Free, 0);
        _unit.Touch(step);
        return true;
    }

    private void Rise(float height) => Advance(Vector3.UnitY, height, out _);

    private void Fall(float height)
    {
        var way = new Vector3(0, -height, 0);
        for (var i = 0; i < MaximumSlides; i++)
        {
            var length = way.Length();
            if (length < ShortestWay) break;
            var direction = way / length;
            if (!Advance(direction, length, out var hit)) break;
            if (IsWalkable(hit))
            {
                Land(hit);
                return;
            }

            way = (direction * (length - hit.Free)).ProjectOnPlane(hit.Normal);
            if (way.Y > -ShortestWay) break;
        }

        if (_around.Cast(_at, -Vector3.UnitY, CapsuleSurroundings.Skin, out var ground) && IsWalkable(ground)) Land(ground);
    }

    /// <summary>Without it a unit would leave the ground on every stair.</summary>
    private void StepDown()
    {
        if (!_around.Cast(_at, -Vector3.UnitY, _unit.StepHeight, out var step) || !IsWalkable(step)) return;
        _at.Y -= step.Free;
        Land(step);
    }

    /// <summary>Goes until something is in the way; returns whether something was.</summary>
    private bool Advance(Vector3 direction, float length, out Obstacle hit)
    {
        var isBlocked = _around.Cast(_at, direction, length, out hit);
        _at += direction * hit.Free;
        if (isBlocked) _unit.Touch(hit);
        return isBlocked;
    }

    private void Land(in Obstacle ground)
    {
        _at.Y += MathF.Min(ground.Excess, CapsuleSurroundings.Skin);
        _unit.IsGrounded = true;
        _unit.Touch(ground);
    }

    private float Foot => _at.Y - _unit.WorldLength / 2 - _unit.WorldRadius;

    private bool IsWalkable(in Obstacle ground)
    {
        // A light thing that still blocks flies on a course of its own.
        if (ground.Collider is CharacterController or { Rigidbody.Mass: < CapsuleSurroundings.LightestObstacle }) return false;
        if (ground.Normal.Y >= _flattestWall) return true;
        if (ground.Normal.Y < 0.02f) return false;

        // An edge so far up the round foot is one that the unit hangs beside.
        if (_unit.WorldRadius * (1 - ground.Normal.Y) > _unit.StepHeight) return false;

        // On an edge the round foot meets a slanted normal: what counts is the face on top.
        var inwards = -ground.Normal.Flat().NormalizedOrZero() * 0.02f;
        var above = ground.Point + inwards + new Vector3(0, 0.05f, 0);
        return ground.Collider!.Shape.RayCast(above, -JVector.UnitY, out var top, out var depth)
            && depth is > 0 and < 0.1f && top.Y >= _flattestWall;
    }
}
