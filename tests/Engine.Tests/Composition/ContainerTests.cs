/*
 * Checks how the container finds, builds and shares objects, and what it says when it cannot. The
 * tests bind small private classes in different ways, then resolve, create, inject or build them
 * and look at what they received. Later bindings win over earlier ones of the same type, a child
 * container goes before its parent, and arguments passed by hand fill what the container does not
 * supply. Most classes at the end exist to need something: a weapon, a keyed string, or each
 * other.
 */
using Arena.Engine.Composition;

namespace Arena.Engine.Tests.Composition;

public class ContainerTests
{
    private readonly Container _container = new();

    [Fact]
    public void Lifetimes()
    {
        // One object serves both types; As adds a second name, not a second sword.
        _container.Single<Sword>().As<IWeapon>();
        _container.Transient<Arrow>();
        var served = 0;
        // The function runs on every Resolve. It returns the count before raising it, so the
        // answers are 0 and then 1.
        _container.Getter<object>(_ => served++);

        Assert.Same(_container.Resolve<Sword>(), _container.Resolve<IWeapon>());
        Assert.NotSame(_container.Resolve<Arrow>(), _container.Resolve<Arrow>());
        Assert.Equal(0, _container.Resolve<object>());
        Assert.Equal(1, _container.Resolve<object>());
    }

    [Fact]
    public void A_child_sees_its_parents_things_and_keeps_its_own()
    {
        _container.Single<Sword>().AsInterfaces();
        // The getter is bound in the parent but builds with the container that was asked. That is
        // why the child's hero carries the child's arrow.
        _container.Getter<Hero>(asking => asking.Create<Hero>());
        var child = _container.CreateChild();
        child.Instance<IWeapon>(new Arrow());

        Assert.IsType<Arrow>(child.Resolve<Hero>().Weapon);
        Assert.IsType<Sword>(_container.Resolve<Hero>().Weapon);
        Assert.Same(_container.Resolve<Sword>(), child.Resolve<Sword>());
        Assert.Same(child, child.Resolve<Container>());
        // Resolving one weapon in the child gives its own, while resolving all puts the parent's
        // first.
        Assert.Equal([typeof(Sword), typeof(Arrow)], child.ResolveAll<IWeapon>().Select(weapon => weapon.GetType()));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(40)]
    public void Bindings_by_key_stand_apart_from_those_without(int others)
    {
        // Forty unrelated bindings come first in the second case, as the lookup must give the same
        // answers in a small and in a well-filled container.
        for (var i = 0; i < others; i++) _container.Instance(new List<int>());
        _container.Instance("plain");
        _container.Instance("screens").WithKey(Place.Screens);
        _container.Instance("popups").WithKey("popups");
        Assert.Equal("plain", _container.Resolve<string>());

        _container.Instance("newer");
        Assert.Equal("newer", _container.Resolve<string>());
        Assert.Equal("screens", _container.Resolve<string>(Place.Screens));
        // The unknown key has no binding, so the parameter falls back to its default, "none".
        Assert.Equal("newer, popups, none", _container.Create<Keyed>().Text);
        Assert.Null(_container.TryResolve<string>("unknown"));
    }

    [Fact]
    public void Construct_methods_run_base_class_first_also_on_what_was_built_elsewhere()
    {
        _container.Single<Sword>().AsInterfaces();
        var knight = new Knight();
        // The name comes from the call and the weapon from the container.
        _container.Inject(knight, "Ann");
        Assert.Equal(["Rider armed with Sword", "Knight named Ann"], knight.Heard);
        Assert.Equal(["Rider armed with Sword", "Knight named Bea"], _container.Create<Knight>("Bea").Heard);
    }

