using System.Numerics;

namespace Engine;

/// <summary>Children of one size in rows, from the top left.</summary>
public sealed class GridLayout : Layout
{
    public Vector2 Cell { get; set; } = new(100);

    /// <summary>The room between two children, across and down.</summary>
    public Vector2 Gap { get; set; }

    /// <summary>Children in a row. 0: as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>A last row with fewer children stands in the middle.</summary>
    public bool CentersLastRow { get; set; }

    private protected override float Measure(List<Rect> children, int axis, bool least)
    {
        var columns = ColumnsFor(Rect.Size.X - Padding.Left - Padding.Right);
        if (axis == 0 && Columns == 0)
            return Rect.Size.X - Padding.Left - Padding.Right;
        return Length(axis == 0 ? Math.Min(columns, children.Count) : Rows(children.Count, columns), axis);
    }

    private protected override void Arrange(List<Rect> children, int axis, float room)
    {
        var columns = ColumnsFor(Rect.Size.X - Padding.Left - Padding.Right);
        var rows = Rows(children.Count, columns);
        for (var i = 0; i < children.Count; i++)
        {
            var (row, column) = (i / columns, i % columns);
            var inRow = CentersLastRow && row == rows - 1 ? children.Count - row * columns : Math.Min(columns, children.Count);
            var step = Cell[axis] + Gap[axis];
            var start = axis == 0
                ? (room - Length(inRow, 0)) * (CentersLastRow ? .5f : Align.X) + column * step
                : room - (room - Length(rows, 1)) * (1 - Align.Y) - row * step - Cell.Y;
            Place(children[i], axis, start, Cell[axis]);
        }
    }

    int ColumnsFor(float room) =>
        Columns > 0 ? Columns : Math.Max(1, (int)((room + Gap.X + .01f) / Math.Max(1, Cell.X + Gap.X)));

    static int Rows(int count, int columns) => (count + columns - 1) / columns;

    float Length(int count, int axis) => count * Cell[axis] + Math.Max(0, count - 1) * Gap[axis];
}
