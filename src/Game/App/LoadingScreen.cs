using System.Collections;
using Arena.Engine;
using Arena.Engine.Routines;
using Arena.Game.Foundation.Routines;
using Arena.Game.Foundation.Settings;
using Arena.Game.UI.Binding.Windows;
using Arena.Game.UI.Views.Covers;

namespace Arena.Game.App;

/// <summary>Covers the start of the game. How long that takes nobody knows, so the bar creeps on until somebody says that it is over.</summary>
public sealed class LoadingScreen(IWindowProvider windowProvider, IConfigProviderService configs, World world)
{
    private const float StepDuration = 0.25f;

    /// <summary>Share of the way that is left.</summary>
    private const float Step = 0.08f;

    private readonly CoroutineContainer _progress = new(world);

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
        _progress.Start(Creep());
    }

    public void Hide()
    {
        _progress.Stop();
        Popup.Hide.Execute(null);
    }

    private IEnumerator Creep()
    {
        for (var progress = 0.1f; ; progress += (1 - progress) * Step)
        {
            Popup.UpdateProgress.Execute(progress, 0, 0);
            yield return Wait.Seconds(StepDuration);
        }
    }
}
