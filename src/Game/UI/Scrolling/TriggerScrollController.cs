using Arena.Engine.Interface.Pointer;

namespace Arena.Game.UI.Scrolling;

/// <summary>
/// A row or column of elements that is dragged. Let go, it slides on, or glides until the element nearest to the middle lies there.
/// That one is selected.
/// </summary>
public class TriggerScrollController : AbstractScroll, IFixedUpdate
{
    private readonly ScrollElements _elements = new();
    private Container _container = null!;
    private Vector2 _oldPos;
    private bool _drag;

    /// <summary>Raised when the selection changes.</summary>
    public event Action? SetSelectedEvents;

    public AligmentType Aligment { get; set; } = AligmentType.Vertical;

    /// <summary>Its place is the middle that elements are measured against.</summary>
    public Rectangle Scroll { get; set; } = null!;

    /// <summary>Holds the elements, and moves.</summary>
    public Rectangle ScrollContainer { get; set; } = null!;

    public Template ScrollElement { get; set; } = null!;

    /// <summary>Units in a second; with <see cref="Lerp"/>, the share of the way.</summary>
    public float ScrollSpeed { get; set; }

    public float SwipeSpeed { get; set; } = 60;
    public float MinDistanceForMoveToElement { get; set; } = 5;
    public bool Lerp { get; set; }

    public bool Inertia { get; set; }

    /// <summary>Speed that is lost in each step.</summary>
    public float InertiaFactor { get; set; }

    public float InertiaLimit { get; set; }

    /// <summary>Inertia ends at this distance from the nearest element, as a share of the spacing.</summary>
    public float BorderStopper { get; set; } = 0.5f;

    /// <summary>From one element to the next.</summary>
    public float ElementDistance { get; set; }

    /// <summary>Comes to rest at every element, not only at the first and the last one.</summary>
    public bool EnableCenterSelected { get; set; }

    public bool Active { get; set; } = true;
    public ScrollState State { get; private set; }
    public float Speed { get; private set; }
    public IReadOnlyList<IElement> Elements => _elements.All;
    public int CountElements => Elements.Count;

    /// <summary>Of the element that is nearest to the middle.</summary>
    public float MinDistance => CountElements > 0 ? _elements.SmallestDistance : 0;

    public IElement? SelectedElement => _elements.Selected;

    public int SelectedElementId
    {
        get => _elements.SelectedId;
        set
        {
            if (_elements.Select(value)) SetSelectedEvents?.Invoke();
        }
    }

    public bool Drag
    {
        get => _drag;
        set
        {
            _drag = value;
            SetState(value ? ScrollState.Move : ScrollState.Default);
        }
    }

    private int Axis => Aligment == AligmentType.Horizontal ? 0 : 1;

    public void Construct(Container container) => _container = container;

    public override void CheckComponents()
    {
        CheckImage();
        CheckEventTrigger();
    }

    public override void InitScrollContainer<T>(IReadOnlyList<T> items)
    {
        Reset();
        foreach (var item in items)
        {
            var element = _container.Build<IElement>(ScrollElement, ScrollContainer.Object);
            element.Init(item);
            element.Object.SetActive(true);
            _elements.Add(element);
        }

        for (var i = 0; i < Elements.Count; i++)
            Elements[i].Object.Rectangle().AnchoredPosition = Axis == 0 ? new(-PositionOf(i), 0) : new(0, -PositionOf(i));

        Active = true;
    }

    /// <summary>Removes all elements and stops.</summary>
    public void Reset()
    {
        Active = false;
        Drag = false;
        Speed = 0;
        _elements.Clear();
    }

    public virtual void SetState(ScrollState state) => State = state;

    /// <summary>Jumps there. An element that does not exist means the first one.</summary>
    public virtual void SetIndexAndPosition(int index)
    {
        if (index < 0 || index >= Elements.Count) index = 0;
        SelectedElementId = index;
        UpdatePosition(PositionOf(index));
        SetState(ScrollState.Default);
    }

    /// <summary>Where the row has to lie for an element to be in the middle. A column lies the other way round.</summary>
    public virtual float GetIndexPosition(int index) => -ElementDistance * (index - (Elements.Count - 1) / 2f);

