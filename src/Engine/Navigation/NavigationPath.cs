using System.Runtime.InteropServices;

namespace Arena.Engine.Navigation;

public enum PathStatus
{
    /// <summary>Start or goal is not on the ground.</summary>
    Invalid,

    /// <summary>Leads as near to the goal as one gets.</summary>
    Partial,

    Complete,
}

/// <summary>A way with its corners, start and end included. Keep it and have it filled again.</summary>
public sealed class NavigationPath
{
    private readonly List<Vector3> _corners = new(32);

    public PathStatus Status { get; internal set; }

    public ReadOnlySpan<Vector3> Corners => CollectionsMarshal.AsSpan(_corners);

    internal List<Vector3> Points => _corners;

    internal void Clear()
    {
        Status = PathStatus.Invalid;
        _corners.Clear();
    }
}
