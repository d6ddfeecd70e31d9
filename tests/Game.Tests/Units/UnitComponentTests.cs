using Arena.Game.Units.Conditions;

namespace Arena.Game.Tests.Units;

public class UnitComponentTests
{
    private readonly TestArena _arena = new();

    [Fact]
    public void A_part_has_no_unit_until_it_is_put_on_one()
    {
        var part = new SceneObject(_arena.World, "part").Add<HealthSystem>();
        Assert.Null(part.Unit);

        var unit = _arena.AddUnit(UnitType.Enemy);
        part.Object.SetParent(unit.Object);
        Assert.Same(unit, part.Unit);
    }

    [Theory]
    [InlineData("Moving", 1, 1)]
    [InlineData("Laying", 1, 0)]
    [InlineData("Stunned", 0, 0)]
    public void Attributes_freeze_the_axes_of_a_rigid_body(string attribute, float x, float z)
    {
        var unit = _arena.AddUnit(UnitType.Enemy);
        unit.Settings = new UnitSettings
        {
            CanTakeDamage = new UnitAndCondition(),
            CanRunSkill = new UnitAndCondition(),
            CanMove = new UnitAndCondition(),
            BlockRigidbody = new AttributesCondition(UnitAttributesUtility.Stunned, AttributeConditionOperator.Included),
            BlockZAxisRigidbody = new AttributesCondition(UnitAttributesUtility.Laying, AttributeConditionOperator.Included),
        };
        var body = unit.Object.Add(new Rigidbody { UsesGravity = false });
        unit.Object.Add<UnitRigidbodyStateController>();
        _arena.Step();

        unit.State.Attributes.Apply(new(attribute));
        body.Velocity = Vector3.One;
        _arena.Step(2);
        Assert.Equal((x, z), (MathF.Round(body.Velocity.X), MathF.Round(body.Velocity.Z)));
    }
}
