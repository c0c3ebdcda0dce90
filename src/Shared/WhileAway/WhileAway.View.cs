using SkiaSharp;

namespace Shared;

partial class WhileAway
{
    /// <summary>The height of the counter, and that of the view above it in a window that stands.</summary>
    const float Desk = 690, Sill = 1660;

    /// <summary>Friends of the highway, from the middle outwards. Until Lily has come to town, Winston stands in for her, as he does in the shop.</summary>
    static (int Place, string Name, PersonLook Look, Emotion Mood, string Gesture)[] Friends =>
    [
        (0, StateTutorials.Bookkeeper, ManagerLooks.All[StateTutorials.Bookkeeper], Mood.Grin, "Idle"),
        (-1, "speaker_Visitor", Cast.Boone, Mood.Happy, "HandWavingShort"), (1, "speaker_OldMan", Cast.Rusty, Mood.Smirk, "Idle"),
    ];

    static readonly Lighting Morning = Lighting.Portrait with { Rim = 1.1f };

    Button _tap;
    Bar _bar;

    protected override Node Build(Kit kit)
    {
        Reward[] prizes = [.. _rewards.GivenAtStart.AsCards().ByRarity()];
        var (people, cards, names) = (new Node("callers"), Node.Ui("prizes").Sized(1200, 340), Node.Ui("names").Sized(1200, 100));
        var friends = Friends;
        foreach (var ((place, name, look, mood, gesture), prize) in friends.Zip(prizes))
        {
            // A single friend stands in the middle, two stand beside each other.
            var x = prizes.Length == 2 ? place + .5f : place;
            people.Add(kit.Actor(look, new(x * .84f, place == 0 ? .1f : 0, place == 0 ? -.1f : 0), 180 - x * 8, 1, gesture, mood));
            var card = kit.RewardPreview(prize, 350).At(Corner.Center, x * 384, place == 0 ? 30 : 0);
            card.IsGiven = true;
            card.Transform.LocalRotation = Rotations.Euler(0, 0, -x * 4);
            cards.Add(card.Node);
            _brought.Add((prize, card.Node));
            names.Add(kit.Tag(name.Localized().ToUpperInvariant(), TagLook.Brown, 50, 92, 330).At(Corner.Center, x * 384, 0).Node);
        }
        // Prizes beyond the first three lie on the counter.
        var more = kit.Row(20, [.. prizes.Skip(friends.Length).Select(prize =>
        {
            var counter = kit.Counter(RewardLooks.Of(prize).Icon, RewardLooks.Of(prize).GetAmountText(prize)).Telling(prize).Node;
            _brought.Add((prize, counter));
            return counter;
        })]);
        // Six or more are smaller, so that all of them are on the screen.
        var size = 5f / Math.Max(5, prizes.Length - friends.Length);
        more.Rect.LocalScale = new(size);
        return Lying.Framed(Node.Ui("door").With(
            kit.Surface(Outside).Fill(new(0, 0, 0, Desk)).Lies(outside => outside.Fill(new(0, 0, 0, 330))),
            Node.Ui("view").Fill(new(0, 0, 0, Desk)).Lies(view => view.Fill(new(0, 0, 0, 330)))
                .With(Make("callers", new CloseCompany(people, 458, .22f, Morning)).Fill(), cards.At(Corner.Bottom, 0, 762)),
            kit.Surface(Counter).Sized(4000, 700).At(Corner.Bottom).Lies(counter => counter.Sized(4000, 340)),
            names.At(Corner.Bottom, 0, 640).Lies(names => names.At(Corner.Bottom, 0, 270)),
            // In a narrow window that lies, the sign is smaller, so as not to hang before a prize.
            kit.Icon(Board).Sized(1140, 500).At(Corner.Top, 0, 10)
                .Lies(board => board.At(Corner.TopLeft, 50, 10).Rect.LocalScale = new(Math.Min(.74f, (Lying.Width / 2 - 640) / 1140))).With(
                kit.Text("away_title", Letters.Value(106, 0xC8283A)).Sized(960, 140).At(Corner.Center, 0, -24),
                kit.Text("away_since", Letters.Value(64, 0x3A56A8), _visits.Away.FormatTimeEV4Max2()).Sized(940, 90).At(Corner.Center, 0, -146)),
            more.Sized(1200 / size, 90).At(Corner.Bottom, 0, 522).Lies(more => more.At(Corner.TopRight, 0, -60)),
            kit.Prop(NightWatch.Dale, 560).At(Corner.BottomLeft, 10, 90).Lies(dale => dale.At(Corner.BottomLeft, 60, 120)),
            kit.Text("away_come_in", Letters.Title(176, 0x5A2408)).Sized(800, 230).At(Corner.BottomRight, -60, 270).Lies(title => title.At(Corner.Bottom, 0, 54)),
            (_bar = kit.Bar(Tones.Gold, 1, width: 620, height: 40)).At(Corner.BottomRight, -150, 200).Lies(bar => bar.At(Corner.Bottom, 0, 30)),
            _tap = kit.TapArea().Fill()));
    }

