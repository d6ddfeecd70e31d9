using Arena.Game.Units.Conditions;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Game.Tests.Units;

public class UnitAttributesStateTests
{
    private static readonly UnitAttribute Weak = new("Weak");

    [Fact]
    public void An_attribute_stays_until_its_last_owner_has_removed_it()
    {
        var state = new UnitAttributesState([]);
        state.Apply(Stunned);
        state.Apply(Stunned);
        state.Remove(Stunned);
        Assert.Equal((true, 1), (state.Has(Stunned), state.Power(Stunned)));

        state.Remove(Stunned);
        state.Remove(Stunned);
        Assert.Equal((false, 0), (state.Has(Stunned), state.Power(Stunned)));
        state.Apply(Stunned);
        Assert.True(state.Has(Stunned));
    }

    [Fact]
    public void Who_tries_to_change_nothing_tells_nobody()
    {
        var state = new UnitAttributesState([]);
        state.Apply(Moving);
        var changes = 0;
        state.OnAttributesChanged += () => changes++;
        state.TryApply(Moving);
        state.TryRemove(InAir);
        Assert.Equal((0, 1), (changes, state.Power(Moving)));
    }

    [Fact]
    public void What_follows_from_others_has_changed_before_anybody_hears_of_them()
    {
        var state = new UnitAttributesState(
        [
            new CalculatedUnitAttributeCondition(Weak, new AttributesCondition(Stunned, AttributeConditionOperator.Included)),
            new CalculatedUnitAttributeCondition(new("Alive"), new AttributesCondition(Dead, AttributeConditionOperator.Excluded)),
        ]);
        Assert.Equal("|Alive|", state.ToString());

        var heard = new List<string>();
        state.OnAttributesChanged += () => heard.Add(state.ToString());
        state.Apply(Stunned);
        Assert.Equal(["|Alive|Stunned|Weak|", "|Alive|Stunned|Weak|"], heard);

        state.Reset();
        Assert.Equal("|Alive|", state.ToString());
    }
}
