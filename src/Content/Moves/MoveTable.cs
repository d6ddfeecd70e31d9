/*
 * Maps a trigger and an index to a move, and a move back to its trigger and index. The index is
 * nothing but the place of the move in its row, so inserting or reordering moves changes what
 * existing indices play. All joins the rows written by hand with one single-move row for each
 * library move they leave out; MoveOf and Find both search it from the top. With two rows of the
 * same trigger MoveOf would see only the first.
 */
namespace Arena.Content.Moves;

/// <summary>Which move each trigger plays, by index. Lengths are read from the moves, never typed.</summary>
public static class MoveTable
{
    /// <summary>
    /// Must stay above All, since static fields are initialised in the order they are written and
    /// All reads this one. A move may fill several places so that different indices play the same
    /// thing: SetWeapon 1 and 2 are both ReadyWeapon, and KnockDown_Down plays KnockdownDown for 0
    /// and 1.
    /// </summary>
    private static readonly TriggerMoves[] Rows =
    [
        new("IdleStyle",
            Move.LightIdle, Move.HeavyIdle, Move.AcrobatIdle,
            Move.LightSpecialIdle, Move.HeavySpecialIdle, Move.AcrobatSpecialIdle,
            Move.LobbyArmsFolded, Move.LobbyKnuckles, Move.LobbyPerch, Move.LobbyHandsOnHips, Move.LobbySalute),

        new("Hit", Move.HitHigh, Move.HitLow, Move.HitBehind, Move.BlockHit, Move.HitAloft, Move.HitDown, Move.BowDown, Move.Grazed),
        new("StandUp", Move.StandUp, Move.StandUpSpring, Move.RiseFromKnee),
        new("DeathTrigger", Move.DeathForward, Move.DeathBack, Move.KeelOver)
        {
            IndexParameter = "DeathType", While = "Death", IsFinal = true,
        },
        new("DefendTrigger", Move.BlockHigh, Move.BlockLow) { IndexParameter = "DefendId", While = "Defend" },
        new("Evasion", Move.EvadeBack, Move.EvadeForward, Move.EvadeLeft, Move.EvadeRight),
        new("SetWeapon", Move.LowerWeapon, Move.ReadyWeapon, Move.ReadyWeapon)
        {
            IndexParameter = "WeaponType", IsUpperBody = true, IsPolite = true,
        },
        new("KnockDown_Up", Move.KnockdownUp, Move.LaunchedUp),
        new("KnockDown_Down", Move.KnockdownDown, Move.KnockdownDown),
        new("KnockDown_End", Move.KnockdownEnd, Move.KnockdownEnd, Move.Trip),

        new("LightAttack", Move.Jab, Move.Hook, Move.HighKick, Move.Cross, Move.Knee, Move.BackKick),
        new("HeavyAttack", Move.Haymaker, Move.Backhand, Move.Hammer, Move.GutPunch, Move.HeadButt, Move.Boot),
        new("AcrobatAttack", Move.SideKick, Move.WheelKick, Move.SomersaultKick, Move.Palm, Move.CartwheelKick),
        new("AnnouncedAttack",
            Move.WideHook, Move.BigSwing, Move.SlowBackhand, Move.HugeHammer, Move.ShoveOff, Move.SlowWheel),
        new("SpecialAttack", Move.Uppercut, Move.JumpStrike, Move.GroundSlam, Move.Sweep, Move.DashStrike, Move.PowerStrike, Move.Ultimate),
        new("AirAttack", Move.AirPunch, Move.AirKick, Move.AirSlam),
        new("Air", Move.AirPrepare, Move.AirJump, Move.FallLoop, Move.Land, Move.SwingLand),
        new("Evade", Move.EvadeForward, Move.EvadeBack, Move.EvadeLeft, Move.EvadeRight),
        new("AirEvade", Move.EvadeAir),

        new("WebShoot", Move.WebShoot),
        new("WebLeap", Move.WebLeapPrepare, Move.WebLeap, Move.WebLeapStrike),
        new("WebYank", Move.WebYankBegin, Move.WebYank),
        new("WebThrow", Move.WebThrowPull, Move.WebThrowSpin, Move.WebThrowTurn, Move.WebThrow),
        new("WebSwing", Move.WebSwing),
        new("Webbed", Move.WebCaught, Move.WebPulled, Move.WebWhirled, Move.WebThrown, Move.Cocooned),
        new("Stun", Move.Stun),

        new("Gun", Move.GunAim, Move.GunShoot, Move.GunReload) { IsUpperBody = true },
        new("Weapon", Move.GunDrop, Move.PickUp, Move.ThrowBottle),
        new("Victory", Move.Victory),
    ];

    /// <summary>A move that stands in no row has a trigger of its own name.</summary>
    public static readonly IReadOnlyList<TriggerMoves> All =
    [
        .. Rows,
        .. MoveLibrary.Families.SelectMany(family => family.Moves).Except(Rows.SelectMany(row => row.Clips))
            .Select(move => new TriggerMoves(move, move)),
    ];

    /// <summary>Standing ready. The whole clip is done in a figure's own stance.</summary>
    public static bool IsIdle(string move) => move is Move.LightIdle or Move.HeavyIdle or Move.AcrobatIdle;

    /// <summary>
    /// Throws for a trigger that has no row and for an index beyond the end of the row; there is no
    /// fallback move.
    /// </summary>
    public static string MoveOf(string trigger, int index) => All.First(row => row.Trigger == trigger).Clips[index];

    /// <summary>The trigger and index that play a move, for whoever writes skills.</summary>
    public static (string Trigger, int Index) Find(string move)
    {
        // The first match wins, and the hand-written rows come before the generated ones.
        // EvadeForward stands in both Evasion and Evade, so the answer is Evasion with index 1,
        // not Evade with index 0; moving those rows would change it. A move in no hand-written
        // row, such as DoorKnock, is found under its own name with index 0, provided its family is
        // in the library.
        foreach (var row in All)
            if (Array.IndexOf(row.Clips, move) is >= 0 and var index)
                return (row.Trigger, index);
        // Reached only by a move that is in no hand-written row and in no library family.
        throw new KeyNotFoundException($"No trigger plays '{move}'. Add its family to the library of moves.");
    }
}