    public void FixedUpdate(float deltaTime)
    {
        if (!Active || Elements.Count == 0) return;
        ClaculateDistance();
        switch (State)
        {
            case ScrollState.Move:
                MoveState();
                break;
            case ScrollState.Default:
                DefaultState();
                break;
            case ScrollState.MoveToNext:
                MoveToNext();
                break;
            case ScrollState.MoveToConcrete:
                MoveToConcrete();
                break;
        }

        _elements.TellDistances(ElementDistance);
    }

    public virtual void BeginDrag()
    {
        if (!Active) return;
        Drag = true;
        _oldPos = World.Input.PointerPosition;
    }

    public virtual void StartDrag()
    {
        if (!Active) return;
        var pointer = World.Input.PointerPosition;
        var way = (pointer - _oldPos) / (Object.GetInParents<InterfaceCanvas>()?.Scale ?? 1);
        _oldPos = pointer;
        var move = (Axis == 0 ? way.X : -way.Y) * World.Clock.DeltaTime * SwipeSpeed;
        if (Inertia) Speed = Math.Clamp(move, -InertiaLimit, InertiaLimit);
        MoveScrollContainer(move);
    }

    public virtual void EndDrag()
    {
        if (Active) Drag = false;
    }

    public void OnDrag() => StartDrag();
    public void TouchDown() => BeginDrag();
    public void TouchUp() => EndDrag();

    public void UpdateStates()
    {
        foreach (var element in Elements) element.UpdateState();
    }

    protected override void OnCreated() => CheckComponents();

    /// <summary>The pointer only finds what has a graphic.</summary>
    protected virtual void CheckImage()
    {
        if (Scroll.Object.Get<Image>() is null) Scroll.Object.Add(new Image { Color = Color.Clear });
    }

    protected virtual void CheckEventTrigger()
    {
        var trigger = Scroll.Object.Get<PointerTrigger>() ?? Scroll.Object.Add<PointerTrigger>();
        trigger.Add(PointerMoment.Down, _ => TouchDown());
        trigger.Add(PointerMoment.Drag, _ => OnDrag());
        trigger.Add(PointerMoment.Up, _ => TouchUp());
    }

    protected virtual void ClaculateDistance() => _elements.Measure(Scroll.Transform, Axis);

    protected virtual int GetSelectedIndex() => _elements.Nearest;

    protected virtual void MoveState() => UpdateSelectedElement();

    protected virtual void DefaultState()
    {
        UpdateSelectedElement();
        if (Speed != 0) Slide();
        else if (EnableCenterSelected || SelectedElementId == 0 || SelectedElementId == Elements.Count - 1)
            LerpToElement(SelectedElementId);
    }

    protected virtual void UpdateSelectedElement() => SelectedElementId = GetSelectedIndex();

    protected virtual void LerpToElement(int index)
    {
        var (current, target) = (ScrollContainer.AnchoredPosition[Axis], PositionOf(index));
        var step = World.Clock.DeltaTime * ScrollSpeed;
        if (Lerp) UpdatePosition(current + (target - current) * Math.Clamp(step, 0, 1));
        else UpdatePosition(MathUtilities.MoveTowards(current, target, step));
    }

    protected virtual void MoveToNext()
    {
        LerpToElement(SelectedElementId);
        if (_elements.SmallestDistance == 0) SetState(ScrollState.Default);
    }

    protected virtual void MoveToConcrete()
    {
        LerpToElement(SelectedElementId);
        if (_elements.DistanceOf(SelectedElementId) <= MinDistanceForMoveToElement) SetState(ScrollState.Default);
    }

    private void Slide()
    {
        Speed = _elements.SmallestDistance < ElementDistance * BorderStopper ? MathUtilities.MoveTowards(Speed, 0, InertiaFactor) : 0;
        MoveScrollContainer(Speed);
    }

    /// <summary>Beyond the last element the list moves less and less.</summary>
    protected virtual void MoveScrollContainer(float delta)
    {
        var distance = _elements.SmallestDistance;
        if (distance > ElementDistance / 2) delta *= MathF.Max(1 - distance / ElementDistance, 0);
        UpdatePosition(ScrollContainer.AnchoredPosition[Axis] + delta);
    }

    private float PositionOf(int index) => Axis == 0 ? GetIndexPosition(index) : -GetIndexPosition(index);

    protected virtual void UpdatePosition(float newAxisValue)
    {
        var place = ScrollContainer.AnchoredPosition;
        place[Axis] = newAxisValue;
        ScrollContainer.AnchoredPosition = place;
    }
}
