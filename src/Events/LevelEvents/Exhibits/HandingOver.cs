using System.Numerics;
using SkiaSharp;

namespace Events;

/// <summary>What an event leaves: its host hands over one thing after the other, and takes turns very seriously. All of it ends in the boot.</summary>
sealed class HandingOver : Window
{
    /// <summary>Of what the host stands on, from the upper edge.</summary>
    const float Ground = 1580;

    /// <summary>Canvas units of one, for who hands over.</summary>
    const float Metre = 690;

    static readonly Reward[] Gifts =
    [
        new(RewardId.CurrencyGem, RewardType.Currency, 60), new(RewardId.CurrencyBourbon, RewardType.Currency, 300), new(RewardId.ChestEpic, RewardType.Chest, 1),
        new(RewardId.CurrencyHammer, RewardType.Currency, 12), new(RewardId.ChestRare, RewardType.Chest, 2),
    ];

    static readonly string[] Names = ["60 GEMS", "300 BOURBON", "EPIC CHEST", "12 HAMMERS", "2 CHESTS"];

    /// <summary>What the host feels about it, from the first to the last. The best thing is in the middle.</summary>
    static readonly (Emotion Mood, string Gesture, string Line)[] Turns =
    [
        (Mood.Happy, "Serve", "Your turn, sweetie!"), (Mood.Smile, "Serve", "Your turn."), (Mood.Worried, "Serve", "Your turn. Again."),
        (Mood.Grumpy, "Serve", "Yours."), (Mood.Grumpy, "Serve", "Guess whose turn."),
    ];

    static readonly EventPoster Place = new("playground.jpg", Tones.Sky, new(0x8CC152, 0x4E8A2E), 0x24501A, "", "", "");

    static readonly Lighting Day = Lighting.Portrait with { Rim = 1 };

    readonly Kit _kit = new();
    Node _stage, _words, _boot;
    KitButton _skip;
    Label _hint;
    Button _tap;

    /// <summary>How many the player has already. All: the sum.</summary>
    public int Taken { get; set; }

    public override bool IsFullScreen => true;

    bool IsOver => Taken >= Gifts.Length;

    protected override Node Build(Kit kit)
    {
        var place = Node.Ui("place");
        place.Add(new Mask());
        return Lying.Framed(Node.Ui("gifts").With(
            kit.Surface(Surfaces.Plate(new(0x1A0E34, 0x120A26), 1)).Fill(),
            place.Across(0, Ground).Lies(place => place.Fill(new(0, 0, Lying.Words, 0))).With(Place.View(kit), kit.Surface(Evening).Fill(), _stage = Node.Ui("stage").Fill()),
            _tap = kit.TapArea().Fill(),
            Node.Ui("side").Fill().Lies(side => side.AtRight(Lying.Words)).With(
                Node.Ui("shade").Sized(0, 0).Lies(shade => shade.Fill()).With(kit.Surface(Surfaces.Halo(0x7A3AB8)).Fill(new(-200, 0, -200, 0))),
                _words = Node.Ui("words").Fill(),
                _boot = Node.Ui("boot").Sized(1240, 620).At(Corner.Bottom, 0, 160).Lies(boot => boot.At(Corner.Bottom, 0, 330).Rect.LocalScale = new(Math.Min(1, (Lying.Words - 20) / 1240))),
                _hint = kit.TapHint().At(Corner.Bottom, 0, 44).Lies(hint => hint.At(Corner.Bottom, 0, 150)),
                _skip = kit.Button(Look.Quiet, "SKIP").Sized(250, 112).At(Corner.TopRight, -36, -36))));
    }

    protected override void OnAwakeInner()
    {
        _tap.Clicked += () => Go(Taken + 1);
        _skip.Clicked += () => Go(Gifts.Length);
    }

    protected override void OnOpened() => Show();

    void Go(int taken)
    {
        if (IsOver)
            CloseByFade();
        else
        {
            Taken = taken;
            Show();
        }
    }

    void Show()
    {
        _skip.Node.ActiveSelf = !IsOver;
        _stage.Holding(IsOver ? Farewell() : Offering());
        _words.Holding(
            _kit.Tag("DOLLY'S PLAYGROUND", TagLook.Navy, 42, 78).At(Corner.TopLeft, 40, -50),
            _kit.Value(IsOver ? "ALL YOURS!" : Names[Taken], Letters.Title(150, 0x3A1030) with { LowerColor = Color.Hex(0xFFD25A) }).Sized(1240, 200).At(Corner.Top, 0, -170));
        _boot.Holding([_kit.Icon(RoadSurfaces.Boot).Sized(1240, 620).Node, .. IsOver ? Heap() : Slots()]);
    }

