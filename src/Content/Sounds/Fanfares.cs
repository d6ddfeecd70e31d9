/*
 * Plays short scores into a wave, using the instruments and drums of the music. Each piece starts
 * from a base wave, lets Play and Beat add the parts to it in place, and puts the room on last so
 * that all parts share it. The variant number modulo 3 picks the tune, while the accompaniment
 * stays fixed, so each tune has to fit the same chords and timing.
 */
using Arena.Content.Music;

namespace Arena.Content.Sounds;

/// <summary>Short pieces for great moments, played by the same band as the music. Times are in sixteenths at 120 beats a minute.</summary>
public static class Fanfares
{
    public static readonly string[] Keys = [Sfx.LevelWon, Sfx.HeroDefeat, Sfx.UiUnlock];

    /// <summary>
    /// A beat lasts .5 s at this tempo and a sixteenth a quarter of that, so step 12 falls at 1.5
    /// s.
    /// </summary>
    private const double Step = .125;

    // Three tunes for each occasion, over the same bass.
    private static readonly (int Key, int At, int Length)[][] Falling =
    [
        [(71, 1, 2), (69, 3, 2), (67, 5, 2), (66, 7, 2), (64, 9, 7)],
        [(76, 1, 2), (74, 3, 2), (72, 5, 2), (71, 7, 2), (64, 9, 7)],
        [(67, 1, 2), (66, 3, 2), (67, 5, 1), (66, 6, 1), (64, 7, 2), (59, 9, 7)],
    ];

    /// <summary>
    /// The second voice to Falling: row by row it has the same starts and lengths and lies below
    /// the tune. Change the rhythm of a row in both tables.
    /// </summary>
    private static readonly (int Key, int At, int Length)[][] Under =
    [
        [(67, 1, 2), (66, 3, 2), (64, 5, 2), (63, 7, 2), (59, 9, 7)],
        [(72, 1, 2), (71, 3, 2), (69, 5, 2), (66, 7, 2), (59, 9, 7)],
        [(64, 1, 2), (63, 3, 2), (64, 5, 1), (63, 6, 1), (59, 7, 2), (55, 9, 7)],
    ];

    /// <summary>
    /// Every row has a note starting at 2, 5, 6, 8, 10 and 12, where the chords in Won change, and
    /// ends at step 18 with them.
    /// </summary>
    private static readonly (int Key, int At, int Length)[][] Rising =
    [
        [(74, 0, 1), (74, 1, 1), (79, 2, 3), (78, 5, 1), (76, 6, 2), (78, 8, 2), (79, 10, 2), (83, 12, 6)],
        [(71, 0, 1), (74, 1, 1), (79, 2, 3), (83, 5, 1), (84, 6, 2), (81, 8, 2), (79, 10, 2), (79, 12, 1), (83, 13, 5)],
        [(74, 0, 1), (79, 1, 1), (83, 2, 3), (79, 5, 1), (76, 6, 2), (74, 8, 2), (71, 10, 2), (74, 12, 1), (79, 13, 5)],
    ];

    /// <summary>
    /// Only keys: the position in the row is the start step. Eight notes fill steps 0 to 7, just
    /// before the brass enters at 8.
    /// </summary>
    private static readonly int[][] Figures =
    [
        [55, 59, 62, 66, 67, 71, 74, 78],
        [55, 62, 59, 66, 62, 71, 67, 74],
        [67, 62, 66, 59, 62, 67, 71, 78],
    ];

    /// <summary>Fallen: a minor line goes down, the floor gives way under its last note.</summary>
    public static Wave Defeat(SeededRandom dice)
    {
        // The gain comes before the tune is added, so it lowers only the opening blow.
        var defeat = HitSounds.Weight(120, 38, .25, 1).Add(Noise.White(dice, .2).Low(600).Decay(.2).Full(), .5).Gain(.8);
        Play(defeat, dice, Leads.Brass, .34, .7, Falling[dice.Variant % 3]);
        Play(defeat, dice, Leads.Brass, .2, .6, Under[dice.Variant % 3]);
        Play(defeat, dice, Keyboards.Strings, .24, .4, (40, 1, 6), (47, 7, 2), (40, 9, 6), (55, 9, 6));
        // The kick lands at 1.125 s, together with the last note of the tune.
        return defeat.Add(Drums.BigKick(dice, 0, 0, .9), .6, 9 * Step).Room(.28, 1.1, .9);
    }

