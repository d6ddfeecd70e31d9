using Arena.Content.Music;
using Arena.Engine.Audio.Music;

namespace Arena.Content.Tests.Sounds;

/// <summary>Reads the notes as a strict teacher would: wrong ones are easily written and hard to find by ear.</summary>
public class SongTests
{
    private static readonly int[] Key = [4, 6, 7, 9, 11, 0, 1, 2]; // E minor with both sixths

    public static TheoryData<string> Names => [.. Songs.Keys];

    private static Dictionary<string, Song> Songs { get; } =
        new[] { LobbySong.Write(), BattleSong.Write(), BossSong.Write() }.ToDictionary(song => song.Name);

    [Theory]
    [MemberData(nameof(Names))]
    public void Notes_outside_key_and_chord_slip_into_the_next(string name)
    {
        var song = Songs[name];
        foreach (var musician in song.Band)
        {
            var notes = Pitched(musician).ToList();
            notes.AddRange(notes.Where(note => note.Beat >= song.FirstBar * 4).Take(1).ToArray());
            var strangers = notes.SkipLast(1).Where((note, i) =>
                !Key.Contains(note.Pitch % 12) &&
                !song.Harmony[(int)(note.Beat / 4)].Has(note.Pitch) &&
                Math.Abs(notes[i + 1].Pitch - note.Pitch) != 1);
            Assert.True(!strangers.Any(), $"{musician.Name}: {string.Join(", ", strangers)}");
        }
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Hardly_two_musicians_rub_a_semitone_apart(string name)
    {
        const double halfABeat = .5;
        var band = Songs[name].Band;
        var rubs =
            from one in band
            from other in band
            where string.CompareOrdinal(one.Name, other.Name) < 0
            from note in Pitched(one)
            from against in Pitched(other)
            where Math.Abs(note.Pitch - against.Pitch) is 1 or 13
            let together = Math.Min(note.Beat + note.Length, against.Beat + against.Length) - Math.Max(note.Beat, against.Beat)
            where together >= halfABeat
            select $"bar {(int)(note.Beat / 4) + 1}: {one.Name} {note.Pitch}, {other.Name} {against.Pitch}";
        Assert.True(rubs.Count() <= 2, string.Join(Environment.NewLine, rubs));
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Notes_on_the_beat_belong_to_the_chord(string name)
    {
        var song = Songs[name];
        foreach (var musician in song.Band.Where(musician => musician.Notes.Count > 0 && !musician.Notes[0].IsStroke))
        {
            var onBeat = musician.Notes.Where(note => note.Beat % 1 == 0).ToArray();
            var fitting = onBeat.Count(note => song.Harmony[(int)(note.Beat / 4)].Has(note.Pitch));
            Assert.True(fitting >= onBeat.Length * .8, $"{musician.Name}: only {fitting} of {onBeat.Length}");
        }
    }

    private static IEnumerable<Note> Pitched(Musician musician) => musician.Notes.Where(note => !note.IsStroke).OrderBy(note => note.Beat);
}
