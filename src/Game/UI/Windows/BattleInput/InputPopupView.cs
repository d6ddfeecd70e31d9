using Arena.Engine.Interface.Controls;
using Arena.Game.Foundation.Objects;

namespace Arena.Game.UI.Windows.BattleInput;

/// <summary>A button that has its place in the layout already, and the families that it is for.</summary>
public sealed record SkillButtonPrepared(SkillInputView Button, params IReadOnlyList<string> SkillFamily);

/// <summary>The on-screen controls. With a keyboard there is neither stick nor pad.</summary>
public sealed class InputPopupView : PopupViewBase<InputPopupViewModel>, ILateUpdate
{
    private readonly List<IView<SkillInputViewModel>> _skills = [];

    public Stick? Joystick { get; set; }
    public RotationJoystick? RotationJoystick { get; set; }
    public List<SkillButtonPrepared> PreparedButtons { get; set; } = [];

    /// <summary>For skills without a button of their own.</summary>
    public Rectangle[] SlotsForSkills { get; set; } = [];

    public void LateUpdate(float deltaTime)
    {
        if (ViewModel is null) return;
        ViewModel.Direction.Value = Joystick?.Direction ?? Vector2.Zero;
        ViewModel.Rotation.Value = RotationJoystick?.InputRotation ?? Vector2.Zero;
        RotationJoystick?.InputRotation = Vector2.Zero;
    }

    /// <summary>A stick that is held must not steer the next battle.</summary>
    public override void Hide(Action? completeAction)
    {
        base.Hide(completeAction);
        if (Joystick is not null) World.Interface.Pointer.SendUp(Joystick.Object);
        Model.Direction.Value = Vector2.Zero;
        Model.Rotation.Value = Vector2.Zero;
    }

    public void AddSkill(SkillInputViewModel skill)
    {
        if (PreparedButtons.Find(prepared => prepared.SkillFamily.Contains(skill.Action.Value)) is { } found)
        {
            _skills.Add(found.Button);
            found.Button.Bind(skill);
            return;
        }

        var slot = Array.Find(SlotsForSkills, slot => slot.Object.ChildCount == 0);
        _skills.Add(ComponentFactory.Build(skill, slot?.Transform));
    }

    /// <summary>Buttons go all together, by <see cref="Clear"/>.</summary>
    public void RemoveSkill(SkillInputViewModel skill)
    {
    }

    public void Clear()
    {
        // Hides first: a button that is unbound no longer knows its model.
        HidePreparedButtons();
        ClearSlots();
    }

    public void ClearSlots()
    {
        foreach (var skill in _skills) ((IDisposable)skill).Dispose();
        _skills.Clear();
        foreach (var slot in SlotsForSkills) slot.Transform.Clear();
    }

    public void HidePreparedButtons()
    {
        foreach (var (button, _) in PreparedButtons)
        {
            button.Object.SetActive(false);
            button.ViewModel?.IsVisible.Value = false;
            button.Dispose();
        }
    }
}
