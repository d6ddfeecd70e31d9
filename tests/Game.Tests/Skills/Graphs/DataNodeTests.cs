/*
 * Runs the nodes that compute, compare, select and edit data inside a whole skill and checks what
 * they leave behind. A test hands its nodes to Use, which builds the graph and starts the skill;
 * instant nodes finish within that call, and a test whose graph pauses then steps the frames on.
 * Results come back through Read, which finds a variable by name in the running skill, through
 * Trace, which shows the way a condition took, or through the log, which holds the mistakes. Many
 * expected values rest on the fixture's scene, with Enemy 5 units ahead of the hero.
 */
using Arena.Engine.Animation;
using Arena.Engine.Effects;
using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Nodes.Attacks;
using Arena.Game.Skills.Graphs.Nodes.Data;
using Arena.Game.Skills.Graphs.Nodes.Logic;
using Arena.Game.Skills.Graphs.Nodes.Queries;
using Arena.Game.Skills.Graphs.Nodes.Utility;
using Arena.Game.Skills.Graphs.Variables;
using Arena.Game.Units.Conditions;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Game.Tests.Skills.Graphs;

public class DataNodeTests : GraphFixture
{
    /// <summary>
    /// Shared by the condition and list tests: an untouched enemy meets it, while one that has lost
    /// 90 health does not.
    /// </summary>
    private static readonly UnitConditionPreset Healthy = new() { Condition = new UnitHealthCondition(0.5f) };

    /// <summary>
    /// The rows pin down the way back from float to int. 7 / 2 = 3.5 gives 3 and -3.5 gives -3, so
    /// the fraction is cut toward zero. Dividing by zero throws nothing: 5 / 0 is infinity and
    /// comes out as int.MinValue, 0 / 0 is NaN and comes out as 0. A product too large for an int
    /// stops at int.MaxValue, and Set ignores the first operand.
    /// </summary>
    [Theory]
    [InlineData(7, MathOperator.Divide, 2, 3)]
    [InlineData(-7, MathOperator.Divide, 2, -3)]
    [InlineData(5, MathOperator.Divide, 0, int.MinValue)]
    [InlineData(0, MathOperator.Divide, 0, 0)]
    [InlineData(int.MaxValue, MathOperator.Multiply, 2, int.MaxValue)]
    [InlineData(7, MathOperator.Subtract, 2, 5)]
    [InlineData(7, MathOperator.Set, 2, 2)]
    public void Integers_are_calculated_through_floats(int a, MathOperator action, int b, int expected)
    {
        var result = Graph.Variable<IntSharedVariable>("Result");
        Use(new IntegerOperationTaskNode { Value1 = a, Action = action, Value2 = b, Output = result });
        Assert.Equal(expected, Read(result));
    }

