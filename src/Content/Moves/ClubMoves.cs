namespace Arena.Content.Moves;

/// <summary>A hero with a bat or a baton: heavy blows played fast.</summary>
internal static class ClubMoves
{
    public static MoveFamily Family => new("club", Stances.Heavy)
    {
        Face = Expression.Shout,
        [Move.ClubSwing] = clip => clip.Replay(HeavyMoves.Family[Move.Haymaker], speed: 1.5),
        [Move.ClubBackswing] = clip => clip.Replay(HeavyMoves.Family[Move.Backhand], speed: 1.5),
        [Move.ClubSmash] = clip => clip.Replay(HeavyMoves.Family[Move.Hammer], speed: 1.3),
    };
}
