namespace Arena.Content.Moves;

/// <summary>Which move answers which trigger, by index. Lengths are read from the moves, never typed.</summary>
public static class MoveTable
{
    public const string FallLoop = "fall loop";

    public static readonly IReadOnlyList<TriggerMoves> All =
    [
        new("IdleStyle",
            "light idle", "heavy idle", "acrobat idle",
            "light special idle", "heavy special idle", "acrobat special idle",
            "lobby arms folded", "lobby knuckles", "lobby perch", "lobby hands on hips", "lobby salute"),

        new("Hit", "hit high", "hit low", "hit behind", "block hit"),
        new("StandUp", "stand up", "stand up spring"),
        new("DeathTrigger", "death forward", "death back") { IndexParameter = "DeathType", While = "Death", IsFinal = true },
        new("DefendTrigger", "block high", "block low") { IndexParameter = "DefendId", While = "Defend" },
        new("Evasion", "evade back", "evade forward", "evade left", "evade right"),
        new("SetWeapon", "lower weapon", "ready weapon", "ready weapon")
        {
            IndexParameter = "WeaponType", IsUpperBody = true, IsPolite = true,
        },
        new("KnockDown_Up", "knockdown up", "launched up"),
        new("KnockDown_Down", "knockdown down", "knockdown down"),
        new("KnockDown_End", "knockdown end", "knockdown end"),

        new("LightAttack", "jab", "hook", "high kick", "cross", "knee", "back kick"),
        new("HeavyAttack", "haymaker", "backhand", "hammer", "gut punch", "head butt", "boot"),
        new("AcrobatAttack", "side kick", "wheel kick", "somersault kick", "palm", "cartwheel kick"),
        new("AnnouncedAttack",
            "wide hook", "big swing", "slow backhand", "huge hammer", "shove off", "slow wheel"),
        new("SpecialAttack", "uppercut", "jump strike", "ground slam", "sweep", "dash strike", "power strike", "ultimate"),
        new("AirAttack", "air punch", "air kick", "air slam"),
        new("Air", "air prepare", "air jump", FallLoop, "land", "swing land"),
        new("Evade", "evade forward", "evade back", "evade left", "evade right"),
        new("AirEvade", "evade air"),

        new("WebShoot", "web shoot", "web shoot left"),
        new("WebLeap", "web leap prepare", "web leap", "web leap strike"),
        new("WebYank", "web yank begin", "web yank"),
        new("WebThrow", "web throw pull", "web throw spin", "web throw turn", "web throw"),
        new("WebSwing", "web swing"),
        new("Webbed", "web caught", "web pulled", "web whirled", "web thrown", "cocooned"),
        new("Stun", "stun"),
        new("Trip", "trip"),
        new("Lie", "lie"),

        new("Gun", "gun aim", "gun shoot", "gun reload") { IsUpperBody = true },
        new("Weapon", "gun drop", "pick up", "throw bottle"),
        new("Victory", "victory"),
    ];

    /// <summary>Standing ready. The whole clip is done in a figure's own stance.</summary>
    public static bool IsIdle(string move) => move is "light idle" or "heavy idle" or "acrobat idle";

    /// <summary>The trigger and index that play a move, for whoever writes skills.</summary>
    public static (string Trigger, int Index) Find(string move)
    {
        foreach (var row in All)
            if (Array.IndexOf(row.Clips, move) is >= 0 and var index)
                return (row.Trigger, index);
        throw new KeyNotFoundException($"No trigger plays '{move}'. Add it to the table of moves.");
    }
}
