namespace Game;

/// <summary>Whether a row of a list has something for the player.</summary>
public enum RowState
{
    Normal,

    /// <summary>Something can be collected here.</summary>
    Ready,

    /// <summary>The row is finished, and greyed out.</summary>
    Done,
}

/// <summary>One entry of a list.</summary>
public sealed class ListRow : Component
{
    internal Group Content { get; init; }
    internal Image DoneMark { get; init; }

    public KitButton? Button { get; internal init; }
    public Label Title { get; internal init; }

    public RowState State
    {
        get;
        set
        {
            field = value;
            var (tones, line) = value switch
            {
                RowState.Ready => (Tones.Paper, Surfaces.LitCardLine),
                RowState.Done => (new Tones(0xE6D9BA, 0xDCCBA2), 0xD2C096u),
                _ => (Tones.Paper, Surfaces.CardLine),
            };
            Node.Require<Image>().Sprite = Surfaces.Card(tones, line, 40, shadow: true);
            Content.Alpha = value == RowState.Done ? .55f : 1;
            Button?.Node.ActiveSelf = value != RowState.Done;
            DoneMark.Node.ActiveSelf = value == RowState.Done;
        }
    }
}

partial class Kit
{
    /// <summary>An icon on its tile, a title with parts below it, and a button at the end.</summary>
    public ListRow ListRow(Sprite icon, Tones tones, string title, KitButton? button, params ReadOnlySpan<Node> below)
    {
        var tile = Picture(Surfaces.Panel(tones, 33, width: 5.5f, shadow: false), 150, 150).With(Icon(icon, 121));
        var head = Text(title, Letters.Caption(44, Letters.Brown));
        var texts = Column(15, head, Row(Gap, below).Aligned(Corner.Left)).Aligned(Corner.Left).Grow();
        var content = Row(Gap, tile, texts).Grow();
        var group = new Group();
        content.Node.Add(group);
        var done = Icon(Art.Icon.Done, 117);
        var row = new ListRow { Title = head, Content = group, DoneMark = done, Button = button?.Sized(242, 132) };
        var card = Make(title, new Image());
        card.Node.Add(new RowLayout { Gap = Gap, Padding = new(24, 0) });
        card.Node.Add(new LayoutItem { Height = 205, Stretch = true });
        card.With(content, done);
        if (button is not null)
            card.With(button);
        card.Node.Add(row);
        row.State = RowState.Normal;
        return row;
    }
}
