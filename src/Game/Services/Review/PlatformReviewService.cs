/*
 * Asks for a review flow when the network is reachable and launches it if one is given. The
 * callback runs before the launch, so true doesn't mean that a dialog was shown.
 */
namespace Arena.Game.Services.Review;

public sealed class PlatformReviewService(IReviewFlow reviewFlow, IReachability reachability) : IReviewService
{
    public void Request(Action<bool>? requestResult = null)
    {
        if (!reachability.IsReachable) return;
        reviewFlow.RequestFlow(info =>
        {
            requestResult?.Invoke(info is not null);
            if (info is not null) reviewFlow.Launch(info);
        });
    }
}
