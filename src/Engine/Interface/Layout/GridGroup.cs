/*
 * Gives all children one size and lines them up in rows. The preferred sizes and PlaceChildren
 * share the same column, row and length sums, so they agree.
 */
namespace Arena.Engine.Interface.Layout;

/// <summary>Children in cells of one size, row by row from the top.</summary>
public sealed class GridGroup : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100, 100);
    public Vector2 Spacing { get; set; }

    /// <summary>Cells in a row; 0 means as many as fit.</summary>
    public int Columns { get; set; }

    public override float PreferredWidth => Padding.Left + Padding.Right + Length(Math.Min(ColumnCount, Children().Count), 0);
    public override float PreferredHeight => Padding.Top + Padding.Bottom + Length(RowCount(Children().Count), 1);

    /// <summary>
    /// Each cell but the last has a gap, so one gap is added before dividing: width 320, cells 100,
    /// gaps 10 give 330.01 / 110, so 3. At least 1 keeps RowCount from dividing by zero.
    /// </summary>
    private int ColumnCount => Columns > 0 ? Columns : Math.Max(1, (int)((Inside.Width + Spacing.X + 0.01f) / (CellSize.X + Spacing.X)));

    protected override void PlaceChildren(IReadOnlyList<Rectangle> children)
    {
        var inside = Inside;
        var columns = ColumnCount;
        var used = new Vector2(Length(Math.Min(columns, children.Count), 0), Length(RowCount(children.Count), 1));
        var corner = new Vector2(
            inside.Min.X + (inside.Width - used.X) * Alignment.X,
            inside.Max.Y - (inside.Height - used.Y) * (1 - Alignment.Y));
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            if (child.Size != CellSize)
            {
                // Must precede Put, which works out the pivot's place from the child's size.
                child.Width = CellSize.X;
                child.Height = CellSize.Y;
            }

            // With 3 columns, child 4 gets (1, -1): second column, one row down.
            var step = new Vector2(i % columns, -(i / columns)) * (CellSize + Spacing);
            Put(child, corner + step);
        }
    }

    private int RowCount(int children) => (children + ColumnCount - 1) / ColumnCount;

    private float Length(int cells, int axis) => cells * CellSize[axis] + Math.Max(0, cells - 1) * Spacing[axis];
}
