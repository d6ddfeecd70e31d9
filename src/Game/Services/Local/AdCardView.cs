using Arena.Engine.Interface.Controls;

namespace Arena.Game.Services.Local;

/// <summary>The advertisement of the local mediation: a card with a countdown, which goes by itself when that ends.</summary>
public sealed class AdCardView : ModalOverlay
{
    private const float RewardedDuration = 5;
    private const float InterstitialDuration = 3;

    /// <summary>
    /// The reward reaches the game a moment after the card has gone. A click in between could give it up, or start another.
    /// In scaled seconds, like the delay of the reward.
    /// </summary>
    private const float BlockAfterReward = 0.4f;

    private Action? _onClicked;
    private bool _isClosedEarly;

    /// <summary>The visible part. The rest blocks the pointer a little longer.</summary>
    public required SceneObject Card { get; init; }

    public required Button CardButton { get; init; }
    public required Button CloseButton { get; init; }
    public required Label SecondsLabel { get; init; }
    public required Image ProgressBar { get; init; }

    /// <summary>Says that closing gives up the reward.</summary>
    public required SceneObject RewardNote { get; init; }

    /// <summary>Shows the card. <paramref name="onHidden"/> hears whether it was watched to its end.</summary>
    public void Show(bool isRewarded, Action onClicked, Action<bool> onHidden)
    {
        (_onClicked, _isClosedEarly) = (onClicked, false);
        Object.StopRoutines();
        RewardNote.SetActive(isRewarded);
        Card.SetActive(true);
        Object.SetActive(true);
        StartRoutine(CountDown(isRewarded ? RewardedDuration : InterstitialDuration, onHidden));
    }

    protected override void OnCreated()
    {
        CardButton.Clicked += () => _onClicked?.Invoke();
        CloseButton.Clicked += () => _isClosedEarly = true;
    }

    private IEnumerator CountDown(float duration, Action<bool> onHidden)
    {
        var shown = 0;
        for (var left = duration; left > 0 && !_isClosedEarly; left -= World.Clock.UnscaledDeltaTime)
        {
            var seconds = (int)MathF.Ceiling(left);
            if (seconds != shown) SecondsLabel.Text = $"{shown = seconds}";
            ProgressBar.FillAmount = 1 - left / duration;
            yield return null;
        }

        var isWatched = !_isClosedEarly;
        Card.SetActive(false);
        if (isWatched) StartRoutine(Unblock());
        else Object.SetActive(false);
        onHidden(isWatched);
    }

    private IEnumerator Unblock()
    {
        yield return Wait.Seconds(BlockAfterReward);
        Object.SetActive(false);
    }
}
