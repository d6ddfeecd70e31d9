namespace Arena.Game.UI.Windows.Loading;

public sealed class LoadingPopupViewModel : PopupViewModelBase
{
    [DataBinding(nameof(LoadingPopupView.SplashImage))]
    public IReactiveProperty<Sprite?> SplashImage { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(LoadingPopupView.LogoImage))]
    public IReactiveProperty<Sprite?> LogoImage { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(LoadingPopupView.AdditionalLogoImage))]
    public IReactiveProperty<Sprite?> AdditionalLogoImage { get; } = new ReactiveProperty<Sprite?>(null);

    /// <summary>Moves the logo from where it is. Each new value moves it further.</summary>
    [DataBinding(nameof(LoadingPopupView.LogoOffset))]
    public IReactiveProperty<Vector2> LogoOffset { get; } = new ReactiveProperty<Vector2>(Vector2.Zero);

    [DataBinding(nameof(LoadingPopupView.AdditionalLogoOffset))]
    public IReactiveProperty<Vector2> AdditionalLogoOffset { get; } = new ReactiveProperty<Vector2>(Vector2.Zero);

    [DataBinding(nameof(LoadingPopupView.AdditionalLogoSize))]
    public IReactiveProperty<Vector2> AdditionalLogoSize { get; } = new ReactiveProperty<Vector2>(Vector2.Zero);

    public IReactiveProperty<bool> IsLoaded { get; } = new ReactiveProperty<bool>(false);

    /// <summary>The bar's next value, and the seconds to wait before it moves and after it has.</summary>
    public INotifyCommand<float, float, float> UpdateProgress { get; } = new NotifyCommand<float, float, float>();

    /// <summary>The view has gone through the last <see cref="UpdateProgress"/>.</summary>
    public IActionCommand LoadingStepComplete { get; } = new ActionCommand();
}
