using SkiaSharp;

namespace Shared;

partial class RestStop
{
    const float Roof = 430, Reception = 780, Side = 1320;

    readonly List<RestRoom> _rooms = [];
    KitButton _close, _buy;
    UIRewardedButton _video;
    Node _calls, _closed;
    (TimedOperation Guest, Node Vehicle)[] _parked = [];

    /// <summary>In narrow landscape windows, house and reception are smaller, so that both are seen.</summary>
    static float Near => Math.Min(1, (Lying.Width - 150) / (2 * Side));

    protected override Node Build(Kit kit)
    {
        var house = Node.Ui("house").Sized(1320, RestRoom.Height * _operations.Length).At(Corner.Top, 0, -Roof).Lies(house => house.At(Corner.BottomLeft, 60 + Lying.Spare).Rect.LocalScale = new(Near))
            .With(kit.Surface(Wall).Fill());
        foreach (var (floor, operation) in _operations.Index())
        {
            var room = Make($"room {floor + 1}", new RestRoom(kit, operation, floor + 1), 1320, RestRoom.Height).At(Corner.Top, 0, -RestRoom.Height * floor);
            _rooms.Add(room);
            house.With(room);
        }
        var parked = Node.Ui("parked").Sized(0, 0).Lies(parked => parked.Sized(1180, 680).At(Corner.BottomRight, -130 - Lying.Spare, Reception * Near + 6).Rect.LocalScale = new(Near));
        parked.Add(new LyingScene(Park));
        return Lying.Framed(Node.Ui("rest stop").With(
            kit.Surface(Evening).Fill(),
            Node.Ui("roof").Sized(1320, Roof).At(Corner.Top).Lies(roof => roof.At(Corner.BottomLeft, 60 + Lying.Spare, RestRoom.Height * _operations.Length * Near).Rect.LocalScale = new(Near)).With(
                kit.Surface(Neon).Sized(1000, 250).At(Corner.Bottom, 0, 40),
                kit.Text("operation_rest_stop", Letters.Outlined(150, 0xFF3EA5) with { LowerColor = Color.Hex(0xFFF0FA) }).Sized(900, 190).At(Corner.Bottom, 0, 70)),
            // Where there is room for it, the guests' vehicles are parked outside.
            kit.Surface(Yard).Sized(0, 0).Lies(yard => yard.Sized(5000, 240).At(Corner.Bottom)), house, parked,
            Desk(kit).At(Corner.Bottom).Lies(desk => desk.At(Corner.BottomRight, -60 - Lying.Spare, 0).Rect.LocalScale = new(Near)),
            _close = kit.CloseButton().At(Corner.TopRight, -29, -22)));
    }

    Node Park()
    {
        _parked = [.. from guest in _operations let vehicle = guest.Vehicle() where vehicle is not null select (guest, vehicle.Fill())];
        ShowParked();
        return Node.Ui("vehicles").With([.. _parked.Select(parked => parked.Vehicle)]);
    }

    /// <summary>Guests who are out by the road have taken their vehicle.</summary>
    void ShowParked()
    {
        foreach (var (guest, vehicle) in _parked)
            vehicle.ActiveSelf = guest is { IsThere: true, State.CurrentValue: not OperationState.Running };
    }

    /// <summary>The reception is only open while somebody sleeps.</summary>
    void Open(bool isOpen) => (_calls.ActiveSelf, _closed.ActiveSelf) = (isOpen, !isOpen);

    /// <summary>The reception, where one call wakes all who sleep.</summary>
    Node Desk(Kit kit) => Node.Ui("reception").Sized(1320, Reception).With(
        kit.Surface(Counter).Sized(5000, Reception).At(Corner.Top).Lies(counter => counter.Fill()),
        _calls = Node.Ui("calls").Fill().With(
            kit.Icon(Icon.Phone, 240).At(Corner.TopLeft, 90, -90),
            kit.Text("operation_wake", Letters.Title(112, 0x5A2408)).Sized(900, 150).At(Corner.TopRight, -60, -100),
            kit.Text("operation_wake_line", Letters.Outlined(52, 0x5A2408)).Sized(900, 70).At(Corner.TopRight, -60, -250),
            kit.Row(40, (_video = kit.AdButton()).Button.Sized(590, 220), (_buy = kit.PriceButton(Look.Blue, Icon.Gem, $"{GemsToWake}")).Sized(590, 220))
                .Sized(1220, 220).At(Corner.Bottom, 0, 110)),
        _closed = Node.Ui("closed").Fill().With(
            kit.Prop(NightWatch.Dale, 480).At(Corner.BottomLeft, 130, 170),
            kit.Text("operation_night_desk", Letters.Outlined(62, 0x5A2408) with { Wrap = true }).Sized(620, 300).At(Corner.Right, -80, 40)));

