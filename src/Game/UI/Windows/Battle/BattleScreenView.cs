/*
 * Shows level progress, boss sign and the hero's health during a battle, and opens the pause.
 * LevelProgress sets a target; Update moves the bar towards it frame by frame, while the arrow
 * jumps to the target with the first step. Show and Hide switch an animator flag beside the base
 * class's work, and OnBind links health bar and pause button to the view model.
 */
using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.Battle;

/// <summary>How far the level has come, how the hero is, and the way to the pause.</summary>
public sealed class BattleScreenView : ScreenViewBase<BattleScreenViewModel>, IUpdate
{
    private const string ShowParameter = "Show";
    private const float Tolerance = 0.01f;

    private float _targetFill;

    /// <summary>Bars in a second.</summary>
    public float FillSpeed { get; set; } = 5;

    public required Image ProgressBar { get; init; }

    /// <summary>Is there at once; the bar follows.</summary>
    public required Rectangle Arrow { get; init; }

    public float ArrowMoveDistance { get; set; } = 561;
    public required Label LevelLabel { get; init; }
    public required SceneObject BossSign { get; init; }
    public required PlayerHealthBarView PlayerView { get; init; }
    public required Button PauseBtn { get; init; }
    public required StateAnimator Animator { get; init; }

    /// <summary>A new level begins with an empty bar.</summary>
    public float LevelProgress
    {
        set
        {
            _targetFill = value;
            // Skips the animation, so that the bar does not run backwards.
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
        // The bar may rest up to 0.01 away from its target.
        if (MathF.Abs(missing) <= Tolerance) return;
        // Capped at what is missing, so the bar cannot overshoot: at speed 5, a frame of 0.02
        // seconds moves it by at most 0.1.
        var step = MathF.Min(MathF.Abs(missing), FillSpeed * deltaTime);
        ShowProgress(ProgressBar.FillAmount + MathF.CopySign(step, missing), Math.Clamp(_targetFill, 0, 1));
    }

    protected override void OnBind()
    {
        PlayerView.Bind(Model.PlayerHealthBar);
        OnClick(PauseBtn, Model.OpenPause);
    }

    private void ShowProgress(float fill, float arrow)
    {
        ProgressBar.FillAmount = fill;
        // At the default distance, a share of 0.5 puts the arrow at 280.5.
        Arrow.AnchoredPosition = Arrow.AnchoredPosition with { X = arrow * ArrowMoveDistance };
    }
}
