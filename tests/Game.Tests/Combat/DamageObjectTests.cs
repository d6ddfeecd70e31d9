/*
 * Checks what the copy constructor of DamageObject separates from its source and what it shares.
 * The first test changes number, attributes, effects, reactions and priority on the copy and looks
 * for leaks into the source; the second looks at how a death check is copied.
 */
namespace Arena.Game.Tests.Combat;

public class DamageObjectTests
{
    [Fact]
    public void A_copy_can_be_changed_without_its_source()
    {
        var source = new DamageObject { Data = { Damage = 5, Attributes = { DamageAttributesUtility.KnockDown } } };
        source.Reactions.Reactions.Add(new KnockdownReactionData());
        source.TemporaryData.Token = new();

        var copy = new DamageObject(source);
        copy.Data.Damage = 1;
        copy.Data.Attributes.Clear();
        copy.Effects = copy.Effects with { ShowFX = false };
        copy.Reactions.Reactions.Clear();
        copy.TemporaryData.Priority = 9;

        Assert.Equal(5, source.Data.Damage);
        Assert.True(source.HasAttributes(DamageAttributesUtility.KnockDown));
        Assert.True(source.Effects.ShowFX);
        Assert.Single(source.Reactions.Reactions);
        Assert.Equal(0, source.TemporaryData.Priority);
        // The token is the exception: both hits refer to the same object.
        Assert.Same(source.TemporaryData.Token, copy.TemporaryData.Token);
    }

    [Fact]
    public void A_copied_hit_carries_a_plain_check_of_death()
    {
        var source = new DamageObject
        {
            Reactions = new(new CheckDeathReactionData { CheckDelay = 3, TemporaryAttributes = [UnitAttributesUtility.Stunned] }),
        };

        // The check arrives with its kind, but with a delay of 0.1 in place of 3 and without the
        // temporary attributes.
        var copied = Assert.IsType<CheckDeathReactionData>(new DamageObject(source).Reactions.Reactions[0]);

        Assert.Equal(0.1f, copied.CheckDelay);
        Assert.Empty(copied.TemporaryAttributes);
    }
}
