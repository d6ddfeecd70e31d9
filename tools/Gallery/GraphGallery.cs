/*
 * Draws each chosen skill graph as boxes joined by lines and saves it as a picture. Arrange first
 * gives every node a cell in a grid of columns and rows, since the size of the surface follows
 * from the boxes. Connections are drawn next and nodes last, so that boxes cover any lines passing
 * beneath them. IsOnward decides both where a node is placed and which ports are named in its box.
 */
using Arena.Content.Skills.Graphs;
using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.GraphCore;
using Arena.Game.Skills.Graphs.Variables;
using SkiaSharp;

namespace Arena.Gallery;

/// <summary>Draws the game's skill graphs: <c>graphs</c> for all of them, <c>graphs quake</c> for one.</summary>
public static class GraphGallery
{
    /// <summary>
    /// The steps of the grid exceed the size of a box, leaving 40 pixels between columns and 16
    /// between rows for the lines.
    /// </summary>
    private const int Margin = 30, Header = 50, NodeWidth = 400, NodeHeight = 38, Column = 440, Row = 54;

    /// <summary>
    /// Keyed by the colour a node's class declares. DrawNode falls back to white for one that is
    /// not listed.
    /// </summary>
    private static readonly Dictionary<string, uint> Fills = new()
    {
        [NodeColors.Start] = 0xFF8FD66A,
        [NodeColors.Interrupt] = 0xFFF2798A,
        [NodeColors.Condition] = 0xFFFFD65C,
        [NodeColors.Folder] = 0xFFD2B48C,
        [NodeColors.Wait] = 0xFF8CCBF2,
        [NodeColors.Set] = 0xFFD5C2F0,
        [NodeColors.Utility] = 0xFFCFCAD6,
        [NodeColors.Parallel] = 0xFFFFA95E,
        [NodeColors.Generator] = 0xFF9CE8DF,
        [NodeColors.TurnToTarget] = 0xFFF0A8D8,
    };

    private static readonly SKColor Ink = new(0xFF170E24);

    public static void Run(string[] args)
    {
        // Graphs sharing an asset name would overwrite each other's picture, so only the first is
        // kept. With several words a name must contain all of them, in any case; with none, all
        // graphs pass.
        var graphs = GraphList.All().DistinctBy(graph => graph.AssetName)
            .Where(graph => args.All(word => graph.AssetName.Contains(word, StringComparison.OrdinalIgnoreCase)));
        foreach (var graph in graphs) Draw(graph);
    }

    private static void Draw(SkillContext graph)
    {
        var boxes = Arrange(graph);
        // The furthest right and bottom edges set the size, so the graph needs at least one node.
        using var surface = SKSurface.Create(new SKImageInfo(
            (int)boxes.Values.Max(box => box.Right) + Margin, (int)boxes.Values.Max(box => box.Bottom) + Margin));
        var canvas = surface.Canvas;
        canvas.Clear(new(0xFFFFF3DC));
        Write(canvas, graph.AssetName, new(Margin, Margin + 10), 26);
        foreach (var port in graph.Nodes.SelectMany(node => node.Outputs))
            foreach (var other in port.Connections)
                DrawConnection(canvas, port, boxes[port.Node], boxes[other.Node]);
        foreach (var (node, box) in boxes) DrawNode(canvas, node, box);
        Sheets.Save(surface, $"gallery/graph-{graph.AssetName.ToLowerInvariant().Replace(' ', '-')}.png");
    }

    /// <summary>A chain runs down its column. Branches, side ways and data stand one column to the right.</summary>
    private static Dictionary<Node, SKRect> Arrange(SkillContext graph)
    {
        var boxes = new Dictionary<Node, SKRect>();
        var taken = new HashSet<(int, int)>();
        // Put returns at once for nodes already reached from an earlier one. Any other starts a
        // new group in the first column, with one empty row above it: if the lowest row taken is
        // 5, it starts at 7.
        foreach (var node in graph.Nodes) Put(node, 0, taken.Count == 0 ? 0 : taken.Max(cell => cell.Item2) + 2);
        return boxes;

        void Put(Node node, int column, int row)
        {
            // The first visit decides the place. This also ends the recursion when connections
            // form a loop.
            if (boxes.ContainsKey(node)) return;
            while (!taken.Add((column, row))) row++;
            // The row may have moved down past taken cells by now, and the nodes that follow are
            // placed from the new one. Column 1, row 2 lies at 470 and 188.
            boxes[node] = SKRect.Create(Margin + column * Column, Margin + Header + row * Row, NodeWidth, NodeHeight);
            // Data first, to keep it near; then the way onward, so that the chain goes on below a condition.
            foreach (var port in node.Outputs.OrderBy(port => port.Declaration is not DataPortAttribute).ThenBy(port => !IsOnward(port)))
                foreach (var other in port.Connections)
                    Put(other.Node, IsOnward(port) ? column : column + 1, IsOnward(port) ? row + 1 : row);
        }
    }

