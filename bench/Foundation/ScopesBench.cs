/*
 * Measures making a child container, filling it with ten bindings and resolving one object. The
 * parent is made once, outside the measurement.
 */
using Arena.Engine.Composition;

namespace Arena.Bench.Foundation;

/// <summary>A unit's own scope: ten bindings, one object built from them.</summary>
public static class ScopesBench
{
    public static void Run()
    {
        var game = new Container();
        game.Single<Rules>();
        Figure.Measure("scopes.child", () => BuildUnit(game), goalMicroseconds: 10, goalBytes: 2048);
    }

    private static void BuildUnit(Container game)
    {
        var scope = game.CreateChild();
        scope.Single<Part<int>>();
        scope.Single<Part<long>>();
        scope.Single<Part<byte>>();
        scope.Single<Part<char>>();
        scope.Single<Part<short>>();
        scope.Single<Part<float>>();
        scope.Single<Part<double>>();
        scope.Transient<Part<string>>();
        scope.Instance("unit");
        scope.Single<Unit>();
        // The unit needs Rules, which is bound in the parent alone, so resolving has to reach
        // beyond the child.
        scope.Resolve<Unit>();
    }

    private sealed class Rules;

    /// <summary>
    /// Each type argument makes a distinct type, so one class serves for eight separate bindings.
    /// </summary>
    private sealed class Part<T>
    {
        public T? Value { get; set; }
    }

    private sealed class Unit(Rules rules, Part<int> health, string name)
    {
        public override string ToString() => $"{name} {rules} {health.Value}";
    }
}
