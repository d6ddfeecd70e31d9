/*
 * Shows the state of a battle and opens the pause. The model's values reach the view's setters of
 * the same names. LevelProgress only stores a target, and Update then moves the bar towards it
 * frame by frame, while ShowProgress writes bar and arrow together. The hero's health has its own
 * nested model, which OnBind hands to PlayerView.
 */
using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Views.Battle;

public sealed class BattleScreenViewModel : ScreenViewModelBase
{
    /// <summary>Of the level, 0 to 1.</summary>
    [DataBinding("LevelProgress")]
    public IReactiveProperty<float> LevelProgress { get; } = new ReactiveProperty<float>(0);

    [DataBinding("LevelNumber")]
    public IReactiveProperty<int> LevelNumber { get; } = new ReactiveProperty<int>(0);

    /// <summary>A boss waits at the end of the level.</summary>
    [DataBinding("IsBoss")]
    public IReactiveProperty<bool> IsBoss { get; } = new ReactiveProperty<bool>(false);

    public PlayerHealthBarViewModel PlayerHealthBar { get; } = new();
    public IActionCommand OpenPause { get; } = new ActionCommand();
}

/// <summary>How far the level has come, how the hero is, and the way to the pause.</summary>
public sealed class BattleScreenView : ScreenViewBase<BattleScreenViewModel>, IUpdate
{
    private const string ShowParameter = "Show";
    /// <summary>
    /// A gap of this size or less is left alone, so a change of 0.005 does not move the bar.
    /// </summary>
    private const float Tolerance = 0.01f;

    private float _targetFill;

    /// <summary>Bars in a second.</summary>
    public float FillSpeed { get; set; } = 5;

    public Image ProgressBar { get; set; } = null!;

    /// <summary>Is there at once; the bar follows.</summary>
    public Rectangle Arrow { get; set; } = null!;

    public float ArrowMoveDistance { get; set; } = 561;
    public Label LevelLabel { get; set; } = null!;
    public SceneObject BossSign { get; set; } = null!;
    public PlayerHealthBarView PlayerView { get; set; } = null!;
    public Button PauseBtn { get; set; } = null!;
    public StateAnimator Animator { get; set; } = null!;

    /// <summary>A new level begins with an empty bar.</summary>
    public float LevelProgress
    {
        set
        {
            _targetFill = value;
            // Without this the bar would run backwards to empty at FillSpeed.
            if (value == 0) ShowProgress(0, 0);
        }
    }

    public int LevelNumber
    {
        set => LevelLabel.Text = value.ToString();
    }

    public bool IsBoss
    {
        set => BossSign.SetActive(value);
    }

    public override void Show(Action? completeAction)
    {
        base.Show(completeAction);
        Animator.SetBool(ShowParameter, true);
    }

    public override void Hide(Action? completeAction)
    {
        Animator.SetBool(ShowParameter, false);
        base.Hide(completeAction);
    }

    public void Update(float deltaTime)
    {
        var missing = _targetFill - ProgressBar.FillAmount;
        if (MathF.Abs(missing) <= Tolerance) return;
        // Never more than what is missing, so the bar cannot overshoot. At speed 5 and a frame of
        // 0.02 seconds a step is at most 0.1: a gap of 0.3 shrinks to 0.2, and a gap of 0.04
        // closes at once.
        var step = MathF.Min(MathF.Abs(missing), FillSpeed * deltaTime);
        // CopySign gives the step its direction, so the bar can also fall. The arrow gets the
        // target instead of the fill, which is why it arrives with the first step.
        ShowProgress(ProgressBar.FillAmount + MathF.CopySign(step, missing), Math.Clamp(_targetFill, 0, 1));
    }

    protected override void OnBind() => PlayerView.Bind(ViewModel!.PlayerHealthBar);

    /// <summary>
    /// The model is read at the click, not when subscribing.
    /// </summary>
    protected override void OnStart() => PauseBtn.Clicked += () => ViewModel!.OpenPause.Execute();

    private void ShowProgress(float fill, float arrow)
    {
        ProgressBar.FillAmount = fill;
        // With the default distance, 0.5 puts the arrow at X 280.5. Y stays as the layout has it.
        Arrow.AnchoredPosition = Arrow.AnchoredPosition with { X = arrow * ArrowMoveDistance };
    }
}
