namespace Arena.Game.UI.Scrolling;

/// <summary>The elements of a list, how far each is from the middle, and which one is selected.</summary>
internal sealed class ScrollElements
{
    private readonly List<IElement> _elements = [];
    private readonly List<float> _distances = [];

    public IReadOnlyList<IElement> All => _elements;
    public int SelectedId { get; private set; } = int.MinValue;
    public IElement? Selected => SelectedId >= 0 && SelectedId < _elements.Count ? _elements[SelectedId] : null;

    /// <summary>Of the nearest element.</summary>
    public float SmallestDistance => _distances[Nearest];

    /// <summary>Of two that are equally near, the first.</summary>
    public int Nearest
    {
        get
        {
            var nearest = 0;
            for (var i = 1; i < _distances.Count; i++)
                if (_distances[i] < _distances[nearest])
                    nearest = i;
            return nearest;
        }
    }

    public void Add(IElement element)
    {
        _elements.Add(element);
        _distances.Add(0);
    }

    public void Clear()
    {
        foreach (var element in _elements) element.Object.Destroy();
        _elements.Clear();
        _distances.Clear();
        SelectedId = int.MinValue;
    }

    public void Measure(Transform middle, int axis)
    {
        for (var i = 0; i < _elements.Count; i++) _distances[i] = MathF.Abs(middle.Position[axis] - _elements[i].Transform.Position[axis]);
    }

    public float DistanceOf(int index) => _distances[index];

    /// <summary>Returns whether another one was selected before.</summary>
    public bool Select(int index)
    {
        if (index == SelectedId) return false;
        Selected?.UnSelect();
        SelectedId = index;
        _elements[index].Select();
        return true;
    }

    /// <param name="unit">Distance between two neighbours.</param>
    public void TellDistances(float unit)
    {
        for (var i = 0; i < _elements.Count; i++) _elements[i].UpdateDistanceToCenter(_distances[i] / unit);
    }
}
