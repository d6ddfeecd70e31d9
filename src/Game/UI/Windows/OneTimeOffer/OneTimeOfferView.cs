using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.OneTimeOffer;

public sealed class OneTimeOfferView : OfferViewBase<OneTimeOfferViewModel>
{
    public required SkillPreviewView SkillPreviewView { get; init; }
    public required AmountLine CashLine { get; init; }

    public int CashAmount
    {
        set => CashLine.Amount = value;
    }

    protected override void OnBind()
    {
        base.OnBind();
        SkillPreviewView.Bind(Model.Skill);
    }
}
