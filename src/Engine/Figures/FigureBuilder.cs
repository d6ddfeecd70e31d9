using Arena.Engine.Animation;

namespace Arena.Engine.Figures;

/// <summary>
/// Puts a figure together from tubes in the bind pose, in metres. Gear measures itself by the body that it finds here.
/// </summary>
public sealed class FigureBuilder
{
    private readonly List<Tube> _tubes = [];

    internal FigureBuilder(FigureSpec spec, float detail)
    {
        Spec = spec;
        Detail = detail;
        Skeleton = new(spec.Proportions);
        Shoulder = Skeleton.Model(Bone.RightUpperArm);
        Torso = spec.Costume is null ? [] : AddBody();
        foreach (var gear in spec.Gear) gear(this);
    }

    public FigureSpec Spec { get; }
    public Skeleton Skeleton { get; }

    /// <summary>1 is the full figure. Gear may leave out small things when there is less.</summary>
    public float Detail { get; }

    /// <summary>Joint of the right arm.</summary>
    public Vector3 Shoulder { get; }

    public float ArmThickness => (0.35f + 0.65f * Spec.Proportions.Bulk) * Spec.Shape.UpperArm;
    public float HeadSize => Spec.Proportions.Head;

    /// <summary>How far the right fist reaches beyond its wrist, against the average one.</summary>
    public float FistSize => BodyArms.FistOf(Spec, isLeft: false);

    internal IReadOnlyList<Tube> Tubes => _tubes;

    private CrossSection[] Torso { get; }

    /// <summary>A point of the head: right, up and forward from its joint, in sizes of the head.</summary>
    public Vector3 OnHead(double x, double y, double z) =>
        Skeleton.Model(Bone.Head) + new Vector3((float)x, (float)y, (float)z) * HeadSize;

    /// <summary>A point of the right arm, at a distance from the shoulder: thumb's side and front beside it.</summary>
    public Vector3 OnArm(double along, double thumb = 0, double front = 0) =>
        Shoulder + Skeleton.RightArmDirection * (float)along + Limbs.ThumbSide * (float)thumb + Vector3.UnitZ * (float)front;

    /// <summary>Outline of the torso at a height.</summary>
    public CrossSection TorsoAt(float height)
    {
        var i = 0;
        while (i < Torso.Length - 2 && Torso[i + 1].Centre.Y < height) i++;
        var (below, above) = (Torso[i], Torso[i + 1]);
        var share = (height - below.Centre.Y) / (above.Centre.Y - below.Centre.Y);
        return new(
            Vector3.Lerp(below.Centre, above.Centre, share),
            float.Lerp(below.Width, above.Width, share),
            float.Lerp(below.Front, above.Front, share),
            float.Lerp(below.Back, above.Back, share))
        {
            Squareness = below.Squareness,
        };
    }

    /// <summary>Fewer segments where there is less detail.</summary>
    public int Segments(int full) => Math.Max(5, (int)MathF.Round(full * MathF.Sqrt(Detail)));

    public void Add(Tube tube) => _tubes.Add(tube);

    /// <summary>The same on the right and on the left.</summary>
    public void AddBoth(Tube tube)
    {
        Add(tube);
        Add(tube with { IsLeft = true });
    }

    private CrossSection[] AddBody()
    {
        var torso = BodyTorso.Add(this);
        BodyArms.Add(this);
        BodyLegs.Add(this);
        BodyFeet.Add(this);
        BodyHead.Add(this);
        return torso;
    }
}
