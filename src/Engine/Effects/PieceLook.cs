namespace Arena.Engine.Effects;

/// <summary>How a flat piece looks at one moment of its life.</summary>
internal readonly record struct PieceLook(FlatPlace Place, float Size, float Hole, float Cover, float Ink)
{
    /// <summary>
    /// A piece right before the eye would hide the fight. Between these sizes, as seen from a metre, it thins out.
    /// </summary>
    private const float LargestSolid = 0.1f, Largest = 0.19f, LeastCover = 0.25f;

    /// <param name="ground">Height at which a piece on the floor lies.</param>
    public static PieceLook Of(EffectCanvas canvas, EffectPart part, in Piece piece, Vector3 origin, float ground)
    {
        var (centre, nearness) = canvas.Pull(origin + piece.Position, part.Near);
        var size = SizeOf(part, piece) * nearness;
        var share = piece.Age / piece.Life;

        // Opens fast and ends as a thin ring; never so thin that only ink is left.
        var hole = PastShare(share, part.Opens);
        hole *= (2 - hole) * (part.Opens < 0 || part.Face == PieceFace.Floor ? 0.95f : 0.88f);
        var ink = canvas.InkAt(centre) * part.Paint.Edge * nearness * MathF.Min(1, (1 - hole) * 5);
        var cover = part.Cover * (1 - PastShare(share, part.Fades));
        if (part.Face != PieceFace.Floor) cover *= CoverBefore(canvas.Eye, centre, size);
        return new(PlaceOf(canvas, part, piece, centre, size, ground), size, hole, cover, ink);
    }

    public static float SizeOf(EffectPart part, in Piece piece)
    {
        if (piece.Age < part.Pop) return piece.Size * float.Lerp(part.From, 1, MathF.Sin(piece.Age / part.Pop * MathF.PI / 2));
        var share = (piece.Age - part.Pop) / MathF.Max(0.001f, piece.Life - part.Pop);
        return piece.Size * float.Lerp(1, part.To, MathF.Pow(share, 1.6f));
    }

    private static float CoverBefore(Vector3 eye, Vector3 centre, float size)
    {
        var seen = size / MathF.Max(0.01f, Vector3.Distance(eye, centre));
        return float.Lerp(1, LeastCover, Math.Clamp((seen - LargestSolid) / (Largest - LargestSolid), 0, 1));
    }

    private static FlatPlace PlaceOf(EffectCanvas canvas, EffectPart part, in Piece piece, Vector3 centre, float size, float ground)
    {
        switch (part.Face)
        {
            case PieceFace.Floor:
                centre.Y = ground;
                return FlatPlace.Lying(centre, size, piece.Angle);
            case PieceFace.Flight:
                var direction = piece.Velocity.LengthSquared() > 0.04f ? Vector3.Normalize(piece.Velocity) : piece.Direction;
                return canvas.Along(centre, direction, size * part.Long, size);
            default:
                var place = canvas.Facing(centre, size, part.IsUpright ? 0 : piece.Angle, part.Long);
                return part.Flips ? place with { Width = size * MathF.Max(0.18f, MathF.Abs(MathF.Cos(piece.Angle))) } : place;
        }
    }

    /// <summary>0 up to a share of the life, then rising to 1 at its end.</summary>
    private static float PastShare(float share, float from) => from >= 1 ? 0 : Math.Clamp((share - from) / (1 - from), 0, 1);
}
