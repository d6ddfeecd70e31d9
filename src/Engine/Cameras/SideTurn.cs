namespace Arena.Engine.Cameras;

/// <summary>
/// Turns the view round two who fight until neither hides the other: slowly, so that nobody loses his way. A player who turns against it
/// is left alone until he has stopped fighting for a moment.
/// </summary>
internal struct SideTurn
{
    /// <summary>Degrees a second.</summary>
    private const float Fastest = 30;

    private const float SecondsToFastest = 0.15f;

    /// <summary>Without an opponent: two blows are less far apart.</summary>
    private const float SecondsAfterFight = 1;

    /// <summary>Metres by which a line of sight must pass a fighter, and over how many of them the turn slows down.</summary>
    private const float Clearance = 1.1f, SlowDown = 0.15f;

    /// <summary>The opponent goes to the right, where the picture has more room, unless he is farther to the left than this.</summary>
    private const float MostToTheLeft = -5;

    private float _speed;
    private float _rest;

    /// <summary>Degrees for this frame.</summary>
    /// <param name="eye">Where the view stands.</param>
    /// <param name="fighter">Whom it follows.</param>
    /// <param name="breadth">Metres by which he is broader than others.</param>
    /// <param name="opponent">Null while they don't fight: the view stands still at once.</param>
    /// <param name="playersTurn">Of this frame.</param>
    /// <param name="seconds">Since the last frame.</param>
    public float Next(Vector3 eye, Vector3 fighter, float breadth, Vector3? opponent, float playersTurn, float seconds)
    {
        var wanted = opponent is { } other ? WantedSpeed(eye, fighter, breadth, other) : 0;
        if (wanted * playersTurn < 0) _rest = SecondsAfterFight;
        else if (opponent is null) _rest -= seconds;
        if (wanted == 0 || _rest > 0) return _speed = 0;
        var change = Fastest / SecondsToFastest * seconds;
        _speed += Math.Clamp(wanted - _speed, -change, change);
        return _speed * seconds;
    }

    private static float WantedSpeed(Vector3 eye, Vector3 fighter, float breadth, Vector3 opponent)
    {
        var between = (opponent - fighter).Flat();
        var aside = Angles.Difference(Angles.BearingOf(fighter - eye), Angles.BearingOf(between));
        var missing = Clearance + breadth - between.Length() * MathF.Abs(MathF.Sin(aside * Angles.ToRadians));

        // Side by side is all that can be had of two who stand close.
        if (missing <= 0 || MathF.Abs(aside) is > 60 and < 120) return 0;
        var isBehind = MathF.Abs(aside) < 90;
        var isLeft = aside < (isBehind ? MostToTheLeft : 0);
        return MathF.Min(1, missing / SlowDown) * (isBehind == isLeft ? Fastest : -Fastest);
    }
}
