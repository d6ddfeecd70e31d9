/*
 * Writes the boss music in BattleSong's notation and with the band from BattleSong.Band(), so a
 * new level or instrument there is heard in both pieces. The patterns are private to each song and
 * have to be changed in each. BandLeader counts three extra enemies here: one enemy gives (1 + 3)
 * / 6 = 0.67, which already brings in jingle, guitar, ride and clap, and a second gives 0.83,
 * enough for run and stabs.
 */
namespace Arena.Content.Music;

/// <summary>
/// The boss: the fight's band and tempo, but half the pace, and F major pressing down on E minor from a semitone above.
/// The fight's tune comes back at half speed, horns below it. 32 bars, exactly 60 seconds.
/// </summary>
public static class BossSong
{
    /// <summary>
    /// Two bars, four times round in the first section. They begin alike and differ from the 3
    /// onward, where the second bar goes 7, 5, &lt; to lead back to the start.
    /// </summary>
    private const string Stamp = "1! - - .  1, . 1, .  1! . 3 .  1, 1, 5 . | 1! - - .  1, . 1, .  1! . 7 .  5 . < .";
    /// <summary>
    /// Unlike BattleSong's pattern of this name, the bar closes on &lt; instead of 7.
    /// </summary>
    private const string Gallop = "1! . 1, 1,  1 . 1, 1,  1! . 1, 1,  5 . < .";
    /// <summary>
    /// One bar here, against two in BattleSong, with the first stroke held for five steps. It comes
    /// round with each bar, so two of them match one pass of Stamp.
    /// </summary>
    private const string Chug = "1! - - -  - . 1, 1,  1! - - .  1, 1, 1, .";
    private const string Ring = "1! - - -  - - - -  - - . .  1, 1, 1, 1,";
    /// <summary>
    /// Played in the second section; the third writes out its own run.
    /// </summary>
    private const string Run = "1! 5 8 5  3 5 8 5,  1! 5 8 5  7 5 3 5,";
    /// <summary>
    /// Four bars with a single stroke, so a section of eight gets a crash in bars 1 and 5, 7.5
    /// seconds apart. The fight song has one in eight bars.
    /// </summary>
    private const string EveryFourth = "X... .... .... .... | .... .... .... .... | .... .... .... .... | .... .... .... ....";

    /// <summary>
    /// Four sections of eight chords make 32 bars, 128 beats at 128 a minute, so one minute; the
    /// opening bar stands before Repeat and is outside that count. Horn and hero take turns, the
    /// horn leading sections one and three, the hero two and four. The third has no guitar part, so
    /// that player is silent there however high the intensity. The snare's last bar is a fill in
    /// all four sections and leads into the next, or back to the first.
    /// </summary>
    public static Song Write() => new Score("boss", tempo: 128, swing: .5)
        .Band(BattleSong.Band())

        // Two blows, and the floor shakes.
        .Section("B7")
        .Beat("kick", "X... .... X... ....")
        .Beat("snare", "X... .... X... xXXX")
        .Beat("tom", "X.x. x.x. X.x. x.x.")
        .Line("bass", "1! - - -  - - . .  1! - - -  5 . 7 <")
        .Repeat()

        .Section("Em Em Fadd9 Em | Em Em Fadd9 B7")
        .Beat("crash", EveryFourth)
        .Beat("kick", "X... .... ..x. .x.. | X... ..x. .... .xx.")
        .Beat("snare", ".... .... X... ....", last: ".... .... X.X. XXXX")
        .Beat("hat", "x... x... x... x.o.")
        .Beat("tom", ".... .... .... .... | .... .... .... x.xx")
        .Line("bass", Stamp)
        .Chords("strings", "X--- ---- ---- ----", 52, 72)
        .Tune("horn", """
            E4 - - -   - - -  -   .  . . .   .   . . .  | .  . . .   .  . . .   .   . . .   .   . . .
            F4 - - -   - - -  -   .  . . .   .   . . .  | E4 - - -   -  - - -   .   . . .   .   . . .
            E4 - - -   - - G4 -   B4 - - -   -   - - -  | B4 - - -   G4 - - -   E4  - - -   -   - - .
            F4 - - -   - - A4 -   C5 - - -   -   - - -  | B4 - - -   A4 - - -   F#4 - - -   D#4 - - .
            """)
        .Line("guitar", Chug, lowest: 40)
        .Chords("stabs", ".... .... .... .... | .... .... ..X. .x..", 64, 82)
        .Beat("jingle", "o.x. o.X. o.x. o.Xo")

