/*
 * Shows what SkillDetailsViewModel says about the selected skill and sends the player's clicks
 * back to it. Bound values arrive through the setters; OnBind ties the model's commands to
 * showing, hiding and the unlock animation. Buying makes a round trip: the button executes
 * TryUnlock, the model's PlayUnlockAnimation starts UnlockRoutine here, and its last step executes
 * UnlockAnimationFinished, on which the purchase follows.
 */
using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Controls;
using Arena.Engine.Interface.Films;
using Arena.Game.Foundation.Localization;
using SkillUpgradeState = Arena.Game.UI.Views.Skills.SkillIconViewModel.SkillUpgradeState;

namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>The selected skill: what it looks like, what to press for it, and the button that buys it.</summary>
public sealed class SkillDetailsView : ComponentViewBase<SkillDetailsViewModel>
{
    private const float PauseAfterFill = 0.1f;

    public required SceneObject Root { get; init; }
    public required Button BackButton { get; init; }
    public required SkillIconView SkillIconView { get; init; }
    public SceneObject? ScrollHint { get; init; }
    public required LocalizedTextMeshController Name { get; init; }
    public required Button UnlockButton { get; init; }
    public required PriceTag PriceTag { get; init; }
    public required SceneObject LockedSkillView { get; init; }
    public required FilmPreview Film { get; init; }
    public required ClipPlayer LevelUpScreenAnimation { get; init; }
    public float LevelUpFxDuration { get; init; } = 0.4f;
    public required Transform CombosParent { get; init; }

    public string SkillName
    {
        set => Name.SetKey(value);
    }

    public int Price
    {
        set => PriceTag.Price = value;
    }

    public bool CanPay
    {
        set => PriceTag.CanPay = value;
    }

    public Sprite? SkillPreviewImage
    {
        set => Film.Still = value;
    }

    public VideoClip? SkillPreviewVideoClip
    {
        set => Film.Clip = value;
    }

    public SkillUpgradeState SkillUpgradeState
    {
        // Locked shows the cover, CanUpgrade the button, and any other state neither.
        set
        {
            LockedSkillView.SetActive(value == SkillUpgradeState.Locked);
            UnlockButton.Object.SetActive(value == SkillUpgradeState.CanUpgrade);
        }
    }

    /// <summary>
    /// The tree node of the selected skill. It is null until one is selected, so use it only after
    /// that.
    /// </summary>
    private SkillView Node => Model.SkillView.Value!;

    public void Show()
    {
        Root.SetActive(true);
        ScrollHint?.SetActive(true);
    }

    public void Hide() => Root.SetActive(false);

    public void UnlockButton_OnClick() => Model.TryUnlock.Execute(Node.SkillId);

    public void PlayUnlockAnimation() => StartRoutine(UnlockRoutine());

    protected override void OnBind()
    {
        SkillIconView.Bind(Model.SkillIconViewModel);
        Listen(Model.Show, Show);
        Listen(Model.Hide, Hide);
        Listen(Model.PlayUnlockAnimation, PlayUnlockAnimation);
        // The button goes through the model's command instead of calling Hide, so that other
        // listeners hear of it too.
        OnClick(BackButton, Model.Hide);
        OnClick(UnlockButton, UnlockButton_OnClick);
        ShowEach(Model.ComboViewModels, CombosParent);
    }

    private IEnumerator UnlockRoutine()
    {
        UnlockButton.Object.SetActive(false);
        // The fill follows frame time: with a duration of 0.4 seconds, it stands at 0.25 after 0.1
        // seconds. The last frame may overshoot, hence the cap at 1.
        for (var time = 0f; time < LevelUpFxDuration;)
        {
            yield return null;
            time += World.Clock.DeltaTime;
            Node.SkillLevelUpBackground.FillAmount = Math.Min(1, time / LevelUpFxDuration);
        }

        yield return Wait.Seconds(PauseAfterFill);
        LevelUpScreenAnimation.Play();
        Node.PlayLevelUpAnimation();
        yield return Wait.Seconds(Node.LevelUpAnimationDuration);
        Node.SkillLevelUpBackground.FillAmount = 0;
        // Comes last because the skill is bought on this command: a routine that is cut short buys
        // nothing.
        Model.UnlockAnimationFinished.Execute(Node.SkillId);
    }
}
