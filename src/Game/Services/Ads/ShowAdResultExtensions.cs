/*
 * Passes the name of a reason to the optional failure callback and returns that same reason.
 */
namespace Arena.Game.Services.Ads;

internal static class ShowAdResultExtensions
{
    public static ShowAdResult Refuse(this ShowAdResult reason, Action<string, string>? onFail)
    {
        onFail?.Invoke("", reason.ToString());
        return reason;
    }
}
