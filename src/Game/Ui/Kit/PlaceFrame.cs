using Engine;

namespace Game;

/// <summary>A window that is a place: it stands as it is, and only its light goes on and off.</summary>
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
