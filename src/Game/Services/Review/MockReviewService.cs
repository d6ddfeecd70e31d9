/*
 * Only logs the request and reports success to the callback at once.
 */
namespace Arena.Game.Services.Review;

public sealed class MockReviewService(ILogger logger) : IReviewService
{
    public void Request(Action<bool>? requestResult = null)
    {
        logger.Info("MockReviewService was called");
        requestResult?.Invoke(true);
    }
}
