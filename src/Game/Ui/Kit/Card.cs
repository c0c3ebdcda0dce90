namespace Game;

partial class Kit
{
    /// <summary>A sheet on cream with parts side by side. Cards in a row share its width.</summary>
    public Image Card(float height, params ReadOnlySpan<Node> parts)
    {
        var card = Make("card", new Image(Surfaces.Card(Tones.Paper, Surfaces.CardLine, 33)));
        card.Node.Add(new RowLayout { Gap = 18, Padding = new(26, 0), Align = Corner.Left });
        card.Node.Add(new LayoutItem { Height = height, Grow = 1, Stretch = true });
        return card.With(parts);
    }

    /// <summary>A card with a fact: its icon, its name and its value.</summary>
    public Stat Stat(Sprite icon, string caption, string value = "", string gain = "")
    {
        var stat = new Stat
        {
            ValueLabel = Value(value, Letters.Value(62)),
            GainLabel = Value(gain, Letters.Value(40, Letters.Green)),
        };
        var values = Row(12, stat.ValueLabel, stat.GainLabel).Aligned(Corner.Left);
        Card(169, Icon(icon, 114), Column(4, Text(caption, Letters.Caption()), values).Aligned(Corner.Left).Grow()).Node.Add(stat);
        return stat;
    }

    /// <summary>What an upgrade changes: before and after.</summary>
    /// <param name="next">The value after the upgrade. Null when the upgrade doesn't change it.</param>
    /// <param name="isNarrow">The caption stands above the values.</param>
    public StatRow StatRow(Sprite icon, string caption, string now = "", string? next = "", bool isNarrow = false)
    {
        var row = new StatRow
        {
            NowLabel = Value(now, Letters.Value(isNarrow ? 56 : 62)), NextLabel = Value(next ?? "", Letters.Value(isNarrow ? 60 : 70, Letters.Green)),
        };
        var arrow = Icon(Art.Icon.Better, isNarrow ? 56 : 66);
        arrow.Node.ActiveSelf = row.NextLabel.Node.ActiveSelf = next is not null;
        var card = isNarrow
            ? Card(126, Icon(icon, 96), Column(0, Text(caption, Letters.Caption(38, Letters.LightBrown)), Row(18, row.NowLabel, arrow, row.NextLabel).Aligned(Corner.Left)).Aligned(Corner.Left).Grow())
            : Card(143, Icon(icon, 114), Text(caption, Letters.Caption(46, Letters.LightBrown)), Space(), row.NowLabel, arrow, row.NextLabel);
        card.Node.Add(row);
        return row;
    }
}

/// <summary>A fact on a card.</summary>
public sealed class Stat : Component
{
    internal Label ValueLabel { get; init; }
    internal Label GainLabel { get; init; }

    public string Value { get => ValueLabel.Text; set => ValueLabel.Text = value; }

    /// <summary>What the next step adds, in green.</summary>
    public string Gain { get => GainLabel.Text; set => GainLabel.Text = value; }
}

/// <summary>A value before and after an upgrade.</summary>
public sealed class StatRow : Component
{
    internal Label NowLabel { get; init; }
    internal Label NextLabel { get; init; }

    public string Now { get => NowLabel.Text; set => NowLabel.Text = value; }
    public string Next { get => NextLabel.Text; set => NextLabel.Text = value; }
}
