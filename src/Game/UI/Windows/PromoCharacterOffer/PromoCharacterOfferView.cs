using Arena.Engine.Interface.Controls;
using Arena.Game.Foundation.Localization;
using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.PromoCharacterOffer;

/// <summary>A skill's place in the row of a hero's offer. The arrow marks the skill that the preview shows.</summary>
public sealed record PromoSkillSlot(Button Button, SkillIconView Icon, SceneObject Arrow);

/// <summary>A hero with his skills, which take turns in one large preview.</summary>
public sealed class PromoCharacterOfferView : OfferViewBase<PromoCharacterOfferViewModel>
{
    private const int DefaultSelectedSkill = 1;
    private const float SkillChangeDuration = 3;
    private const float UnselectedScale = 0.75f;

    private Routine? _cycle;

    public required LocalizedTextMeshController HeaderText { get; init; }
    public required LocalizedTextMeshController HeroNameText { get; init; }
    public required Label SkillsPriceLabel { get; init; }
    public required Image HeroImage { get; init; }
    public required Shine Shine { get; init; }
    public required SkillPreviewView SkillPreviewView { get; init; }
    public required IReadOnlyList<PromoSkillSlot> Slots { get; init; }

    public string Header
    {
        set => HeaderText.SetKey(value);
    }

    public string HeroName
    {
        set => HeroNameText.SetKey(value);
    }

    public int SkillsPrice
    {
        set => SkillsPriceLabel.Text = $"{value}";
    }

    public Sprite? HeroSprite
    {
        set => HeroImage.Sprite = value;
    }

    private int SkillCount => Math.Min(Slots.Count, Model.Skills.Count);

    /// <summary>Shows that skill at once, for a full period.</summary>
    public void OnSkillClick(int index)
    {
        _cycle?.Stop();
        if (SkillCount > 0) _cycle = StartRoutine(Cycle(Math.Min(index, SkillCount - 1)));
    }

    protected override void OnBind()
    {
        base.OnBind();
        Listen(Model.ShowContent, ShowContent);
        foreach (var (index, slot) in Slots.Index()) OnClick(slot.Button, () => OnSkillClick(index));
    }

    private void ShowContent()
    {
        foreach (var (index, slot) in Slots.Index())
        {
            slot.Button.Object.SetActive(index < SkillCount);
            if (index < SkillCount) slot.Icon.Bind(Model.Skills[index].SkillIconViewModel);
        }

        SkillPreviewView.Object.SetActive(SkillCount > 0);
        Shine.Restart();
        OnSkillClick(DefaultSelectedSkill);
    }

    private IEnumerator Cycle(int first)
    {
        for (var selected = first; ; selected = (selected + 1) % SkillCount)
        {
            SkillPreviewView.Bind(Model.Skills[selected]);
            foreach (var (index, slot) in Slots.Index()) Mark(slot, index == selected);
            yield return Wait.Seconds(SkillChangeDuration);
        }
    }

    private static void Mark(PromoSkillSlot slot, bool isSelected)
    {
        slot.Icon.SkillUpgradeState = isSelected
            ? SkillIconViewModel.SkillUpgradeState.CanUpgrade
            : SkillIconViewModel.SkillUpgradeState.Locked;
        slot.Icon.Transform.LocalScale = new(isSelected ? 1 : UnselectedScale);
        slot.Arrow.SetActive(isSelected);
    }
}
