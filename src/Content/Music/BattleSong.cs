/*
 * Writes the fight music as text, in one chain of calls on a Score, and names the musicians who
 * play it. A part finds its player by name, so "bass" in a Line has to be spelt as in Band, which
 * BossSong uses as well. Patterns count 16 steps to a bar, and one shorter than its section goes
 * round until the section is full. BandLeader sets the intensity to enemies / 6, the scale JoinsAt
 * is measured on: two enemies give 0.33 and let in the jingle at 0.3, five give 0.83 and let in
 * everyone.
 */
namespace Arena.Content.Music;

/// <summary>
/// The fight: E minor, 128 beats a minute, a bar of drums, then 48 bars that go round, exactly 90 seconds.
/// Riff, tune, lift, half-time break, tune again, climb.
/// Drums, bass, organ, strings and tune stand alone; the others join one by one as the fight grows.
/// </summary>
public static class BattleSong
{
    /// <summary>
    /// Two bars, so it sounds four times in a section of eight. Numbers instead of note names let
    /// one line run under changing chords, here from Em to Gadd9 to A. The two bars part ways in
    /// their second half: the first ends on 7 and 8, the second goes 3, 5, &lt;.
    /// </summary>
    private const string Drive = "1! . 1 1,  . 1 . 1,  1! . 1 1,  7 . 8 . | 1! . 1 1,  . 1 . 1,  1! . 3 .   5 . < .";
    /// <summary>
    /// One bar, played eight times in the lift. The climb writes its own last bar, so there it
    /// sounds seven times. Three of its four beats share one shape, a stroke, a rest and two short
    /// strokes; the fourth breaks it to lead onward.
    /// </summary>
    private const string Gallop = "1! . 1, 1,  1 . 1, 1,  1! . 1, 1,  5 . 7 .";
    /// <summary>
    /// Stands in the same three sections as Drive and is two bars long like it, so guitar and bass
    /// come round together. Give one of them another length and their accents drift apart.
    /// </summary>
    private const string Chug = "1! - - .  1, 1, . 1,  1! - - .  1, . 1, 1, | 1! - - .  1, 1, . 1,  1! - - -  1! - - .";
    /// <summary>
    /// The stroke is held for ten steps, about 1.2 seconds at this tempo; two steps of rest and
    /// four short strokes then lead into the next bar. It goes with the sections where the bass
    /// plays Gallop.
    /// </summary>
    private const string Ring = "1! - - -  - - - -  - - . .  1, 1, 1, 1,";
    /// <summary>
    /// Without a rest, all sixteen steps sound. Its player joins at 0.8, so it takes five enemies
    /// to hear it. The half-time break writes out a run of its own.
    /// </summary>
    private const string Run = "1! 5 8 5  3 5 8 5,  1! 5 8 5  7 5 3 5,";

    /// <summary>
    /// A chord name stands for one bar, so the six sections after Repeat make 6 x 8 = 48 bars or
    /// 192 beats, and 192 / 128 is 1.5 minutes; one more bar would add 1.875 seconds. Repeat has to
    /// stay behind the opening bar, which is heard once. Parts belong to the Section above them.
    /// The last argument gives a section's final bar, as the climb's tom shows: Silence(7), then
    /// one written bar. In the tunes a line of text holds two bars, and four lines fill a section.
    /// </summary>
    public static Song Write() => new Score("battle", tempo: 128, swing: .5)
        .Band(Band())

        // One bar pulls the lobby's music over: the drums wake up, the bass climbs.
        .Section("B7")
        .Beat("kick", "X... X... X.X. X.X.")
        .Beat("snare", "o.o. o.oo xxxx XXXX")
        .Beat("tom", ".... ..x. .x.x .x.x")
        .Line("bass", "1! . . .  1 . . .  1 . 3 .  5 . 7 <")
        .Chords("organ", ".... .... X--- ----", 55, 74)
        .Repeat()

        // Riff. The first note of the tune answers the last bar of the piece.
        .Section("Em Em Gadd9 A | Em Em Cadd9 D")
        .Beat("crash", "X... .... .... .... |" + Silence(7))
        .Beat("kick", "X... ..x. X... ..x. | X... ..x. X.x. ...x")
        .Beat("snare", ".... X... .... X..o", last: ".... X... .... XoXX")
        .Beat("hat", "x.x. x.xo x.x. x.xo")
        .Line("bass", Drive)
        .Chords("organ", "X-.. ..x. .x-. .... | ..x. ..x. .X-- --..", 55, 74)
        .Tune("hero", "E5! - - -  - - - -  - - . .  . . . . |" + Rest(7))
        .Line("guitar", Chug, lowest: 40)
        .Beat("jingle", "o.x. o.X. o.x. o.Xo")
        .Beat("clap", ".... X... .... X...")