    /// <summary>
    /// The less obvious rows: NaN equals NaN, two unset strings are not equal, a variable that
    /// holds no list counts as empty, and vectors 0.0005 apart are equal while those 0.002 apart
    /// are not. An input left out, such as the target or the condition preset, makes the answer
    /// false. Enemy stands at 5, so a search of 6 accepts it and one of 2 does not.
    /// </summary>
    [Fact]
    public void Conditions_choose_their_way()
    {
        var knockDown = new DamageObject { Data = { Attributes = [DamageAttributesUtility.KnockDown] } };
        // At 9 from the hero this unit is within the skill's own search of 20, so FoundTargets
        // contains a dying unit, while the separate `enemies` list holds just Enemy. The two
        // HasDeadUnits rows rest on that difference.
        var dying = AddUnit(UnitType.Enemy, new(9, 0, 0));
        dying.State.Attributes.Apply(UnitAttributesUtility.Dying);
        UnitListSharedVariable enemies = new([Enemy]);
        (ConditionTaskNode Node, bool Expected)[] cases =
        [
            (new CompareFloatTaskNode { Value1 = float.NaN, Value2 = float.NaN }, true),
            (new CompareFloatTaskNode { Value1 = 1, LogicOperator = LogicOperator.More, Value2 = 1 }, false),
            (new CompareIntegerTaskNode { Value1 = 1, LogicOperator = LogicOperator.LessOrEqual, Value2 = 1 }, true),
            (new CompareButtonStateTaskNode { Value1 = Graph.Button, Value2 = ButtonState.None }, true),
            (new CompareIsNullTaskNode { Value = new UnitSharedVariable() }, true),
            (new CompareIsNullTaskNode { Value = new UnitSharedVariable(), Not = true }, false),
            (new CompareStringsTaskNode { Value1 = "a", Value2 = "a" }, true),
            (new CompareStringsTaskNode { Value1 = new(), Value2 = new() }, false),
            (new CompareTaskNode { Value1 = new IntSharedVariable(4), Value2 = new ObjectSharedVariable(4) }, true),
            (new CompareVector2TaskNode { Value1 = new Vector2(1, 2), Value2 = new Vector2(1.0005f, 2) }, true),
            (new CompareVector2TaskNode { Value1 = new Vector2(1, 2), Value2 = new Vector2(1.002f, 2) }, false),
            (new BoolConditionTaskNode { Value = true, NotOperator = true }, false),
            (new IsEmptyArrayConditionTaskNode { Array = new IntSharedVariable() }, true),
            (new IsEmptyArrayConditionTaskNode { Array = Graph.FoundTargets }, false),
            (new IsListContainsElementConditionTaskNode { Array = enemies, Element = Target }, true),
            (new IsListContainsElementConditionTaskNode { Array = enemies, Element = Graph.Unit }, false),
            (new TaskStartedConditionTaskNode(), false),
            (new IsUnitValidTaskNode { Unit = Graph.Unit, Target = Target, SearchConfig = SkillStage.Around(6) }, true),
            (new IsUnitValidTaskNode { Unit = Graph.Unit, Target = Target, SearchConfig = SkillStage.Around(2) }, false),
            (new IsUnitValidTaskNode { Unit = new(Hero), Target = new(), SearchConfig = SkillStage.Around(6) }, false),
            (new IsUnitPassConditionTaskNode { Unit = Target, ConditionPreset = Healthy }, true),
            (new IsUnitPassConditionTaskNode { Unit = Target }, false),
            (new HasDeadUnitsTaskNode { Units = Graph.FoundTargets }, true),
            (new HasDeadUnitsTaskNode { Units = enemies }, false),
            (new HasDamageAttributeTaskNode { Damage = knockDown, Attribute = DamageAttributesUtility.KnockDown }, true),
            (new HasDamageAttributeTaskNode { Damage = new(), Attribute = DamageAttributesUtility.KnockDown }, false),
        ];
        // Both ways of a Decide lead on to the next one, so a false answer does not cut off the
        // rows after it. The whole table runs inside Use, with no frame stepped.
        Use([.. cases.Select(entry => Decide(entry.Node))]);
        // Every row adds one word, so words and rows are matched by position; a row that added
        // none would shift the rest and fail the comparison.
        Assert.Equal(cases.Select(entry => entry.Expected ? "yes" : "no"), Trace.Split(' '));
    }

    /// <summary>
    /// Both conditions are false here and have just their false way wired, yet they are expected to
    /// differ: the comparison, with its first value unset and its second 1, does not reach the
    /// mark, while the flag, false by default, does.
    /// </summary>
    [Theory]
    [InlineData(true, "")]
    [InlineData(false, "no")]
    public void With_only_its_false_way_a_comparison_never_launches_but_a_flag_does(bool isComparison, string trace)
    {
        ConditionTaskNode condition = isComparison ? new CompareIntegerTaskNode { Value2 = 1 } : new BoolConditionTaskNode();
        Use(If(condition, otherwise: Mark("no")));
        Assert.Equal(trace, Trace);
    }