    static Sprite Evening { get; } = new("evening at the rest stop",
        new(64, 1200, canvas => canvas.Wash(0, 1200, (0x1A1450, 0), (0x5A3AA0, .16f), (0xF27A8A, .34f), (0xFFB86A, .5f), (0x5A2A4A, 1))) { Detail = 1 });

    static Sprite Yard { get; } = new("motel yard", new(64, 240, canvas => canvas.Wash(0, 240, (0x7A4A5A, 0), (0x4A2440, 1))) { Detail = 1 });

    static Sprite Neon { get; } = new("neon board", new(1000, 250, canvas =>
    {
        foreach (var x in new[] { 150f, 830 })
            canvas.Part(Shape.Box(x, 200, 24, 110), 0x8A96AC, 0x4A5470, outline: 5);
        using var board = Shape.Box(0, 0, 1000, 250, 60);
        canvas.Shadow(board, 14, 14, .5f);
        canvas.Outline(board, 9);
        canvas.Fill(board, 0x3A1E78, 0x1E0E4A, bevel: 6);
        canvas.Line(Shape.Box(22, 22, 956, 206, 44), 16, 0xFF9A3E);
        canvas.Line(Shape.Box(22, 22, 956, 206, 44), 7, 0xFFF0C0);
    }) { Bleed = new(20, 20, 20, 70) });

    static Sprite Wall { get; } = new("motel wall", new(1320, RestRoom.Height * 2, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 1320, RestRoom.Height * 2), 0xF58A6A, 0xC8506A);
        for (var i = 0; i < 2; i++)
        {
            canvas.Fill(Shape.Box(0, RestRoom.Height * i, 1320, 26), 0x5A1E3A, .35f);
            canvas.Part(Shape.Box(-20, RestRoom.Height * i - 14, 1360, 30, 8), 0xFFF3DC, 0xE8C8A0, outline: 5);
        }
    }) { Bleed = new(0, 22, 0, 0) });

    internal static Sprite Door { get; } = new("motel door", new(520, 520, canvas =>
    {
        canvas.Part(Shape.Box(0, 0, 520, 524, 20), 0xFFF3DC, 0xE8C8A0, outline: 6, bevel: 4);
        canvas.Fill(Shape.Box(20, 20, 480, 504, 10), 0x2FB0B0, 0x1A7C8A, bevel: 5);
        canvas.Line(Shape.Box(40, 40, 440, 464, 12), 6, 0x17707E);
        canvas.Part(Shape.Circle(40, 286, 17), 0xFFE27A, 0xE09A1E, outline: 5, bevel: 2);
    }) { Bleed = new(12) });

    internal static Sprite Frame { get; } = new("motel window", new(620, 490, canvas =>
    {
        using var pane = Shape.Box(32, 32, 556, 426, 16);
        canvas.Save();
        canvas.ClipPath(pane, SKClipOperation.Difference, true);
        canvas.Part(Shape.Box(0, 0, 620, 490, 34), 0xFFFFFF, 0xE8D8E0, outline: 6, bevel: 4);
        canvas.Restore();
        canvas.Line(pane, 6, Inking.Ink);
    }) { Bleed = new(14) });

    internal static Sprite Blanket { get; } = new("blanket", new(620, 140, canvas =>
    {
        canvas.Part(Shape.Path("M-20 30 C80 4 160 40 300 20 C440 0 520 34 640 16 V140 H-20 Z"), 0xFFD25A, 0xF08A1E, outline: 6, bevel: 5);
        for (var x = 40; x < 620; x += 110)
            canvas.Line(Shape.Path($"M{x} 34 L{x - 10} 130"), 16, 0xFFF3DC);
    }));

    static Sprite Counter { get; } = new("reception", new(1320, Reception, canvas =>
    {
        canvas.Fill(Shape.Box(0, 20, 1320, Reception - 20), 0xD8843A, 0x8A4418);
        canvas.Part(Shape.Box(-20, 0, 1360, 44, 10), 0xFFE0A8, 0xE0A45A, outline: 6);
    }) { Bleed = new(0, 10, 0, 0) });
}
