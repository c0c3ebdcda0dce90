namespace Features;

/// <summary>The cellar as a window: one comes down out of the dark, and goes up again.</summary>
sealed class CellarFrame : WindowFrame
{
    Group _whole;
    Image _dark;

    public static CellarFrame Make(Node whole, KitButton close)
    {
        var frame = Kit.Make("cellar", new CellarFrame { CloseButton = close, _whole = new(), _dark = new() { Color = Color.Hex(0x0A0A1E), TakesTaps = false } }).Fill();
        frame.Node.Add(frame._whole);
        var dark = Node.Ui("dark").Fill();
        dark.Add(frame._dark);
        return frame.With(whole, dark);
    }

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(this);
        (_whole.Alpha, _dark.Alpha) = (1, 0);
    }

    internal override Tween Open()
    {
        Rest();
        return new Sequence(this).Unscaled().Join(_dark.FadeTo(0, .45f).From(1));
    }

    internal override Tween Close()
    {
        Rest();
        return new Sequence(this).Unscaled().Join(_whole.FadeTo(0, .16f));
    }
}
