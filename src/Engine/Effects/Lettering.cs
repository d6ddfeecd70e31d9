namespace Arena.Engine.Effects;

/// <summary>Hand-cut capitals for the words that comics shout. They dance a little round their line.</summary>
public static class Lettering
{
    private const float HalfStroke = 0.15f;
    private const float LetterGap = 0.44f;

    private static readonly Dictionary<char, Glyph> Glyphs = new()
    {
        ['A'] = new(0.85f, [[0, 0, 0.42f, 1, 0.85f, 0], [0.2f, 0.3f, 0.65f, 0.3f]]),
        ['B'] = new(0.62f, [[0, 0, 0, 1, 0.55f, 0.95f, 0.5f, 0.55f, 0, 0.52f], [0.4f, 0.53f, 0.62f, 0.42f, 0.6f, 0.05f, 0, 0]]),
        ['C'] = new(0.62f, [[0.62f, 0.85f, 0.45f, 1, 0.1f, 0.95f, 0, 0.5f, 0.1f, 0.05f, 0.45f, 0, 0.62f, 0.15f]]),
        ['D'] = new(0.68f, [[0, 0, 0, 1, 0.45f, 0.95f, 0.68f, 0.7f, 0.68f, 0.3f, 0.45f, 0.05f, 0, 0]]),
        ['E'] = new(0.58f, [[0.58f, 1, 0, 1, 0, 0, 0.58f, 0], [0, 0.5f, 0.45f, 0.5f]]),
        ['F'] = new(0.58f, [[0.58f, 1, 0, 1, 0, 0], [0, 0.5f, 0.45f, 0.5f]]),
        ['G'] = new(0.64f,
            [[0.62f, 0.85f, 0.45f, 1, 0.1f, 0.95f, 0, 0.5f, 0.1f, 0.05f, 0.45f, 0, 0.64f, 0.14f, 0.64f, 0.45f, 0.36f, 0.45f]]),
        ['H'] = new(0.66f, [[0, 0, 0, 1], [0.66f, 0, 0.66f, 1], [0, 0.5f, 0.66f, 0.5f]]),
        ['I'] = new(0.05f, [[0.02f, 0, 0.02f, 1]]),
        ['K'] = new(0.66f, [[0, 0, 0, 1], [0.62f, 1, 0.08f, 0.48f, 0.66f, 0]]),
        ['L'] = new(0.55f, [[0, 1, 0, 0, 0.55f, 0]]),
        ['M'] = new(0.95f, [[0, 0, 0.08f, 1, 0.47f, 0.35f, 0.87f, 1, 0.95f, 0]]),
        ['N'] = new(0.68f, [[0, 0, 0, 1, 0.68f, 0, 0.68f, 1]]),
        ['O'] = new(0.7f, [[0.2f, 0, 0, 0.25f, 0, 0.75f, 0.2f, 1, 0.5f, 1, 0.7f, 0.75f, 0.7f, 0.25f, 0.5f, 0, 0.2f, 0]]),
        ['P'] = new(0.62f, [[0, 0, 0, 1, 0.52f, 0.98f, 0.62f, 0.8f, 0.6f, 0.55f, 0.45f, 0.42f, 0, 0.42f]]),
        ['R'] = new(0.62f, [[0, 0, 0, 1, 0.52f, 0.98f, 0.6f, 0.75f, 0.5f, 0.5f, 0, 0.45f], [0.3f, 0.45f, 0.64f, 0]]),
        ['S'] = new(0.6f,
            [[0.58f, 0.84f, 0.42f, 1, 0.14f, 0.96f, 0.02f, 0.75f, 0.14f, 0.56f,
                0.48f, 0.45f, 0.6f, 0.25f, 0.46f, 0.03f, 0.15f, 0, 0, 0.15f]]),
        ['T'] = new(0.7f, [[0, 1, 0.7f, 1], [0.35f, 1, 0.35f, 0]]),
        ['U'] = new(0.66f, [[0, 1, 0, 0.25f, 0.2f, 0, 0.46f, 0, 0.66f, 0.25f, 0.66f, 1]]),
        ['V'] = new(0.76f, [[0, 1, 0.38f, 0, 0.76f, 1]]),
        ['W'] = new(1.05f, [[0, 1, 0.24f, 0, 0.52f, 0.7f, 0.8f, 0, 1.05f, 1]]),
        ['!'] = new(0.05f, [[0.04f, 1, 0, 0.46f], [0, 0.04f, 0, 0]]),
        ['Б'] = new(0.62f, [[0.56f, 1, 0, 1, 0, 0, 0.5f, 0.02f, 0.62f, 0.15f, 0.6f, 0.42f, 0.45f, 0.55f, 0, 0.55f]]),
        ['Д'] = new(0.84f, [[0, -0.14f, 0, 0.06f, 0.84f, 0.06f, 0.84f, -0.14f], [0.16f, 0.06f, 0.3f, 1, 0.68f, 1, 0.68f, 0.06f]]),
        ['И'] = new(0.68f, [[0, 1, 0, 0, 0.68f, 1, 0.68f, 0]]),
        ['Л'] = new(0.7f, [[0, 0, 0.14f, 0.12f, 0.24f, 1, 0.7f, 1, 0.7f, 0]]),
        ['П'] = new(0.66f, [[0, 0, 0, 1, 0.66f, 1, 0.66f, 0]]),
        ['У'] = new(0.7f, [[0, 1, 0.36f, 0.42f], [0.7f, 1, 0.24f, 0, 0.04f, 0.02f]]),
        ['Х'] = new(0.68f, [[0, 1, 0.68f, 0], [0.68f, 1, 0, 0]]),
        ['Ц'] = new(0.76f, [[0, 1, 0, 0.04f, 0.76f, 0.04f, 0.76f, -0.16f], [0.6f, 1, 0.6f, 0.04f]]),
        ['Ь'] = new(0.6f, [[0, 1, 0, 0, 0.48f, 0.02f, 0.6f, 0.15f, 0.58f, 0.4f, 0.44f, 0.52f, 0, 0.52f]]),
        ['Я'] = new(0.62f, [[0.62f, 0, 0.62f, 1, 0.1f, 0.98f, 0.02f, 0.75f, 0.12f, 0.5f, 0.62f, 0.45f], [0.34f, 0.45f, 0, 0]]),
    };

