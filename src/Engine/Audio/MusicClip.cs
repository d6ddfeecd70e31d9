using Arena.Engine.Audio.Music;

namespace Arena.Engine.Audio;

/// <summary>
/// A song, played live by its band, round and round. A source that changes from one to the next cross-fades them.
/// Played another time it goes on with its next section, so that short plays make it known as a whole.
/// </summary>
public sealed class MusicClip(string name, Func<Song> write, Recordings recordings) : AudioClip(name)
{
    private volatile Arrangement? _arrangement;

    /// <summary>From 0 to 1: how many of the band play. May change at any moment; they follow with the next bar.</summary>
    public float Intensity { get; set; }

    public override bool IsReady => _arrangement is not null;
    public override bool IsLoop => true;

    /// <summary>Which bar was last heard. While the lead-in plays, the one that it leads to.</summary>
    public int Bar { get; internal set; }

    /// <summary>Once through; 0 until the clip is ready.</summary>
    public double Seconds => _arrangement?.Song is { } song ? song.Seconds(song.Bars * 4) : 0;

    /// <summary>How many go round.</summary>
    public int Bars => _arrangement?.Song is { } song ? song.Bars - song.FirstBar : 0;

    internal Arrangement? Arrangement => _arrangement;

    internal override double FadeSeconds => 1.2;

    public override void Make() => _arrangement ??= new(write(), recordings);
}