    [Fact]
    public void Whole_templates_are_injected_before_any_hook_and_inactive_children_too()
    {
        var test = new TestWorld();
        _container.Instance(test.World);
        _container.Single<Sword>().AsInterfaces();
        // The Armed component sits on a child, not on the root, so Build has to search the tree
        // below for it.
        var template = new Template("rider", root => new SceneObject(root, "hidden") { Tag = "spare" }.Add<Armed>());
        var parent = test.Object("stable");

        var armed = _container.Build<Armed>(template, parent);
        Assert.IsType<Sword>(armed.Weapon);
        // The weapon is there, but the creation hook has not run yet: it waits until the root is
        // switched on. Were the order reversed, components would start without their dependencies.
        Assert.False(armed.WasArmedWhenCreated);
        Assert.Equal("rider", armed.Object.Parent!.Name);
        armed.Object.Parent.SetActive(true);
        Assert.True(armed.WasArmedWhenCreated);
    }

    [Fact]
    public void What_is_missing_is_told_in_one_sentence_with_who_asked()
    {
        // IWeapon is left unbound on purpose. The message has to show the whole way from the type
        // asked for to the missing one.
        _container.Single<Squire>();
        _container.Single<Hero>();
        var error = Assert.Throws<InvalidOperationException>(() => _container.Resolve<Squire>());
        Assert.Equal("IWeapon is not bound (asked for by Squire → Hero → IWeapon).", error.Message);
    }

    [Fact]
    public void Things_that_need_each_other_fail_with_a_sentence()
    {
        // Without a check the two would build each other until the stack overflows. The test binds
        // them again as singles below, since shared objects must be caught too.
        _container.Transient<Hen>();
        _container.Transient<Egg>();
        Assert.Contains("needs itself to be built (asked for by",
            Assert.Throws<InvalidOperationException>(() => _container.Resolve<Hen>()).Message);
        _container.Single<Hen>();
        _container.Single<Egg>();
        Assert.Contains("Hen needs itself to be built", Assert.Throws<InvalidOperationException>(() => _container.Resolve<Hen>()).Message);
    }

    [Fact]
    public void Errors_of_constructors_arrive_as_they_are()
    {
        // Throws accepts the exact type only, so an exception wrapped by reflection, such as
        // TargetInvocationException, would fail here.
        Assert.Throws<ArgumentNullException>(() => _container.Create<Strict>());
        Assert.Throws<ArgumentNullException>(() => _container.Inject(new Sulky()));
    }

    private enum Place { Screens }

    private interface IWeapon;

    private sealed class Sword : IWeapon;

    private sealed class Arrow : IWeapon;

    private sealed class Hero(IWeapon weapon)
    {
        public IWeapon Weapon => weapon;
    }

    private sealed class Squire(Hero hero)
    {
        public Hero Hero => hero;
    }

    private sealed class Hen(Egg egg)
    {
        public Egg Egg => egg;
    }

    private sealed class Egg(Hen hen)
    {
        public Hen Hen => hen;
    }

    private sealed class Keyed(string plain, [Key("popups")] string keyed, [Key("unknown")] string optional = "none")
    {
        public string Text => $"{plain}, {keyed}, {optional}";
    }

    private sealed class Strict
    {
        public Strict() => throw new ArgumentNullException("signalBus");
    }

    private sealed class Sulky
    {
        public void Construct() => throw new ArgumentNullException("mood");
    }

    /// <summary>
    /// Construct is private here and in Knight, so neither hides nor overrides the other. The
    /// container has to find both, one class at a time.
    /// </summary>
    private class Rider
    {
        public List<string> Heard { get; } = [];
        private void Construct(IWeapon weapon) => Heard.Add($"Rider armed with {weapon.GetType().Name}");
    }

    private sealed class Knight : Rider
    {
        private void Construct(string name) => Heard.Add($"Knight named {name}");
    }

    private sealed class Armed : Component
    {
        public IWeapon? Weapon { get; private set; }
        public bool WasArmedWhenCreated { get; private set; }
        public void Construct(IWeapon weapon) => Weapon = weapon;
        /// <summary>
        /// Records whether injection came before this hook, which could not be told afterwards.
        /// </summary>
        protected override void OnCreated() => WasArmedWhenCreated = Weapon is not null;
    }
}
