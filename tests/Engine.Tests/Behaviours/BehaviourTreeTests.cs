/*
 * Checks in which order a behaviour tree starts, breaks off and repeats its tasks, one world step
 * at a time. The tests build small trees of Tale tasks, which write "+name" on starting and
 * "-name" on ending into a shared list. Reading Told joins that list into one string and empties
 * it, so an expected string holds just what happened since the last read. Load wraps the tree in
 * Forever, so a tree that has finished begins again on the next step.
 */
using Arena.Engine.Behaviours;

namespace Arena.Engine.Tests.Behaviours;

public class BehaviourTreeTests
{
    private readonly TestWorld _test = new();
    private readonly BehaviourTree _tree = new();
    private readonly List<string> _told = [];

    public BehaviourTreeTests() => _test.Object("enemy", _tree);

    private string Told
    {
        get
        {
            var told = string.Join(' ', _told);
            _told.Clear();
            return told;
        }
    }

    [Fact]
    public void Tasks_follow_each_other_in_one_frame_until_one_takes_time()
    {
        // The test keeps this task to change its answer between steps: Forever runs the same task
        // objects again and again.
        var walk = new Tale(this, "walk") { Answer = TreeStatus.Running };
        var strike = new Tale(this, "strike");
        Load(new Sequence(new Tale(this, "look"), walk, strike));
        _test.Step(2);
        Assert.Equal("+look -look +walk", Told);
        walk.Answer = TreeStatus.Success;
        _test.Step();
        Assert.Equal("-walk +strike -strike", Told);
        // The sequence ended in the step before, so this one starts it anew. The failing walk ends
        // it again, and strike is not reached.
        walk.Answer = TreeStatus.Failure;
        _test.Step();
        Assert.Equal("+look -look +walk -walk", Told);
    }

    [Fact]
    public void A_condition_that_fails_breaks_off_everything_below_it()
    {
        var isBrave = new TreeVariable<bool>(true);
        Load(new FirstOf(
            new While(new IsTrue(isBrave), new Sequence(new Tale(this, "attack") { Answer = TreeStatus.Running })),
            new Tale(this, "flee")));
        _test.Step();
        isBrave.Value = false;
        _test.Step();
        Assert.Equal("+attack -attack +flee -flee", Told);
    }

    [Fact]
    public void An_event_breaks_off_what_runs_also_when_it_comes_between_two_runs()
    {
        var blow = new Tale(this, "blow");
        Load(new InterruptOnEvent("hit", new Tale(this, "ouch"), blow));
        _test.Step();
        // The blow succeeded within its step, so nothing is running now. The event has to wait for
        // the next step, and the unknown one after it must not displace it.
        _tree.SendEvent("hit");
        _tree.SendEvent("something else");
        _test.Step();
        Assert.Equal("+blow -blow +ouch -ouch", Told);

        blow.Answer = TreeStatus.Running;
        _test.Step();
        _tree.SendEvent("hit");
        _test.Step();
        Assert.Equal("+blow -blow +ouch -ouch", Told);
    }

    [Fact]
    public void A_tree_pauses_while_it_is_switched_off()
    {
        Load(new Sequence(new Tale(this, "first"), new Delay(0.5f, 0.5f), new Tale(this, "second")));
        _test.Step(10);
        // No task runs during the next 60 steps, yet a single step after switching on finds the
        // delay over.
        _tree.IsEnabled = false;
        _test.Step(60);
        Assert.Equal("+first -first", Told);
        _tree.IsEnabled = true;
        _test.Step();
        Assert.Equal("+second -second", Told);
    }

    [Fact]
    public void What_takes_too_long_fails_and_what_is_done_meanwhile_ends()
    {
        var isReady = new TreeVariable<bool>(false);
        var stroll = new Tale(this, "stroll") { Answer = TreeStatus.Running };
        Load(new FirstOf(new TimeLimit(0.1f, new Until(new IsTrue(isReady), stroll)), new Tale(this, "give up")));
        // The limit has to strike on the seventh step. One step later the tree would start anew
        // and tell a second "+stroll".
        _test.Step(7);
        Assert.Equal("+stroll -stroll +give up -give up", Told);
        // Until now succeeds before it starts the stroll, so nothing is told.
        isReady.Value = true;
        _test.Step();
        Assert.Equal("", Told);
    }

    [Fact]
    public void A_variable_keeps_its_type()
    {
        _tree.Set("courage", 3);
        // The 7 is a default and gives way to the stored 3.
        Assert.Equal(3, _tree.Variables.Get("courage", 7).Value);
        Assert.Contains("'courage' is a Int32", Assert.Throws<InvalidOperationException>(() => _tree.Set("courage", "much")).Message);
    }

    private void Load(TreeTask task) => _tree.Load(new("test", _ => new Forever(task)));

    /// <summary>Tells when it begins and ends.</summary>
    private sealed class Tale(BehaviourTreeTests test, string name) : TreeTask
    {
        /// <summary>
        /// Read on each update. Anything but Running ends the task in the same step.
        /// </summary>
        public TreeStatus Answer { get; set; } = TreeStatus.Success;

        protected override void OnStart() => test._told.Add("+" + name);
        protected override TreeStatus OnUpdate() => Answer;
        protected override void OnEnd() => test._told.Add("-" + name);
    }
}
