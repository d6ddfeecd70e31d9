using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop.Audio;

/// <summary>Linux's sound library writes its own complaints to the console, some thirty lines when there is no sound card.</summary>
internal static unsafe class AlsaMessages
{
    public static void Hide()
    {
        if (!NativeLibrary.TryLoad("libasound.so.2", out var library)) return;
        if (!NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var set)) return;
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, int, nint, int, nint, void>, int>)set)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(System.Runtime.CompilerServices.CallConvCdecl)])]
    private static void Ignore(nint file, int line, nint function, int error, nint format)
    {
    }
}
