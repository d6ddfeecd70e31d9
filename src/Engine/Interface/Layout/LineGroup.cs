/*
 * One axis index, 0 for x and 1 for y, lets the same code measure and place both rows and columns.
 * Preferred sizes are the summed length along the axis and the largest child across it, plus
 * padding.
 */
namespace Arena.Engine.Interface.Layout;

/// <summary>Children one after the other, in a row from the left or in a column from the top.</summary>
public abstract class LineGroup(int axis) : LayoutGroup
{
    public float Spacing { get; set; }

    /// <summary>Gives every child the full height of the row, or the full width of the column.</summary>
    public bool Stretches { get; set; }

    public override float PreferredWidth => Padding.Left + Padding.Right + Preferred(0);
    public override float PreferredHeight => Padding.Top + Padding.Bottom + Preferred(1);

    protected override void PlaceChildren(IReadOnlyList<Rectangle> children)
    {
        var inside = Inside;
        if (Stretches)
            for (var i = 0; i < children.Count; i++)
            {
                // Only the size across the line changes, so the length measured below is
                // unaffected.
                if (axis == 0) children[i].Height = inside.Height;
                else children[i].Width = inside.Width;
            }

        // With 300 inside and three children of 80 spaced by 10, the length is 260 and the room
        // 40; centred, they start at 20, 110 and 200. Room turns negative when the children
        // overflow.
        var room = inside.Size[axis] - Length(children);
        // Alignment.Y counts from the bottom but a column runs down from the top, hence 1 - Y.
        var way = axis == 0 ? room * Alignment.X : room * (1 - Alignment.Y);
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            var left = axis == 0 ? way : (inside.Width - child.Width) * Alignment.X;
            var down = axis == 0 ? (inside.Height - child.Height) * (1 - Alignment.Y) : way;
            Put(child, new(inside.Min.X + left, inside.Max.Y - down));
            way += child.Size[axis] + Spacing;
        }
    }

    private float Preferred(int of)
    {
        var children = Children();
        if (of == axis) return Length(children);
        var largest = 0f;
        for (var i = 0; i < children.Count; i++) largest = Math.Max(largest, children[i].Size[of]);
        return largest;
    }

    private float Length(IReadOnlyList<Rectangle> children)
    {
        // Gaps lie only between children: three have two, and none or one has no gap.
        var length = Math.Max(0, children.Count - 1) * Spacing;
        for (var i = 0; i < children.Count; i++) length += children[i].Size[axis];
        return length;
    }
}

public sealed class RowGroup() : LineGroup(0);

public sealed class ColumnGroup() : LineGroup(1);