    [Theory]
    [InlineData(false, new[] { 2, 3, 4 })]
    [InlineData(true, new[] { 2, 3, 4, 5 })]
    public void A_random_integer_includes_the_last_only_when_asked(bool includeLast, int[] expected)
    {
        // The set drops repeats and sorts ascending, so it can be compared with the expected array
        // as it is.
        var (number, drawn) = (Graph.Variable<IntSharedVariable>("Number"), new SortedSet<int>());
        Use(new RandomIntTaskNode { RangeMin = 2, RangeMax = 5, IncludeLast = includeLast, Output = number });
        // Use has already drawn once, so the loop reads first and runs the skill again after each
        // read. If four values are equally likely, 100 draws miss one of them with a chance of
        // about 4 × 0.75^100, near one in a trillion, so a failure points to the range and not to
        // bad luck.
        for (var i = 0; i < 100; i++, Skill.Use()) drawn.Add(Read(number));
        Assert.Equal(expected, drawn);
    }

    [Fact]
    public void Time_can_be_read_calculated_with_and_logged()
    {
        var time = Graph.Variable<FloatSharedVariable>("Time");
        var log = new LogTaskNode { Message = "at {0}", Variable = time, SetColor = true, MessageColor = Color.FromHex(0xFF8000) };
        Use(
            Pause(0.5f), new GetCurrentTimeTaskNode { OutputTime = time },
            new FloatOperationTaskNode { Value1 = time, Action = MathOperator.Add, Value2 = 1000, Output = time }, log);
        // Thirty frames of 1/60 s use up the pause, so the clock reads 0.5 when it is stored, and
        // adding 1000 gives the 1000.5 in the text.
        Step(30);
        // The text is taken from the node in the skill's own context, just as Read does with
        // variables, and not from `log`, which was handed to the builder.
        Assert.Equal("<color=#FF8000>at 1000.5</color>", ((SkillContext)Skill.Context).Nodes.OfType<LogTaskNode>().Single().Text);
    }

    /// <summary>
    /// Position is a struct, so setting its X has to change a copy and write the whole vector back.
    /// Enemy going from (0, 0, 5) to (2, 0, 5) shows that this happens and that the other axes
    /// survive. The second write does the same to a vector held directly by a variable, from (0, 0,
    /// 0) to (0, 3, 0).
    /// </summary>
    [Fact]
    public void Routes_read_and_write_members_also_through_a_vector()
    {
        var (body, point) = (Graph.Variable<TransformSharedVariable>("Body"), Graph.Variable<Vector3SharedVariable>("Point"));
        Use(
            new FieldSelectorTaskNode { Source = Target, FieldRoute = "Body/Transform", Output = body },
            new SetFieldValueTaskNode { EditedObject = body, FieldRoute = "Position/X", NewValue = new FloatSharedVariable(2) },
            new SetFieldValueTaskNode { EditedObject = point, FieldRoute = "Y", NewValue = new FloatSharedVariable(3) });
        Assert.Equal((new Vector3(2, 0, 5), new Vector3(0, 3, 0)), (Enemy.Body.Position, Read(point)));
        // Called directly, the helper reports a refused route by returning false, without an
        // exception.
        Assert.False(SkillContextUtility.SetField(Enemy, 1f, "Body/Position/X"));
    }

    /// <summary>
    /// The routes fail in different ways: the first two find no member they may read, the third
    /// finds one whose type does not fit the int output. Each ends the skill as Failed, and
    /// Assert.Single shows that the second frame does not log the error again.
    /// </summary>
    [Theory]
    [InlineData("", "Source object is not contains field:")]
    [InlineData("World/Logger", "Source object is not contains field:World/Logger")]
    [InlineData("Body/Radius", "Source field type not equals output type")]
    public void A_route_that_is_wrong_or_leaves_the_registry_fails_the_skill(string route, string error)
    {
        Use(new FieldSelectorTaskNode { Source = Target, FieldRoute = route, Output = new IntSharedVariable() });
        Step(2);
        Assert.Equal(SkillStatus.Failed, Skill.Status);
        Assert.Contains(error, Assert.Single(Log.Errors));
    }

