/*
 * Pins how reactive values, reactive collections and watches tell their subscribers, and what
 * happens when a subscriber throws. The tests record in _heard, or in a list of their own, what a
 * subscriber is told, and compare the whole sequence, so an extra, missing or misplaced
 * notification fails. Errors are read from the log of the test world. xUnit builds a new instance
 * for each test, so neither the world nor _heard carries over from one to the next.
 */
using Arena.Engine.Reactive;

namespace Arena.Engine.Tests.Reactive;

public class ReactiveTests
{
    private readonly TestWorld _test = new();
    private readonly List<int> _heard = [];

    [Fact]
    public void A_subscriber_hears_the_current_value_then_changes_and_what_is_forced()
    {
        var value = new ReactiveProperty<int>(1);
        var subscription = value.Subscribe(_heard.Add);
        // Setting an equal value tells nobody, which is why the expected list holds a single 1.
        // The second 2 comes from ForceNotify, which skips that comparison.
        value.Value = 1;
        value.Value = 2;
        value.ForceNotify();
        subscription.Dispose();
        value.Value = 3;
        Assert.Equal([1, 2, 2], _heard);
    }

    [Fact]
    public void A_value_set_while_it_is_told_leaves_nobody_with_the_old_one()
    {
        var value = new ReactiveProperty<int>(0);
        // Told 50, the first subscriber sets 10 before the second has been told anything. The
        // second must then hear 10 once and never the outdated 50.
        value.Subscribe(told => value.Value = Math.Min(told, 10));
        value.Subscribe(_heard.Add);
        value.Value = 50;
        Assert.Equal([0, 10], _heard);
    }

    [Fact]
    public void A_collection_tells_what_comes_and_goes_and_clearing_only_once()
    {
        var items = new ReactiveCollection<int>([7]);
        var told = new List<string>();
        items.Added.Subscribe(item => told.Add($"+{item.Value} at {item.Index}"));
        items.Removed.Subscribe(item => told.Add($"-{item.Value} at {item.Index}"));
        items.Cleared.Subscribe(count => told.Add($"{count} cleared"));
        items.Add(8);
        items.Remove(7);
        // Replacing an item counts as a removal followed by an addition at the same index: 8 has
        // moved to index 0 by now, so "-8 at 0" comes before "+9 at 0".
        items[0] = 9;
        items.Clear();
        Assert.Equal(["+8 at 1", "-7 at 0", "-8 at 0", "+9 at 0", "1 cleared"], told);
    }

    [Fact]
    public void An_error_of_a_subscriber_is_logged_and_ends_nothing()
    {
        var value = new ReactiveProperty<int>(0);
        var items = new ReactiveCollection<int>();
        value.Subscribe(Fail);
        value.Subscribe(_heard.Add);
        items.Added.Subscribe(item => Fail(item.Value));
        items.Added.Subscribe(item => _heard.Add(item.Value));
        _test.Object("actor", new ScriptedComponent
        {
            Updated = () =>
            {
                value.Value++;
                items.Add(value.Value);
            }
        });
        _test.Step(2);

        Assert.Equal([0, 1, 1, 2, 2], _heard);
        // Fail accepts the 0 told on subscribing. Each of the two frames then fails once for the
        // property and once for the collection, which makes four lines, while the second
        // subscriber of each still hears its number.
        Assert.Equal(4, _test.Log.Errors.Count());
        Assert.All(_test.Log.Errors, line => Assert.StartsWith("Subscriber ReactiveTests: refused", line));

        static void Fail(int value)
        {
            if (value > 0) throw new InvalidOperationException("refused");
        }
    }

    [Fact]
    public void An_error_between_frames_reaches_the_log_of_the_world()
    {
        // Subscribing tells the current value at once, so this throws inside Subscribe, outside
        // any frame, and must still end up in the log instead of reaching the caller.
        new ReactiveProperty<int>(0).Subscribe(_ => throw new InvalidOperationException("refused"));
        Assert.Contains("refused", Assert.Single(_test.Log.Errors));
    }

    [Fact]
    public void A_watch_tells_once_a_frame_what_changed_and_ends_with_its_owner()
    {
        var health = 3;
        var owner = _test.Object("hero", new ScriptedComponent
        {
            Updated = () =>
            {
                // The value passes through 0 within the update, but the watch compares once a
                // frame and sees only the 2. In the second frame it finds 2 again and stays
                // silent.
                health = 0;
                health += 2;
            }
        });
        _test.World.Watches.EveryFrame(() => health, _heard.Add, owner);
        Assert.Equal([3], _heard);
        _test.Step(2);
        Assert.Equal([3, 2], _heard);

        owner.Destroy();
        health = 1;
        _test.Step();
        Assert.Equal([3, 2], _heard);
    }
}
