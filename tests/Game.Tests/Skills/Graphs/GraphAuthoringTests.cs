/*
 * Checks how graphs are built, put into folders, copied and described. Mistakes in authoring must
 * surface as a readable InvalidOperationException, and folders must not change where a run goes,
 * however nodes are moved between them. Some tests hand the graph to Use or Give and compare the
 * order of the marks; others inspect ports, routes, variables or node classes without starting a
 * skill.
 */
using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.GraphCore;
using Arena.Game.Skills.Graphs.Nodes.Flow;
using Arena.Game.Skills.Graphs.Nodes.Logic;
using Arena.Game.Skills.Graphs.Variables;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Game.Tests.Skills.Graphs;

public class GraphAuthoringTests : GraphFixture
{
    /// <summary>
    /// The last four characters of the expected sentence pick the mistake to make. A new sentence
    /// therefore needs an ending of its own and an arm for it; any other ending falls to the loop
    /// of instant nodes, as `odes` does now.
    /// </summary>
    [Theory]
    [InlineData("has no start node")]
    [InlineData("has no output port 'nxt'")]
    [InlineData("must lead to a ConditionTaskNode, but leads to nothing")]
    [InlineData("is data and can't be run")]
    [InlineData("names the unknown variable 'Lenght'")]
    [InlineData("wants a Single, but 'Unit' holds a IUnit")]
    [InlineData("has only instant nodes")]
    [InlineData("where a selector doesn't look")]
    public void A_mistake_is_told_in_a_sentence(string sentence)
    {
        // Wiring and Build both run inside the delegate, so a mistake may be reported at either
        // stage.
        var error = Assert.Throws<InvalidOperationException>(() => (sentence[^4..] switch
        {
            "node" => Graph,
            "nxt'" => Graph.OnStart(Mark("a").Wire("nxt", Mark("b"))),
            "hing" => Graph.OnStart(new WaitUntilTaskNode()),
            " run" => Graph.OnStart(Mark("a").Wire(OutputSkillTaskNode.NextPortName, Point(0, 0, 0))),
            "ght'" => Graph.OnStart(Pause(new() { Name = "Lenght", IsShared = true })),
            "Unit" => Graph.OnStart(Pause(new() { Name = Graph.Unit.Name, IsShared = true })),
            "look" => Folded(Mark("a")),
            _ => Graph.OnStart(While(new BoolConditionTaskNode(), Mark("a"))),
        }).Build());
        Assert.Contains(sentence, error.Message);

        // The selector and the folder get the same node, so one choice lies behind a folder's
        // border while the other stays outside.
        GraphBuilder Folded(Act choice) => Graph.OnStart(FirstOf(choice, Mark("b"))).Folder("folder", choice);
    }

    /// <summary>
    /// The run goes from `a` in one folder to `b` in the other and back to `c`. The link out of `a`
    /// is then no longer on its own next port, which is why that port is expected to be unconnected
    /// although the run gets through. The logged line about the input of `b` does not stop it.
    /// </summary>
    [Fact]
    public void A_run_passes_through_two_folders_that_lead_into_each_other()
    {
        var (a, b, c, d) = (Mark("a"), Mark("b"), Mark("c"), Mark("d"));
        Graph.Folder("one", a, c).Folder("other", b);
        Use(a, b, c, d);
        Assert.Equal("a b c d", Trace);
        Assert.Contains($"Try get input input_{b.Key}", Log.Errors);
        Assert.False(a.GetOutputPort(OutputSkillTaskNode.NextPortName)!.IsConnected);
    }

    [Fact]
    public void A_run_enters_and_leaves_a_folder_that_lies_in_another()
    {
        var (a, b, c) = (Mark("a"), Mark("b"), Mark("c"));
        var graph = Graph.OnStart(a, b, c).Folder("inner", b).Build();
        // Putting the inner folder into another leaves `b` behind two borders, which the way in
        // from `a` and the way out to `c` both have to cross.
        graph.Add(new FolderNode()).AddChildNode(b.Folder!);
        Give(graph).Use();
        Assert.Equal("a b c", Trace);
    }

