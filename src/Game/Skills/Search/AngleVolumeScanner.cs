namespace Arena.Game.Skills.Search;

/// <summary>Finds targets within an angle and a distance band. The nearest in the wanted direction comes first.</summary>
public sealed class AngleVolumeScanner(AngleScanVolumeConfig config, TargetsSearchConfig targetsSearchConfig) : VolumeScanner
{
    private readonly List<float> _priorities = [];

    protected override Vector3 GetForwardInput(IUnit searcher) =>
        config.FollowsStick || targetsSearchConfig.ForwardType == ForwardVectorType.Input
            ? searcher.Input.Direction
            : searcher.Body.Forward;

    protected override void Scan(in Viewpoint from, List<ScannedPoint> points, List<int> inside)
    {
        _priorities.Clear();
        var forward = config.FollowsStick ? from.Forward : from.Body.Forward;
        if (config.LookBehind) forward = -forward;
        for (var i = 0; i < points.Count; i++)
        {
            if (!IsInside(points[i].Middle - from.Eye, forward)) continue;
            var priority = GetPriority(points[i].Place, from.Place, from.Forward);

            // Behind those of the same priority, so that equals keep their order.
            var place = inside.Count;
            while (place > 0 && _priorities[place - 1] > priority) place--;
            inside.Insert(place, i);
            _priorities.Insert(place, priority);
        }
    }

    private bool IsInside(Vector3 way, Vector3 forward) =>
        config.AvailableDistance.IsBetween(way.Length())
        && GetHorizontalAngle(way, forward) <= config.HorizontalViewAngle
        && GetVerticalAngle(way, forward) <= config.VerticalViewAngle;

    /// <summary>The lower, the better.</summary>
    private float GetPriority(Vector3 target, Vector3 origin, Vector3 forward)
    {
        var distance = Vector3.Distance(target, origin) / config.AvailableDistance.Y + targetsSearchConfig.DistanceFactor;
        return distance * (targetsSearchConfig.AngleFactor.At(AngleToTarget(target, origin, forward) / 180) + 1);
    }

    /// <summary>Horizontal, in degrees from 0 to 180.</summary>
    public static float AngleToTarget(Vector3 target, Vector3 origin, Vector3 forward) => GetHorizontalAngle(target - origin, forward);

    public static float GetHorizontalAngle(Vector3 way, Vector3 forward) => Vectors.Angle(way.NormalizedOrZero().Flat(), forward.Flat());

    /// <summary>Between the forward and the way once that is turned about the vertical to lie above or below it.</summary>
    public static float GetVerticalAngle(Vector3 way, Vector3 forward)
    {
        var direction = way.NormalizedOrZero();
        var turned = forward.Flat().NormalizedOrZero() * direction.Flat().Length();
        return Vectors.Angle(forward, turned with { Y = direction.Y });
    }
}
