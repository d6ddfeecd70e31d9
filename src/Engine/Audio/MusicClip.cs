using Arena.Engine.Audio.Music;

namespace Arena.Engine.Audio;

/// <summary>A song, played live by its band, round and round. A source that changes from one to the next cross-fades them.</summary>
public sealed class MusicClip(string name, Func<Song> write, Recordings recordings) : AudioClip(name)
{
    private volatile Arrangement? _arrangement;

    /// <summary>From 0 to 1: how far the extra musicians join in. May change at any moment.</summary>
    public float Intensity { get; set; }

    public override bool IsReady => _arrangement is not null;
    public override bool IsLoop => true;

    /// <summary>Once through; 0 until the clip is ready.</summary>
    public double Seconds => _arrangement?.Song is { } song ? song.Seconds(song.Bars * 4) : 0;

    internal Arrangement? Arrangement => _arrangement;

    internal override double FadeSeconds => 1.2;

    public override void Make() => _arrangement ??= new(write(), recordings);
}
