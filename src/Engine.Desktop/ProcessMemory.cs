using System.Runtime;
using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop;

/// <summary>The memory that the program takes from the system.</summary>
public static partial class ProcessMemory
{
    private const int TrimThreshold = -1;
    private const int MappingThreshold = -3;
    private const int MostArenas = -8;

    /// <summary>More than a battle of four minutes leaves to the collector.</summary>
    private const long SpareBytes = 24 << 20;

    /// <summary>
    /// Of these, for large objects, which no battle makes. Left out, the runtime sets aside as much again, and what follows the battle
    /// spreads over it.
    /// </summary>
    private const long LargeSpareBytes = 1 << 20;

    /// <summary>More than the pieces of 64 KB in which a software renderer notes down each frame.</summary>
    private const int LargeBlock = 80 << 10;

    private static readonly bool HasTunableHeap =
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out _);

    /// <summary>
    /// Textures and painted pictures come from the C library. Left alone, it mixes such large blocks with small ones, in a heap for
    /// each thread, and can then never return them. A software renderer's notes about a frame, though, must not go back to the system
    /// with each frame: fetching them again can take as long as all the drawing.
    /// </summary>
    public static void KeepSmall()
    {
        if (!HasTunableHeap) return;
        Tune(MappingThreshold, LargeBlock);
        Tune(TrimThreshold, 1 << 25);
        Tune(MostArenas, 2);
    }

    /// <summary>Gives back all that is unused. Stops every thread for a tenth of a second or so: call it behind a fade.</summary>
    public static void Compact()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (HasTunableHeap) Trim(0);
    }

    /// <summary>Only looks through what is new. Does nothing while collections are put off.</summary>
    public static void CollectNew()
    {
        if (GCSettings.LatencyMode != GCLatencyMode.NoGCRegion) GC.Collect(1, GCCollectionMode.Forced, blocking: true);
    }

    /// <summary>
    /// Lets garbage lie until there is much of it, or until <see cref="Compact"/>. Otherwise the first collection would come soon after
    /// a level was built, and take a whole frame to move what is new and stays. End it with <see cref="AllowCollections"/>: at its limit
    /// the runtime would look through all there is.
    /// </summary>
    public static void PutOffCollections()
    {
        if (GCSettings.LatencyMode != GCLatencyMode.NoGCRegion)
            GC.TryStartNoGCRegion(SpareBytes, LargeSpareBytes, disallowFullBlockingGC: true);
    }

    public static void AllowCollections()
    {
        if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion) GC.EndNoGCRegion();
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Tune(int parameter, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint spare);
}
