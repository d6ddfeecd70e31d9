using System.Numerics;
using Arena.Engine.Maths;
using Arena.Engine.Scenes;

namespace Arena.Engine.Effects;

/// <summary>
/// A wall or shield of cells. At rest it is dots; a blow lights it in a running ring.
/// Its object stands in the middle of its foot and looks to the outside.
/// </summary>
public sealed class CellShield : DrawnEffect, ILateUpdate
{
    private const float Cell = 0.21f;
    private const float Column = Cell * 1.74f;
    private const float Row = Cell * 1.5f;
    private const float RippleSpeed = 7;
    private const float RippleTime = 0.5f;

    private static readonly Tone Ink = Tone.FromHex(0x10283A);

    private float _age;
    private float _sinceBlow = float.MaxValue;
    private Vector3 _blow;

    public float Width { get; set; } = 4;
    public float Height { get; set; } = 2.3f;

    /// <summary>Degrees by which its ends are bent back; 0 is a straight wall.</summary>
    public float Bend { get; set; }

    public Color Color { get; set; } = Color.FromHex(0x38D6E0);
    public Color Bright { get; set; } = Color.FromHex(0xD8FFFA);

    public override Vector3 Middle => Transform.Position + new Vector3(0, Height / 2, 0);

    public void Strike(Vector3 point) => (_blow, _sinceBlow) = (point, 0);

    public void LateUpdate(float deltaTime)
    {
        _age += deltaTime;
        _sinceBlow += deltaTime;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        (_age, _sinceBlow) = (0, float.MaxValue);
    }

    protected internal override void Draw(EffectCanvas canvas)
    {
        int rows = (int)(Height / Row), columns = (int)(Width / Column);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                DrawCell(canvas, row, column, columns);
        DrawRail(canvas, 0.06f);
        DrawRail(canvas, (Height + 0.12f) * MathF.Min(1, _age / 0.25f));
    }

    private void DrawCell(EffectCanvas canvas, int row, int column, int columns)
    {
        // Cells pop up from the middle of the foot outwards.
        var rise = Math.Clamp((_age - row * 0.035f - MathF.Abs(column - columns * 0.5f) * 0.012f) / 0.12f, 0, 1);
        var along = (column + 0.5f + (row & 1) * 0.5f) * Column - Width / 2;
        if (rise <= 0 || along > Width / 2) return;

        var (point, across) = At(along, 0.16f + Cell + row * Row);
        var place = new FlatPlace(point, Vector3.UnitY, across, Cell * 0.9f * rise, Cell * 0.9f * rise);
        if (rise < 1 || IsLit(point))
        {
            canvas.Fill(Shapes.Hexagon, place, Tone.From(Color));
            canvas.Fill(Shapes.Hexagon, place, Tone.From(Bright), 0.72f);
            return;
        }

        canvas.Fill(Shapes.Hexagon, place, Tone.From(Color), hole: 0.86f);
        canvas.Fill(Shapes.Hexagon, place, Tone.From(Color).Thinned(0.26f), 0.8f);
    }

    private bool IsLit(Vector3 point)
    {
        if (_sinceBlow > RippleTime) return false;
        var distance = Vector3.Distance(point, _blow);
        return MathF.Abs(distance - _sinceBlow * RippleSpeed) < 0.34f || _sinceBlow < 0.09f && distance < 0.5f;
    }

    private void DrawRail(EffectCanvas canvas, float height)
    {
        var pieces = Bend == 0 ? 1 : Math.Max(6, (int)(Width * 3));
        var edge = canvas.InkAt(Transform.Position);
        DrawRail(canvas, height, 0.045f + edge, pieces, Ink);
        DrawRail(canvas, height, 0.045f, pieces, Tone.From(Color));
        DrawRail(canvas, height, 0.016f, pieces, Tone.From(Bright));
    }

    private void DrawRail(EffectCanvas canvas, float height, float half, int pieces, Tone tone)
    {
        var (from, _) = At(-Width / 2, height);
        var up = new Vector3(0, half, 0);
        for (var i = 1; i <= pieces; i++)
        {
            var (to, _) = At(Width * (i / (float)pieces - 0.5f), height);
            canvas.Quad(from - up, to - up, to + up, from + up, tone);
            from = to;
        }
    }

    /// <summary>A point of the wall, and the direction in which it runs on there.</summary>
    private (Vector3 Point, Vector3 Across) At(float along, float height)
    {
        if (Bend == 0) return (Transform.ToWorldPoint(new(along, height, 0)), Transform.Right);
        var radius = Width / (Bend * Angles.ToRadians);
        var (sin, cos) = MathF.SinCos(along / radius);
        return (Transform.ToWorldPoint(new(sin * radius, height, (cos - 1) * radius)), Transform.ToWorldDirection(new(cos, 0, -sin)));
    }
}
