using Arena.Engine.Input;
using Arena.Game.Foundation.Input;

namespace Arena.Content;

/// <summary>Which key does what. Skills are named after their family.</summary>
public static class Controls
{
    public const string Evade = "Evade";
    public const string Gadget = "Gadget";
    public const string Power = "Power";

    /// <summary>The left hand runs, the right one has the mouse. The arrows and the keys beside them serve who plays without one.</summary>
    public static PlayerInputSettings Create(InputType inputType = InputType.KEYBOARD) => new()
    {
        InputType = inputType,
        KeyboardControls =
        [
            new("Left", Key.A), new("Right", Key.D), new("Down", Key.S), new("Up", Key.W),
            new("Left", Key.Left), new("Right", Key.Right), new("Down", Key.Down), new("Up", Key.Up),
            new(SkillFamilies.Attack, Key.MouseLeft), new(SkillFamilies.Attack, Key.J),
            new(Gadget, Key.MouseRight), new(Gadget, Key.K),
            new(Power, Key.Q), new(Power, Key.L),
            new(Evade, Key.Space),
            new(SkillFamilies.Interaction, Key.E),
            new(SkillFamilies.Ultimate, Key.R),
        ],
    };
}
