namespace Arena.Game.Units.Animation;

/// <summary>What can be seen of the skin, and where its bones are.</summary>
public abstract partial class AbstractUnitAnimator
{
    private readonly List<FigureRenderer> _activeRenderers = [];
    private readonly List<FigureRenderer> _selectedSkins = [];
    private FigureRenderer? _selectedSkin;
    private AnimatorController? _replaced;
    private AnimatorController? _replacing;

    /// <summary>Children of which one at a time can be seen.</summary>
    public IReadOnlyList<Transform> SkinVariants { get; init; } = [];

    public IReadOnlyList<AvatarElementContainer> ElementContainers { get; init; } = [];
    public IdleAnimationsPreset? IdleAnimationsList { get; init; }

    /// <summary>Marks the unit as the target.</summary>
    public Color OutlineColor { get; init; } = Color.White;

    public FigureRenderer? SelectedSkin => _selectedSkin ??= Object.GetInChildren<FigureRenderer>();

    public IReadOnlyList<FigureRenderer> SelectedSkins
    {
        get
        {
            _selectedSkins.Clear();
            Object.GetAll(_selectedSkins);
            return _selectedSkins;
        }
    }

    public IReadOnlyList<FigureRenderer> ActiveRenderers => _activeRenderers;

    public Transform GetBone(Bone bone) => Animator.Bone(bone).Transform;
    public Transform? GetBone(string customBone) => Animator.Bone(customBone)?.Transform;

    public void SelectSkin(int index)
    {
        for (var i = 0; i < SkinVariants.Count; i++) SkinVariants[i].Object.SetActive(i == index);
        if (index >= 0 && index < SkinVariants.Count)
            _selectedSkin = SkinVariants[index].Object.GetInChildren<FigureRenderer>(includeInactive: true);
    }

    public void SetElementState(AvatarMeshElement element, bool isShown)
    {
        foreach (var container in ElementContainers)
            if (container.Type == element)
                container.Element.Object.SetActive(isShown);
    }

    public AvatarElementContainer? GetElementContainer(AvatarMeshElement element)
    {
        // Webs fade out frame by frame: going through the interface would leave garbage in each.
        for (var i = 0; i < ElementContainers.Count; i++)
            if (ElementContainers[i].Type == element)
                return ElementContainers[i];
        return null;
    }

    public void SetOutline(bool isEnabled)
    {
        if (SelectedSkin is { } skin) skin.Outline = isEnabled ? OutlineColor : null;
    }

    /// <summary>An index that the idle list lacks selects its first clip.</summary>
    public void SetIdleClip(int newIdle)
    {
        if (IdleAnimationsList?.Idles is { Count: > 0 } idles) SetClip((idles.Find(idle => idle.Index == newIdle) ?? idles[0]).Clip);
    }

    /// <summary>Plays this clip wherever the controller would play the first clip of the idle list.</summary>
    public void SetClip(Clip clip)
    {
        if (IdleAnimationsList?.Idles is not { Count: > 0 } idles) return;
        var (name, current) = (idles[0].Clip.Name, Animator.Controller);
        if (current.Clip(name).Name == clip.Name) return;

        // A weapon may have brought another controller since the last clip.
        if (current != _replacing) _replaced = current;
        _replacing = _replaced!.Replacing(name, clip);
        AnimatorUtility.SwitchAnimatorController(Animator, _replacing);
    }

    private FigureRenderer? FindSkin(string name)
    {
        foreach (var skin in SelectedSkins)
            if (skin.Object.Name == name)
                return skin;
        return null;
    }

    /// <summary>Children are switched on after their parent: only their own switches count yet.</summary>
    private void RememberRenderers()
    {
        _activeRenderers.Clear();
        Object.GetAll(_activeRenderers, includeInactive: true);
        _activeRenderers.RemoveAll(renderer => IsSwitchedOff(renderer.Object));
    }

    private bool IsSwitchedOff(SceneObject part) => part != Object && (!part.IsSelfActive || IsSwitchedOff(part.Parent!));
}
