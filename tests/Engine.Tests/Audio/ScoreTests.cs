/*
 * Checks scores from their text to the sound: how patterns become notes, which errors are
 * reported, and how a finished clip moves through its sections. Playback is observed through a
 * mixer, with a musician whose every note is the same short click. At tempo 240 a bar of four
 * beats lasts one second, so seconds and bars can be read as one.
 */
using Arena.Engine.Audio;
using Arena.Engine.Audio.Music;
using Arena.Engine.Audio.Synthesis;

namespace Arena.Engine.Tests.Audio;

public class ScoreTests
{
    private static Musician Clicker(string name = "click") => new(name, Click, Gain: 1, Room: 0);

    [Fact]
    public void Reads_rhythm_harmony_and_melody()
    {
        var song = new Score("test", tempo: 120, swing: .5)
            .Band(Clicker("drum"), Clicker("bass"), Clicker("tune"))
            .Section("Em Am")
            .Beat("drum", "X... .... o--- ....")
            .Line("bass", "1! - - -  . . . .  3 . . .  . . . <")
            .Tune("tune", "E5 - - -  . . . .  . . . .  . . . .")
            .End();

        // Each character is a quarter of a beat. "X" is a full blow of .25; "o---" starts on beat
        // 2, is held for a whole beat and is softer.
        Assert.Equal([new(0, .25, 60, 1, true), new(2, 1, 60, .45, true)], song.Band[0].Notes.Take(2));
        // The pattern fills one bar and is repeated for the second chord, four beats later.
        Assert.Equal([0, 2, 4, 6], song.Band[0].Notes.Select(note => note.Beat));
        // Steps count from the root of the chord: 28 and 31 over Em, 33 and 36 over Am. "<" leads
        // into the next root by a semitone, 32 to 33, and at the end 29 back to the 28 of the
        // beginning.
        Assert.Equal([28, 31, 32, 33, 36, 29], song.Band[1].Notes.Select(note => note.Pitch));
        Assert.Equal([new(0, 1, 76, .75), new(4, 1, 76, .75)], song.Band[2].Notes);
    }

    [Fact]
    public void Wrong_number_of_steps_is_named()
    {
        var score = new Score("test", 120, .5).Band(Clicker()).Section("Em");
        // Seven steps do not fill a bar.
        Assert.Throws<FormatException>(() => score.Beat("click", "X... ..."));
        Assert.Throws<FormatException>(() => score.Section("Emm"));
    }

    [Fact]
    public void Lead_in_is_played_once_and_the_rest_goes_round()
    {
        MusicClip clip = new("test", () => new Score("test", tempo: 240, swing: .5)
            .Band(Clicker())
            .Section("Em").Beat("click", "X... .... .... ....").Repeat()
            .Section("Em").Beat("click", ".... .... X... ....")
            .End(), new Recordings());
        clip.Make();
        Mixer mixer = new();
        mixer.Play(clip, SpatialGain.Plain);
        var heard = mixer.Hear(4.2);

        List<double> clicks = [];
        for (var i = 0; i < heard.Length; i++)
        {
            if (heard[i] < .3f) continue;
            clicks.Add(Math.Round(i / (double)Samples.Rate, 1));
            // Jumps past the rest of this click, which is 300 samples long, so that it is counted
            // once.
            i += 1000;
        }

        // The lead-in clicks at 0 only. The second section clicks on its third beat, half a second
        // in, and then comes round every second.
        Assert.Equal([0, 1.5, 2.5, 3.5], clicks);
    }

    /// <summary>
    /// Bar 0 leads in, and the sections begin at bars 1 and 9. Stopped after 2 s, the first has
    /// hardly begun and is taken again; after 5.5 s the second is next; after 16.5 s, in the last
    /// bar, the song goes round to the first.
    /// </summary>
    [Theory]
    [InlineData(2, 1)]
    [InlineData(5.5, 9)]
    [InlineData(16.5, 1)]
    public void A_song_goes_on_with_its_next_section_after_its_lead_in(double seconds, int expected)
    {
        var clip = Make(Clicker());
        Mixer mixer = new();
        var first = mixer.Play(clip, SpatialGain.Plain);
        mixer.Hear(seconds);
        first.Stop();
        mixer.Hear(2);
        mixer.Play(clip, SpatialGain.Plain);
        mixer.Hear(.5);
        // Bar already names the coming section while the lead-in still sounds, and one second
        // later that section has begun.
        Assert.Equal(expected, clip.Bar);
        mixer.Hear(1);
        Assert.Equal(expected, clip.Bar);
    }

    [Fact]
    public void Musicians_join_and_leave_with_a_bar()
    {
        var clip = Make(Clicker() with { JoinsAt = .5 });
        Mixer mixer = new();
        mixer.Play(clip, SpatialGain.Plain);
        Assert.Equal(0, mixer.Hear(1.5).Max());
        clip.Intensity = .5f;
        // The intensity rose in the middle of a bar, so silence lasts until the next one begins at
        // 2 s.
        Assert.Equal(0, mixer.Hear(.49).Max());
        Assert.True(mixer.Hear(.1).Max() > .3f);
        clip.Intensity = 0;
        // Leaving waits for the bar as well: the clicks go on until 3 s.
        Assert.True(mixer.Hear(.9).Max() > .3f);
        // Passes over the change of bar, where the last click may still ring out.
        mixer.Hear(.2);
        Assert.True(mixer.Hear(1).Max() < .01f);
    }

    /// <summary>A bar of a second leads into two sections of eight, with a click on each beat.</summary>
    private static MusicClip Make(Musician musician)
    {
        const string bar = "X... X... X... X...";
        MusicClip clip = new("test", () => new Score("test", tempo: 240, swing: .5)
            .Band(musician)
            .Section("Em").Beat("click", bar).Repeat()
            .Section("Em Em Em Em Em Em Em Em").Beat("click", bar)
            .Section("Em Em Em Em Em Em Em Em").Beat("click", bar)
            .End(), new Recordings());
        clip.Make();
        return clip;
    }

    /// <summary>
    /// Ignores pitch, length and force, so each note is 300 samples at .8, well above the threshold
    /// of .3 used by the tests.
    /// </summary>
    private static Wave Click(SeededRandom dice, double hertz, double seconds, double force) => new([.. Enumerable.Repeat(.8f, 300)]);
}
