/*
 * Turns the pieces of a recipe into fills, words and boxes on the canvas, without changing them.
 * Draw and DrawShadows walk the parts in order and cut each part's run out of one shared array, so
 * array and recipe must agree in order and counts. Flat parts get their look from PieceLook and
 * are layered from the ink to the last coat. Solid parts become boxes, and their shadows use the
 * same turn and size.
 */
namespace Arena.Engine.Effects;

/// <summary>Draws the pieces of an effect, part by part.</summary>
internal static class PiecePainter
{
    /// <summary>Height of a solid piece, as a share of its width.</summary>
    public const float SolidThickness = 0.22f;

    public static void Draw(EffectCanvas canvas, EffectPieces pieces, Vector3 origin, Color tint, float floor, bool onFloor)
    {
        var next = 0;
        foreach (var part in pieces.Recipe!.Parts)
        {
            var own = pieces.All.Slice(next, part.Count);
            // Moves on before a part can be skipped; otherwise later parts would get the wrong
            // pieces.
            next += part.Count;
            if (part.Face == PieceFace.Floor != onFloor) continue;
            if (part.Face == PieceFace.Solid) DrawSolids(canvas, part, own, origin, tint);
            else DrawFlat(canvas, part, own, origin, tint, floor);
            if (part.Arrival is { } arrival) DrawFlat(canvas, arrival, own, origin, tint, floor, haveArrived: true);
        }
    }

    /// <summary>Ink of all pieces, then colour by colour, so that neighbours melt into one cloud; or piece by piece.</summary>
    private static void DrawFlat(
        EffectCanvas canvas, EffectPart part, ReadOnlySpan<Piece> pieces, Vector3 origin, Color tint, float floor, bool haveArrived = false)
    {
        var layers = part.Paint.Coats.Length + 1;
        var rounds = part.IsApart ? 1 : layers;
        // With 3 pieces and 2 coats, the rounds draw 3 inks, 3 first coats, then 3 second coats.
        // Apart, a single round draws all 3 layers of one piece before the next.
        for (var round = 0; round < rounds; round++)
            for (var i = 0; i < pieces.Length; i++)
            {
                ref readonly var piece = ref pieces[i];
                if (!piece.IsVisible || piece.HasArrived != haveArrived) continue;
                // Floor pieces lie at 16 heights, from 0.012 to 0.018 above the floor, so that
                // neighbours don't share a plane.
                var look = PieceLook.Of(canvas, part, piece, origin, floor + 0.012f + 0.0004f * (i & 15));
                if (look.Size < 0.002f) continue;
                var word = part.Words?[(int)(piece.Choice * part.Words.Length)];
                if (!part.IsApart) DrawLayer(canvas, part, look, round, word, tint);
                else for (var layer = 0; layer < layers; layer++) DrawLayer(canvas, part, look, layer, word, tint);
            }
    }

    /// <param name="layer">0 is the ink, 1 the first coat.</param>
    private static void DrawLayer(EffectCanvas canvas, EffectPart part, in PieceLook look, int layer, string? word, Color tint)
    {
        var isInk = layer == 0;
        if (isInk && part.Paint.Edge <= 0) return;
        var coat = isInk ? new(part.Paint.Ink) : part.Paint.Coats[layer - 1];
        // The hole grows from the middle, so a coat with Outer 0.6 is gone once Hole reaches 0.6,
        // while wider ones remain as rings.
        if (look.Hole >= coat.Outer) return;

        var tone = coat.Tone.Tinted(tint).Thinned(look.Cover);
        var ink = isInk ? look.Ink : 0;
        // 0.8 up and 0.6 left make a step of length 1, so Lift is the shift as a share of the
        // piece's size.
        var place = look.Place.MovedTo(look.Place.Centre + (canvas.Up * 0.8f - canvas.Right * 0.6f) * (coat.Lift * look.Size));
        if (word is not null) canvas.Write(word, place, tone, ink);
        else canvas.Fill(part.Shape, place, tone, coat.Outer, look.Hole, ink);
    }

    private static void DrawSolids(EffectCanvas canvas, EffectPart part, ReadOnlySpan<Piece> pieces, Vector3 origin, Color tint)
    {
        // Solid paint needs at least three coats: they are indexed even when no piece is visible.
        var coats = part.Paint.Coats;
        var tones = new BoxTones(coats[0].Tone.Tinted(tint), coats[1].Tone.Tinted(tint),
            coats[2].Tone.Tinted(tint), part.Paint.Ink.Tinted(tint));
        foreach (ref readonly var piece in pieces)
        {
            if (!piece.IsVisible) continue;
            var place = origin + piece.Position;
            canvas.Box(place, TurnOf(piece), HalfSize(part, piece), tones, canvas.InkAt(place) * part.Paint.Edge);
        }
    }

    /// <summary>The broad side of each solid piece, for the shadow mask.</summary>
    public static void DrawShadows(EffectCanvas canvas, EffectPieces pieces, Vector3 origin)
    {
        var next = 0;
        foreach (var part in pieces.Recipe!.Parts)
        {
            var own = pieces.All.Slice(next, part.Count);
            next += part.Count;
            if (part.Face != PieceFace.Solid) continue;
            foreach (ref readonly var piece in own)
            {
                if (!piece.IsVisible) continue;
                var (turn, half) = (TurnOf(piece), HalfSize(part, piece));
                var place = origin + piece.Position;
                // Thickness is left out; the quad spans only length and width, turned with the
                // box.
                var (length, width) = (turn.Forward() * half.Z, turn.Right() * half.X);
                canvas.Quad(place - length - width, place + length - width, place + length + width,
                    place - length + width, EffectColor.White);
            }
        }
    }

    private static Vector3 HalfSize(EffectPart part, in Piece piece)
    {
        // Size 0.1 and Long 2 give halves of 0.05, 0.011 and 0.05, so Long 2 is a square.
        var size = PieceLook.SizeOf(part, piece);
        return new Vector3(size, size * SolidThickness, size * part.Long / 2) / 2;
    }

    private static Quaternion TurnOf(in Piece piece)
    {
        // The direction is the axis and must have length 1. As Rest nears 1 only a turn about the
        // upright axis is left, which lays the broad side flat.
        var spinning = Quaternion.CreateFromAxisAngle(piece.Direction, piece.Angle);
        return piece.Rest <= 0
            ? spinning
            : Quaternion.Slerp(spinning, Quaternion.CreateFromAxisAngle(Vector3.UnitY, piece.Angle), piece.Rest);
    }
}
