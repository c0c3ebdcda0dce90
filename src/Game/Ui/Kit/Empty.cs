namespace Game;

partial class Kit
{
    /// <summary>A faint picture and a line of text, for a list with little or nothing to show.</summary>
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
