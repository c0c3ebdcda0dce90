namespace Game;

/// <summary>The frame of a window that shows a place. It doesn't move when the window opens or closes, it only fades.</summary>
public class PlaceFrame : WindowFrame
{
    const float FadingOut = .16f;

    readonly Group _whole = new();

    internal override float FadingIn => .2f;

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(_whole);
        _whole.Alpha = 1;
    }

    internal override Tween Open()
    {
        Rest();
        return _whole.FadeTo(1, FadingIn).From(0).Unscaled();
    }

    internal override Tween Close()
    {
        Rest();
        return _whole.FadeTo(0, FadingOut).Unscaled();
    }

    protected override void OnCreate() => Node.Add(_whole);
}

partial class Kit
{
    public PlaceFrame Room(KitButton close) => Make("room", new PlaceFrame { CloseButton = close }).Fill();
}
