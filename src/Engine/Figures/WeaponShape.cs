using Arena.Engine.Animation;

namespace Arena.Engine.Figures;

/// <summary>A weapon in the cast's style. It takes its colours from the texture of whoever holds it.</summary>
public sealed record WeaponShape(string Name, Func<Grip, Tube[]> Build)
{
    private FigureSpec? _byItself;

    /// <summary>The weapon that nobody holds, for things dropped and thrown. It points along its object's forward direction.</summary>
    public FigureSpec ByItself => _byItself ??= new(Name, Costume: null)
    {
        Proportions = new() { Leg = 1, NeckDrop = 0 },
        Gear = [AddLoose],
        TextureSize = 64,
    };

    public override string ToString() => Name;

    private void AddLoose(FigureBuilder figure)
    {
        var grip = new Grip(Vector3.Zero, Vector3.UnitZ, Vector3.UnitY, Vector3.UnitX, Limbs.On(Bone.Hips), figure.Detail);
        foreach (var tube in Build(grip)) figure.Add(tube);
    }
}

/// <summary>Where a weapon is held, and how it lies: forward along the forearm, up out of the fist on the thumb's side.</summary>
public readonly record struct Grip(Vector3 Origin, Vector3 Forward, Vector3 Up, Vector3 Side, Weighting Weights, float Detail)
{
    /// <summary>Of the fist, against the average one.</summary>
    public float Size { get; private init; } = 1;

    /// <summary>For a small thing, which would vanish in a huge fist.</summary>
    public Grip Fitting => this with { Forward = Forward * Size, Up = Up * Size, Side = Side * Size };

    /// <summary>In the right fist of the bind pose.</summary>
    internal static Grip Of(FigureSpec spec, Skeleton skeleton, float detail)
    {
        var shoulder = skeleton.Model(Bone.RightUpperArm);
        var fist = BodyArms.FistOf(spec, isLeft: false);
        var along = Skeleton.Arm + 0.062f * fist;
        return new(
            shoulder + Skeleton.RightArmDirection * along + Vector3.UnitZ * 0.006f,
            Skeleton.RightArmDirection, Limbs.ThumbSide, Vector3.UnitZ, Limbs.On(Bone.RightHand), detail)
        {
            Size = MathF.Max(1, fist),
        };
    }

    public Vector3 At(float forward, float up = 0, float side = 0) => Origin + Forward * forward + Up * up + Side * side;
}
