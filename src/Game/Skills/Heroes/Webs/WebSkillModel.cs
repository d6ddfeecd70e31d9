/*
 * Adds one duration, 0.3 by default, to the settings of derived skills.
 */
namespace Arena.Game.Skills.Heroes.Webs;

public abstract class WebSkillModel : ActiveSkillModel
{
    public float ReturnToNormalRotationDuration { get; set; } = 0.3f;
}