        .Section("Em Em Gadd9 A | Em Em Cadd9 D")
        .Beat("crash", "X... .... .... .... |" + Silence(7))
        .Beat("kick", "X... x... X... x... | X... x... X.x. x..x")
        .Beat("snare", ".... X... .... X..o", last: ".... X... X.X. XXXX")
        .Beat("hat", "x.X. x.X. x.X. x.Xo")
        .Line("bass", Drive)
        .Chords("organ", "..x. ..x. ..x. ..x.", 55, 74)
        .Tune("hero", """
            E5 - - .   E5 - G5  -   A5 - - -   G5 - E5 - | B4 - - -   -   - - -   .  . . .   D5 - E5 -
            G5 - - .   G5 - A5  -   B5 - - -   A5 - G5 - | E5 - - -   C#5 - - -   A4 - - -   .  . .  .
            E5 - - .   E5 - G5  -   A5 - - -   B5 - D6 - | B5 - - -   -   - - -   .  . . .   A5 - G5 -
            E5 - - -   G5 - -   -   C6 - - -   B5 - G5 - | A5 - - -   -   - F#5 - D5 - - -   .  . .  .
            """)
        .Line("guitar", Chug, lowest: 40)
        .Line("run", Run, lowest: 64)
        .Beat("ride", "x.x. X.x. x.x. X.x.")
        .Beat("clap", ".... X... .... X...")

        .Section("Cadd9 D Em Em | Cadd9 D B7 B7")
        .Beat("crash", "X... .... .... .... |" + Silence(7))
        .Beat("kick", "X... ..x. X.x. ..x.")
        .Beat("snare", ".... X..o .o.. X...", last: "X.X. X.X. XXXX XXXX")
        .Beat("hat", "x.x. x.xo x.x. x.xo")
        .Line("bass", Gallop)
        .Chords("strings", "X--- ---- ---- ----", 55, 76)
        .Tune("hero", """
            G5  - - -   -   - E5  -   G5 - - -   -  - A5 - | A5  - - -    -   - F#5 -   A5 - - -   -  - B5 -
            B5  - - -   -   - -   -   G5 - - -   E5 - -  - | F#5 - G5 -   F#5 - E5  -   D5 - - -   B4 - -  .
            G5  - - -   -   - E5  -   G5 - - -   -  - A5 - | A5  - - -    -   - F#5 -   A5 - - -   -  - C6 -
            B5  - - -   -   - -   -   -  - - -   A5 - -  - | D#5 - - -    F#5 - -   -   A5 - - -   B5 - -  .
            """)
        .Line("guitar", Ring, lowest: 40)
        .Chords("stabs", ".... .... ..x. .... | .... ..X- .... ..x.", 64, 82)
        .Beat("jingle", "o.x. o.X. o.x. o.Xo")

        // Half the pace, low horn over a chord from outside the key.
        .Section("Am Am Em Em | Fadd9 Fadd9 B7 B7")
        .Beat("crash", "X... .... .... .... |" + Silence(7))
        .Beat("kick", "x... .... ..x. .... | x..o .... ..x. ....")
        .Beat("snare", ".... .... X... .... ", last: "X... X... X.X. XXXX")
        .Beat("tom", ".... .... .... ..x. | .... .... .... x.xx")
        .Beat("hat", "x... x... x... x...")
        .Line("bass", "1 - - -  - - - -  - - . 1,  . 5, . 1,", last: "1 . 1 .  1 . 1 .  1 1, 1 1,  1 1, 1! <")
        .Chords("strings", "X--- ---- ---- ----", 55, 76)
        .Tune("horn", """
            A4 - - -   -   - - -   C5  - - -   A4 - - - | E4 - - -   - - - -   -  - - -   .  . . .
            G4 - - -   -   - - -   B4  - - -   G4 - - - | E4 - - -   - - - -   -  - - -   .  . . .
            A4 - - -   -   - - -   C5  - - -   -  - - - | F5 - - -   - - - -   C5 - - -   A4 - - -
            B4 - - -   D#5 - - -   F#5 - - -   A5 - - - | B5 - - -   - - - -   -  - - -   .  . . .
            """)
        .Line("run", "1! 5 8 5,  3 5 8 5,  1 5 8 5,  3 5 7 5,", lowest: 64)
        .Beat("ride", "X... x... X... x.x.")
        .Line("guitar", "1! - - -  - - - -  - - - -  - - . .", lowest: 40)

