using Arena.Engine.Composition;

namespace Arena.Engine.Tests.Stories;

/// <summary>A unit with its own child scope.</summary>
public class UnitScopeTests
{
    private static readonly Template Body = new("body", root => root.Add<Fists>());

    [Fact]
    public void Each_unit_has_its_own_strength_and_all_share_the_rules()
    {
        var game = new Container();
        game.Instance(new TestWorld().World);
        game.Single<Rules>();

        var hero = Unit(game, strength: 9);
        var thug = Unit(game, strength: 2);

        Assert.Equal(18, hero.Blow());
        Assert.Equal(4, thug.Blow());
    }

    private static Fists Unit(Container game, int strength)
    {
        var scope = game.CreateChild();
        scope.Instance(new Stats(strength));
        return scope.Build<Fists>(Body);
    }

    private sealed record Stats(int Strength);

    private sealed class Rules
    {
        public int DamageOf(Stats stats) => stats.Strength * 2;
    }

    private sealed class Fists : Component
    {
        private Stats _stats = null!;
        private Rules _rules = null!;

        public void Construct(Stats stats, Rules rules) => (_stats, _rules) = (stats, rules);

        public int Blow() => _rules.DamageOf(_stats);
    }
}
