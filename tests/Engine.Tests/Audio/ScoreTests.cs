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

        Assert.Equal([new(0, .25, 60, 1, true), new(2, 1, 60, .45, true)], song.Band[0].Notes.Take(2));
        Assert.Equal([0, 2, 4, 6], song.Band[0].Notes.Select(note => note.Beat));
        Assert.Equal([28, 31, 32, 33, 36, 29], song.Band[1].Notes.Select(note => note.Pitch));
        Assert.Equal([new(0, 1, 76, .75), new(4, 1, 76, .75)], song.Band[2].Notes);
    }

    [Fact]
    public void Wrong_number_of_steps_is_named()
    {
        var score = new Score("test", 120, .5).Band(Clicker()).Section("Em");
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
            i += 1000;
        }

        Assert.Equal([0, 1.5, 2.5, 3.5], clicks);
    }

    private static Wave Click(SeededRandom dice, double hertz, double seconds, double force) => new([.. Enumerable.Repeat(.8f, 300)]);
}
