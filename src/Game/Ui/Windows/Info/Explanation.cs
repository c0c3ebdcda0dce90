using System.Numerics;

namespace Game;

/// <summary>Explains how something works: pictures with a sentence each, which pop up one after another.</summary>
public sealed class Explanation : WindowFrame
{
    internal const float DimAlpha = .88f;

    internal Image Dim { get; init; }
    internal Node Parts { get; init; }

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(this);
        Dim.Alpha = DimAlpha;
        foreach (var part in Parts.Children)
            part.Transform.LocalScale = Vector3.One;
    }

    internal override Tween Open()
    {
        Rest();
        var opening = new Sequence(this).Unscaled().Join(Dim.FadeTo(DimAlpha, .3f).From(.33f * DimAlpha).Ease(Ease.Linear));
        return opening.Join(Parts.Children.PopIn(delay: .22f, interval: .05f, duration: .33f));
    }

    internal override Tween Close()
    {
        Rest();
        var closing = new Sequence(this).Unscaled().Join(Dim.FadeTo(0, .2f));
        foreach (var part in Parts.Children)
            closing.Join(part.Transform.ScaleTo(0, .2f).Ease(Ease.InBack));
        return closing;
    }
}

partial class Kit
{
    /// <param name="tips">The parts of the explanation, usually made by <see cref="Tip(Sprite, string)"/>.</param>
    public Explanation Explanation(string title, params ReadOnlySpan<Node> tips)
    {
        var dim = Make("dim", new Image { Color = Color.Hex(0x120E30, Game.Explanation.DimAlpha) }).Fill();
        var close = Button(Look.Green, "got_it").Large();
        var parts = Column(Gap, Ribbon(title, HeaderLook.Gold.Tones, HeaderLook.Gold.Dark, 900, 160), Space(60)).Fill(new(Margin));
        for (var i = 0; i < tips.Length; i++)
            parts.With(tips[i], i < tips.Length - 1 ? Onwards() : Space(WideGap));
        parts.With(close);
        return Make(title, new Explanation { Dim = dim, Parts = parts.Node, CloseButton = close }).Fill().With(dim, parts);
    }

    /// <summary>One part of an explanation: a picture with a sentence.</summary>
    public Image Tip(Sprite icon, string text)
    {
        var card = Make("tip", new Image(Surfaces.Panel(Tones.Cream, 55)), 1160, 320);
        card.Node.Add(new RowLayout { Gap = WideGap, Padding = new(30) });
        var words = Text(text, Letters.Paragraph(52) with { Align = TextAlign.Left }).Sized(790, 260);
        words.Node.Add(new LayoutItem { Width = 790, Height = 260 });
        return card.With(Showcase(RarityLook.Rare, 260, 260).With(Icon(icon, 185)), words);
    }

    /// <summary>An arrow between two parts.</summary>
    Node Onwards() => Node.Ui("onwards").Sized(100, 90).With(Icon(Art.Icon.Pointer, 96).At(Corner.Center, 0, 8).Stirring(new Nudge(new(0, -16))));
}