    static Sprite Outside { get; } = new("first light", new(1320, Sill, canvas =>
    {
        canvas.Wash(0, Sill, (0x3E9AF0, 0), (0x9ADCFF, .4f), (0xFFE9B8, .72f), (0xFFE9B8, 1));
        using (var glow = SKShader.CreateRadialGradient(new(1010, 1180), 760, [Inking.Tone(0xFFFFFF), Inking.Tone(0xFFF3B0, .8f), Inking.Tone(0xFFE08A, 0)], [0, .16f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { IsAntialias = true, Shader = glow, IsDither = true })
            canvas.DrawRect(0, 300, 1320, 1300, paint);
        canvas.Fill(Shape.Path("M-40 1300 V1060 L60 1030 H250 L290 1120 L380 1130 L420 1210 L620 1230 L660 1150 H760 L800 1240 L1120 1250 L1150 1090 "
            + "L1180 1070 H1360 V1320 Z", 16), 0xE89A6A, 0xF2B888);
        canvas.Fill(Shape.Box(-40, 1270, 1400, 500), 0xF6C890, 0xDE935A);
        canvas.Fill(Shape.Path("M560 1270 H690 L1080 1670 H240 Z"), 0x7A7E92, 0x5A5F72);
        canvas.Line(Shape.Path("M625 1280 L650 1670"), 14, 0xFFD24A, 60, 44);
        foreach (var (x, y, size) in new[] { (180f, 640f, 1f), (1080, 560, 1.2f) })
            foreach (var (right, up, radius) in new[] { (-70f, 8f, 34f), (0, -14, 52), (66, 6, 38) })
                canvas.Fill(Shape.Circle(x + right * size, y + up * size, radius * size), 0xFFFFFF, .75f);
    }) { Detail = 1 });

    static Sprite Counter { get; } = new("counter by the door", new(1000, 175, canvas =>
    {
        canvas.Fill(Shape.Box(-5, 0, 1010, 180), 0xC07A40, 0x6A3618);
        for (var i = 1; i < 4; i++)
        {
            canvas.Fill(Shape.Box(-5, 8 + i * 42, 1010, 2), 0x4A2410, .55f);
            canvas.Fill(Shape.Box(-5, 10 + i * 42, 1010, 1.2f), 0xF2B478, .4f);
        }
        canvas.Fill(Shape.Box(-5, 0, 1010, 8), 0xFFDCA0, 0xE0A060);
        canvas.Fill(Shape.Box(-5, 8, 1010, 5), 0x3A1C0A, .4f);
    }) { Detail = 2 });

    /// <summary>The sign on the door.</summary>
    static Sprite Board { get; } = new("door sign", new(1140, 500, canvas =>
    {
        canvas.Line(Shape.Path("M570 0 L220 150 M570 0 L920 150"), 9, 0x6E4A2A);
        using var board = Shape.Box(20, 130, 1100, 350, 44);
        canvas.Shadow(board, 14, 12, .4f);
        canvas.Outline(board, 8);
        canvas.Fill(board, 0xFFFFFF, 0xFFEFD0, bevel: 6);
        canvas.Line(Shape.Box(44, 154, 1052, 302, 28), 7, 0xC8283A);
    }) { Bleed = new(20, 20, 20, 40) });
}
