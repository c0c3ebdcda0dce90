using Events;
using Features;
using SkiaSharp;

namespace Shared;

/// <summary>Where those live who do something by the road for some minutes. Who works is out, who rests sleeps, and a room without a guest is free.</summary>
sealed class RestStop : Window
{
    const float Roof = 400, Floor = 440;

    static readonly PersonLook Guest = new("sleeping visitor")
    {
        Skin = 0x6CD83A, Head = new(1.14f, .18f), Eyes = Color.Hex(0x3A7A2A), Mood = Mood.Asleep, Extras = [Extra.Antennae], Outfit = Outfit.Overalls, Top = 0xFF9A2E, Accent = 0xFF7A1E, Pants = 0xFF7A1E,
    };

    static readonly PersonLook Companion = new("sleeping companion")
    {
        Skin = 0x3AD0BC, Head = new(1.1f, .18f), Feminine = true, Mood = Mood.Asleep, Extras = [Extra.Antennae], Outfit = Outfit.Tee, Top = 0xF0409A, Accent = 0xFFE24A, Pants = 0x6A3AC8,
    };

    static readonly Lighting Lamp = Lighting.Portrait with { Rim = 1 };
    static readonly Lighting Dark = Lighting.Portrait with { Sun = new System.Numerics.Vector3(.5f, .6f, 1) * 1.7f, Sky = new System.Numerics.Vector3(.5f, .5f, 1) * .8f, Rim = 1.4f };

    readonly Kit _kit = new();
    KitButton _close;

    public override bool IsFullScreen => true;

    protected override Node Build(Kit kit)
    {
        // Where there is room for it, one sees what they came in.
        var parked = Node.Ui("parked").Sized(0, 0).Lies(parked => parked.Sized(1320, 760).At(Corner.BottomRight, -70, 668));
        parked.Add(new LyingScene(() => Kit.Make("saucer", new ModelView(Stages.Model("tour bus", TourBus.Build).Placed(roll: -3)) { Lighting = Dark, Pitch = 7, Width = 7.6f, Middle = new(0, .4f, 0), Detail = 1.5f }).Node));
        return Lying.Framed(Node.Ui("rest stop").With(
            kit.Surface(Evening).Fill(),
            Node.Ui("roof").Sized(1320, Roof).At(Corner.Top).Lies(roof => roof.At(Corner.TopLeft, 90, 62)).With(
                kit.Surface(Neon).Sized(1000, 250).At(Corner.Bottom, 0, 40),
                kit.Value("REST STOP", Glowing(150, 0xFF3EA5)).Sized(940, 190).At(Corner.Bottom, 0, 70)),
            Node.Ui("house").Sized(1320, Floor * 3).At(Corner.Top, 0, -Roof).Lies(house => house.At(Corner.TopLeft, 90, 62 - Roof)).With(
                kit.Surface(Wall).Fill(), Working(kit).At(Corner.Top), Resting(kit).At(Corner.Top, 0, -Floor), Free(kit).At(Corner.Top, 0, -Floor * 2)),
            parked, Reception(kit).At(Corner.Bottom).Lies(desk => desk.At(Corner.BottomRight, -70, 0)),
            _close = kit.CloseButton().At(Corner.TopRight, -29, -22)));
    }

    protected override void OnAwakeInner() => _close.Clicked += CloseByFade;

