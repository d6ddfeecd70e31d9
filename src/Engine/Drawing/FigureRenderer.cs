using Arena.Engine.Animation;
using Arena.Engine.Figures;

namespace Arena.Engine.Drawing;

/// <summary>
/// Shows a figure in the pose of the animator on its object or above. Without one it stands stiff where its object is, as
/// weapons do.
/// </summary>
public sealed class FigureRenderer : DrawnComponent
{
    public const string MainColor = "_MainColor";
    public const string Opacity = "_Opacity";

    private readonly Vector4[] _bones = new Vector4[BoneRows.Count];
    private readonly ShownPose _pose = new();
    private FigureSpec _figure = null!;
    private Skeleton _skeleton = null!;
    private Animator? _animator;
    private bool _isPosed;

    public FigureRenderer(FigureSpec figure) => Figure = figure;

    /// <summary>Another one takes its own weapon into the hand.</summary>
    public FigureSpec Figure
    {
        get => _figure;
        set
        {
            _figure = value;
            _skeleton = new(value.Proportions);
            Weapon = value.Weapon;
        }
    }

    /// <summary>What is in the right fist, if anything.</summary>
    public WeaponShape? Weapon { get; set; }

    /// <summary>Worn instead of the one that goes with the moves.</summary>
    public Expression? FixedFace { get; set; }

    public Expression Face => FixedFace ?? _animator?.Face ?? Expression.Calm;

    /// <summary>Shown instead of the one that fits its distance.</summary>
    public FigureDetail? FixedDetail { get; set; }

    /// <summary>A blinking figure is here all the same.</summary>
    public bool IsVisible { get; set; } = true;

    public bool HasShadow { get; set; } = true;

    /// <summary>Lies over the costume as strongly as its alpha says.</summary>
    public Color Flash { get; set; } = Color.Clear;

    /// <summary>Line round the whole figure, for a target.</summary>
    public Color? Outline { get; set; }

    /// <summary>The whole figure in one colour without light, thinned to printed dots by its alpha: what a dash leaves behind.</summary>
    public Color? Flat { get; set; }

    /// <summary>"_MainColor" tints the costume, "_Opacity" thins the figure to printed dots.</summary>
    public Material Material { get; } = new((MainColor, Vector4.One), (Opacity, Vector4.One));

    public LimbStretch? Stretch { get; set; }

    /// <summary>How much of it the main camera shows: less than 1 where it would hide the hero.</summary>
    public float Presence { get; internal set; } = 1;

    /// <summary>The figure is seen so far beside its place.</summary>
    public Vector3 Shift { get; set; }

    /// <summary>
    /// As long as it is set, the figure is seen in the pose and place of that moment, whatever it does. For a blow that lands.
    /// </summary>
    public bool IsHeld
    {
        get;
        set
        {
            if (value && !field) Follow();
            field = value;
        }
    }

    /// <summary>Three rows for each bone that take a point of the bind pose to the world, as the figure is seen now.</summary>
    public ReadOnlySpan<Vector4> Bones
    {
        get
        {
            Follow();
            return _bones;
        }
    }

    /// <summary>A joint in the world.</summary>
    public Vector3 Joint(Bone bone) => BoneRows.Apply(Bones, bone, _skeleton.Bind(bone));

    /// <summary>Where it is in the world: the middle of a body.</summary>
    public Vector3 Middle => _figure.Costume is null ? Transform.Position : Joint(Bone.Hips);

    /// <summary>For an object without an animator: stands still in a pose, such as another figure's of this moment.</summary>
    public void Hold(ReadOnlySpan<Vector4> bones)
    {
        _isPosed = true;
        bones.CopyTo(_bones);
        Stretch?.Apply(_skeleton, _bones);
        if (Shift != Vector3.Zero) BoneRows.Move(_bones, Shift);
    }

    protected override void OnCreated() => _animator = _figure.Costume is null ? null : Object.GetInParents<Animator>();

    private void Follow()
    {
        if (_animator is null)
        {
            if (!_isPosed) BoneRows.Fill(_bones, Transform.Matrix);
            return;
        }

        if (IsHeld) _pose.Hold(World.Clock.Frame);
        else _pose.Follow(_animator.BoneRows, _skeleton.Bind(Bone.Hips), World.Clock.Frame);
        Hold(_pose.Rows);
    }
}
