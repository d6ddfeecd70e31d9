namespace Arena.Game.Skills.Search;

/// <summary>Judges units and bare places alike: both are points around a viewpoint.</summary>
public abstract class VolumeScanner : IVolumeScanner
{
    private readonly List<ScannedPoint> _points = [];
    private readonly List<int> _inside = [];
    private readonly List<IUnit> _units = [];
    private readonly List<Transform> _transforms = [];

    public IReadOnlyList<IUnit> GetTargets(IUnit searcher, IReadOnlyList<IUnit> candidates)
    {
        _points.Clear();
        for (var i = 0; i < candidates.Count; i++)
            _points.Add(new(candidates[i].Body.Position, candidates[i].Body.ColliderCenter));

        var body = searcher.Body;
        var eye = body.Position + Vector3.UnitY * (body.Height / 2);
        return Scan(new(body.Transform, eye, body.Position, GetForwardInput(searcher)), candidates, _units);
    }

    public IReadOnlyList<Transform> GetTargets(
        Transform origin, Vector3 originOffset, IReadOnlyList<Transform> targets, Vector3 forwardDirection)
    {
        _points.Clear();
        for (var i = 0; i < targets.Count; i++) _points.Add(new(targets[i].Position, targets[i].Position));

        var eye = origin.Position + originOffset;
        return Scan(new(origin, eye, eye, forwardDirection), targets, _transforms);
    }

    /// <summary>Adds the indexes of the points inside, the best first.</summary>
    protected abstract void Scan(in Viewpoint from, List<ScannedPoint> points, List<int> inside);

    protected virtual Vector3 GetForwardInput(IUnit searcher) => searcher.Body.Forward;

    private List<T> Scan<T>(in Viewpoint from, IReadOnlyList<T> candidates, List<T> into)
    {
        _inside.Clear();
        Scan(from, _points, _inside);
        into.Clear();
        foreach (var index in _inside) into.Add(candidates[index]);
        return into;
    }

    /// <param name="Place">Decides who is nearer.</param>
    /// <param name="Middle">Has to be inside.</param>
    protected readonly record struct ScannedPoint(Vector3 Place, Vector3 Middle);

    /// <param name="Body">Gives the volume its direction.</param>
    /// <param name="Eye">Where the volume begins.</param>
    /// <param name="Place">From where distances are ranked.</param>
    /// <param name="Forward">From which direction angles are ranked.</param>
    protected readonly record struct Viewpoint(Transform Body, Vector3 Eye, Vector3 Place, Vector3 Forward);
}
