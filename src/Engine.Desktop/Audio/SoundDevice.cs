using System.Runtime.InteropServices;
using Arena.Engine.Audio;
using Arena.Engine.Logging;
using Raylib_cs;

namespace Arena.Engine.Desktop.Audio;

/// <summary>
/// Lets the machine's loudspeakers pull from the mixer, on a thread of the sound library: what is asked for is heard within
/// some 30 ms, and a slow frame is no gap in the music. Without loudspeakers the game goes on in silence.
/// </summary>
public sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>The library plays whatever is not panned at this level; the stream's volume makes up for it.</summary>
    private const float LibraryLevel = .6875f;

    /// <summary>Until a pause of the mixer is heard.</summary>
    private static readonly TimeSpan FadeTime = TimeSpan.FromSeconds(.1);

    /// <summary>The library waits for ever for a sound server that has ended meanwhile.</summary>
    private static readonly TimeSpan LongestClosing = TimeSpan.FromSeconds(1);

    private readonly Mixer _mixer;
    private readonly ILogger _logger;
    private readonly PullSamples _pull; // the library keeps only a pointer to it
    private readonly AudioStream _stream;
    private bool _hasFailed;

    public SoundDevice(Mixer mixer, ILogger logger)
    {
        _mixer = mixer;
        _logger = logger;
        _pull = Pull;
        IsOpen = Open();
        if (!IsOpen)
        {
            logger.Warning("No sound device was found. The game is silent.");
            return;
        }

        _stream = Raylib.LoadAudioStream(Samples.Rate, 32, 2);
        Raylib.SetAudioStreamVolume(_stream, 1 / LibraryLevel);
        Raylib.SetAudioStreamCallback(_stream, (delegate* unmanaged[Cdecl]<void*, uint, void>)Marshal.GetFunctionPointerForDelegate(_pull));
        Raylib.PlayAudioStream(_stream);
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void PullSamples(void* pairs, uint count);

    public bool IsOpen { get; }

    public void Dispose()
    {
        if (!IsOpen) return;

        // Cut off it would click.
        _mixer.IsPaused = true;
        Thread.Sleep(FadeTime);
        Task.Run(Close).Wait(LongestClosing);
    }

    private void Close()
    {
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
    }

    private static bool Open()
    {
        // The library and the system below it would fill a screen with their search for a device.
        AlsaMessages.Hide();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        return Raylib.IsAudioDeviceReady();
    }

    private void Pull(void* pairs, uint count)
    {
        Span<float> samples = new(pairs, (int)count * 2);
        try
        {
            _mixer.Read(samples);
        }
        catch (Exception error)
        {
            // An error that left this thread would end the process.
            samples.Clear();
            if (!_hasFailed) _logger.Error("Sound", error);
            _hasFailed = true;
        }
    }
}
