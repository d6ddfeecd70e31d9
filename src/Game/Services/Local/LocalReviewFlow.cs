using Arena.Game.Services.Review;

namespace Arena.Game.Services.Local;

/// <summary>There is no store to write a review in, so the flow ends with a line in the log.</summary>
public sealed class LocalReviewFlow(LocalFaults faults, World world) : IReviewFlow
{
    public void RequestFlow(Action<ReviewInfo?> completed) => world.InNextFrame(() => completed(faults.FailsReviews ? null : new("local")));

    public void Launch(ReviewInfo info) => world.Logger.Info("A store would ask the player for a review now.");
}
