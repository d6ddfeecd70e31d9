namespace Arena.Content.Units;

/// <summary>
/// Lets an enemy grow out of printed dots on his way in. Most ways in are open to the eye: he would be there from one frame to the next, in
/// some places up to his waist in the steps of a stair.
/// </summary>
internal sealed class Emergence : UnitComponent, ILateUpdate
{
    /// <summary>Metres outside the border.</summary>
    private const float Gone = 2.2f, There = 0.6f;

    private readonly List<FigureRenderer> _figures = [];
    private float _gone;
    private float _shown = 1;

    private float Outside => MathF.Max(MathF.Abs(Transform.Position.X), MathF.Abs(Transform.Position.Z)) - ArenaScenery.HalfWidth;

    public void LateUpdate(float deltaTime) => Show();

    protected override void OnEnabled()
    {
        // In a crowd he starts farther in.
        _gone = MathF.Min(Gone, Outside);
        Show();
    }

    private void Show()
    {
        var shown = _gone > There ? Math.Clamp((_gone - Outside) / (_gone - There), 0, 1) : 1;
        if (shown == 1 && _shown == 1) return;
        _shown = shown;
        _figures.Clear();
        Object.GetAll(_figures);
        foreach (var figure in _figures) figure.Material.Set(FigureRenderer.Opacity, shown);
    }
}
