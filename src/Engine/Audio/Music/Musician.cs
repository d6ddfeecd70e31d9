namespace Arena.Engine.Audio.Music;

/// <summary>One player of the band: an instrument, its place in the mix, and what it plays.</summary>
/// <param name="Room">How much of it goes to the reverb.</param>
/// <param name="JoinsAt">Plays only in bars that are at least so intense.</param>
/// <param name="Duck">How much it gives way to the bass drum.</param>
/// <param name="Sway">Walks so far between the loudspeakers, once a bar.</param>
/// <param name="Echo">Repeats every note three sixteenths later on the other side.</param>
/// <param name="Loose">The latest a note may come, in seconds.</param>
/// <param name="Wide">Spreads the keys from low on the left to high on the right.</param>
/// <param name="RingsOn">Notes die away by themselves, so long and short ones share a recording.</param>
public sealed record Musician(string Name, Instrument Instrument, double Gain, double Pan = 0, double Room = .15,
    double JoinsAt = 0, double Duck = 0, double Sway = 0, double Echo = 0, double Loose = 0, double Wide = 0,
    bool RingsOn = false)
{
    public List<Note> Notes { get; } = [];
}
