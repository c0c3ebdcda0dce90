using System.Numerics;
using SkiaSharp;

namespace Events;

// The host stands in the event's own place. The free places in the boot of the player's car tell how many things still come.
partial class HandingOver
{
    /// <summary>The height of the ground under the host, from the upper edge.</summary>
    const float Ground = 1580;

    /// <summary>Canvas units of a metre, for the host.</summary>
    const float Metre = 690;

    const float GiftSize = 600, GiftX = -236;

    /// <summary>The width of the host with his gift and his words.</summary>
    const float StageWidth = 1200;

    static readonly SpriteShelf Shelf = new();
    static readonly Lighting Day = Lighting.Portrait with { Rim = 1 };

    readonly Kit _kit = new();
    Node _world, _stage, _words, _boot, _gift;
    KitButton _skip;

    protected override Node Build(Kit kit)
    {
        var place = Node.Ui("place");
        place.Add(new Mask());
        return Lying.Framed(Node.Ui("gifts").With(
            kit.Surface(Surfaces.Plate(new(0x1A0E34, 0x120A26), 1)).Fill(),
            place.Across(0, Ground).Lies(place => place.Fill(new(0, 0, Lying.Words, 0))).With(
                _world = Node.Ui("world").Fill(), kit.Surface(Evening).Fill(), _stage = Node.Ui("stage").Fill().Lies(Fit)),
            TapArea,
            Node.Ui("side").Fill().Lies(side => side.AtRight(Lying.Words)).With(
                Node.Ui("shade").Sized(0, 0).Lies(shade => shade.Fill()).With(kit.Surface(Surfaces.Halo(0x7A3AB8)).Fill(new(-200, 0, -200, 0))),
                _words = Node.Ui("words").Fill(),
                _boot = Node.Ui("boot").Sized(1240, 620).At(Corner.Bottom, 0, 160).Lies(boot => boot.At(Corner.Bottom, 0, 330).Rect.LocalScale = new(Math.Min(1, (Lying.Words - 20) / 1240))),
                kit.TapHint().At(Corner.Bottom, 0, 44).Lies(hint => hint.At(Corner.Bottom, 0, 150)),
                _skip = kit.Button(Look.Quiet, "chest_skip").Sized(250, 112).At(Corner.TopRight, -36, -36))));
    }

    /// <summary>Where the place beside the boot is narrow, the host is smaller, so that all of his words can be read.</summary>
    static void Fit(Node stage)
    {
        var width = Lying.Width - Lying.Words;
        var near = Math.Min(1, width / StageWidth);
        stage.Rect.LocalScale = new(near, near, 1);
        var spare = new Vector2(width, Lying.Height) * (1 - 1 / near) / 2;
        stage.Rect.Stretch(new(spare.X, spare.Y));
    }

    void Show()
    {
        var one = Model.Event;
        if (_taken == 0)
            _world.Holding(one.Poster.View(_kit));
        _skip.Node.ActiveSelf = !IsOver && Model.Things.Count > 1;
        _stage.Holding(IsOver ? Farewell(one) : Offering(one, Model.Things[_taken]));
        _words.Holding(
            _kit.Tag(one.Look.NameKey.Localized(), TagLook.Navy, 42, 78).At(Corner.TopLeft, 40, -50),
            _kit.Value(IsOver ? "all_yours".Localized() : Model.Things[_taken].GetLootName().Localized().InCapitals(), Letters.Title(150, 0x3A1030) with { LowerColor = Color.Hex(0xFFD25A) })
                .Sized(1200, 180).At(Corner.Top, 0, -150).Lies(title => title.Sized(Lying.Words - 60, 200).At(Corner.Top, 0, -170)));
        _boot.Holding([_kit.Icon(PrizeCase.Boot).Sized(1240, 620).Node, .. IsOver ? Heap() : Slots()]);
    }

    /// <summary>The host, who holds a thing before him with both hands.</summary>
    Node Offering(LevelEvent one, Reward thing)
    {
        var host = one.Hosts[0];
        _gift = Node.Ui("gift").Sized(GiftSize, GiftSize).At(Corner.Bottom, GiftX, 40).With(_kit.RewardPreview(thing, GiftSize).At(Corner.Center), Thumb(-1), Thumb(1));
        _gift.Transform.LocalRotation = Rotations.Euler(0, 0, -3);
        _gift.Transform.ScaleTo(1, .3f).From(new Vector3(.8f)).Ease(Ease.OutBack).Unscaled();
        var rays = _kit.Icon(Surfaces.Rays(0xFFF3A0, 700), 1900).At(Corner.Bottom, Corner.Center, GiftX, 420);
        rays.Alpha = .5f;
        var (mood, line) = _taken == _best ? (Mood.Worried, "_gift_best") : _taken == 0 ? (Mood.Happy, "_gift") : _taken < _best ? (Mood.Smile, "") : (Mood.Grumpy, "");
        var offering = Node.Ui("offering").Fill().With(
            rays, Kit.Make("host", new CloseCompany(new Node("host") { _kit.Actor(host, new(GiftX / Metre, 0, 0), 176, 1, "Serve", mood) }, Metre, .12f, Day)).Fill(), _gift);
        return line.Length == 0 ? offering : offering.With(Says(one.Look.NameKey + line, 340, -690));

        Image Thumb(int side) => _kit.Icon(Hand(host.Skin.Color)).Sized(104, 132).At(Corner.Center, side * (GiftSize / 2 - 18), -40);
    }

