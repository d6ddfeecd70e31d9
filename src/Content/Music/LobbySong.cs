namespace Arena.Content.Music;

/// <summary>
/// The roof at dusk: relaxed funk in E dorian, 96 beats a minute, 24 bars, exactly 60 seconds.
/// A whistled call with long rests, a horn line that sinks step by step through the circle of fifths, a mallet solo.
/// </summary>
public static class LobbySong
{
    public static Song Write() => new Score("lobby", tempo: 96, swing: .57)
        .Band(
            new Musician("kick", Drums.Kick, .232, Room: .03),
            new Musician("snare", Drums.Snare, .233, .06, Room: .2),
            new Musician("hat", Drums.Hat, .242, .3, Room: .05, Loose: .004),
            new Musician("open", Drums.OpenHat, .111, .3, Room: .08),
            new Musician("rim", Drums.Rim, .418, -.35, Room: .3, Loose: .004),
            new Musician("shaker", Drums.Shaker, .066, -.45, Room: .1, Loose: .006),
            new Musician("bass", Guitars.Finger, .125, Room: .02, Duck: .25),
            new Musician("keys", Keyboards.Electric, .045, -.15, Room: .22, Duck: .1, Sway: .3, Loose: .008, Wide: .8),
            new Musician("wah", Guitars.Wah, .097, .5, Room: .15, Loose: .005),
            new Musician("horns", Leads.Brass, .033, .3, Room: .3, Loose: .008, Wide: .9),
            new Musician("whistle", Leads.Whistle, .046, .05, Room: .35, Echo: .22),
            new Musician("horn", Leads.Brass, .082, -.05, Room: .35, Echo: .12),
            new Musician("vibes", Keyboards.Vibes, .098, .2, Room: .35, Echo: .2, Wide: .6, RingsOn: true))

        .Section("Em9 A13 Em9 A13 | Em9 A13 Cmaj9 B7#9")
        .Beat("kick", "X... ..x. ..X. .... | X..o ..x. ..X. ...x")
        .Beat("snare", ".... X..o .o.. X..o | .... X..o .o.. X.o.", last: ".... X..o .o.x X.xX")
        .Beat("hat", "x.o. x.o. x.o. x.oo | x.o. x.o. xoo. x...")
        .Beat("open", ".... .... .... .... | .... .... .... ..x.")
        .Line("bass", "1! . . 1,  . . 8 .   7 . 5, 7  . . 1 .  | 1! . . .  . 1, 1 .   5 - 6 .  7 . < .",
                   last: "1! . . 1   . . 3 .   5 . . 7    . . < .")
        .Chords("keys", "X--. ..x. ...x --.. | ..x- ..x. ...x -...")
        .Line("wah", ". . 8 .  . 8, 7 .  . . . 5  . 7, 8 .   | . . 8 .  . 8, 7 .  . . . .  . . . .", lowest: 52)
        .Chords("horns", ".... .... .... .... | .... .... .... .... | .... .... .... .... | .... .... ...x .X-.", 59, 79)
        .Tune("whistle", """
            .   . . .   B4  . D5  .   E5 - - -   -   . D5  B4 | C#5 - - -   -   - .   .    .  . . .   .   . .  .
            .   . . .   B4  . D5  .   E5 - - .   G5  - F#5 -  | E5  - - -   C#5 - -   .    .  . . .   .   . .  .
            .   . . .   B4  . D5  .   E5 - - -   -   . D5  B4 | C#5 - - .   E5  - -   .    A5 - - -   G5  - E5 -
            G5  - - -   -   - E5  -   D5 - - -   B4  - -   .  | A4  - - -   -   - D#5 -    -  - - -   F#5 - -  .
            """)

