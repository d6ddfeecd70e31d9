/*
 * Checks how a skill runs its graph over time: what finishes within a frame, what ends a run and
 * with which status, and what outlives a use. Tests build small graphs of marks and pauses, start
 * them, may interrupt or reset the skill, then step frames and compare Trace and the status. A
 * frame lasts 1/60 s, so pauses translate into frame counts, and the steps often stop just before
 * or after such a bound. A mark missing from the trace counts as much as one in it, because it
 * shows that a path was cut.
 */
using System.Collections;
using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.Nodes.Attacks;
using Arena.Game.Skills.Graphs.Nodes.Flow;
using Arena.Game.Skills.Graphs.Nodes.Logic;
using Arena.Game.Skills.Graphs.Nodes.Movement;
using Arena.Game.Skills.Graphs.Nodes.Positions;
using Arena.Game.Skills.Graphs.Nodes.Queries;
using Arena.Game.Skills.Graphs.Variables;
using Arena.Game.Units.Signals;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Game.Tests.Skills.Graphs;

public class GraphRunTests : GraphFixture
{
    /// <summary>
    /// The pause is 30 frames long, so 29 leave the run waiting and one more ends it. Trace is not
    /// cleared between uses, so the second use appends `a b` and waits at the pause again.
    /// </summary>
    [Fact]
    public void Instant_nodes_share_a_frame_and_every_use_starts_over()
    {
        Use(Mark("a"), Mark("b"), Pause(0.5f), Mark("c"));
        Step(29);
        Assert.Equal(("a b", SkillStatus.Running), (Trace, Skill.Status));
        Step();
        Assert.Equal(("a b c", SkillStatus.Success), (Trace, Skill.Status));
        Skill.Use();
        Assert.Equal("a b c a b", Trace);
    }

    [Fact]
    public void The_skill_writes_its_variables_and_spends_the_energy_of_its_search()
    {
        var (unit, targets, stick, button, autoRun) = (Graph.Unit, Graph.FoundTargets, Graph.Joystick, Graph.Button, Graph.AutoRun);
        Hero.State.InitAttackPower(100);
        // A share of 0.255 from a power of 100 is 25.5, yet the power is expected to fall by 25,
        // to 75.
        Give(Graph.OnStart(Pause(1)).Build(), energy: 0.255f);
        Hero.Events.Fire(new StickInputSignal(Vector2.UnitX));
        Skill.Use();

        Assert.Equal((Hero, Vector2.UnitX, ButtonState.None, true), (Read(unit), Read(stick), Read(button), Read(autoRun)));
        Assert.Equal((75, Enemy.Transform), (Hero.State.AttackPower.Value, Skill.Target!.Target));
        // The button state is written even though the skill declines to continue.
        Assert.False(Skill.TryContinue(ButtonState.HOLD));
        Assert.Equal(ButtonState.HOLD, Read(button));
        // One frame more than the pause needs: the targets can still be read after the run has
        // ended.
        Step(61);
        Assert.Equal([Enemy], Read(targets));
    }

    /// <summary>
    /// The interrupt comes before the pauses of 12 and 18 frames are over, so neither `branch` nor
    /// `main` may appear later. The skill stays Running and keeps UsingSkill while the 0.5 s chain
    /// lasts; then it turns Failed, gives the attribute back and leaves no listener on the
    /// animator.
    /// </summary>
    [Fact]
    public void An_interrupted_skill_runs_until_its_chain_has_ended_and_its_branches_stop_at_once()
    {
        Graph.OnInterrupt(Mark("undo"), Pause(0.5f));
        Use(Meanwhile(Pause(0.2f), Mark("branch")), Pause(0.3f), Mark("main"));
        Skill.Interrupt();
        Step(30);
        Assert.Equal((SkillStatus.Running, 1), (Skill.Status, Count(UnitAttributesUtility.UsingSkill)));
        Step(3);
        Assert.Equal(("undo", SkillStatus.Failed, 0), (Trace, Skill.Status, Count(UnitAttributesUtility.UsingSkill)));
        Assert.Equal(0, Hero.FakeAnimator.ListenerCount);
    }

    /// <summary>
    /// A chain surviving the reset would be through after about 12 frames and would end the new
    /// run. At 30 frames that run must still be inside its own pause of 60.
    /// </summary>
    [Fact]
    public void The_chain_of_a_reset_skill_does_not_end_its_next_use()
    {
        Graph.OnInterrupt(Pause(0.2f));
        Use(Pause(1));
        Skill.Reset();
        Skill.Use();
        Step(30);
        Assert.Equal(SkillStatus.Running, Skill.Status);
    }

