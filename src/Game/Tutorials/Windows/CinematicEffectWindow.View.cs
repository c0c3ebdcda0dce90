using System.Numerics;

namespace Game;

partial class CinematicEffectWindow
{
    const float BarHeight = 176;

    Image _topImage, _bottomImage, _centerImage, _cautionImage;
    Label _transitionText;

    protected override Node Build(Kit kit)
    {
        _transitionText = kit.Text("", Letters.Title(96, Inking.Ink) with { Wrap = true });
        return Node.Ui("cinema").Fill().With(
            _topImage = Bar(Corner.Top),
            _bottomImage = Bar(Corner.Bottom),
            _cautionImage = kit.Icon(Icon.Caution, 380).At(Corner.Center, 0, 560),
            _centerImage = Dark().Fill().With(_transitionText.Fill(new(2 * Kit.Margin))));
    }

    static Image Bar(Vector2 edge)
    {
        var bar = Dark();
        (bar.Rect.AnchorMin, bar.Rect.AnchorMax, bar.Rect.Pivot) = (edge with { X = 0 }, edge with { X = 1 }, edge);
        (bar.Rect.AnchoredPosition, bar.Rect.SizeDelta) = (default, new(0, BarHeight));
        return bar;
    }

    static Image Dark()
    {
        var image = new Image { Color = Color.Hex(0x0E1230), TakesTaps = false };
        Node.Ui("dark").Add(image);
        return image;
    }
}
