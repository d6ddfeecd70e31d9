/*
 * Describes the endless test skill and builds it through the container, which must get the unit
 * and this model first because the constructor of Trick asks for both.
 */
namespace Arena.Game.Tests.Skills;

/// <summary>A skill that runs until a test ends it.</summary>
internal sealed class TrickModel : ActiveSkillModel
{
    public TrickModel(string key, string family = "Attack")
    {
        Key = key;
        SkillFamily = family;
        UsageRange = new(0, 2);
        SearchConfig = SkillStage.Around(5);
    }

    public override IActiveSkill CreateSkill(IUnit unit, Container container)
    {
        container.Instance(unit).As<IUnit>();
        container.Instance(this);
        return container.Create<Trick>();
    }
}