    /// <summary>Level won: two pick-up notes, a chain of horn chords, a top note that shines.</summary>
    public static Wave Won(SeededRandom dice)
    {
        var won = new Wave(2.6);
        Play(won, dice, Leads.Brass, .3, 1, Rising[dice.Variant % 3]);
        Play(won, dice, Leads.Brass, .2, .9, (71, 2, 3), (71, 5, 1), (72, 6, 2), (74, 8, 2), (76, 10, 2), (79, 12, 6));
        Play(won, dice, Leads.Brass, .2, .9, (67, 2, 3), (67, 5, 1), (67, 6, 2), (69, 8, 2), (71, 10, 2), (74, 12, 6));
        Play(won, dice, Guitars.Finger, .32, 1, (43, 2, 3), (43, 5, 1), (36, 6, 2), (38, 8, 2), (40, 10, 2), (43, 12, 5));
        Beat(won, dice, (Drums.Kick, .5, [2, 5, 6, 10, 12]), (Drums.Snare, .5, [0, 1, 4, 8, 11]), (Drums.Crash, .2, [12]));
        Play(won, dice, Keyboards.Vibes, .22, .7, (91, 13, 2), (95, 14, 2), (98, 15, 4));
        return won.Room(.2, .8, .8);
    }

    /// <summary>A new hero: a drum roll over a rising figure, the colour fills the figure, the chord stands.</summary>
    public static Wave Unlock(SeededRandom dice)
    {
        var unlock = new Wave(3);
        // Twelve strokes .0825 s apart, the last at about .91 s, so the roll ends just before the
        // chord at 1 s. Gain climbs from .2 to about .51 and force from .5 to .83.
        for (var i = 0; i < 12; i++)
            unlock.Add(Drums.Snare(dice, 0, 0, .5 + i * .03), .2 + i * .028, i * Step * .66);

        Play(unlock, dice, Leads.Pluck, .26, .7, Figures[dice.Variant % 3].Select((key, at) => (key, at, 1)).ToArray());
        Play(unlock, dice, Leads.Brass, .2, 1, (67, 8, 3), (69, 11, 1), (71, 12, 8));
        Play(unlock, dice, Leads.Brass, .2, 1, (71, 8, 3), (72, 11, 1), (74, 12, 8));
        Play(unlock, dice, Leads.Brass, .3, 1, (79, 8, 3), (81, 11, 1), (83, 12, 8));
        Play(unlock, dice, Guitars.Finger, .32, 1, (43, 8, 3), (38, 11, 1), (43, 12, 7));
        Beat(unlock, dice, (Drums.BigKick, .5, [8, 11, 12]), (Drums.Crash, .22, [8, 12]));
        Play(unlock, dice, Keyboards.Vibes, .2, .7, (86, 12, 2), (91, 13, 2), (95, 14, 2), (98, 15, 4));
        return unlock.Room(.22, 1, .9);
    }

    /// <summary>
    /// Adds the notes to the given wave and returns nothing. A note sounds for 92 % of its written
    /// length, so repeated notes stay apart: two steps are .25 s, of which .23 s are passed to the
    /// instrument.
    /// </summary>
    private static void Play(Wave to, SeededRandom dice, Instrument instrument, double gain, double force,
        params (int Key, int At, int Length)[] notes)
    {
        foreach (var (key, at, length) in notes)
            to.Add(instrument(dice, Pitch.Hertz(key), length * Step * .92, force), gain, at * Step);
    }

    /// <summary>
    /// Drums share the signature of the tuned instruments; pitch and length are passed as 0, force
    /// as 1.
    /// </summary>
    private static void Beat(Wave to, SeededRandom dice, params (Instrument Drum, double Gain, int[] At)[] drums)
    {
        foreach (var (drum, gain, times) in drums)
        {
            foreach (var at in times)
                to.Add(drum(dice, 0, 0, 1), gain, at * Step);
        }
    }
}
