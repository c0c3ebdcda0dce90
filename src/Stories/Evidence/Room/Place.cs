namespace Stories;

/// <summary>A window that shows a room. It opens in the dark, and then the light comes on.</summary>
class Place : WindowFrame
{
    readonly Group _whole = new();
    readonly Image _dark = new() { Color = Color.Hex(0x060418), TakesTaps = false };

    /// <param name="parts">What is in the room, from the back to the front.</param>
    protected Place Furnish(params ReadOnlySpan<Node> parts)
    {
        Node.Add(_whole);
        var dark = Node.Ui("dark").Fill();
        dark.Add(_dark);
        return this.Fill().With(parts).With(CloseButton, dark);
    }

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(this);
        (_whole.Alpha, _dark.Alpha) = (1, 0);
    }

    internal override Tween Open()
    {
        Rest();
        return new Sequence(this).Unscaled().Join(_whole.FadeTo(1, .12f).From(0)).Join(_dark.FadeTo(.5f, .16f).From(.94f)).Append(_dark.FadeTo(.8f, .05f)).Append(_dark.FadeTo(0, .22f));
    }

    internal override Tween Close()
    {
        Rest();
        return new Sequence(this).Unscaled().Join(_whole.FadeTo(0, .18f));
    }
}