    static Lettering()
    {
        foreach (var (cyrillic, latin) in "АВМОРСТ".Zip("ABMOPCT")) Glyphs[cyrillic] = Glyphs[latin];
    }

    /// <summary>Other letters leave a gap.</summary>
    public static bool CanWrite(string word) => word.All(Glyphs.ContainsKey);

    /// <summary>Writes a word around a place whose sizes are half the height of a letter.</summary>
    /// <param name="grown">Metres of ink around the strokes.</param>
    public static void Write(this EffectCanvas canvas, string word, in FlatPlace place, EffectColor tone, float grown = 0)
    {
        word = canvas.Wording?.GetValueOrDefault(word) ?? word;
        var width = -LetterGap;
        foreach (var letter in word) width += WidthOf(letter) + LetterGap;
        var left = -width / 2;
        for (var i = 0; i < word.Length; i++)
        {
            var letterWidth = WidthOf(word[i]);
            var isEven = i % 2 == 0;
            var (sin, cos) = MathF.SinCos(isEven ? 0.09f : -0.07f);
            var own = place with
            {
                Centre = place.Point((left + letterWidth / 2) * 2, isEven ? 0.08f : -0.08f),
                Right = place.Right * cos + place.Up * sin,
                Up = place.Up * cos - place.Right * sin,
            };
            if (Glyphs.TryGetValue(word[i], out var glyph)) Draw(canvas, glyph, own, tone, grown);
            left += letterWidth + LetterGap;
        }
    }

    private static void Draw(EffectCanvas canvas, in Glyph glyph, in FlatPlace place, EffectColor tone, float grown)
    {
        foreach (var stroke in glyph.Strokes)
            for (var i = 0; i + 3 < stroke.Length; i += 2)
            {
                var from = PointOf(glyph, place, stroke[i], stroke[i + 1]);
                var to = PointOf(glyph, place, stroke[i + 2], stroke[i + 3]);
                var along = Vector3.Normalize(to - from);
                var half = HalfStroke * 2 * place.Height + grown;
                var across = Vector3.Cross(along, Vector3.Cross(place.Right, place.Up)) * half;
                along *= half * 0.8f;
                canvas.Quad(from - along - across, to + along - across, to + along + across, from - along + across, tone);
            }
    }

    private static Vector3 PointOf(in Glyph glyph, in FlatPlace place, float x, float y) =>
        place.Point((x - glyph.Width / 2) * 2, (y - 0.5f) * 2);
    private static float WidthOf(char letter) => Glyphs.TryGetValue(letter, out var glyph) ? glyph.Width : 0.3f;

    /// <summary>Strokes through points, written as pairs of x and y; a letter is one unit high.</summary>
    private readonly record struct Glyph(float Width, float[][] Strokes);
}