    /// <summary>Drops the thing out of the picture; then it lies in the boot.</summary>
    Tween LetGo() => _gift.SlideYTo(-GiftSize - 100, .2f).Ease(Ease.InQuad);

    /// <summary>The last card: the host waves, and all things are in the boot.</summary>
    Node Farewell(LevelEvent one) => Node.Ui("farewell").Fill().With(
        Kit.Make("hosts", new CloseCompany(new Node("hosts")
        {
            _kit.Actor(one.Hosts[0], new(-.56f, 0, 0), 170, 1, "HandWavingShort", Mood.Happy), _kit.Actor(one.Hosts[1], new(.56f, 0, -.3f), 190, 1, "Idle", Mood.Cool),
        }, 545, .06f, Day)).Fill(), Says(one.Look.NameKey + "_gift_end", 90, -372));

    Node Says(string line, float x, float y) => _kit.Icon(Speech).Sized(500, 210).At(Corner.Top, x, y)
        .With(_kit.Text(line, Letters.Value(62) with { Wrap = true }).Fill(new(36, 20, 36, 28))).Node;

    /// <summary>A place in the boot for each thing. The one that came last has just landed.</summary>
    IEnumerable<Node> Slots()
    {
        var count = Model.Things.Count;
        var rows = count > 6 ? 2 : 1;
        var perRow = (count + rows - 1) / rows;
        var size = Math.Min(rows == 1 ? 186 : 132, 990f / perRow - 12);
        for (var i = 0; i < count; i++)
        {
            var (row, place) = Math.DivRem(i, perRow);
            var (x, y) = ((place - (Math.Min(perRow, count - row * perRow) - 1) / 2f) * (size + 12), ((rows - 1) / 2f - row) * (size + 12) - 16);
            var card = i < _taken ? _kit.RewardPreview(Model.Things[i], size).At(Corner.Center, x, y).Node : _kit.Icon(Slot, size).At(Corner.Center, x, y).Node;
            if (i == _taken - 1)
                card.Transform.ScaleTo(1, .25f).From(new Vector3(1.5f)).Ease(Ease.OutBack).Unscaled();
            yield return card;
        }
    }

    /// <summary>All things in a heap, too high for the boot to close.</summary>
    IEnumerable<Node> Heap()
    {
        var things = Model.Things;
        var (perRow, size) = things.Count switch { > 12 => (5, 200f), > 6 => (4, 252), _ => (3, 318) };
        // The upper rows lie behind the lower ones, and are drawn first.
        for (var row = (things.Count - 1) / perRow; row >= 0; row--)
        {
            var lying = things.Skip(row * perRow).Take(perRow).ToArray();
            foreach (var (i, thing) in lying.Index())
            {
                var card = _kit.RewardPreview(thing, size).At(Corner.Center, (i - (lying.Length - 1) / 2f) * (size + 27), row * (size - 8) - (i % 2) * 10);
                card.Transform.LocalRotation = Rotations.Euler(0, 0, (i + row) % 2 == 0 ? 4 : -3);
                card.ScaleTo(1, .3f).From(default).Ease(Ease.OutBack).Unscaled().Delay((row * perRow + i) * .06f);
                yield return card.Node;
            }
        }
    }

    static Sprite Slot { get; } = new("free place", new(186, 186, canvas =>
    {
        using var shape = Shape.Box(8, 8, 170, 170, 30);
        canvas.Fill(shape, 0x1A0E34, .35f);
        canvas.Line(shape, 6, 0xFFE9C0, 20, 15);
    }));

    /// <summary>A speech bubble, with its tail at the lower left.</summary>
    static Sprite Speech { get; } = new("what the host says", new(500, 210, canvas =>
    {
        using var shape = Shape.Path("M60 6 H440 Q494 6 494 60 V140 Q494 194 440 194 H120 L-14 232 L40 188 Q6 178 6 140 V60 Q6 6 60 6 Z");
        canvas.Shadow(shape, 12, 10, .4f);
        canvas.Part(shape, 0xFFFFFF, 0xFFF0D2, outline: 7, bevel: 4);
    }) { Bleed = new(34, 16, 16, 50) });

    /// <summary>The host's hand on the thing.</summary>
    static Sprite Hand(Color skin) => Shelf.Get(skin, () => new(104, 132, canvas =>
    {
        using var palm = Shape.Box(8, 8, 88, 116, 44);
        canvas.Shadow(palm, 8, 7, .45f);
        var dark = SignPainter.Ink(Color.Lerp(skin, Color.Hex(0x401008), .28f));
        using (var light = SKShader.CreateRadialGradient(new(40, 40), 110, [SignPainter.Ink(Color.Lerp(skin, Color.White, .45f)), SignPainter.Ink(skin), dark], [0, .55f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { IsAntialias = true, Shader = light })
            canvas.DrawPath(palm, paint);
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 4, StrokeCap = SKStrokeCap.Round, Color = dark };
        foreach (var y in new[] { 44f, 74 })
            canvas.DrawLine(52, y, 92, y, line);
    }) { Bleed = new(16) });

    /// <summary>The evening sky, which gets dark at its lower edge.</summary>
    static Sprite Evening { get; } = new("gifts' evening", new(64, 600, (canvas, size) =>
    {
        using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height), [Inking.Tone(0x1A3A8A, .35f), Inking.Tone(0x1A0E34, 0), Inking.Tone(0x1A0E34, .1f), Inking.Tone(0x1A0E34, 1)],
            [0, .25f, .72f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });
}
