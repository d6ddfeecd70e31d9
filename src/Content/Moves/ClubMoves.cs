namespace Arena.Content.Moves;

/// <summary>A hero with a bat or a baton: heavy blows played fast, with the wrist bent so that the club leads.</summary>
internal static class ClubMoves
{
    public static MoveFamily Family => new("club", Stances.Heavy)
    {
        Face = Expression.Shout,
        ["club swing"] = clip => clip.Replay(HeavyMoves.Family["haymaker"], speed: 1.5, change: Extended),
        ["club backswing"] = clip => clip.Replay(HeavyMoves.Family["backhand"], speed: 1.5, change: Extended),
        ["club smash"] = clip => clip.Replay(HeavyMoves.Family["hammer"], speed: 1.3, change: Extended),
    };

    private static Pose Extended(Pose pose) => pose.RightWrist(-62, 0);
}
