namespace Arena.Game.UI.Views.Covers;

public sealed class LoadingPopupViewModel : PopupViewModelBase
{
    [DataBinding("SplashImage")]
    public IReactiveProperty<Sprite?> SplashImage { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding("LogoImage")]
    public IReactiveProperty<Sprite?> LogoImage { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding("AdditionalLogoImage")]
    public IReactiveProperty<Sprite?> AdditionalLogoImage { get; } = new ReactiveProperty<Sprite?>(null);

    /// <summary>Moves the logo from where it is. Each new value moves it further.</summary>
    [DataBinding("LogoOffset")]
    public IReactiveProperty<Vector2> LogoOffset { get; } = new ReactiveProperty<Vector2>(Vector2.Zero);

    [DataBinding("AdditionalLogoOffset")]
    public IReactiveProperty<Vector2> AdditionalLogoOffset { get; } = new ReactiveProperty<Vector2>(Vector2.Zero);

    [DataBinding("AdditionalLogoSize")]
    public IReactiveProperty<Vector2> AdditionalLogoSize { get; } = new ReactiveProperty<Vector2>(Vector2.Zero);

    public IReactiveProperty<bool> IsLoaded { get; } = new ReactiveProperty<bool>(false);

    /// <summary>The bar's next value, and the seconds to wait before it moves and after it has.</summary>
    public INotifyCommand<float, float, float> UpdateProgress { get; } = new NotifyCommand<float, float, float>();

    /// <summary>The view has gone through the last <see cref="UpdateProgress"/>.</summary>
    public IActionCommand LoadingStepComplete { get; } = new ActionCommand();
}
