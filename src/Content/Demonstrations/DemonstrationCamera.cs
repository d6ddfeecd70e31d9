using Arena.Engine;
using Arena.Game.Cameras;

namespace Arena.Content.Demonstrations;

/// <summary>
/// Shows the fighters of a demonstration as large as they fit. It looks from the hero's right while they are close together, and
/// over his shoulder while they are far apart, so that the distance between them takes up depth instead of width.
/// </summary>
/// <param name="fixedSide">Degrees from behind the hero round to his right, for a camera that does not turn.</param>
public sealed class DemonstrationCamera(float? fixedSide) : Component, ILateUpdate
{
    /// <summary>A long lens keeps a distant enemy nearly as large as the hero.</summary>
    private const float FieldOfView = 16;

    private const float Pitch = 7;

    /// <summary>Degrees from behind the hero round to his right.</summary>
    private const float NarrowestSide = 14, WidestSide = 68;

    /// <summary>Seconds. It makes room quickly, and takes its time to come closer again.</summary>
    private const float TurnLag = 0.22f, PanLag = 0.1f, BackLag = 0.1f, CloseLag = 0.3f;

    /// <summary>Metres beside and above a fighter's chest: what the camera aims for, and what it never falls short of.</summary>
    private static readonly Vector2 Margin = new(0.72f, 1.28f), LeastMargin = new(0.35f, 0.6f);

    private Subject[] _subjects = [];
    private Vector3 _aim;
    private float _room = 1;
    private float _side;
    private float _distance;

    /// <summary>A child, which blows shake.</summary>
    public required Camera Camera { get; init; }

    /// <summary>The part of the picture's width that the fighters may take, for a picture that will be cropped.</summary>
    public float WidthShare { get; set; } = 1;

    private float Aspect => Camera.Aspect * WidthShare;

    /// <summary>Half the picture's size at a distance of one metre.</summary>
    private Vector2 Slope => new Vector2(Aspect, 1) * MathF.Tan(FieldOfView / 2 * Angles.ToRadians);

    /// <summary>Adds one to the world of a training ground.</summary>
    public static DemonstrationCamera Place(World world, float? fixedSide = null)
    {
        var stand = new SceneObject(world, "demonstration camera");
        var shaken = new SceneObject(stand, "shaken camera");
        Cameras.AddEffects(shaken);
        var camera = stand.Add(new DemonstrationCamera(fixedSide) { Camera = shaken.Add<Camera>() });
        stand.SetActive(true);
        return camera;
    }

    public void Watch(SkillDemonstration demonstration)
    {
        _subjects = [.. demonstration.Enemies.Prepend(demonstration.Hero).Select(unit => new Subject(unit, demonstration.Hero))];
        _room = demonstration.Skill.Demo.Room;
        Cut();
    }

    /// <summary>Goes straight to the view that it is moving towards.</summary>
    public void Cut() => Follow(seconds: float.MaxValue);

    public void LateUpdate(float deltaTime)
    {
        foreach (var subject in _subjects) subject.Update(deltaTime, Transform.Rotation);
        Follow(deltaTime);

        ShakeAsTheGame();
    }

    /// <summary>Blows shake the main camera. In a film that is the game's own, which nobody looks through.</summary>
    private void ShakeAsTheGame()
    {
        if (World.Drawing.MainCamera is not { } main) return;
        Camera.Transform.LocalPosition = main.Transform.LocalPosition;
        Camera.Transform.LocalRotation = main.Transform.LocalRotation;
        Camera.FieldOfView = FieldOfView * main.ZoomShare();
    }

    private void Follow(float seconds)
    {
        if (_subjects.Length == 0) return;
        _side = float.Lerp(_side, fixedSide ?? BestSide(), Share(TurnLag));
        Transform.Rotation = Rotations.Euler(Pitch, -_side, 0);
        var (aim, distance) = Fit();
        _aim = Vector3.Lerp(_aim, aim, Share(PanLag));
        _distance = MathF.Max(LeastDistance(), float.Lerp(_distance, distance, Share(distance > _distance ? BackLag : CloseLag)));
        Transform.Position = _aim - Transform.Forward * _distance;

        float Share(float lag) => MathF.Min(1, seconds / lag);
    }

    /// <summary>As far round as the width of a close view allows. Demonstrations play along the Z axis.</summary>
    private float BestSide()
    {
        var (min, max) = (_subjects[0].Point, _subjects[0].Point);
        foreach (var subject in _subjects) (min, max) = (Vector3.Min(min, subject.Point), Vector3.Max(max, subject.Point));
        var spread = max - min;
        var spareWidth = MathF.Max(0.1f, 2 * Margin.Y * _room * Aspect - 1.8f * Margin.X - spread.X / 4);
        var sine = spareWidth / MathF.Max(spareWidth, spread.Z);
        return Math.Clamp(float.RadiansToDegrees(MathF.Asin(sine)), NarrowestSide, WidestSide);
    }

    /// <summary>Pushes each of the four sides of the view up to the fighter whom it touches first.</summary>
    private (Vector3 Aim, float Distance) Fit()
    {
        var (low, high, nearest, slope) = (new Vector2(float.MaxValue), new Vector2(float.MinValue), float.MaxValue, Slope);
        foreach (var subject in _subjects)
        {
            var seen = InView(subject.Point);
            var room = Margin * (subject.Size * _room) - slope * seen.Z;
            low = Vector2.Min(low, seen.AsVector2() - room);
            high = Vector2.Max(high, seen.AsVector2() + room);
            nearest = MathF.Min(nearest, seen.Z);
        }

        var back = (high - low) / (2 * slope);
        return (Vector3.Transform(new Vector3((low + high) / 2, nearest), Transform.Rotation), nearest + MathF.Max(back.X, back.Y));
    }

    /// <summary>Keeps in the picture a fighter who is faster than the camera.</summary>
    private float LeastDistance()
    {
        var least = 0f;
        foreach (var subject in _subjects)
        {
            var seen = InView(subject.Point - _aim);
            var needed = (Vector2.Abs(seen.AsVector2()) + LeastMargin) / Slope;
            least = MathF.Max(least, MathF.Max(needed.X, needed.Y) - seen.Z);
        }

        return least;
    }

    private Vector3 InView(Vector3 way) => Vector3.Transform(way, Quaternion.Inverse(Transform.Rotation));
}
