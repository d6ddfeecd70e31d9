/*
 * Poses a figure from a clip at a time that can be set from outside. Animate moves Time on and
 * calls Solve, which samples the clip, solves the rig, hands the bone rows to the renderer and
 * last moves the followers. Play changes the clip and solves at once. Setting Time, Shift or the
 * transform by hand shows only after the next Solve.
 */
namespace Arena.Gallery;

/// <summary>A figure whose moves are stopped, slowed and set by hand, frame by frame.</summary>
internal sealed class PosedFigure(Casting casting, FigureRenderer renderer) : Component, IAnimate
{
    private readonly Pose _pose = new();
    private readonly Rig _rig = new(new(renderer.Figure.Proportions));
    /// <summary>
    /// Indexed by bone; an entry stays null until Follow is first asked for that bone.
    /// </summary>
    private readonly SceneObject?[] _followers = new SceneObject?[Skeleton.BoneCount];
    private Clip _clip = casting.MovesOf(renderer.Figure).Get("light idle");

    public FigureRenderer Renderer => renderer;
    public Clip Clip => _clip;

    public float Time { get; set; }
    public float Speed { get; set; } = 1;

    /// <summary>Added to its place for this frame.</summary>
    public Vector3 Shift { get; set; }

    public void Play(string move, float time = 0)
    {
        _clip = casting.MovesOf(renderer.Figure).Get(move);
        Time = time;
        // No time passes in this solve; it puts the renderer and the followers into the new move
        // before the next frame, so Fist or Foot can be read straight away.
        Solve(0);
    }

    /// <summary>Seconds from the start of a move to its blow.</summary>
    public float ContactOf(string move) => casting.MovesOf(renderer.Figure).Get(move).Events[0].Time;

    public Vector3 Fist(bool isLeft = false) => Follow(isLeft ? Bone.LeftHand : Bone.RightHand).Transform.Position;
    public Vector3 Foot(bool isLeft = false) => Follow(isLeft ? Bone.LeftFoot : Bone.RightFoot).Transform.Position;
    /// <summary>
    /// The 8 cm are added in world space and stay upright when the head tips.
    /// </summary>
    public Vector3 Head => renderer.Joint(Bone.Head) + new Vector3(0, 0.08f, 0);
    public Vector3 Chest => renderer.Joint(Bone.UpperChest);

    /// <summary>An object at the knuckles or the sole, to hang effects on.</summary>
    public SceneObject Follow(Bone bone)
    {
        ref var follower = ref _followers[(int)bone];
        if (follower is null)
        {
            follower = new(Object, bone.ToString());
            Place(bone, follower);
        }

        return follower;
    }

    public void Animate(float deltaTime)
    {
        // Speed scales the step: 0.5 plays at half speed, 0 holds the pose. Time is not stopped at
        // the clip's end here.
        Time += deltaTime * Speed;
        Solve(deltaTime * Speed);
    }

    public void Solve(float seconds)
    {
        // As written, from where the clip began: nobody else moves this body.
        if (_clip.IsCarried) _clip.Sample(Time, _pose);
        else _clip.Track.Sample(Time, _pose);
        // Scale comes first, then rotation, then the move to its place, so Shift is neither scaled
        // nor turned.
        var place = Matrix4x4.CreateScale(renderer.Figure.Proportions.Scale)
            * Matrix4x4.CreateFromQuaternion(Transform.Rotation) * Matrix4x4.CreateTranslation(Transform.Position + Shift);
        _rig.Solve(_pose, place, new(0.8f, -28, 0.6f), seconds);
        // The renderer must hold the new rows before the followers are placed, since Place reads
        // the joints from it.
        renderer.Hold(_rig.RowsAt(place));
        for (var bone = 0; bone < _followers.Length; bone++)
            if (_followers[bone] is { } follower)
                Place((Bone)bone, follower);
    }

    private void Place(Bone bone, SceneObject follower)
    {
        // The offsets are in the bone's own directions at scale 1: 9 cm along the arm for a hand,
        // 5 cm down and forward for a foot. They grow with the figure, are turned by the bone and
        // then by the body, and are added to the joint.
        var direction = bone switch
        {
            Bone.LeftHand => Skeleton.LeftArmDirection * 0.09f,
            Bone.RightHand => Skeleton.RightArmDirection * 0.09f,
            Bone.LeftFoot or Bone.RightFoot => new(0, -0.05f, 0.05f),
            _ => Vector3.Zero,
        };
        var scale = renderer.Figure.Proportions.Scale;
        follower.Transform.Position = renderer.Joint(bone) + Vector3.Transform(direction * scale, Transform.Rotation * _rig.Rotation(bone));
    }
}
