/*
 * Stands between the consent popup's mediator and its view: bound values go to the view's setters,
 * and the two commands carry its clicks back.
 */
namespace Arena.Game.UI.Windows.FamilyPolicy;

public sealed class FamilyPolicyViewModel : PopupViewModelBase
{
    [DataBinding(nameof(FamilyPolicyView.IsAgreed))]
    public IReactiveProperty<bool> IsAgreed { get; } = new ReactiveProperty<bool>(false);

    /// <summary>
    /// Besides the binding, the view reads this and the next address itself on each Show.
    /// </summary>
    [DataBinding(nameof(FamilyPolicyView.PrivacyPolicyUrl))]
    public IReactiveProperty<string> PrivacyPolicyUrl { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(FamilyPolicyView.TermOfUseUrl))]
    public IReactiveProperty<string> TermOfUseUrl { get; } = new ReactiveProperty<string>("");

    public IActionCommand PlayClick { get; } = new ActionCommand();
    public IActionCommand CheckBoxClick { get; } = new ActionCommand();
}
