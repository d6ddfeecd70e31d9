/*
 * Gives a piece its random start and then moves it through its life, step by step. Bear must fill
 * a slot before Step moves it, and Step takes one of two ways: the flight home, or a fall with
 * drag, spin and landing. Places count from the effect's origin, so home and floor are shifted by
 * it first. The only state held here is the random source.
 */
namespace Arena.Engine.Effects;

/// <summary>How pieces are thrown, fall, bounce and fly home.</summary>
internal sealed class PieceMotion(RandomSource random)
{
    private const float HomeSpeed = 5;
    private const float HomeAcceleration = 26;
    private const float HomeReach = 0.12f;

    /// <summary>Slower than this it stays on the floor.</summary>
    private const float SlowestBounce = 0.5f;

    /// <summary>Seconds in which a solid piece tips over onto its broad side.</summary>
    private const float TippingTime = 0.1f;

    /// <summary>
    /// Age starts at 0, so a delay has to be set after this call. Speed and size follow the
    /// setting's scale, Lift does not. Turn is a share of a full circle.
    /// </summary>
    public void Bear(ref Piece piece, EffectPart part, int index, in EffectSetting setting)
    {
        var direction = Direction(part, index, setting);
        piece = new()
        {
            Direction = direction,
            Position = Birthplace(part, direction, setting),
            Velocity = direction * (Vary(part.Speed, part.SpeedVary) * setting.Scale)
                + new Vector3(0, part.Lift * random.Range(0.7f, 1.3f), 0),
            Life = Vary(part.Life, part.LifeVary),
            Size = Vary(part.Size, part.SizeVary) * setting.Scale,
            Angle = (part.Turn ?? random.Value) * MathF.Tau,
            Choice = part.Words is null ? 0 : random.Value,
            Spin = part.Spin * MathF.Tau * random.Range(0.6f, 1.4f) * (random.Chance(0.5f) ? -1 : 1),
        };
    }

    public void Step(ref Piece piece, EffectPart part, float seconds, in EffectSetting setting)
    {
        var before = piece.Age;
        piece.Age += seconds;
        if (!piece.IsVisible || piece.HasArrived) return;
        // Only the time since birth counts: from age -0.010 a step of 0.016 leaves 0.006 seconds
        // of movement.
        if (before < 0) seconds = piece.Age;
        // If HomeAfter is null the comparison is false, and the piece falls freely.
        if (part.HomeAfter < piece.Age && setting.Home is { } home)
        {
            FlyHome(ref piece, part, home - setting.Origin, seconds);
            return;
        }

        piece.Velocity.Y -= part.Gravity * seconds;
        if (part.Drag > 0) piece.Velocity *= MathF.Exp(-part.Drag * seconds);
        piece.Position += piece.Velocity * seconds;
        piece.Angle += piece.Spin * seconds;
        if (part.Gravity > 0 && part.Face != PieceFace.Flight) Land(ref piece, part, setting.Floor - setting.Origin.Y, seconds);
    }

    private Vector3 Direction(EffectPart part, int index, in EffectSetting setting)
    {
        // Even pieces have a slot each and stray by at most 0.175 of it, so neighbours can't swap.
        // Turn 0.5 is the middle of the arc; an Arc of 0.5 makes a half circle.
        var turn = part.IsEven ? (index + 0.5f + random.Range(-0.175f, 0.175f)) / part.Count : random.Value;
        var (sin, cos) = MathF.SinCos((turn - 0.5f) * MathF.Tau * part.Arc + MathF.PI / 2);
        var direction = part.Spray switch
        {
            PieceSpray.AlongFloor => new(cos, 0, sin),
            PieceSpray.AcrossView => setting.Right * cos + setting.Up * sin,
            _ => random.OnSphere(),
        };
        if (part.Along <= 0) return direction;
        var mixed = Vector3.Lerp(direction, setting.Forward, part.Along).NormalizedOrZero();
        return mixed == Vector3.Zero ? setting.Forward : mixed;
    }

    private Vector3 Birthplace(EffectPart part, Vector3 direction, in EffectSetting setting)
    {
        var place = direction * (part.Start * setting.Scale);
        // A shape picks places in the world, so the origin is taken off again.
        if (setting.Shape is { } shape && part.Face != PieceFace.Floor) return place + shape.Pick(random) - setting.Origin;
        if (part.Wide <= 0 && part.High <= 0) return place;
        var flat = random.InsideCircle(part.Wide * setting.Scale);
        return place + new Vector3(flat.X, random.Range(-0.5f, 0.5f) * part.High * setting.Scale, flat.Y);
    }

    /// <summary>Bends its way towards home, ever faster.</summary>
    private static void FlyHome(ref Piece piece, EffectPart part, Vector3 home, float seconds)
    {
        var way = home - piece.Position;
        var distance = way.Length();
        var speed = HomeSpeed + HomeAcceleration * (piece.Age - part.HomeAfter!.Value);
        // Counts the way of this whole step, so that a fast piece doesn't shoot past home: after
        // 0.5 seconds the speed is 18, and a step of 0.02 arrives from within 0.48.
        if (distance < speed * seconds + HomeReach)
        {
            Arrive(ref piece, part, home);
            return;
        }

        piece.Velocity = Vector3.Lerp(piece.Velocity, way / distance * speed, MathF.Min(1, seconds * 16));
        piece.Position += piece.Velocity * seconds;
    }

    private static void Arrive(ref Piece piece, EffectPart part, Vector3 home)
    {
        if (part.Arrival is not { } arrival)
        {
            piece.Age = piece.Life + 1;
            return;
        }

        // Velocity is 0 from here on, so a part drawn along its flight needs the old Direction.
        piece = new() { HasArrived = true, Position = home, Direction = piece.Direction, Life = arrival.Life, Size = arrival.Size };
    }

    private static void Land(ref Piece piece, EffectPart part, float floor, float seconds)
    {
        // A solid piece needs half its width at first but only half its thickness once flat, so
        // its lowest place sinks as Rest grows.
        var radius = part.Face == PieceFace.Solid ? float.Lerp(0.5f, PiecePainter.SolidThickness / 2, piece.Rest) : 0.7f;
        var lowest = floor + 0.02f + piece.Size * radius;
        if (piece.Position.Y >= lowest || piece.Velocity.Y >= 0) return;
        piece.Position.Y = lowest;
        piece.Velocity *= new Vector3(0.55f, -part.Bounce, 0.55f);
        piece.Spin *= 0.45f;
        // With Bounce 0.4 a fall at 2 rises again at 0.8, but a fall at 1 would give 0.4 and stays
        // down. Gravity then brings it back here, and Rest grows with each contact.
        if (piece.Velocity.Y >= SlowestBounce) return;
        piece.Velocity.Y = 0;
        piece.Spin = 0;
        piece.Rest = MathF.Min(1, piece.Rest + seconds / TippingTime);
    }

    private float Vary(float value, float share) => share == 0 ? value : value * (1 + share * random.Range(-1f, 1f));
}
