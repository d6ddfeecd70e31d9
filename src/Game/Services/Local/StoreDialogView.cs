/*
 * Puts one question to the player and gives one answer back. Ask keeps the callback and shows the
 * window; all three buttons lead to Answer, which hides it and passes on true for confirm and
 * false for cancel or close.
 */
using Arena.Engine.Interface.Controls;
using Arena.Game.Foundation.Localization;
using Arena.Game.Services.Store;

namespace Arena.Game.Services.Local;

/// <summary>Asks whether to buy a product of the test store.</summary>
public sealed class StoreDialogView : ModalOverlay
{
    /// <summary>
    /// Null while no question is open.
    /// </summary>
    private Action<bool>? _onAnswered;

    /// <summary>Shows the phrase whose key is the product's id.</summary>
    public required LocalizedTextMeshController ProductName { get; init; }

    public required Label PriceLabel { get; init; }
    public required Button ConfirmButton { get; init; }
    public required Button CancelButton { get; init; }
    public required Button CloseButton { get; init; }

    public void Ask(StoreProduct product, Action<bool> onAnswered)
    {
        _onAnswered = onAnswered;
        Object.SetActive(true);
        ProductName.Object.Require<Label>().Text = product.Id;
        ProductName.SetKey(product.Id);
        // A product without a price shows an empty label.
        PriceLabel.Text = product.Price?.Text ?? "";
    }

    protected override void OnCreated()
    {
        ConfirmButton.Clicked += () => Answer(isConfirmed: true);
        CancelButton.Clicked += () => Answer(isConfirmed: false);
        CloseButton.Clicked += () => Answer(isConfirmed: false);
    }

    private void Answer(bool isConfirmed)
    {
        var onAnswered = _onAnswered;
        // Emptied before the call, so that a second click finds nothing to answer, and a callback
        // that asks again does not lose its new question.
        _onAnswered = null;
        Object.SetActive(false);
        onAnswered?.Invoke(isConfirmed);
    }
}
