/*
 * Adds the skill preview and the cash line to an offer popup; an amount of 0 hides the line.
 */
namespace Arena.Game.UI.Offers;

public abstract class SkillOfferViewBase<T> : OfferViewBase<T> where T : SkillOfferViewModelBase
{
    public required SkillPreviewView SkillPreviewView { get; init; }
    public required AmountLine CashLine { get; init; }

    public int CashAmount
    {
        set => CashLine.Amount = value;
    }

    protected override void OnBind()
    {
        // Keeps the buy and close buttons wired.
        base.OnBind();
        SkillPreviewView.Bind(Model.Skill);
    }
}
