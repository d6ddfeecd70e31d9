namespace Arena.Game.App;

/// <summary>Whatever takes long and has to be there before the player sees anything of the game.</summary>
public sealed record Preparation(Task Done);

/// <summary>
/// Covers the start of the game. How long that takes nobody knows, so the bar creeps on until somebody says that it is over.
/// </summary>
public sealed class LoadingScreen(IWindowProvider windowProvider, IConfigProviderService configs, Preparation preparation)
{
    private const float PauseAfterStep = 0.15f;

    /// <summary>Share of the way that is left.</summary>
    private const float Step = 0.08f;

    private float _progress;

    public bool IsShown { get; private set; }

    private LoadingPopupViewModel Popup => windowProvider.GetPopup<LoadingPopupViewModel>(asSingle: true);

    public void Show()
    {
        var pictures = configs.Get<BuildSpritesConfig>();
        Popup.SplashImage.Value = pictures.LoadingScreen;
        Popup.LogoImage.Value = pictures.LogoImage;
        Popup.AdditionalLogoImage.Value = pictures.AdditionalLogoImage;
        Popup.LogoOffset.Value = pictures.LogoOffset;
        Popup.AdditionalLogoOffset.Value = pictures.AdditionalLogoOffset;
        Popup.AdditionalLogoSize.Value = pictures.AdditionalLogoSize;
        Popup.Show.Execute(null);
        Popup.LoadingStepComplete.AddListener(Creep);
        IsShown = true;
        Creep();
    }

    /// <summary>Ends when everything is there and the player has seen the bar full.</summary>
    public IEnumerator Complete()
    {
        while (!preparation.Done.IsCompleted) yield return null;
        var isSeen = false;
        Popup.LoadingStepComplete.RemoveListener(Creep);
        Popup.LoadingStepComplete.AddListener(See);
        Popup.UpdateProgress.Execute(1, 0, PauseAfterStep);
        while (!isSeen) yield return null;
        Popup.LoadingStepComplete.RemoveListener(See);

        void See() => isSeen = true;
    }

    public void Hide()
    {
        Popup.Hide.Execute(null);
        IsShown = false;
    }

    private void Creep()
    {
        _progress += (1 - _progress) * Step;
        Popup.UpdateProgress.Execute(_progress, 0, PauseAfterStep);
    }
}