    /// <summary>
    /// A condition goes on downwards through its false port, so its true branch is the one that
    /// moves to the right.
    /// </summary>
    private static bool IsOnward(NodePort port) => port.FieldName is OutputSkillTaskNode.NextPortName or ConditionTaskNode.FalsePortName;

    private static void DrawConnection(SKCanvas canvas, NodePort port, SKRect from, SKRect to)
    {
        // Only the cell directly below counts as down. Exact comparison works because positions
        // are whole numbers built from the same steps.
        var isDown = to.Left == from.Left && to.Top - from.Top == Row;
        var isBack = to.Left < from.Left;
        // A line leaves by the side facing its target and enters by the side facing its source.
        // Within one column, when the target is not directly below, both ends are on the right.
        SKPoint start = isDown ? new(from.MidX, from.Bottom) : new(isBack ? from.Left : from.Right, from.MidY);
        SKPoint end = isDown ? new(to.MidX, to.Top) : new(to.Left > from.Left ? to.Left : to.Right, to.MidY);
        using var line = new SKPaint { Color = Ink, IsAntialias = true, IsStroke = true, StrokeWidth = 1.6f };
        using var dashes = SKPathEffect.CreateDash([5, 4], 0);
        if (port.Declaration is DataPortAttribute) line.PathEffect = dashes;
        if (isDown || to.Left != from.Left)
        {
            canvas.DrawLine(start, end, line);
        }
        else
        {
            // Steps 14 pixels out to the right, along and back in, which passes the boxes between
            // and stays inside the 40 pixel gap.
            var bend = new SKPoint(14, 0);
            canvas.DrawPoints(SKPointMode.Polygon, [start, start + bend, end + bend, end], line);
        }
        using var dot = new SKPaint { Color = Ink, IsAntialias = true };
        // The dot marks the receiving end, as the lines have no arrowheads.
        canvas.DrawCircle(end, 4, dot);
    }

    private static void DrawNode(SKCanvas canvas, Node node, SKRect box)
    {
        using var fill = new SKPaint { Color = new(Fills.GetValueOrDefault(node.Class.Color, 0xFFFFFFFF)), IsAntialias = true };
        using var outline = new SKPaint { Color = Ink, IsAntialias = true, IsStroke = true, StrokeWidth = 1.5f };
        canvas.DrawRoundRect(box, 7, 7, fill);
        canvas.DrawRoundRect(box, 7, 7, outline);
        canvas.Save();
        // Long names and settings are cut off 4 pixels inside the box. The clip is undone by
        // Restore, or the following nodes would be cut by it too.
        canvas.ClipRect(SKRect.Inflate(box, -4, 0));
        // Only connected ports that lead sideways are named, since the way onward shows in the
        // layout.
        var sidePorts = node.Outputs.Where(port => port.IsConnected && !IsOnward(port)).Select(port => port.FieldName);
        Write(canvas, node.Name, new(box.Left + 8, box.Top + 16), 14);
        Write(canvas, string.Join(", ", sidePorts), new(box.Right - 8, box.Top + 15), 10, SKTextAlign.Right);
        Write(canvas, string.Join("  ", Settings(node)), new(box.Left + 8, box.Top + 31), 10);
        canvas.Restore();
    }

    /// <summary>Variables of the graph by their name, and constants that are short and have been set.</summary>
    private static IEnumerable<string> Settings(Node node)
    {
        foreach (var field in node.GetType().GetFields().Where(field => !field.IsStatic))
        {
            var value = field.GetValue(node);
            // A variable that is not shared is shown by the value it holds. Numbers differ in what
            // is left out: a float of 0 and a false are skipped, while an int of 0 is listed.
            var constant = value is SharedVariable variable ? variable.GetValue() : value;
            if (value is SharedVariable { IsShared: true } shared) yield return $"{field.Name}: [{shared.Name}]";
            else if (constant is string or Enum or int or float and not 0f or true) yield return $"{field.Name}: {constant}";
        }
    }

    /// <summary>
    /// The point is on the baseline of the text, at its left or right end depending on the
    /// alignment.
    /// </summary>
    private static void Write(SKCanvas canvas, string text, SKPoint at, float size, SKTextAlign align = SKTextAlign.Left)
    {
        using var font = new SKFont(SKTypeface.Default, size);
        using var paint = new SKPaint { Color = Ink, IsAntialias = true };
        canvas.DrawText(text, at, align, font, paint);
    }
}
