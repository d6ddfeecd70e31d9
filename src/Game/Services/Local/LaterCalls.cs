namespace Arena.Game.Services.Local;

internal static class LaterCalls
{
    /// <summary>Real services never answer inside the call, so neither do the local ones.</summary>
    public static void InNextFrame(this World world, Action call) =>
        world.Routines.Start(CoroutineExtention.WaitForTimerFrameAndStart(1, call), "Local service");
}