    [Fact]
    public void However_nodes_are_put_into_folders_and_taken_out_each_leads_where_it_did()
    {
        var (start, b, last) = (Mark("a"), Mark("b"), Pause(1));
        var wait = new WaitUntilTaskNode().Wire(WaitUntilTaskNode.ConditionPortName, new BoolConditionTaskNode());
        // Leading back to the start and, on interrupt, to `b` gives the graph a cycle and a second
        // kind of link for the folders to preserve. The graph is never run; its routes are just
        // read.
        last.Wire(OutputSkillTaskNode.NextPortName, start).Wire(OutputSkillTaskNode.InterruptPortName, b);
        var graph = Graph.OnStart(start, If(new BoolConditionTaskNode(), b), Mark("c"), wait, Meanwhile(Mark("d")), last).Build();
        var expected = Routes();
        var folders = Enumerable.Range(0, 4).Select(_ => graph.Add(new FolderNode())).ToArray();

        // The fixed seed repeats the same moves each time, so a failure can be reproduced.
        var random = new Random(1);
        for (var step = 0; step < 500; step++)
        {
            var (node, folder) = (graph.Nodes[random.Next(graph.Nodes.Count)], folders[random.Next(folders.Length)]);
            // The drawn node may itself be a folder. Path yields the target folder and those
            // around it: with F1 inside F2, putting F2 into F1 would close a circle, so that draw
            // is skipped. A node already lying directly in the folder is skipped too, because
            // AddChildNode throws for it.
            if (random.Next(3) == 0 && node.Folder is not null) node.RemoveFromFolder();
            else if (!Path(folder).Contains(node) && node.Folder != folder) folder.AddChildNode(node);
            Assert.Equal(expected, Routes());
        }
        foreach (var folder in folders) folder.ClearConnections();
        Assert.All(folders, folder => Assert.Empty(folder.Ports));

        // Routes are read from a fresh copy, so copying has to preserve folders and links as well.
        // The condition port needs its own lookup, and a port that leads nowhere gives an empty
        // key.
        string[] Routes() => [..
            from node in graph.Copy().Nodes.OfType<BaseSkillTaskNode>()
            from port in node.Outputs
            let target = port.FieldName == WaitUntilTaskNode.ConditionPortName
                ? node.GetConditionalOutputNode(port.FieldName)
                : node.GetOutputNode(port.FieldName)
            select $"{port} {(target as Node)?.Key}"];

        static IEnumerable<Node> Path(Node? node)
        {
            for (; node is not null; node = node.Folder) yield return node;
        }
    }

    /// <summary>
    /// With `a` and `b` inside, just the entry to `a` and the exit from `b` cross the border; the
    /// link between them needs no port. Once `a` is taken out, `b` becomes the entry and input_b
    /// replaces input_a.
    /// </summary>
    [Fact]
    public void A_folder_has_ports_only_for_what_may_cross_its_border()
    {
        var (a, b, c) = (Mark("a"), Mark("b"), Mark("c"));
        var graph = Graph.OnStart(a, b, c).Folder("folder", a, b).Build();
        var folder = graph.Nodes.OfType<FolderNode>().Single();
        Assert.Equal([$"input_{a.Key}", $"next_{b.Key}"], folder.Ports.Select(port => port.FieldName).Order());
        Assert.Equal("Folder folder already contains node a",
            Assert.Throws<InvalidOperationException>(() => folder.AddChildNode(a)).Message);

        a.RemoveFromFolder();
        Assert.Equal([$"input_{b.Key}", $"next_{b.Key}"], folder.Ports.Select(port => port.FieldName).Order());
        // The child outlives its folder: `b` stays in the graph with its links, as the run below
        // shows.
        graph.RemoveNode(folder);
        Give(graph).Use();
        Assert.Equal("a b c", Trace);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void A_graph_has_one_start()
    {
        var graph = new SkillContext();
        Assert.Same(graph.AddNode(typeof(StartTaskNode)), graph.AddNode(typeof(StartTaskNode)));
    }

    /// <summary>
    /// Link makes the shared variable write through, so 5 lands in `target`, while the constant
    /// ignores Link and stays 3. The clone answers 2, the value `shared` held before it was linked.
    /// </summary>
    [Fact]
    public void Only_a_shared_variable_links_and_its_clone_keeps_its_own_value()
    {
        FloatSharedVariable target = 1, shared = new(2) { IsShared = true }, constant = 3;
        shared.Link(target);
        constant.Link(target);
        shared.Value = 5;
        Assert.Equal((5, 3, 2f), (target.Value, constant.Value, shared.Clone().GetValue()));
        Assert.Throws<InvalidCastException>(() => shared.SetValue("five"));
    }

    /// <summary>
    /// Reflection over the assembly of Node picks up a new sealed node class without listing it
    /// here; it fails if its menu path or help is empty, or if another class has the same path.
    /// </summary>
    [Fact]
    public void Every_node_has_a_place_of_its_own_in_the_menu_and_a_help_text()
    {
        var classes = typeof(Node).Assembly.GetTypes().Where(type => type.IsSealed && type.IsSubclassOf(typeof(Node))).Select(NodeClass.Of);
        Assert.All(classes, node => Assert.True(node.MenuPath.Length > 0 && node.Help.Length > 0, node.Name));
        Assert.Distinct(classes.Select(node => node.MenuPath));
    }
}
