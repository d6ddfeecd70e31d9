/*
 * Tests the pools that lend out scene objects and take them back: a general one, one for effects
 * and one for interface elements. An element is asked for by name and class, set up by an optional
 * callback and switched on. It goes back when its time is up or through ReturnElement, and the
 * next request gets the same instance with its settings restored. Refusals are logged, so several
 * tests also look at the errors in _log.
 */
using Arena.Engine.Effects;
using Arena.Engine.Interface;
using Arena.Game.Foundation.Pools;

namespace Arena.Game.Tests.Foundation;

public class PoolTests
{
    private readonly MemoryLogger _log = new();
    private readonly World _world;
    private readonly PoolsManager _pools;
    private readonly EffectsPoolsManger _effects;

    public PoolTests()
    {
        _world = new(new() { Logger = _log, Seed = 1 });
        var container = new Container();
        container.Instance(_world);
        _pools = new(_world, container, new()
        {
            PoolableElements =
            [
                PoolableElementContainer.Of<ProgressivePoolObject>("trail", new("trail", root => root.Add<ProgressivePoolObject>())),
                PoolableElementContainer.Of<Marker>("marker", new("marker", root => root.Add<Marker>())),
            ],
        });
        _effects = new(_world, new()
        {
            List = [new("spark", new Template("spark", root =>
            {
                // Three seconds is the template's own value; a later user must find it again after
                // an earlier one has shortened it.
                root.Add(new EffectPoolableElement { Lifetime = 3 });
                root.Add<EffectPlayer>();
            }))],
        });
    }

    [Fact]
    public void An_element_is_set_up_while_off_comes_back_by_itself_and_is_used_again()
    {
        var wasOff = false;
        // The callback runs before the element is switched on, so whatever starts with activation
        // already sees the user's values.
        var trail = _pools.RetrieveElement<ProgressivePoolObject>("trail", made =>
        {
            wasOff = !made.Object.IsActive;
            made.HideTime = 1;
            made.Transform.LocalScale = new(3);
        })!;
        // HideTime is one second, or 60 frames: the element is still on after 58 and must be off
        // after 62.
        _world.Loop.StepFrames(58);
        Assert.True(wasOff && trail.Object.IsActive);

        _world.Loop.StepFrames(4);
        Assert.False(trail.Object.IsActive);
        Assert.Same(trail, _pools.RetrieveElement<ProgressivePoolObject>("trail"));
        // 0.5 is the class's own HideTime. Both changes made by the first user must be gone,
        // though the instance is the same.
        Assert.Equal((0.5f, Vector3.One), (trail.HideTime, trail.Transform.LocalScale));
    }

    [Fact]
    public void Only_the_very_class_is_found()
    {
        // ProgressivePoolObject derives from PoolableElement, yet asking for the base class finds
        // nothing: the class must match exactly. The same goes for Marker, asked for by its base.
        Assert.Null(_pools.RetrieveElement<PoolableElement>("trail"));
        Assert.Null(_pools.RetrieveElement<ProgressivePoolObject>("marker"));
        Assert.Null(_pools.RetrieveElement<ProgressivePoolObject>("marker"));
        // Three requests failed but two errors are expected, as the repeated one leaves no second
        // entry.
        Assert.Equal(2, _log.Errors.Count());
    }

    /// <summary>The marker returns itself from within its own return, and its user does so once more.</summary>
    [Fact]
    public void Returned_twice_it_is_not_handed_to_two_users()
    {
        var marker = _pools.RetrieveElement<Marker>("marker")!;
        marker.ReturnElement();
        marker.ReturnElement();
        // By now the marker has been handed back several times over, by both routes. The pool must
        // hold it once, or the two requests below would receive the same object.
        _pools.ReturnElement(marker, "marker");

        Assert.Same(marker, _pools.RetrieveElement<Marker>("marker"));
        Assert.NotSame(marker, _pools.RetrieveElement<Marker>("marker"));
    }

