namespace Arena.Content.Moves;

/// <summary>A hero with a bat or a baton: heavy blows played fast, with the wrist bent so that the club leads.</summary>
internal static class ClubMoves
{
    public static MoveFamily Family => new("club", Stances.Heavy)
    {
        Face = Expression.Shout,
        [Move.ClubSwing] = clip => clip.Replay(HeavyMoves.Family[Move.Haymaker], speed: 1.5, change: Extended),
        [Move.ClubBackswing] = clip => clip.Replay(HeavyMoves.Family[Move.Backhand], speed: 1.5, change: Extended),
        [Move.ClubSmash] = clip => clip.Replay(HeavyMoves.Family[Move.Hammer], speed: 1.3, change: Extended),
    };

    private static Pose Extended(Pose pose) => pose.RightWrist(-62, 0);
}