    /// <summary>
    /// `after stop` watches the chain that holds the stop node, `after` the steps behind it. Both
    /// must stay silent, whether the stop comes from the main run or from a branch.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_run_that_stops_its_own_skill_goes_no_further(bool isInBranch)
    {
        Graph.OnInterrupt(Mark("undo"));
        var stop = Chain(new InterruptSkillTaskNode(), Mark("after stop"));
        Use(isInBranch ? Meanwhile(stop) : stop, Mark("after"));
        Step(3);
        Assert.Equal(("undo", SkillStatus.Failed), (Trace, Skill.Status));
    }

    /// <summary>
    /// The stop also ends the branch it stands in, so `second` is missing as well as `first`, which
    /// was due after 6 frames. The main run is untouched and reaches its mark after 30.
    /// </summary>
    [Fact]
    public void A_branch_can_stop_all_branches_in_its_first_step()
    {
        Use(Meanwhile(Pause(0.1f), Mark("first")), Meanwhile(new StopParallelTaskNode(), Mark("second")), Pause(0.5f), Mark("main"));
        Step(40);
        Assert.Equal("main", Trace);
    }

    [Theory]
    [InlineData("entry")]
    [InlineData("update")]
    [InlineData("branch")]
    [InlineData("frame task")]
    [InlineData("endless")]
    public void An_error_is_logged_once_and_fails_the_skill_through_its_chain(string place)
    {
        Graph.OnInterrupt(Mark("undo"));
        // The leading pause moves the failure out of Use and into a later frame. The endless loop
        // gets through Build, unlike a loop of instant nodes alone, and must then end in an error
        // at run time instead of hanging the frame.
        Use(Pause(0.1f), place switch
        {
            "entry" => new StopMoveTaskNode(),
            "update" => new JumpToUnitTaskNode { Unit = Graph.Unit },
            "branch" => Meanwhile(new StopMoveTaskNode()),
            "endless" => While(new BoolConditionTaskNode { Value = true }, new TurnToTargetTaskNode()),
            _ => new MoveByCurveTaskNode().Wire(PositionPorts.StartPosition, Point(0, 0, 0))
                .Wire(PositionPorts.TargetPosition, Point(1, 0, 0)),
        }, Pause(1), Mark("after"));
        Step(10);
        Assert.Equal(("undo", SkillStatus.Failed), (Trace, Skill.Status));
        Assert.Single(Log.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_error_in_the_interrupt_chain_ends_the_skill_at_once(bool isInBranch)
    {
        // Pause(5) would hold the chain for 300 frames, so being Failed after a single step shows
        // that the error cut it short.
        Graph.OnInterrupt(isInBranch ? Meanwhile(new StopMoveTaskNode()) : new StopMoveTaskNode(), Pause(5));
        Use(Pause(1));
        Skill.Interrupt();
        Step();
        Assert.Equal(SkillStatus.Failed, Skill.Status);
        Assert.Single(Log.Errors);
    }

    [Fact]
    public void Everything_ends_with_the_unit_and_no_chain_starts()
    {
        var marker = new SceneObject(World, "marker").Transform;
        Graph.OnInterrupt(Mark("undo"));
        var move = new MoveByCurveTaskNode { MovedObject = new(marker), Duration = 1, Curve = Curve.Linear((0, 0), (1, 1)) }
            .Wire(PositionPorts.StartPosition, Point(0, 0, 0)).Wire(PositionPorts.TargetPosition, Point(1, 0, 0));
        Use(Meanwhile(Pause(0.1f), Mark("branch")), Meanwhile(move), Pause(0.2f), Mark("main"));
        // With its unit gone the skill fails without entering the interrupt chain, so even `undo`
        // is missing. After 30 frames the move would have brought the marker to x = 0.5; finding
        // it at zero shows that the branch stopped too.
        Hero.Body.Destroy();
        Step(30);
        Assert.Equal(("", SkillStatus.Failed, Vector3.Zero), (Trace, Skill.Status, marker.Position));
    }

    /// <summary>
    /// The first `hit` ends the wait that names no event. Await("hit") begins after that, so the
    /// same event does not count for it and the third one is needed. `step` does not end that wait
    /// but still lands in `heard`, although the node writing there has finished waiting.
    /// </summary>
    [Fact]
    public void An_event_ends_only_the_waits_that_have_begun_and_want_it()
    {
        var heard = Graph.Variable<StringSharedVariable>("Heard");
        Use(new WaitForAnimatorEventTaskNode { OutputEventName = heard }, Mark("any"), Await("hit"), Mark("hit"));
        foreach (var (clipEvent, trace) in new[] { ("hit", "any"), ("step", "any"), ("hit", "any hit") })
        {
            Hero.FakeAnimator.Call(clipEvent);
            Step(2);
            Assert.Equal((trace, clipEvent), (Trace, Read(heard)));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_wait_for_a_condition_watches_another_node_without_entering_it(bool isInFolder)
    {
        var pause = Pause(0.2f);
        var isRunning = new TaskRunningConditionTaskNode().Wire(TaskRunningConditionTaskNode.TaskPortName, pause);
        // The folder has to be declared before Use, which builds the graph.
        if (isInFolder) Graph.Folder("folder", isRunning);
        // Branch and condition refer to the same pause node. It lasts 12 frames, so the inverted
        // wait still holds after 11 and is over by 13.
        Use(Meanwhile(pause), new WaitUntilTaskNode { Invert = true }.Wire(WaitUntilTaskNode.ConditionPortName, isRunning), Mark("over"));
        Step(11);
        Assert.Equal("", Trace);
        Step(2);
        Assert.Equal("over", Trace);
    }

    [Fact]
    public void A_time_limit_counts_anew_for_each_walk()
    {
        var (round, walk) = (Graph.Variable<IntSharedVariable>("Round"), new Walk { Seconds = 0.3f });
        Use(While(new CompareIntegerTaskNode { Value1 = round, LogicOperator = LogicOperator.Less, Value2 = 3 },
            TimeLimit(0.5f, walk),
            new IntegerOperationTaskNode { Value1 = round, Action = MathOperator.Add, Value2 = 1, Output = round }));
        // A walk takes 18 frames, below the limit of 30, and three take 54: two rounds are
        // complete after 50 frames and the third by 55. A limit that kept counting across rounds
        // would cut the second walk at frame 30 and have Round ahead of 2 here.
        Step(50);
        Assert.Equal(2, Read(round));
        Step(5);
        Assert.Equal(SkillStatus.Success, Skill.Status);
    }

    [Fact]
    public void A_successor_is_kept_once_it_could_launch_but_a_selector_chooses_anew()
    {
        var isOn = Graph.Variable<BoolSharedVariable>("On");
        // Built with an empty list, the step leads nowhere after its mark, so the second use ends
        // with `first` and no second `late` follows.
        GraphStep OnlyWhenOn(string mark) =>
            new(new BoolConditionTaskNode { Value = isOn }.Wire(ConditionTaskNode.TruePortName, Mark(mark)), []);
        // In the first use the flag is off, so the selector falls to `second`; the flag is then
        // set and `late` can launch. Variables keep their values between uses, so the second use
        // finds the flag on and the selector takes `first`.
        Use(FirstOf(OnlyWhenOn("first"), Mark("second")), new SetBool { BoolValue = true, OutputValue = isOn }, OnlyWhenOn("late"));
        Skill.Use();
        Assert.Equal("second late first", Trace);
    }

    /// <summary>
    /// Two uses of one skill add the attribute twice to the same damage, giving a count of 2. A
    /// second skill given the same graph starts with no attributes and with one unit, even though
    /// the first skill's list was cleared.
    /// </summary>
    [Fact]
    public void Copies_share_no_damage_and_no_list()
    {
        var damage = Graph.Variable<DamageSharedVariable>("Damage", new DamageObject());
        var units = Graph.Variable("Units", new UnitListSharedVariable([Enemy]));
        var add = new AddDamageAttributeTaskNode { Damage = damage, DamageAttribute = DamageAttributesUtility.KnockDown };
        var graph = Graph.OnStart(add).Build();
        Give(graph).Use();
        Skill.Use();
        Read(units)!.Clear();
        Assert.Equal(2, Read(damage)!.Data.Attributes.Count);

        Give(graph);
        Assert.Empty(Read(damage)!.Data.Attributes);
        Assert.Single(Read(units)!);
    }

    [Fact]
    public void A_waiting_graph_makes_no_garbage()
    {
        // Enemy stands 5 away and the search reaches 1, so this condition stays false and the wait
        // on it goes on.
        var never = new IsUnitValidTaskNode { Unit = Graph.Unit, Target = Target, SearchConfig = SkillStage.Around(1) };
        Use(Meanwhile(Await("never")), Meanwhile(Pause(10)), new WaitUntilTaskNode().Wire(WaitUntilTaskNode.ConditionPortName, never));
        // These frames take any first-time allocations before counting starts. All three waits are
        // still open at the end, since Pause(10) alone lasts 600 frames.
        Step(10);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(10);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// <summary>
    /// Takes a set time, so the time limit has something that spans several frames to measure.
    /// </summary>
    private sealed class Walk : TwoSideSkillNode
    {
        public float Seconds;

        public override bool Instant => false;

        public override IEnumerator OnUpdate()
        {
            // `end` is worked out anew for each OnUpdate, so every round walks its full time.
            // Checking IsInterrupted each frame lets a stop from outside end the walk early.
            for (var end = World.Clock.Time + Seconds; World.Clock.Time < end && !IsInterrupted;) yield return null;
        }
    }
}