        .Section("Em Em Gadd9 A | Em Em Cadd9 D")
        .Beat("crash", "X... .... .... .... |" + Silence(7))
        .Beat("kick", "X... x... X... x... | X... x... X.x. x..x")
        .Beat("snare", ".... X... .... X..o", last: ".... X..X ..X. XXXX")
        .Beat("hat", "x.Xo x.Xo x.Xo x.Xo")
        .Line("bass", Drive)
        .Chords("organ", "..x. ..x. ..x. ..x. | ..x. ..x. .X-- -.x.", 55, 74)
        .Tune("hero", """
            B5 - - .   B5 - A5 -   G5 - - -   A5 - G5 - | E5  - - -   -  - -  -   .   . E5 -   G5 - A5 -
            B5 - - .   B5 - D6 -   B5 - - -   A5 - G5 - | A5  - - -   E5 - -  -   C#5 - -  -   .  . .  .
            E5 - - .   E5 - G5 -   A5 - - -   B5 - D6 - | E6  - - -   -  - -  -   D6  - B5 -   A5 - G5 -
            G5 - - -   E5 - -  -   C5 - E5 -  G5 - A5 - | F#5 - - -   -  - A5 -   D5  - -  -   .  . .  .
            """)
        .Line("guitar", Chug, lowest: 40)
        .Line("run", Run, lowest: 64)
        .Beat("ride", "x.x. X.x. x.x. X.x.")
        .Chords("stabs", ".... .... .... .... | ..X. .x-. .... ....", 64, 82)
        .Beat("clap", ".... X... .... X...")

        .Section("Cadd9 D Gadd9 Em | Am Cadd9 B7 B7")
        .Beat("crash", "X... .... .... .... |" + Silence(7))
        .Beat("kick", "X... x... X... x.x.")
        .Beat("snare", ".... X..o .o.. X..o", last: "X... X.X. X.XX XXXX")
        .Beat("tom", Silence(7), last: ".... .x.x .x.. ....")
        .Beat("hat", "x.X. x.X. x.X. x.Xo")
        .Line("bass", Gallop, last: "1! . 1! .  3 . 3 .  5 . 5 .  7 . < .")
        .Chords("strings", "X--- ---- ---- ----", 55, 76)
        .Tune("hero", """
            E5 - G5  -   C6  - - -    -   - B5 -   G5  - -   - | F#5 - A5 -   D6 - - -   -   - C6  -   A5 - -  -
            B5 - -   -   -   - D6 -   B5  - -  -   G5  - -   - | B5  - -  -   -  - G5 -  E5  - -   -   -  - -  .
            C5 - E5  -   A5  - - -    -   - G5 -   E5  - -   - | E5  - G5 -   C6 - - -   -   - B5  -   G5 - -  -
            A5 - -   -   F#5 - - -    D#5 - -  -   F#5 - -   - | B4  - -  -   .  . . .   D#5 - F#5 -   A5 - B5 -
            """)
        .Line("guitar", Ring, lowest: 40)
        .Line("run", Run, lowest: 64)
        .Chords("stabs", "X... ..x. .... .... | X... ..x. .... x.x.", 64, 82)
        .Beat("jingle", "o.x. o.X. o.x. o.Xo")
        .End(gain: 1.06);

    /// <summary>The boss is fought by the same band.</summary>
    public static Musician[] Band() =>
    [
        new("kick", Drums.BigKick, .213, Room: .03),
        new("snare", Drums.BigSnare, .238, .04, Room: .16),
        new("hat", Drums.Hat, .212, .3, Room: .04, Loose: .002),
        new("tom", Drums.Tom, .129, -.3, Room: .2),
        new("crash", Drums.Crash, .097, -.4, Room: .15),
        new("bass", Guitars.Grind, .211, Room: .02, Duck: .4),
        new("organ", Keyboards.Organ, .061, -.3, Room: .2, Duck: .25, Loose: .004, Wide: .9),
        new("strings", Keyboards.Strings, .060, .2, Room: .35, Duck: .3, Wide: .9),
        new("hero", Leads.Hero, .089, 0, Room: .28, Echo: .2),
        new("horn", Leads.Brass, .089, -.1, Room: .4, Echo: .15),
        new("guitar", Guitars.Power, .102, .45, Room: .08, JoinsAt: .45, Duck: .2),
        new("run", Leads.Pluck, .034, -.5, Room: .25, JoinsAt: .8, Echo: .3, Wide: .6),
        new("stabs", Leads.Brass, .049, .25, Room: .3, JoinsAt: .8, Loose: .004, Wide: .9),
        new("ride", Drums.Ride, .116, .5, Room: .08, JoinsAt: .6),
        new("jingle", Drums.Tambourine, .174, -.55, Room: .1, JoinsAt: .3, Loose: .003),
        new("clap", Drums.Clap, .203, .1, Room: .25, JoinsAt: .6)
    ];

    /// <summary>
    /// Gives 16 dots a bar for Beat, where one character is one step. Silence(7) is 112 dots, which
    /// complete a section of eight after one written bar. Zero bars give an empty string, and a
    /// negative number throws.
    /// </summary>
    private static string Silence(int bars) => new('.', bars * 16);

    /// <summary>
    /// Does the same for Tune, where steps are set apart by spaces because a note such as C#5 takes
    /// several characters. The unbroken dots of Silence would leave no gaps between the steps.
    /// </summary>
    private static string Rest(int bars) => string.Concat(Enumerable.Repeat(". ", bars * 16));
}
