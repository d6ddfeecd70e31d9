namespace Arena.Content.Cast;

/// <summary>Figures that hold still for a portrait.</summary>
public static class Busts
{
    /// <summary>Where the camera stands and where it looks, and its field of view.</summary>
    public readonly record struct Framing(Vector3 From, Vector3 To, float FieldOfView);

    /// <summary>Turned a little from the camera, arms down. Returns how to photograph head and shoulders.</summary>
    public static Framing Place(SceneObject holder, FigureSpec figure, Expression face)
    {
        var isHurt = face == Expression.Hurt;
        var pose = figure.Stance
            .Hips(0, 0.995, 0).Lean(0, 0).Bend(isHurt ? -8 : 0, 0, isHurt ? 4 : 0)
            .LeftHand(-0.45, -0.88, 0.08).RightHand(0.45, -0.88, 0.08)
            .Look(face == Expression.Shout ? 6 : 0, 0, isHurt ? 10 : 0);
        var shown = new FigureRenderer(figure) { FixedFace = face, Weapon = null };
        shown.Hold(BonesIn(pose, figure, turn: -0.38f));
        holder.Add(shown);
        holder.SetActive(true);
        var scale = figure.Proportions.Scale;

        // The usual frame leaves room for hair and hats, in which a bald head looks lost. It cuts off hair that stands on end.
        var (lift, fieldOfView) = figure.Costume switch
        {
            TitanCostume => (0.04f, 5.4f),
            ConductorCostume => (0.18f, 8.2f),
            _ => (0.13f, 7.2f),
        };
        var head = shown.Joint(Bone.Head) + new Vector3(0, lift * scale, 0);
        return new(head + new Vector3(0, 0.05f, 5), head, fieldOfView * scale);
    }

    /// <param name="turn">Radians away from the camera; a negative one faces the picture's right.</param>
    public static ReadOnlySpan<Vector4> BonesIn(Pose pose, FigureSpec figure, float turn)
    {
        var place = Matrix4x4.CreateScale(figure.Proportions.Scale) * Matrix4x4.CreateRotationY(turn);
        var rig = new Rig(new(figure.Proportions));
        for (var frame = 0; frame < 60; frame++) rig.Solve(pose, place, new(1.2f, 0, -4), 1 / 60f);
        return rig.RowsAt(place);
    }
}
