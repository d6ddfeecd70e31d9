/*
 * Shows or hides the card and writes the countdown text as the view model's bindings say, and
 * passes a click on the button to ClickToOffer for the mediator to handle.
 */
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.MainScreen;

/// <summary>The starter pack's card with its countdown.</summary>
public sealed class MainScreenOfferView : ComponentViewBase<MainScreenOfferViewModel>
{
    public required Label TimerLabel { get; init; }
    public required Button OpenOfferButton { get; init; }

    public bool IsActive
    {
        set => Object.SetActive(value);
    }

    public string Timer
    {
        set => TimerLabel.Text = value;
    }

    protected override void OnBind() => OnClick(OpenOfferButton, Model.ClickToOffer);
}
