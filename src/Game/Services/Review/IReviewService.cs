namespace Arena.Game.Services.Review;

/// <summary>Asks the player for a review in the store.</summary>
public interface IReviewService
{
    /// <summary>The callback hears whether the review flow could start. Without a network it is never called.</summary>
    void Request(Action<bool>? requestResult = null);
}

/// <summary>The outside service that shows the review dialog, if it sees fit.</summary>
public interface IReviewFlow
{
    /// <summary>The callback is given what the flow is launched with, or null after an error.</summary>
    void RequestFlow(Action<ReviewInfo?> completed);

    void Launch(ReviewInfo info);
}

public sealed record ReviewInfo(string Id);
