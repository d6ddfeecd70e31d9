/*
 * Plays the hero unlock in steps. The model's PlayShowAnimation resets the look and starts the
 * chosen clip; the public methods then fill the progress, fetch the premium bonus, swap the
 * material and close the screen. Label and progress material are always written together in
 * ShowProgress. One field holds the running fill, so a new fill stops the one before it.
 */
using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.HeroUnlock;

/// <summary>The next hero fills with colour as his parts are collected. The show clips call the steps and decide their timing.</summary>
public sealed class LevelRewardsHyperCasualHeroUnlockView : ScreenViewBase<LevelRewardsHyperCasualHeroUnlockViewModel>
{
    private Routine? _fill;

    public required Image HeroImage { get; init; }
    public required Image HeroGlowImage { get; init; }
    public required Shine Shine { get; init; }
    public required Button HireButton { get; init; }
    public required ClipPlayer HireButtonAnimation { get; init; }
    public required Label UnlockProgress { get; init; }
    public required ClipPlayer Animation { get; init; }
    public required InterfaceClip HirePremiumAnimation { get; init; }
    public required InterfaceClip OpenPremiumAnimation { get; init; }
    public required GraphicMaterial ShinyMaterial { get; init; }
    public required GraphicMaterial ProgressMaterial { get; init; }
    public required float UnlockProgressDuration { get; init; }
    public required SceneObject PremiumSubscriptionLabel { get; init; }

    public Sprite? HeroSprite
    {
        set => HeroImage.Sprite = value;
    }

    public Sprite? HeroGlowSprite
    {
        set => HeroGlowImage.Sprite = value;
    }

    public bool IsHireEnabled
    {
        set
        {
            HireButton.Object.SetActive(value);
            // Only picks the clip; it starts with the next PlayShowAnimation.
            Animation.Clip = value ? HirePremiumAnimation : OpenPremiumAnimation;
        }
    }

    public bool IsPremiumSubscriptionActive
    {
        set => PremiumSubscriptionLabel.SetActive(value);
    }

    public float CurrentProgress
    {
        set => ShowProgress(value);
    }

    public void UpdateUnlockProgress()
    {
        _fill?.Stop();
        // Both ends are read once, so a change in the model does not bend a running fill. From 0.2
        // to 0.6, half the time gives 0.4, and the closing call writes exactly 0.6.
        var (from, to) = (Model.CurrentProgress.Value, Model.NewProgress.Value);
        _fill = StartRoutine(
            World.StartLerp(UnlockProgressDuration, share => ShowProgress(float.Lerp(from, to, share)), () => ShowProgress(to)));
    }

    public void GetBonus()
    {
        // Has to run before the fill, which reads the two progress values that this command moves
        // on. In the other order the first stretch would be drawn again.
        Model.GetPremiumBonus.Execute();
        UpdateUnlockProgress();
    }

    public void PlayHireButtonAnimation() => HireButtonAnimation.Play();

    public void ChangeMaterial()
    {
        HeroImage.Material = ShinyMaterial;
        Shine.IsEnabled = true;
    }

    public void AnimationFinished() => Close();

    protected override void OnBind()
    {
        Listen(Model.PlayShowAnimation, PlayShowAnimation);
        OnClick(HireButton, Model.Hire);
    }

    private void PlayShowAnimation()
    {
        Shine.IsEnabled = false;
        // An earlier showing may have ended in ChangeMaterial. ShowProgress writes to
        // ProgressMaterial, so the fill would not be seen on the hero while he wears the shiny
        // one.
        HeroImage.Material = ProgressMaterial;
        ShowProgress(Model.CurrentProgress.Value);
        // Puts the button into the first pose of its clip without playing it, so that it does not
        // keep the pose of an earlier showing.
        HireButtonAnimation.Clip!.Sample(HireButtonAnimation.Object, 0);
        Animation.Rewind();
        Animation.Play();
    }

    private void ShowProgress(float progress)
    {
        // Halves round to the even number: 0.125 reads 12%, and 0.256 reads 26%.
        UnlockProgress.Text = $"{MathF.Round(progress * 100)}%";
        ProgressMaterial.SetFloat(GraphicMaterial.Progress, progress);
    }
}
