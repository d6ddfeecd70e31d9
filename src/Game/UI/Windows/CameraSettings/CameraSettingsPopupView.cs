/*
 * Shows three camera orbits as pairs of sliders and hands the result back on closing. The view
 * model's bindings fill the sliders through the property setters, but nothing returns while the
 * player drags. Hiding copies all six values into the model and then executes UpdateSettings, on
 * which the mediator stores them and applies them to the camera.
 */
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.CameraSettings;

/// <summary>The sliders belong to the player while the popup is shown. Their values go back into the view model when it hides.</summary>
public sealed class CameraSettingsPopupView : PopupViewBase<CameraSettingsPopupViewModel>
{
    public required Button BackButton { get; init; }
    public required CameraOrbitSettingsControl Top { get; init; }
    public required CameraOrbitSettingsControl Mid { get; init; }
    public required CameraOrbitSettingsControl Bot { get; init; }

    /// <summary>
    /// Reads the number kept by the control, which can differ from the slider's position by up to
    /// the control's tolerance.
    /// </summary>
    public float TopOrbitHeight
    {
        get => Top.Height;
        set => Top.Height = value;
    }

    public float TopOrbitRadius
    {
        get => Top.Radius;
        set => Top.Radius = value;
    }

    public float MiddleOrbitHeight
    {
        get => Mid.Height;
        set => Mid.Height = value;
    }

    public float MiddleOrbitRadius
    {
        get => Mid.Radius;
        set => Mid.Radius = value;
    }

    public float BottomOrbitHeight
    {
        get => Bot.Height;
        set => Bot.Height = value;
    }

    public float BottomOrbitRadius
    {
        get => Bot.Radius;
        set => Bot.Radius = value;
    }

    /// <summary>
    /// Hiding is what saves the player's changes, so every way of closing the popup has to pass
    /// through here.
    /// </summary>
    public override void Hide(Action? completeAction)
    {
        // Sliders that were never filled hold nothing worth storing.
        var wasShown = Object.IsActive;
        base.Hide(completeAction);
        if (!wasShown) return;
        // Must come before the command, whose handler reads the orbits from the model and not from
        // the sliders.
        UpdateDataInModel();
        Model.UpdateSettings.Execute();
    }

    protected override void OnBind()
    {
        OnClick(BackButton, Model.Back);
        // The closing key acts as a click on the back button, so both take the same path.
        Listen(Model.PressClose, BackButton.Click);
    }

    private void UpdateDataInModel()
    {
        Model.BottomOrbitHeight.Value = BottomOrbitHeight;
        Model.TopOrbitHeight.Value = TopOrbitHeight;
        Model.MiddleOrbitHeight.Value = MiddleOrbitHeight;
        Model.BottomOrbitRadius.Value = BottomOrbitRadius;
        Model.TopOrbitRadius.Value = TopOrbitRadius;
        Model.MiddleOrbitRadius.Value = MiddleOrbitRadius;
    }
}
