using Arena.Engine.Cameras;

namespace Arena.Engine.Drawing;

/// <summary>What a renderer reads to draw the world. Nothing in it needs a window.</summary>
public sealed class DrawingWorld
{
    private readonly Dictionary<Type, List<DrawnComponent>> _drawn = [];
    private readonly List<Camera> _cameras = [];
    private readonly List<VirtualCamera> _virtualCameras = [];

    public Atmosphere Atmosphere { get; set; } = new();

    public DebugLines DebugLines { get; } = new();

    /// <summary>What effects write in place of their own words.</summary>
    public IReadOnlyDictionary<string, string> Wording { get; set; } = new Dictionary<string, string>();

    /// <summary>
    /// Whether figures throw their outline on the floor. Otherwise they have round shadows only, which cost next to nothing.
    /// </summary>
    public bool HasCastShadows { get; set; } = true;

    /// <summary>Size of the picture in pixels. The window writes it.</summary>
    public Vector2 PictureSize { get; set; } = new(1280, 720);

    /// <summary>The camera that draws into the window: the one switched on last.</summary>
    public Camera? MainCamera => _cameras.FindLast(static camera => camera.Target is null);

    public IReadOnlyList<Camera> Cameras => _cameras;

    /// <summary>The view that the main camera takes: the one switched on last.</summary>
    public VirtualCamera? LiveCamera => _virtualCameras.Count > 0 ? _virtualCameras[^1] : null;

    /// <summary>All running components that are drawn as this type, in the order of activation.</summary>
    public IReadOnlyList<DrawnComponent> Of<T>() where T : DrawnComponent => ListOf(typeof(T));

    internal void Add(DrawnComponent component) => ListOf(component.DrawnAs).Add(component);
    internal void Remove(DrawnComponent component) => ListOf(component.DrawnAs).Remove(component);
    internal void Add(Camera camera) => _cameras.Add(camera);
    internal void Remove(Camera camera) => _cameras.Remove(camera);
    internal void Add(VirtualCamera camera) => _virtualCameras.Add(camera);
    internal void Remove(VirtualCamera camera) => _virtualCameras.Remove(camera);

    private List<DrawnComponent> ListOf(Type type)
    {
        if (!_drawn.TryGetValue(type, out var list)) _drawn[type] = list = [];
        return list;
    }
}