    [Fact]
    public void Lists_are_filtered_and_picked_from_and_a_bad_pick_does_not_stop_the_run()
    {
        // The search finds two enemies, but this one fails Healthy after the loss, so the sort
        // node leaves a list with Enemy alone and even the random pick has one possible outcome.
        AddUnit(UnitType.Enemy, new(0, 0, 2)).State.SpendHealth(90);
        var (first, any, copy) = (Unit("First"), Unit("Any"), Unit("Copy"));
        // The two errors come from the random pick out of an empty list and from picking out of
        // `any`, which holds a unit and not a list. Neither ends the run. The failed pick and the
        // copy from an int variable leave their outputs as they were, so `any` and `copy` still
        // read Enemy.
        Use(
            new SortUnitsListTaskNode { Units = Graph.FoundTargets, ConditionPreset = Healthy },
            new SelectArrayElementTaskNode { Array = Graph.FoundTargets, OutputElement = first },
            new SelectArrayElementTaskNode { Array = Graph.FoundTargets, ElementIndex = 1, OutputElement = first },
            new SelectRandomArrayElementTaskNode { Array = Graph.FoundTargets, OutputElement = any },
            new SelectRandomArrayElementTaskNode { Array = new UnitListSharedVariable([]), OutputElement = any },
            new SelectArrayElementTaskNode { Array = any },
            new SetValueTaskNode { Source = any, Output = copy },
            new SetValueTaskNode { Source = new IntSharedVariable(), Output = copy });
        Assert.Equal((Enemy, Enemy, Enemy, SkillStatus.Success), (Read(first), Read(any), Read(copy), Skill.Status));
        Assert.Equal(["Index(0) is out of range(0)", "Field is not array"], Log.Errors);

        UnitSharedVariable Unit(string name) => Graph.Variable<UnitSharedVariable>(name);
    }

    [Fact]
    public void An_object_is_created_given_a_component_called_and_destroyed_only_by_registered_names()
    {
        var (hand, made) = (Graph.Variable<TransformSharedVariable>("Hand"), Graph.Variable<TransformSharedVariable>("Made"));
        var marker = typeof(FloorMarker).FullName!;
        // Adding FloorMarker twice must leave one component, while HealthSystem and the Destroy
        // call are each refused with a log line. Pause(0) puts a frame between making the object
        // and destroying it; without it the object would be gone before the asserts could look at
        // it.
        Use(
            new SelectBoneTaskNode { Unit = Graph.Unit, HumanBone = Bone.Head, BoneOutput = hand },
            new RemoveBoneTaskStarterTaskNode { Unit = Graph.Unit, Bone = hand },
            new CreateObjectTaskNode { ObjectName = "marker", ObjectParent = hand, ObjectOutput = made },
            new AddComponentTaskNode { ObjectTransform = made, ComponentName = marker },
            new AddComponentTaskNode { ObjectTransform = made, ComponentName = marker },
            new AddComponentTaskNode { ObjectTransform = made, ComponentName = typeof(HealthSystem).FullName! },
            new InvokeMethodTaskNode { SelectedObject = made, Method = "LookAt", Parameter2 = new Vector3SharedVariable(Vector3.UnitX) },
            new InvokeMethodTaskNode { SelectedObject = new ObjectSharedVariable(Enemy.Body), Method = "Destroy" },
            Pause(0), new DestroyObjectTaskNode { ObjectForDelete = made });

        var created = Read(made)!;
        Assert.Same(Hero.FakeAnimator.Skin, created.Parent);
        Assert.IsType<FloorMarker>(Assert.Single(created.Object.Components));
        // The target point went in as Parameter2, so a forward of +X shows that the argument
        // reached LookAt.
        AssertNear(Vector3.UnitX, created.Forward);
        Assert.Equal(["Attempt add empty component", "Selected method Destroy not found"], Log.Lines.Select(line => line.Message));
        // One frame ends the zero pause and lets the destroy node run.
        Step();
        Assert.False(created.IsAlive());
    }
}
