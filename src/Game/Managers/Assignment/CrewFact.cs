namespace Game;

/// <summary>What the crew of a business achieves, on a plate below its windows.</summary>
public sealed class CrewFact : Component
{
    public const uint Good = 0x9CF05C, Bad = 0xFFB0A0, Gold = 0xFFE27A;

    internal Label Name { get; init; }
    internal Label Remark { get; init; }
    internal Label Value { get; init; }

    /// <summary>In the colours of the business.</summary>
    public HeaderLook Look
    {
        set
        {
            Node.Require<Image>().Sprite = Surfaces.Panel(new(value.Line, value.Dark), 40, value.Dark);
            foreach (var label in new[] { Name, Remark, Value })
                label.Style = label.Style with { Outline = new(Color.Hex(value.Dark)) };
        }
    }

    /// <summary>A part of a remark, in the colour that says whether it is so.</summary>
    public static string Verdict(string text, bool isGood) => $"<color=#{(isGood ? Good : Bad):X6}>{text}</color>";

    public void Show(string value, uint color, bool animate)
    {
        if (animate && Value.Text != value)
            this.PunchScale(.12f, .4f, 1).Unscaled();
        (Value.Text, Value.Style) = (value, Value.Style with { Color = Color.Hex(color) });
    }

    /// <summary>Adds a remark below the name, such as what is still missing.</summary>
    public void Explain(string remark)
    {
        Remark.Text = remark;
        var below = remark.Length > 0 ? 46 : 0;
        Name.Fill(new(140, 8, 186, 8 + below));
        Value.Fill(new(400, 0, 24, below));
    }
}

partial class Kit
{
    internal CrewFact CrewFact(Sprite icon, string name)
    {
        var fact = new CrewFact
        {
            Name = Text(name, Letters.Outlined(42) with { Align = TextAlign.Left, Font = Font.Bold }),
            Remark = Text("", Letters.Outlined(36) with { Align = TextAlign.Left, Font = Font.Bold }).Fill(new(140, 70, 24, 8)),
            Value = Text("", Letters.Outlined(66) with { Align = TextAlign.Right }),
        };
        var plate = Surface().Sized(575, 124).With(Icon(icon, 118).At(Corner.Left, 14), fact.Name, fact.Remark, fact.Value);
        plate.Node.Add(fact);
        fact.Explain("");
        return fact;
    }
}
