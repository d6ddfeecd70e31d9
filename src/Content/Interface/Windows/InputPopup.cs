using Arena.Content.Interface.Kit;
using Arena.Content.Interface.Kit.Icons;
using Arena.Engine.Interface;
using Arena.Engine.Maths;
using Arena.Engine.Scenes;

namespace Arena.Content.Interface.Windows;

/// <summary>What the hero is played with: a stick on the left, skills around the big attack on the right.</summary>
public static class InputPopup
{
    private const float AttackSize = 168;
    private const float SkillSize = 108;

    /// <summary>Where the attack's middle lies, from the lower right corner.</summary>
    private const float Corner = 162;

    private const float Orbit = 195;

    public static readonly Template Template = new("InputPopup", Build);

    /// <summary>For skills that have no button of their own.</summary>
    public static readonly Template Skill = new("SkillInput", skill => skill.Put(Place.Center(SkillSize, SkillSize)).AsDisc(Tone.Purple, null));

    private static void Build(SceneObject popup)
    {
        popup.Put(Place.Fill());
        popup.Put("rotationJoystick", new(new(0.5f, 0), new(1, 1), Align.Center, default, default));
        popup.Put("joystick", Place.LowerLeft(84, 84, 228, 228)).AsStick();
        AddUltimate(popup.Put("ultimate", Around(Orbit, 73, SkillSize)));
        popup.Put("attack", Around(0, 0, AttackSize)).AsDisc(Tone.Red, MoveIcons.Fist, "J");
        popup.Put("evade", Around(Orbit, 190, SkillSize)).AsDisc(Tone.Blue, MoveIcons.Dash, "SPACE");
        popup.Put("slot1", Around(Orbit, 151, SkillSize));
        popup.Put("slot2", Around(Orbit, 112, SkillSize));
    }

    private static void AddUltimate(SceneObject ultimate)
    {
        ultimate.AddSparks();
        ultimate.AsDisc(Tone.CallToAction, MoveIcons.Bolt, "U");
    }

    private static Place Around(float distance, float degrees, float size)
    {
        var (sine, cosine) = MathF.SinCos(degrees * Angles.ToRadians);
        return Place.At(Align.LowerRight, new(cosine * distance - Corner, sine * distance + Corner), size, size) with { Pivot = Align.Center };
    }
}