    /// <summary>The bed is empty, the light is on, and he can be called back.</summary>
    Node Working(Kit kit)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        Keepsakes.BuildFlashTrap(mesh);
        var camera = Kit.Make("camera", new ModelView(mesh.Build("camera at work").Placed(yaw: 20)) { Lighting = Lamp, Pitch = 8 });
        camera.Frame(1.5f);
        var flash = kit.Icon(Surfaces.Halo(0xFFFFFF), 330).At(Corner.Center, -46, 6);
        flash.Node.Add(new Pulse(flash, .9f, 1.1f));
        return Room(kit, 1, isLit: true, Node.Ui("flashing").Fill().With(camera.Fill(new(90, 16, 90, 0)), flash),
            "$5.2K a photo", kit.Value("AT WORK", Letters.Outlined(76, 0x14602A)).Sized(480, 90).At(Corner.Top, 0, -22),
            kit.Timer("3m 12s", size: 56).At(Corner.Center, 0, 20), kit.Button(Look.Red, "CALL BACK").Sized(400, 120).At(Corner.Bottom, 0, 18));
    }

    Node Resting(Kit kit)
    {
        var bed = Kit.Make("bed", new CloseCompany(new Node("sleepers")
        {
            kit.Actor(Guest, new(-.5f, 0, 0), 172, 1, "Idle", Mood.Asleep).Turned(172), kit.Actor(Companion, new(.46f, -.06f, .05f), 190, 1, "Idle", Mood.Asleep).Turned(190),
        }, 240, .84f, Dark)).Fill();
        return Room(kit, 2, isLit: false, Node.Ui("night").Fill().With(bed, kit.Surface(Blanket).Sized(620, 120).At(Corner.Bottom, 0, -34), kit.Icon(Emoji.Snore, 46).At(Corner.Top, -6, -84), kit.Icon(Emoji.Snore, 68).At(Corner.Top, 30, -12)),
            "$8.1K a car", kit.Value("ASLEEP", Letters.Outlined(84, 0x2A1C78)).Sized(480, 100).At(Corner.Top, 0, -40),
            kit.Value("up again in", Letters.Outlined(48, 0x2A1C78)).Sized(480, 60).At(Corner.Center, 0, 8), kit.Timer("8m 20s", size: 56).At(Corner.Bottom, 0, 52));
    }

    /// <summary>Whose card the player doesn't have.</summary>
    static Node Free(Kit kit) => Room(kit, 3, isLit: false, Node.Ui("empty").Fill().With(
            kit.Surface(Blanket).Sized(620, 120).At(Corner.Bottom, 0, -10), kit.Icon(Icon.Question, 170).At(Corner.Center, 0, 26)),
        "", kit.Value("VACANCY", Letters.Outlined(84, 0x0E6A5C) with { Color = Color.Hex(0xC8FFF0), LowerColor = Color.Hex(0x4AF0D0) }).Sized(440, 110).At(Corner.Top, 0, -50),
        kit.Value("Our guest is still in a workshop pack.", Letters.Outlined(46, 0x0E4E54) with { Wrap = true }).Sized(470, 140).At(Corner.Bottom, 0, 44));

    /// <param name="pay">What it makes. None: nobody knows yet.</param>
    /// <param name="words">On the door.</param>
    static Node Room(Kit kit, int number, bool isLit, Node guest, string pay, params Node[] words)
    {
        var pane = Node.Ui("pane").Sized(560, 310).At(Corner.Left, 90, 10);
        pane.Add(new Mask());
        var room = Node.Ui($"room {number}").Sized(1320, Floor).With(
            pane.With(kit.Surface(isLit ? Day : Night).Fill(), guest), kit.Surface(Frame).Sized(620, 370).At(Corner.Left, 60, 10),
            kit.Surface(Door).Sized(520, 400).At(Corner.BottomRight, -64, 12).With(words), kit.Medallion(Tones.Gold, 92, kit.Value($"{number}", Letters.OnGold(58)).Fill().Node).At(Corner.TopLeft, 40, -10));
        if (pay.Length > 0)
            room.With(kit.Counter(Icon.Money, pay).At(Corner.BottomLeft, 170, 6));
        return room;
    }

    /// <summary>One call for all who sleep.</summary>
    static Node Reception(Kit kit) => Node.Ui("reception").Sized(1320, 640).With(
        kit.Surface(Desk).Fill(),
        kit.Icon(Icon.Phone, 220).At(Corner.TopLeft, 90, -66),
        kit.Value("WAKE-UP CALL", Letters.Title(112, 0x5A2408)).Sized(920, 150).At(Corner.TopRight, -60, -70),
        kit.Value("Gets everybody out of bed.", Letters.Outlined(52, 0x5A2408)).Sized(900, 70).At(Corner.TopRight, -70, -212),
        Push(kit, Look.Green, Icon.Video, "FREE").Sized(620, 210).At(Corner.BottomLeft, 60, 70),
        Push(kit, Look.Blue, Icon.Gem, "45").Sized(540, 210).At(Corner.BottomRight, -60, 70));

    static KitButton Push(Kit kit, Look look, Sprite icon, string text) => kit.PriceButton(look, icon, text);

    static TextStyle Glowing(float size, uint color) => Letters.Outlined(size, color) with { LowerColor = Color.Hex(0xFFF0FA) };

    static Sprite Evening { get; } = new("evening at the rest stop", new(64, 1200, canvas => canvas.Wash(0, 1200, (0x1A1450, 0), (0x5A3AA0, .16f), (0xF27A8A, .34f), (0xFFB86A, .5f), (0x5A2A4A, 1))) { Detail = 1 });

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

    static Sprite Wall { get; } = new("motel wall", new(1320, Floor * 3, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 1320, Floor * 3), 0xF58A6A, 0xC8506A);
        for (var i = 0; i < 3; i++)
        {
            canvas.Fill(Shape.Box(0, Floor * i, 1320, 26), 0x5A1E3A, .35f);
            canvas.Part(Shape.Box(-20, Floor * i - 14, 1360, 30, 8), 0xFFF3DC, 0xE8C8A0, outline: 5);
        }
    }) { Bleed = new(0, 22, 0, 0) });

    static Sprite Door { get; } = new("motel door", new(520, 400, canvas =>
    {
        canvas.Part(Shape.Box(0, 0, 520, 404, 20), 0xFFF3DC, 0xE8C8A0, outline: 6, bevel: 4);
        canvas.Fill(Shape.Box(20, 20, 480, 384, 10), 0x2FB0B0, 0x1A7C8A, bevel: 5);
        canvas.Line(Shape.Box(40, 40, 440, 344, 12), 6, 0x17707E);
        canvas.Part(Shape.Circle(40, 226, 17), 0xFFE27A, 0xE09A1E, outline: 5, bevel: 2);
    }) { Bleed = new(12) });

    static Sprite Frame { get; } = new("motel window", new(620, 370, canvas =>
    {
        using var pane = Shape.Box(32, 32, 556, 306, 16);
        canvas.Save();
        canvas.ClipPath(pane, SKClipOperation.Difference, true);
        canvas.Part(Shape.Box(0, 0, 620, 370, 34), 0xFFFFFF, 0xE8D8E0, outline: 6, bevel: 4);
        canvas.Restore();
        canvas.Line(pane, 6, Inking.Ink);
    }) { Bleed = new(14) });

    static Sprite Day { get; } = new("lamp on", new(56, 31, canvas => canvas.Fill(Shape.Box(0, 0, 56, 31), 0xFFF0A8, 0xFFB84A)) { Detail = 2 });
    static Sprite Night { get; } = new("lamp off", new(56, 31, canvas => canvas.Fill(Shape.Box(0, 0, 56, 31), 0x1E1A5A, 0x3E2E8A)) { Detail = 2 });

    static Sprite Blanket { get; } = new("blanket", new(620, 120, canvas =>
    {
        canvas.Part(Shape.Path("M-20 30 C80 4 160 40 300 20 C440 0 520 34 640 16 V140 H-20 Z"), 0xFFD25A, 0xF08A1E, outline: 6, bevel: 5);
        for (var x = 40; x < 620; x += 110)
            canvas.Line(Shape.Path($"M{x} 34 L{x - 10} 130"), 16, 0xFFF3DC);
    }));

    static Sprite Desk { get; } = new("reception", new(1320, 640, canvas =>
    {
        canvas.Fill(Shape.Box(0, 20, 1320, 620), 0xD8843A, 0x8A4418);
        canvas.Part(Shape.Box(-20, 0, 1360, 44, 10), 0xFFE0A8, 0xE0A45A, outline: 6);
    }) { Bleed = new(0, 10, 0, 0) });
}
