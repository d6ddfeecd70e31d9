using Arena.Engine.Drawing;

namespace Arena.Engine.Navigation;

/// <summary>Where units can go in the running scene. Without a <see cref="NavigationGround"/> nowhere.</summary>
public sealed class NavigationWorld
{
    private readonly World _world;
    private readonly List<NavigationZone> _zones = [];
    private NavigationGround? _ground;
    private NavigationMesh? _mesh;

    internal NavigationWorld(World world) => _world = world;

    /// <summary>Built on the first question, when everything that stands in the scene stands there.</summary>
    internal NavigationMesh? Mesh => _mesh ??= _ground is null ? null : Build(_ground);

    /// <summary>Fills a path from one place to another over the areas that the walker may use.</summary>
    public void FindPath(Vector3 from, Vector3 to, NavigationArea areas, NavigationPath path)
    {
        if (Mesh is { } mesh) mesh.FindPath(from, to, areas, path);
        else path.Clear();
    }

    /// <summary>The nearest place where a unit can stand.</summary>
    public bool Nearest(Vector3 point, float distance, NavigationArea areas, out Vector3 nearest)
    {
        nearest = point;
        return Mesh?.Nearest(point, distance, areas, out nearest) ?? false;
    }

    internal void Draw()
    {
        var lines = _world.Drawing.DebugLines;
        if (lines.Shows(DebugViews.Ground) && Mesh is { } mesh) NavigationView.Draw(mesh, lines);
    }

    internal void Enter(NavigationGround ground)
    {
        _ground = ground;
        _mesh = null;
    }

    internal void Leave(NavigationGround ground)
    {
        if (_ground != ground) return;
        _ground = null;
        _mesh = null;
    }

    internal void Add(NavigationZone zone) => _zones.Add(zone);

    internal void Remove(NavigationZone zone) => _zones.Remove(zone);

    private NavigationMesh Build(NavigationGround ground)
    {
        var areaOfZone = new NavigationArea[_zones.Count + 1];
        areaOfZone[0] = NavigationArea.Walkable;
        for (var i = 0; i < _zones.Count; i++) _zones[i].Bind(areaOfZone, i + 1);
        var half = ground.Size / 2;
        var middle = ground.Transform.Position;
        return new(GroundBuilder.Build(_world.Physics, middle - half, middle + half, _zones, areaOfZone));
    }
}
