namespace Arena.Engine.Effects;

/// <summary>
/// The way of a fist, a foot or a thrown body: strokes of a dry brush behind its object.
/// Put it on a child of the bone, where the knuckles are.
/// </summary>
public sealed class Ribbon : DrawnEffect, ILateUpdate
{
    private const int MostPoints = 16;
    private const int Fineness = 2;

    private readonly Vector3[] _way = new Vector3[MostPoints];
    private readonly float[] _ages = new float[MostPoints];
    private readonly Vector3[] _curve = new Vector3[MostPoints * Fineness];
    private readonly float[] _shares = new float[MostPoints * Fineness];
    private readonly float[] _widths = new float[MostPoints * Fineness];
    private int _count;

    public RibbonLook Look { get; set; } = new();

    /// <summary>Switch it on while the limb is dangerous; what it has drawn then fades by itself.</summary>
    public bool IsMoving { get; set; } = true;

    public override Vector3 Middle => _count > 0 ? _way[0] : Transform.Position;

    public void Clear() => _count = 0;

    public void LateUpdate(float deltaTime)
    {
        // It may not hang in the air while a blow stops the world.
        var passed = EffectPace.Lively.Pass(World.Clock);
        for (var i = 0; i < _count; i++) _ages[i] += passed;
        while (_count > 0 && _ages[_count - 1] > Look.Memory) _count--;
        if (IsMoving) AddPoint(Transform.Position);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Clear();
    }

    protected internal override void Draw(EffectCanvas canvas)
    {
        if (_count < 2) return;
        var count = Curve();
        var ink = canvas.InkAt(_way[0]) * 0.55f;
        foreach (var streak in RibbonLook.Streaks) Draw(canvas, streak, count, Look.Ink, ink);
        foreach (var streak in RibbonLook.Streaks) Draw(canvas, streak, count, streak.IsOuter ? Look.Outer : Look.Inner, 0);
    }

    private void Draw(EffectCanvas canvas, in Streak streak, int count, EffectColor tone, float ink)
    {
        var length = 0;
        while (length < count && _shares[length] < streak.End)
        {
            var tail = MathF.Pow(1 - _shares[length] / streak.End, 0.6f);
            _widths[length] = Look.Width * streak.Thickness * MathF.Min(1, 0.3f + _shares[length] * 6) * tail;
            length++;
        }

        if (length < count) _widths[length++] = 0;
        canvas.Band(_curve.AsSpan(0, length), _widths.AsSpan(0, length), tone, ink, streak.Side * Look.Width);
    }

    private void AddPoint(Vector3 point)
    {
        if (_count > 0 && Vector3.DistanceSquared(_way[0], point) < 1e-4f) return;
        var kept = Math.Min(_count, MostPoints - 1);
        Array.Copy(_way, 0, _way, 1, kept);
        Array.Copy(_ages, 0, _ages, 1, kept);
        (_way[0], _ages[0], _count) = (point, 0, kept + 1);
    }

    /// <summary>A round way through the few points that were taken, and how far each is along its life.</summary>
    private int Curve()
    {
        var count = 0;
        for (var i = 0; i < _count - 1; i++)
            for (var step = 0; step < Fineness; step++, count++)
            {
                var share = step / (float)Fineness;
                _curve[count] = Splines.Between(_way[Math.Max(i - 1, 0)], _way[i], _way[i + 1], _way[Math.Min(i + 2, _count - 1)], share);
                var age = float.Lerp(_ages[i], _ages[i + 1], share) / Look.Memory;
                _shares[count] = MathF.Max(age, (i + share) / (_count - 1));
            }

        _curve[count] = _way[_count - 1];
        _shares[count] = 1;
        return count + 1;
    }
}
