using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop;

/// <summary>The memory that the program takes from the system.</summary>
public static partial class ProcessMemory
{
    /// <summary>Gives back all that is unused. Stops every thread for a tenth of a second or so: call it behind a fade.</summary>
    public static void Compact()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);

        // The software renderer and the painter of the interface free large blocks, which the C library would keep for itself.
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out _)) Trim(0);
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint spare);
}
