namespace Stories;

/// <summary>
/// June's back room after closing time, in which both the board and the cabinet stand. It fills every screen; what is in it is made for
/// 1320 by 2347, and gets smaller where there is less room.
/// </summary>
sealed class BackRoom : Place
{
    public const float Width = 1320, Height = 2347;

    /// <param name="things">What stands in the room.</param>
    /// <param name="front">Buttons and signs, which stay bright when the room is dark. They use the whole width of a window that lies.</param>
    public static Place Make(Kit kit, ReadOnlySpan<Node> things, ReadOnlySpan<Node> front)
    {
        var lamp = Node.Ui("lamp").Sized(520, 420).With(Picture(Papers.LampLight, 1320, 1600).At(Corner.Top, 0, -180),
            kit.Surface(Surfaces.Halo(0xFFE9A0)).Sized(1100, 560).At(Corner.Top, Corner.Center, 0, -236).Shining(.3f),
            kit.Photo(RoomThings.Lamp, 480).At(Corner.Top, 0, 100),
            kit.Surface(Surfaces.Halo(0xFFF6D0)).Sized(420, 150).At(Corner.Top, Corner.Center, 0, -246).Shining(.9f));
        lamp.Rect.Pivot = Corner.Top;
        var (stage, hands) = (kit.Upright("things").With(things).With(kit.FairyLights().At(Corner.Top), lamp.At(Corner.Top)), kit.Upright("front").With(front));
        var room = Kit.Make("back room", new BackRoom { CloseButton = kit.CloseButton().At(Corner.TopRight, -29, -22) });
        room.Node.Add(new LampSwing(lamp.Rect, stage));
        room.Node.Add(new Fitted(stage));
        room.Node.Add(new Fitted(hands) { Spreads = true });
        return room.Furnish(kit.Tiled(Papers.Wall, 560), stage, kit.Surface(Papers.Night).Fill(), hands);
    }
}
