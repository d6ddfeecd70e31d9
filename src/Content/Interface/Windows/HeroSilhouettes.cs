using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Interface.Windows;

/// <summary>The busts of the splash as dark shapes with bright eyes, drawn on a grid of 100 where their photos will be.</summary>
internal static class HeroSilhouettes
{
    private const float Grid = 100;

    private static readonly Shape Shoulders = Outline(3, 42, 76, 58, 76, 59, 86, 80, 92, 86, 104, 14, 104, 20, 92, 41, 86);
    private static readonly Shape Head = Outline(6, 35, 44, 42, 35, 58, 35, 65, 44, 65, 66, 59, 81, 47, 82, 37, 70);

    private static readonly Dictionary<FigureSpec, Shape> Crowns = new(ReferenceEqualityComparer.Instance)
    {
        [LynxCostume.Figure] = Outline(0.5f, 36, 68, 25, 62, 31, 56, 21, 46, 30, 42, 26, 24, 38, 28, 45, 11, 53, 25, 66, 14, 66, 26, 77, 21,
            74, 38, 65, 50),
        [JesterCostume.Figure] = Outline(2, 35, 50, 33, 37, 22, 30, 12, 40, 14, 20, 32, 15, 50, 29, 66, 15, 85, 19, 89, 39, 78, 29, 67, 37,
            65, 50),
        [VanguardCostume.Figure] = Outline(3, 33, 76, 33, 42, 24, 40, 19, 27, 31, 12, 50, 7, 69, 12, 81, 27, 76, 40, 67, 42, 67, 76),
        [TitanCostume.Figure] = Outline(5, 37, 66, 63, 66, 66, 78, 90, 82, 100, 106, 0, 106, 10, 82, 34, 78),
    };

    public static Sprite Of(FigureSpec hero) => new($"silhouette {hero.Name}", new(Grid), (painter, size) =>
        painter.Placed(FramingOf(hero) * Matrix3x2.CreateScale(size.X / Grid), () =>
        {
            Shape[] parts = Crowns.TryGetValue(hero, out var crown) ? [Shoulders, Head, crown] : [Shoulders, Head];
            foreach (var part in parts) painter.Stroke(part, Inks.Paper, 2.4f);
            foreach (var part in parts) painter.Fill(part, Inks.Night);
            painter.Fill(Outline(0.6f, 41, 52, 51, 56, 49, 59, 43, 58), Color.White);
            painter.Fill(Outline(0.6f, 63, 52, 55, 56, 56.5f, 59, 62, 58), Color.White);
        }));

    /// <summary>Titan is photographed from closer by.</summary>
    private static Matrix3x2 FramingOf(FigureSpec hero) => ReferenceEquals(hero, TitanCostume.Figure)
        ? Matrix3x2.CreateTranslation(0, -14) * Matrix3x2.CreateScale(1.33f, new Vector2(Grid / 2))
        : Matrix3x2.Identity;
}
