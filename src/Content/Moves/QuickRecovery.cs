namespace Arena.Content.Moves;

/// <summary>
/// Heroes suffer the same hits as everybody, but the player has his hero back before the next blow can land. Enemies need the whole clip,
/// so that a combo holds them.
/// </summary>
internal static class QuickRecovery
{
    public static string InPlaceOf(string move) => move switch
    {
        Move.HitHigh => Move.StungHigh,
        Move.HitLow => Move.StungLow,
        Move.StandUp or Move.StandUpSpring => Move.QuickRise,
        _ => move,
    };
}
