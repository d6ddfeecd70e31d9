/*
 * Shows two texts with links, a check box and a play button that can be pressed only while the box
 * is ticked. The model's values arrive through the setters, and both clicks go back to the model
 * as commands. Each showing sets the links again after the base call, so it does not depend on the
 * addresses having changed.
 */
using Arena.Engine.Interface.Controls;
using Arena.Game.Services.Links;
using Arena.Game.UI.Views.Styles;

namespace Arena.Game.UI.Windows.FamilyPolicy;

/// <summary>Asks for consent before the first game. A text whose link has no address is not shown.</summary>
public sealed class FamilyPolicyView : PopupViewBase<FamilyPolicyViewModel>
{
    public const string PrivacyUrlToken = "privacy_url";
    public const string TermsUrlToken = "terms_url";

    public required Button CheckBox { get; init; }
    public required SceneObject Checkmark { get; init; }
    public required Button PlayButton { get; init; }
    public required ButtonTemplate PlayButtonTemplate { get; init; }

    /// <summary>Links to <see cref="PrivacyUrlToken"/>.</summary>
    public required Label MainText { get; init; }

    /// <summary>Links to <see cref="TermsUrlToken"/>.</summary>
    public required Label AdditionalText { get; init; }

    public bool IsAgreed
    {
        set
        {
            Checkmark.SetActive(value);
            PlayButtonTemplate.ApplyStyle(value ? ButtonStyleType.CTA : ButtonStyleType.Disable);
            PlayButton.IsInteractable = value;
        }
    }

    public string PrivacyPolicyUrl
    {
        set => ShowLink(MainText, PrivacyUrlToken, value);
    }

    public string TermOfUseUrl
    {
        set => ShowLink(AdditionalText, TermsUrlToken, value);
    }

    public override void Show(Action? completeAction)
    {
        base.Show(completeAction);

        // The labels have just written their phrases anew, tokens included.
        (PrivacyPolicyUrl, TermOfUseUrl) = (Model.PrivacyPolicyUrl.Value, Model.TermOfUseUrl.Value);
    }

    protected override void OnBind()
    {
        OnClick(CheckBox, Model.CheckBoxClick);
        OnClick(PlayButton, Model.PlayClick);
    }

    private static void ShowLink(Label label, string token, string address)
    {
        var isUsable = ServiceUtils.IsWebAddress(address);
        // An address that fails the check hides its whole label and does not reach the Uri
        // constructor, which throws on malformed text.
        label.Object.SetActive(isUsable);
        // The token is matched only between an equals sign and a closing angle bracket, so the
        // same word elsewhere in the phrase stays. Once replaced it is gone: a further call
        // changes nothing until the label has written its phrase again.
        if (isUsable) label.Text = label.Text.Replace($"={token}>", $"={new Uri(address).AbsoluteUri}>");
    }
}