    /// <summary>She holds it before her, and the best thing a little longer.</summary>
    Node Offering()
    {
        var (mood, gesture, line) = Turns[Taken];
        const float x = -236, size = 600;
        var gift = Node.Ui("gift").Sized(size, size).At(Corner.Bottom, x, 40).With(
            _kit.RewardPreview(Gifts[Taken], size).At(Corner.Center), Thumb(-1), Thumb(1));
        gift.Transform.LocalRotation = Rotations.Euler(0, 0, -3);
        gift.Transform.ScaleTo(1, .3f).From(new Vector3(.8f)).Ease(Ease.OutBack).Unscaled();
        var rays = _kit.Icon(Surfaces.Rays(0xFFF3A0, 700), 1900).At(Corner.Bottom, Corner.Center, x, 420);
        rays.Alpha = .5f;
        return Node.Ui("offering").Fill().With(
            rays, Kit.Make("host", new CloseCompany(new Node("host") { _kit.Actor(PlaygroundHosts.Dolly, new(x / Metre, 0, 0), 176, 1, gesture, mood) }, Metre, .12f, Day)).Fill(), gift, Says(line, 340, -690));

        Image Thumb(int side) => _kit.Icon(Hand).Sized(104, 132).At(Corner.Center, side * (size / 2 - 18), -40);
    }

    /// <summary>Nothing is left to hand out, so that it might be her turn.</summary>
    Node Farewell() => Node.Ui("farewell").Fill().With(
        Kit.Make("hosts", new CloseCompany(new Node("hosts")
        {
            _kit.Actor(PlaygroundHosts.Dolly, new(-.56f, 0, 0), 170, 1, "HandWavingShort", Mood.Happy), _kit.Actor(PlaygroundHosts.Romano, new(.56f, 0, -.3f), 190, 1, "Idle", Mood.Cool),
        }, 545, .06f, Day)).Fill(), Says("My turn now?", 90, -372));

    Node Says(string line, float x, float y) => _kit.Icon(Speech).Sized(500, 210).At(Corner.Top, x, y)
        .With(_kit.Value(line, Letters.Value(62) with { Wrap = true }).Fill(new(36, 20, 36, 28))).Node;

    /// <summary>One for each thing: a look tells how many there still are.</summary>
    IEnumerable<Node> Slots()
    {
        const float size = 186;
        for (var i = 0; i < Gifts.Length; i++)
        {
            var x = (i - (Gifts.Length - 1) / 2f) * (size + 12);
            yield return i < Taken ? _kit.RewardPreview(Gifts[i], size).At(Corner.Center, x, -16).Node : _kit.Icon(Slot, size).At(Corner.Center, x, -16).Node;
        }
    }

    /// <summary>It won't close any more.</summary>
    IEnumerable<Node> Heap()
    {
        const float size = 318;
        (float X, float Y, float Turn)[] places = [(-180, 306, 5), (172, 312, -4), (-345, 0, 3), (0, -12, 0), (345, -2, -3)];
        foreach (var (gift, (x, y, turn)) in Gifts.Zip(places))
        {
            var card = _kit.RewardPreview(gift, size).At(Corner.Center, x, y);
            card.Transform.LocalRotation = Rotations.Euler(0, 0, turn);
            yield return card.Node;
        }
    }

    static Sprite Slot { get; } = new("free place", new(186, 186, canvas =>
    {
        using var shape = Shape.Box(8, 8, 170, 170, 30);
        canvas.Fill(shape, 0x1A0E34, .35f);
        canvas.Line(shape, 6, 0xFFE9C0, 20, 15);
    }));

    /// <summary>With a tail to whoever stands at its lower left.</summary>
    static Sprite Speech { get; } = new("what the host says", new(500, 210, canvas =>
    {
        using var shape = Shape.Path("M60 6 H440 Q494 6 494 60 V140 Q494 194 440 194 H120 L-14 232 L40 188 Q6 178 6 140 V60 Q6 6 60 6 Z");
        canvas.Shadow(shape, 12, 10, .4f);
        canvas.Part(shape, 0xFFFFFF, 0xFFF0D2, outline: 7, bevel: 4);
    }) { Bleed = new(34, 16, 16, 50) });

    /// <summary>She isn't sure yet that she lets go.</summary>
    static Sprite Hand { get; } = new("hand on a gift", new(104, 132, canvas =>
    {
        using var palm = Shape.Box(8, 8, 88, 116, 44);
        canvas.Shadow(palm, 8, 7, .45f);
        using (var light = SKShader.CreateRadialGradient(new(40, 40), 110, [Inking.Tone(0xFFD8C4), Inking.Tone(0xF2A98E), Inking.Tone(0xC87860)], [0, .55f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { IsAntialias = true, Shader = light })
            canvas.DrawPath(palm, paint);
        foreach (var y in new[] { 44f, 74 })
            canvas.Line(Shape.Path($"M52 {y} H92"), 4, 0xC87860);
    }) { Bleed = new(16) });

    /// <summary>The lower edge goes out in the dark.</summary>
    static Sprite Evening { get; } = new("gifts' evening", new(64, 600, (canvas, size) =>
    {
        using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height), [Inking.Tone(0x1A3A8A, .35f), Inking.Tone(0x1A0E34, 0), Inking.Tone(0x1A0E34, .1f), Inking.Tone(0x1A0E34, 1)],
            [0, .25f, .72f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });
}
