using Arena.Engine.Interface.Layout;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Localization;

namespace Arena.Content.Interface.Windows;

/// <summary>What to press for a skill. Who plays with keys sees them on the buttons.</summary>
public static class SkillButtons
{
    private const float Size = 66;

    public static Template Step(PlayerInputSettings controls) => new("ComboStep", step =>
    {
        step.Put(Place.Center(Size, Size)).Add(new RowGroup { Spacing = 21, Alignment = Align.Left });
        step.Add(new ContentFitter { Horizontal = Fit.Preferred });
        var label = step.AddWord("label", Place.Center(100, 48), "", 27, Inks.Ink).Object;
        label.Require<Label>().ShrinksToFit = false;
        label.Add(new ContentFitter { Horizontal = Fit.Preferred });
        var buttons = step.Put("buttons", Place.Center(Size, Size));
        buttons.Add(new RowGroup { Spacing = 1 });
        buttons.Add(new ContentFitter { Horizontal = Fit.Preferred });
        step.Add(new SkillComboView
        {
            Label = label.Add<LocalizedTextMeshController>(),
            TapFrase = MenuTexts.Tap,
            HoldFrase = MenuTexts.Hold,
            IconsParent = buttons,
            Icon = icon => new("button", button => AddButton(button, icon, controls)),
        });
    });

    /// <summary>A row for the steps, to be filled by a view. A skill without any says that it works by itself.</summary>
    public static Transform AddSkillButtons(this SceneObject parent, Place place)
    {
        var row = parent.Put("combos", place);
        row.Add(new RowGroup { Spacing = 24, Alignment = Align.Center });
        var passive = parent.AddText("passive", place, "", 27, Inks.Ink).Saying(MenuTexts.Passive);
        row.Add(new EmptyListNote(passive.Object));
        return row.Transform;
    }

    private static void AddButton(SceneObject button, Sprite? icon, PlayerInputSettings controls)
    {
        button.Put(Place.Center(Size, Size));
        var control = controls.KeyboardControls.Find(control => PictureBook.Find(ButtonPress.IconOf(control.Action)) == icon);
        button.AsDisc(InputPopup.ToneOf(control?.Action), icon);
        if (controls.InputType == InputType.KEYBOARD && control is not null) button.AddKeyCap(control.Key);
    }
}
