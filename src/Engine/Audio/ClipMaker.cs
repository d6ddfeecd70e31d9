using Arena.Engine.Logging;

namespace Arena.Engine.Audio;

/// <summary>Makes clips in the background, in the order given.</summary>
public static class ClipMaker
{
    /// <summary>The task ends when all are made. A recipe that fails leaves its clip silent and a line in the log.</summary>
    public static Task Start(IEnumerable<AudioClip> clips, ILogger logger, int threads = 2)
    {
        Queue<AudioClip> waiting = new(clips);
        return Task.WhenAll(Enumerable.Range(0, threads).Select(_ => Task.Factory.StartNew(Work, TaskCreationOptions.LongRunning)));

        void Work()
        {
            while (Next() is { } clip)
            {
                try
                {
                    clip.Make();
                }
                catch (Exception error)
                {
                    logger.Error($"The sound '{clip}' could not be made", error);
                }
            }
        }

        AudioClip? Next()
        {
            lock (waiting) return waiting.TryDequeue(out var clip) ? clip : null;
        }
    }
}