        .Section("Am9 D13 Gadd9 Cmaj9 | F#m7b5 B7b9 Em9 Em7")
        .Beat("kick", "X... ..x. .xX. .... | X..o ..x. ..X. .x..")
        .Beat("snare", ".... X..o .o.. X..o", last: ".... X..o xo.x XoxX")
        .Beat("hat", "x.ox x.o. x.ox x.o.")
        .Beat("shaker", "ooxo ooxo ooxo ooxo")
        .Beat("open", ".... .... .... ..o.")
        .Line("bass", "1! - - .   . 1, . 5   - . 8 .   7 . 5 . | 1! - - .   . 1, . 5   - . 3 .   2 . < .")
        .Chords("keys", "X--- --.. ..x. .x-. | X--- --.. ...x --..")
        .Line("wah", ". . . .   8, . 8 .   . . . .   8, . 7 .", lowest: 52)
        .Tune("horn", """
            E5  - - -   -   - .   C5  -  . B4 -  A4 - -  . | B4 - - -   -   - -   .   F#4 - A4 -   C5 - -   .
            D5  - - -   -   - .   B4  -  . A4 -  G4 - -  . | B4 - - -   -   - -   .   E4  - G4 -   B4 - -   .
            C5  - - -   -   - .   A4  -  . G4 -  F#4 - - . | A4 - - -   -   - -   .   D#4 - F#4 -  A4 - C5  -
            B4  - - -   -   - -   -   -  . .  .  E4 - F#4 - | G4 - - .  F#4 - -   .   D4  - - -    B3 - -   .
            """)
        .Tune("vibes", """
            .  . . .   .  . . .   .  . . .   .  . . .  | .  . . .   .  . F#5 .   A5 . .  .   E5  . .  .
            .  . . .   .  . . .   .  . . .   .  . . .  | .  . . .   .  . E5  .   G5 . .  .   D5  . .  .
            .  . . .   .  . . .   .  . . .   .  . . .  | .  . . .   .  . D#5 .   F#5 . . .   C5  . .  .
            .  . . .   .  . . .   B5 . G5 .  F#5 . . . | .  . . .   .  . .   .   .  . .  .   .   . .  .
            """)

        .Section("Em9 A13 Em9 A13 | Cmaj9 Bm7 Am9 B7#9")
        .Beat("kick", "X... ..x. ..X. .... | X..o ..x. ..X. ...x")
        .Beat("snare", ".... o... .o.. o..o | .... o... .o.. X...", last: ".... X.x. XoxX .XX.")
        .Beat("rim", ".... X... ...x .... | .... X..x ..x. ....")
        .Beat("hat", "x.o. xoo. x.o. x.oo")
        .Beat("shaker", "o.xo o.xo o.xo o.xo")
        .Line("bass", "1! . . 1,  . . 8 .   7 . 5, 7  . . 1 .  | 1! . . .  . 1, 1 .   5 - 6 .  7 . < .",
                   last: "1! . 1, .  3 . 3, .   5 . 5, .   7 . < .")
        .Chords("keys", "..x- ..x. ...x --.. | ..x- ...x -... x-..")
        .Line("wah", ". . 8 .  . 8, 7 .  . . . 5  . 7, 8 .   | . . 8 .  . 8, 7 .  . . . .  . . . .", lowest: 52)
        .Chords("horns", ".... .... .... .... | .... .... .... .... | .... .... .... .... | .... .... ...x .X-.", 59, 79)
        .Tune("vibes", """
            G5  . F#5 .   .   D5 .   .   B4 - . .   .   . D5 - | E5 . C#5 .   .   B4 .   .   A4 - -   -   .   . . .
            G5  . F#5 .   .   D5 .   .   E5 - . .   .   . G5 - | B5 . A5  .   .   G5 .   .   E5 - C#5 -   .   . . .
            E5  - -   .   D5  -  -   .   B4 - - -   G4  - -  . | D5 - -   .   C#5 -  -   .   A4 - -   -   F#4 - - .
            C5  - -   .   B4  -  -   .   G4 - - -   E4  - -  . | F#4 - -  -   A4  -  -   -   B4 - -   -   D5  - - .
            """)
        .End(gain: 1.33);
}
