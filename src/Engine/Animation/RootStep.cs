namespace Arena.Engine.Animation;

/// <summary>A piece of a clip's way: leg lengths as seen when it began, and degrees turned to the right.</summary>
internal readonly record struct RootStep(Vector3 Way, float Turn)
{
    public RootStep Then(RootStep next) =>
        new(Way + Vector3.Transform(next.Way, Rotations.Euler(0, Turn, 0)), Turn + next.Turn);
}
