/*
 * Shows the loading popup with the build's pictures and drives its bar. Initialize fills the popup
 * and listens to TryShow, which calls Enable; that sends the first step and starts two delayed
 * calls, BeginRandomSteps and Complete. Later each LoadingStepComplete from the view leads to
 * OnLoadingStepComplete, which picks the next step. The bar is sent to 1 only after Complete has
 * run and the remote data has finished, and IsLoaded turns true once that last step is done.
 */
using Arena.Game.Services.Remote;

namespace Arena.Game.UI.Windows.Loading;

/// <summary>
/// Moves the loading bar. Its progress is not measured: it advances in random steps, and only the last one waits for something,
/// the remote configuration.
/// </summary>
public sealed class LoadingScreenViewMediator(
    IUINavigator navigator, IConfigProviderService configs, IWindowProvider windows, IRemoteDataService remoteData, IAnalytics analytics,
    World world) : IViewMediator, IInitializable
{
    private const float FirstStep = 0.5f;
    private const float AlmostDone = 0.9f;
    private const float Waiting = 0.95f;
    private const float StillWaiting = 0.97f;
    private const float StepDelay = 0.1f;

    private readonly CoroutineContainer _loading = new(world);
    private readonly CoroutineContainer _completion = new(world);
    private LoadingPopupViewModel _popup = null!;
    /// <summary>
    /// The target of the latest step, set before the bar gets there.
    /// </summary>
    private float _progress;
    private bool _isCompleted;

    public void Initialize()
    {
        // With EnableTest on, the popup is neither fetched nor shown, and _popup stays null.
        if (configs.Get<GameLoadSettings>().EnableTest) return;
        _popup = windows.GetPopup<LoadingPopupViewModel>(asSingle: true);
        var sprites = configs.Get<BuildSpritesConfig>();
        _popup.SplashImage.Value = sprites.LoadingScreen;
        _popup.LogoImage.Value = sprites.LogoImage;
        _popup.AdditionalLogoImage.Value = sprites.AdditionalLogoImage;
        _popup.LogoOffset.Value = sprites.LogoOffset;
        _popup.AdditionalLogoOffset.Value = sprites.AdditionalLogoOffset;
        _popup.AdditionalLogoSize.Value = sprites.AdditionalLogoSize;
        _popup.TryShow.AddListener(_ => Enable());
        _popup.Hide.AddListener(_ => analytics.Funnel(InternalStats.SplashScreen));
        navigator.Show<LoadingPopupViewModel>(asSingle: true);
    }

    public void Enable()
    {
        _popup.Show.Execute(null);
        StepTo(FirstStep);
        // The first step normally ends after about 0.2 s, and nothing answers it, since the
        // listener is added only here, at 0.75 s.
        _loading.Start(CoroutineExtention.WaitAndStart(0.75f, BeginRandomSteps));
        _completion.Start(CoroutineExtention.WaitAndStart(world.CosmeticRandom.Range(1, 1.5f), Complete));
    }

    public void Disable()
    {
        _loading.Stop();
        _completion.Stop();
    }

    public void OnLoadingStepComplete()
    {
        if (_progress >= 1) _popup.IsLoaded.Value = true;
        else if (_progress < AlmostDone) TakeRandomStep();
        else if (_isCompleted && remoteData.IsLoadingFinished) StepTo(1);
        else if (_progress < Waiting) StepTo(Waiting, delayAfter: 5);
        else StepTo(StillWaiting, delayAfter: 1);
    }

    private void BeginRandomSteps()
    {
        _popup.LoadingStepComplete.AddListener(OnLoadingStepComplete);

        // One long frame may have brought the completion first.
        if (_progress < AlmostDone) TakeRandomStep();
    }

    private void Complete()
    {
        _isCompleted = true;
        // Past 0.9 the next step is chosen at once. Otherwise a step to 0.9 replaces the running
        // one, and with it any 3 s hold from TakeRandomStep.
        if (_progress > AlmostDone) OnLoadingStepComplete();
        else StepTo(AlmostDone);
    }

    private void TakeRandomStep()
    {
        // 0.86 plus a draw of 0.07 is capped at 0.9 and then held for 3 s, which leaves time for
        // Complete to run.
        var value = Math.Min(_progress + world.CosmeticRandom.Range(0.05f, 0.1f), AlmostDone);
        StepTo(value, world.CosmeticRandom.Range(0.1f, 0.25f), delayAfter: value < AlmostDone ? 0 : 3);
    }

    private void StepTo(float progress, float delayBefore = StepDelay, float delayAfter = 0)
    {
        _progress = progress;
        _popup.UpdateProgress.Execute(progress, delayBefore, delayAfter);
    }
}
