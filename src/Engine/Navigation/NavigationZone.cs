namespace Arena.Engine.Navigation;

/// <summary>
/// Ground with rules of its own, known from the moment when the ground is built. On an object with a solid collider it makes
/// a gate of that: the collider no longer cuts the ground, the zone says who may pass. Elsewhere it covers a box.
/// </summary>
public sealed class NavigationZone : Component
{
    private NavigationArea _area = NavigationArea.Walkable;
    private bool _isOpen = true;
    private NavigationArea[]? _areaOfZone;
    private int _number;

    /// <summary>What its ground counts as.</summary>
    public NavigationArea Area
    {
        get => _area;
        set
        {
            _area = value;
            Tell();
        }
    }

    /// <summary>While closed nobody finds a way through. Paths see a change at once. Switched off, a zone is open.</summary>
    public bool IsOpen
    {
        get => _isOpen;
        set
        {
            _isOpen = value;
            Tell();
        }
    }

    /// <summary>Of the box around the object, along the object's axes.</summary>
    public Vector3 Size { get; set; }

    /// <summary>The ground was built, and reads what may be walked here from this place of a table.</summary>
    internal void Bind(NavigationArea[] areaOfZone, int number)
    {
        _areaOfZone = areaOfZone;
        _number = number;
        Tell();
    }

    internal bool Covers(Vector3 point)
    {
        var place = Vector3.Abs(Transform.ToLocalPoint(point)) * 2;
        return place.X <= Size.X && place.Y <= Size.Y && place.Z <= Size.Z;
    }

    protected override void OnEnabled()
    {
        World.Navigation.Add(this);
        Tell();
    }

    protected override void OnDisabled()
    {
        World.Navigation.Remove(this);
        Tell();
    }

    private void Tell()
    {
        if (_areaOfZone is not null) _areaOfZone[_number] = _isOpen || !IsRunning ? _area : NavigationArea.None;
    }
}