        .Section("Em Am Em Em | Fadd9 Am B7 B7")
        .Beat("crash", EveryFourth)
        .Beat("kick", "X... ..x. X... ..x. | X... ..x. X.x. ...x")
        .Beat("snare", ".... X... .... X..o", last: ".... X... X.X. XXXX")
        .Beat("hat", "x.x. x.xo x.x. x.xo")
        .Line("bass", Gallop)
        .Chords("organ", "X-.. ..x. .x-. .... | ..x. ..x. .X-- --..", 55, 74)
        .Tune("hero", """
            E5  - - -   - - . .   E5  - - -   G5  - - - | A5  - - -   - - - -   G5  - - -   E5  - - -
            B4  - - -   - - - -   -   - - -   -   - - - | .   . . .   . . . .   D5  - - -   E5  - - -
            F5  - - -   - - . .   F5  - - -   A5  - - - | C6  - - -   - - - -   B5  - - -   A5  - - -
            B5  - - -   - - - -   A5  - - -   F#5 - - - | D#5 - - -   - - - -   F#5 - - -   A5  - - .
            """)
        .Line("guitar", Ring, lowest: 40)
        .Line("run", Run, lowest: 64)
        .Beat("clap", ".... X... .... X...")

        // The machine breathes in.
        .Section("Em Em Em Em | Fadd9 Fadd9 B7 B7")
        .Beat("crash", EveryFourth)
        .Beat("kick", "X... .... .... .... | X... .... ..x. ....")
        .Beat("snare", ".... .... o... .... ", last: "x.x. x.x. xxxx XXXX")
        .Beat("tom", "..x. ..x. ..x. x.x.")
        .Line("bass", "1! . 1, .  1, . 1, .  1! . 1, .  1, . 1, .", last: "1 . 1 .  1 . 1 .  1 1, 1 1,  1 1, 1! <")
        .Chords("strings", "X--- ---- ---- ----", 52, 72)
        .Tune("horn", """
            B4 - - -   - - - -   G4  - - -   E4 - - - | E4  - - -   - - - -   -   - - -   .   . . .
            B4 - - -   - - - -   G4  - - -   B4 - - - | E5  - - -   - - - -   -   - - -   .   . . .
            C5 - - -   - - - -   A4  - - -   F4 - - - | F4  - - -   - - - -   A4  - - -   C5  - - -
            B4 - - -   - - - -   D#5 - - -   -  - - - | F#5 - - -   - - - -   A5  - - -   -   - - .
            """)
        .Line("run", "1! 5 8 5,  3 5 8 5,  1 5 8 5,  3 5 7 5,", lowest: 64)
        .Beat("ride", "X... x... X... x.x.")

        .Section("Em Fadd9 Gadd9 Fadd9 | Em Cadd9 Am B7")
        .Beat("crash", EveryFourth)
        .Beat("kick", "X... x... X... x... | X... x... X.x. x..x")
        .Beat("snare", ".... X..o .o.. X..o", last: "X... X.X. X.XX XXXX")
        .Beat("hat", "x.Xo x.Xo x.Xo x.Xo")
        .Line("bass", Gallop)
        .Chords("strings", "X--- ---- ---- ----", 55, 76)
        .Tune("hero", """
            B5 - - .   B5 - A5 -   G5 - - -   E5 - -  - | A5 - - .   A5 - G5 -   F5  - - -   C5  - - -
            B5 - - .   B5 - A5 -   G5 - - -   D5 - -  - | C6 - - -   -  - A5 -   F5  - - -   -   - - .
            E5 - - -   G5 - -  -   B5 - - -   -  - A5 - | G5 - - -   -  - E5 -   C5  - - -   -   - . .
            E5 - - -   A5 - -  -   C6 - - -   B5 - A5 - | B5 - - -   -  - A5 -   F#5 - - -   D#5 - - .
            """)
        .Line("guitar", Ring, lowest: 40)
        .Chords("stabs", "X... ..x. .... .... | X... ..x. .... x.x.", 64, 82)
        .Beat("ride", "x.x. X.x. x.x. X.x.")
        .Beat("clap", ".... X... .... X...")
        .End(gain: 1.1);
}
