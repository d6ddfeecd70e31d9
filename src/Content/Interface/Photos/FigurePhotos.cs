namespace Arena.Content.Interface.Photos;

/// <summary>Photos of figures on a clear ground, lit from the upper right like the rest of the interface.</summary>
public static class FigurePhotos
{
    public static readonly Atmosphere Light = new() { Sun = Vector3.Normalize(new(0.50f, 0.80f, 0.60f)), MaximumFog = 0 };

    private const float Distance = 6;

    /// <summary>Hats and hair reach this far above the head's joint, and hands and feet this far beyond theirs.</summary>
    private const float Headroom = 0.52f;
    private const float Reach = 0.16f;

    /// <summary>Head and shoulders.</summary>
    public static Photo Bust(FigureSpec figure) =>
        new ScenePhoto($"{figure.Name} bust", 512, 512, scene => AddCamera(scene, Busts.Place(scene, figure, Expression.Calm)));

    /// <summary>From head to foot, hands on the hips.</summary>
    public static Photo Standing(FigureSpec figure) => Posed(figure, Move.LobbyHandsOnHips, 640, 800, turn: -0.3f, Expression.Calm);

    /// <summary>At the moment at which a move strikes, towards the right.</summary>
    public static Photo Striking(FigureSpec figure, string move) => Posed(figure, move, 512, 512, turn: -1.05f, Expression.Shout);

    private static Photo Posed(FigureSpec figure, string move, int width, int height, float turn, Expression face) =>
        new ScenePhoto($"{figure.Name} {move}", width, height, scene =>
        {
            var events = MoveLibrary.Get(move).Events;
            var pose = new Pose();
            new Casting().MovesOf(figure).Get(move).Track.Sample(events.Count > 0 ? events[0].Time : 0, pose);
            var shown = new FigureRenderer(figure) { FixedFace = face };
            shown.Hold(Busts.BonesIn(pose, figure, turn));
            scene.Add(shown);
            AddCamera(scene, Frame(shown, (float)width / height));
        });

    /// <summary>As close as shows all of the figure.</summary>
    private static Busts.Framing Frame(FigureRenderer shown, float aspect)
    {
        var scale = shown.Figure.Proportions.Scale;
        var top = shown.Joint(Bone.Head) + Vector3.UnitY * ((Headroom - Reach) * scale);
        var (min, max) = (top, top);
        for (var bone = 0; bone < Skeleton.BoneCount; bone++)
            (min, max) = (Vector3.Min(min, shown.Joint((Bone)bone)), Vector3.Max(max, shown.Joint((Bone)bone)));
        var size = max - min + new Vector3(2 * Reach * scale);
        var middle = (min + max) / 2;
        var height = Math.Max(size.Y, size.X / aspect);
        return new(middle + Vector3.UnitZ * Distance, middle, float.RadiansToDegrees(2 * MathF.Atan(height / 2 / Distance)));
    }

    private static void AddCamera(SceneObject scene, Busts.Framing framing)
    {
        var stand = new SceneObject(scene, "camera");
        stand.Transform.Position = framing.From;
        stand.Transform.LookAt(framing.To);
        stand.Add(new Camera { FieldOfView = framing.FieldOfView, Studio = Light });
    }
}
