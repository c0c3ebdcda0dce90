using System.Numerics;
using Engine;

namespace Game;

/// <summary>Explains how something works: pictures with a sentence each, which pop up one after another.</summary>
public sealed class Explanation : WindowFrame
{
    internal const float DimAlpha = .8f;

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
    /// <param name="tips">Made by <see cref="Tip(Sprite, string)"/>, or anything else that explains itself.</param>
    public Explanation Explanation(string title, params ReadOnlySpan<Node> tips)
    {
        var dim = Make("dim", new Image { Color = Color.Hex(0x120E30, Game.Explanation.DimAlpha) }).Fill();
        var close = Button(Look.Green, "got_it").Sized(520, 165);
        var parts = Column(WideGap, Text(title, Letters.Title(92, Inking.Ink)).Sized(1180, 130)).With(tips).With(close).Fill(new(Margin));
        return Make(title, new Explanation { Dim = dim, Parts = parts.Node, CloseButton = close }).Fill().With(dim, parts);
    }

    /// <summary>One thing to know.</summary>
    public Image Tip(Sprite icon, string text)
    {
        var card = Make("tip", new Image(Surfaces.Card(Tones.Paper, Surfaces.CardLine, 44, shadow: true)), 1120, 300);
        card.Node.Add(new RowLayout { Gap = WideGap, Padding = new(44, 0) });
        return card.With(Icon(icon, 210), Paragraph(text, 780));
    }
}
