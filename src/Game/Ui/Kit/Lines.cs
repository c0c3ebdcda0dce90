using System.Numerics;

namespace Game;

partial class Kit
{
    /// <summary>Parts from left to right. In a column it takes the whole width, so that parts can share it.</summary>
    public RowLayout Row(float gap, params ReadOnlySpan<Node> parts) => Make("row", new RowLayout { Gap = gap }).Across().With(parts);
    public RowLayout Row(params ReadOnlySpan<Node> parts) => Row(Gap, parts);

    /// <summary>Parts from top to bottom.</summary>
    public ColumnLayout Column(float gap, params ReadOnlySpan<Node> parts) => Make("column", new ColumnLayout { Gap = gap }).Across().With(parts);
    public ColumnLayout Column(params ReadOnlySpan<Node> parts) => Column(Gap, parts);

    /// <summary>Equal cells in rows. A last row that isn't full stands in the middle.</summary>
    public GridLayout Grid(int columns, float width, float height, params ReadOnlySpan<Node> cells) => Make("grid", new GridLayout
    {
        Columns = columns, Cell = new(width, height), Gap = new Vector2(Gap), CentersLastRow = true,
    }).With(cells);

    /// <summary>Keeps a distance between two parts, or pushes them to the ends of their row.</summary>
    public Node Space(float length = 0)
    {
        var space = Node.Ui("space");
        space.Rect.Size = new(length);
        return length > 0 ? space : space.Grow();
    }
}
