using Engine;

namespace Game;

partial class Kit
{
    /// <summary>Stands where a list has little or nothing to show: a faint picture, and a line that says why.</summary>
    public ColumnLayout Empty(Sprite icon, string text)
    {
        var picture = Icon(icon, 300);
        picture.Alpha = .35f;
        var column = Column(30, picture, Paragraph(text, 860));
        column.Padding = new(0, 110);
        return column;
    }
}