    [Fact]
    public void What_was_destroyed_with_its_parent_is_forgotten()
    {
        var enemy = new SceneObject(_world, "enemy");
        enemy.SetActive(true);
        var trail = _pools.RetrieveElement<ProgressivePoolObject>("trail")!;
        // As a child of the enemy the trail is destroyed with it, while the pool may still know
        // it.
        trail.Object.SetParent(enemy);
        enemy.Destroy();
        _world.Loop.StepFrames(1);

        // Returning a dead element must be harmless by either route: no error is logged, and the
        // next request gets a new, living one.
        trail.ReturnElement();
        _pools.ReturnElement(trail, "trail");

        var next = _pools.RetrieveElement<ProgressivePoolObject>("trail")!;
        Assert.True(next.IsAlive() && next != trail);
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void The_next_user_of_an_effect_finds_it_as_it_was_made()
    {
        var giant = new SceneObject(_world, "giant");
        giant.Transform.LocalScale = new(2);
        giant.SetActive(true);
        var effect = Spark(made =>
        {
            made.Lifetime = 1;
            // Under a parent of scale 2, a local scale of 3 makes 6 in the world. Both the parent
            // and the scale have to be undone for the next user.
            made.Object.SetParent(giant);
            made.Transform.LocalScale = new(3);
            made.Object.Require<EffectPlayer>().Shape = new Point();
        });
        // 70 frames exceed the shortened lifetime of one second, so the effect has returned by
        // itself.
        _world.Loop.StepFrames(70);

        var next = Spark(null);
        Assert.Same(effect, next);
        // Reads the world scale, where a parent left in place would still show as a factor of 2.
        Assert.Equal((Vector3.One, 3, null), (next.Transform.Scale, next.Lifetime, next.Object.Require<EffectPlayer>().Shape));
    }

    /// <summary>
    /// The free effect stands at 1 + 2 = 3, its offset not turned with the invoker, and stays
    /// there. For the attached one the 90 degree turn maps the Z offset to X, giving 1 + 1 = 2, and
    /// 2 + 9 = 11 after the move. laterX matters in the attached case alone.
    /// </summary>
    [Theory]
    [InlineData(false, 3, 1)]
    [InlineData(true, 2, 11)]
    public void An_invoked_effect_stands_free_or_stays_on_its_invoker(bool isAttached, float x, float laterX)
    {
        var invoker = new SceneObject(_world, "invoker");
        invoker.Transform.Position = new(1, 0, 0);
        invoker.Transform.Rotation = Rotations.Euler(0, 90, 0);
        var plays = invoker.Add<EffectInvoker>();
        plays.Construct(_effects);
        invoker.SetActive(true);

        plays.PlayEffect(new()
        {
            Effect = new("spark"), Lifetime = 1, AttachToBoneTranslation = isAttached, Offset = isAttached ? Vector3.UnitZ : new(2, 0, 0),
        });
        var effect = _effects.GetActiveElements<EffectPoolableElement>("spark")[0]!;
        Assert.Equal(x, effect.Transform.Position.X, 3);

        invoker.Transform.Position += new Vector3(9, 0, 0);
        Assert.Equal(isAttached ? laterX : x, effect.Transform.Position.X, 3);
    }

    /// <summary>
    /// OnCreated sets HideTime to 0.5 and the callback sets it to 2. Reading 2 proves the order;
    /// the other way round, creation would overwrite the first user's value.
    /// </summary>
    [Fact]
    public void A_new_element_is_created_before_its_first_user_sets_it_up() =>
        Assert.Equal(2, _pools.RetrieveElement<Marker>("marker", marker => marker.HideTime = 2)!.HideTime);

    [Fact]
    public void Effects_are_filed_under_the_class_of_their_template()
    {
        var effects = new EffectsPoolsManger(
            _world, new() { List = [new("dust", new Template("dust", root => root.Add<ParticlesPoolableEffect>()))] });
        // The settings name no class, so the pool has to take it from the component that the
        // template adds.
        Assert.NotNull(effects.RetrieveElement<ParticlesPoolableEffect>("dust"));
        Assert.Null(effects.RetrieveElement<EffectPoolableElement>("dust"));
    }

    [Fact]
    public void An_interface_pool_clears_what_is_in_its_first_use()
    {
        var canvas = InterfaceCanvas.Create(_world);
        var pool = canvas.Object.Add(new TextPool
        {
            Template = new("text", root => root.Put(Place.Center(10, 10)).Add<Label>()),
            ParentRect = canvas.Rectangle, InitOnStart = true, CountInstancedObjectsOnStart = 1,
        });
        // One element was made ahead, and the first Spawn takes it; the second finds the pool
        // empty and has to create its own.
        var (reused, fresh) = (pool.Spawn(), pool.Spawn());

        pool.Reset();

        // Reset switches off the element that Spawn created, while the one made ahead stays on.
        Assert.Equal((true, false), (reused.Object.IsActive, fresh.Object.IsActive));
    }

    private EffectPoolableElement Spark(Action<EffectPoolableElement>? setUp) =>
        _effects.RetrieveElement<EffectPoolableElement>("spark", setUp)!;

    private sealed class Marker : ProgressivePoolObject
    {
        protected override void OnCreated() => HideTime = 0.5f;

        /// <summary>
        /// Switching a marker off hands it back, and handing it back switches it off, so
        /// ReturnElement is entered again from within itself. The pool has to bear that.
        /// </summary>
        protected override void OnDisabled()
        {
            base.OnDisabled();
            ReturnElement();
        }
    }

    private sealed class Point : IEmissionShape
    {
        public Vector3 Pick(RandomSource random) => Vector3.Zero;
    }
}
