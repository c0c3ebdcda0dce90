namespace Features;

/// <summary>A window that is a place: it stands as it is, and only its light goes on and off.</summary>
sealed class Room(Group whole) : WindowFrame
{
    const float Dimming = .16f;

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(whole);
        whole.Alpha = 1;
    }

    internal override Tween Open()
    {
        Rest();
        return whole.FadeTo(1, Dimming).From(0).Unscaled();
    }

    internal override Tween Close()
    {
        Rest();
        return whole.FadeTo(0, Dimming).Unscaled();
    }
}

static partial class VaultParts
{
    public static Room Room(this Kit kit, KitButton close)
    {
        var whole = new Group();
        var room = Make("room", new Room(whole) { CloseButton = close }).Fill();
        room.Node.Add(whole);
        return room;
    }
}
