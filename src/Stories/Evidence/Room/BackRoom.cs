namespace Stories;

/// <summary>
/// June's back room after closing time, in which both the board and the cabinet stand. It fills every screen; what is in it is made for
/// 1320 by 2347, and gets smaller where there is less room.
/// </summary>
sealed class BackRoom : WindowFrame
{
    public const float Width = 1320, Height = 2347;

    Group _whole;
    Image _dark;
    RawImage _wall;

    /// <param name="things">Stand in the room.</param>
    /// <param name="front">What the player works with. It isn't touched by the dark.</param>
    public static BackRoom Make(Kit kit, KitButton close, ReadOnlySpan<Node> things, ReadOnlySpan<Node> front)
    {
        var lamp = Node.Ui("lamp").Sized(520, 420).With(Picture(Papers.LampLight, 1320, 1600).At(Corner.Top, 0, -180),
            kit.Surface(Surfaces.Halo(0xFFE9A0)).Sized(1100, 560).At(Corner.Top, Corner.Center, 0, -236).Shining(.3f),
            kit.Photo(RoomThings.Lamp, 480).At(Corner.Top, 0, 100),
            kit.Surface(Surfaces.Halo(0xFFF6D0)).Sized(420, 150).At(Corner.Top, Corner.Center, 0, -246).Shining(.9f));
        lamp.Rect.Pivot = Corner.Top;
        var room = Kit.Make("back room", new BackRoom
        {
            CloseButton = close, _whole = new(), _dark = new() { Color = Color.Hex(0x060418), TakesTaps = false }, _wall = new(Papers.Wall) { TakesTaps = true },
        }).Fill();
        room.Node.Add(room._whole);
        var (wall, dark, stage, hands) = (Node.Ui("wall").Fill(), Node.Ui("dark").Fill(), Middle("things").With(things), Middle("front").With(front));
        wall.Add(room._wall);
        dark.Add(room._dark);
        stage.With(kit.FairyLights().At(Corner.Top, 0, 0), lamp.At(Corner.Top, 0, 0));
        room.Node.Add(new LampSwing(lamp.Rect, stage));
        room.Node.Add(new Fitted(stage, hands));
        return room.With(wall, stage, kit.Surface(Papers.Night).Fill(), hands, close, dark);

        static Node Middle(string name) => Node.Ui(name).Sized(Width, Height).At(Corner.Center);
    }

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(this);
        (_whole.Alpha, _dark.Alpha) = (1, 0);
    }

    /// <summary>Somebody finds the switch.</summary>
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

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        const float boards = 560;
        _wall.Uv = (default, Rect.Size / boards);
    }
}
