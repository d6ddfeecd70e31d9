/*
 * Helps to place mesh volumes: builds one, and maps a search direction to an axis of a body.
 */
namespace Arena.Game.Skills.Search;

public static class MeshScanVolumeExtensions
{
    public static SearchVolume GetSearchVolumeMesh(this MeshScanVolumeConfig config) => new(config);

    /// <summary>
    /// Pass one flag at a time: a combination falls through to forward.
    /// </summary>
    public static Vector3 DetDirection(this Transform body, SearchDirection direction) => direction switch
    {
        SearchDirection.Backward => -body.Forward,
        SearchDirection.Left => -body.Right,
        SearchDirection.Right => body.Right,
        _ => body.Forward,
    };
}
