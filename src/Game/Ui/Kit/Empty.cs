using Engine;

namespace Game;

partial class Kit
{
    /// <summary>Stands where a list has little or nothing to show: a faint picture, and a line that says why.</summary>
    public ColumnLayout Empty(Sprite icon, string text, uint color = Letters.Brown)
    {
        var picture = Icon(icon, 300);
        picture.Alpha = .35f;
        var paragraph = Paragraph(text, 860);
        paragraph.Style = Letters.Paragraph(color: color);
        var column = Column(30, picture, paragraph);
        column.Padding = new(0, 110);
        return column;
    }
}
