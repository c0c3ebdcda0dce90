namespace Stories;

partial class EvidenceMap
{
    const float ModelTop = 114, ModelHeight = 1700, BubbleWidth = 800;

    /// <summary>In a window that lies: how much larger the model is, its width, and that of the parts beside it.</summary>
    const float Near = 1.06f, LyingModel = 1530, Beside = 870;

    MapPoint[] _points;
    readonly Node _land = new("land"), _car = new("june's car") { new MeshRenderer { Mesh = Cars.Convertible.Mesh(CarPaint.All[0]), Material = SignPainter.Material, Tint = CarPaint.All[0].Body } };
    Image _portrait;
    NamePlate _plate;
    Label _words, _price, _next;
    Button _portraitTap;

    StateRelief State => Reliefs.Of(Evidence.Case.State);
    bool IsForSale => Evidence.Case.State == StateName.Oregon;

    protected override Node Build(Kit kit)
    {
        _car.Transform.LocalScale = new(.44f);
        var view = Make("model", new ModelView(new("model") { _land, _car }) { Pitch = 54, FieldOfView = 16,
            Lighting = StateModel.Showroom, Middle = new(.05f, 0, 0), Width = 17.5f, Detail = 1.5f }, BackRoom.Width, ModelHeight);
        _points = [.. State.Clues.Select(kit.MapPoint)];
        // Photographs further west lie over their neighbours, as their gems hang in the east.
        var points = Node.Ui("points").Fill().With([.. State.Clues.Zip(_points).OrderByDescending(pair => pair.First.Place.X).Select(pair =>
        {
            var place = view.Seen(StateRelief.OnModel(pair.First.Place));
            return pair.Second.At(Corner.Center, place.X, place.Y).Node;
        })]);
        var model = Node.Ui("state").Sized(BackRoom.Width, ModelHeight).At(Corner.Top, 0, -ModelTop).With(view.Fill().Node, points)
            .Lies(model => model.At(Corner.Right, Corner.Center, -Spare - LyingModel / 2, 30).Rect.LocalScale = new(Near));
        var (rewards, execute) = BuildButtons(kit);
        return Showroom.Make(kit, IsForSale ? MapPapers.Marble : MapPapers.Sunny,
            model, Sign(kit), Bubble(kit), NextClue(kit), Portrait(kit),
            rewards.Sized(316, 206).Lies(rewards => Stand(rewards, 225, 1510)),
            execute.Sized(730, 206).At(Corner.BottomRight, -26, 30)
                .Lies(execute => execute.Sized(Math.Min(800, Place - 50), 206).At(Corner.BottomLeft, Corner.Bottom, Spare + Place / 2, 37)));
    }

    /// <summary>What a window wider than 16:9 has to spare, at either side.</summary>
    static float Spare => Math.Max(0, (Lying.Width - Lying.Height * 16 / 9) / 2);

    /// <summary>The width left of the model, in a window that lies.</summary>
    static float Place => Lying.Width - 2 * Spare - LyingModel;

    /// <summary>Puts a part left of the model, smaller where there is less room.</summary>
    /// <param name="x">The middle of the part, from the middle of the place.</param>
    /// <param name="y">The middle of the part, from the upper edge.</param>
    static void Stand<T>(T part, float x, float y, float near = 1) where T : IPlaced
    {
        var scale = Math.Min(1, Place / Beside);
        part.At(Corner.TopLeft, Corner.Center, Spare + Place / 2 + x * scale, -y).Transform.LocalScale = new(near * scale);
    }

    Node Sign(Kit kit)
    {
        var sticker = kit.Surface(Surfaces.Panel(new(0xFF6A5C, 0xD92B3A), 18, width: 6)).Sized(262, 82)
            .With(kit.Text(IsForSale ? "evidence_for_sale" : "evidence_hello", Letters.Outlined(50, 0x8A1018)).Fill(new(12, 4)));
        sticker.Rect.LocalRotation = Rotations.Euler(0, 0, 9);
        return Picture(MapPapers.YardSign, 760, 240).At(Corner.Top, -50, -40).Lies(sign => Stand(sign, 0, 160))
            .With(kit.Value($"state_{Evidence.Case.State}".Localized().InCapitals(), Letters.Title(124, 0x0A4A38)).Fill(new(44, 76, 44, 30)),
                sticker.At(Corner.BottomRight, Corner.Center, -10, 24)).Node;
    }

    /// <summary>The portrait of the state's owner. A tag says what a look at it costs.</summary>
    Node Portrait(Kit kit)
    {
        _portrait = kit.Surface().Sized(420, 420).At(Corner.Bottom, 0, -6);
        var window = kit.Surface(Surfaces.Card(new(0xFFE9D2, 0xF09A8A), 0x9A5A10, 26)).Fill(new(38));
        window.Node.Add(new Mask());
        _price = kit.Value("", Letters.Value(62, 0xC01E34)).Fill(new(50, 6, 10, 8));
        var tag = Picture(MapPapers.PriceTag, 190, 120).With(_price);
        tag.Rect.LocalRotation = Rotations.Euler(0, 0, -12);
        _portraitTap = kit.TapArea().Fill();
        return Picture(MapPapers.GoldFrame, 430, 482).At(Corner.BottomLeft, 30, 34).Lies(frame => Stand(frame, 0, 995, 1.42f))
            .With(window.With(_portrait), tag.At(Corner.BottomRight, Corner.Center, -16, 46), _portraitTap).Node;
    }

    Node Bubble(Kit kit)
    {
        _words = kit.Text("", Letters.Paragraph(51) with { Align = TextAlign.Left, SmallestSize = 32 }).Fill(new(46, 44, 30, 22));
        _plate = kit.NamePlate(.62f);
        var below = Picture(Surfaces.SideTail(), 0, 0).At(Corner.Bottom, Corner.Right, 60, 4).Lies(tail => tail.Sized(50, 70));
        below.Rect.LocalRotation = Rotations.Euler(0, 0, 90);
        return kit.Surface(Surfaces.Bubble(48)).Sized(BubbleWidth, 206).At(Corner.BottomLeft, 488, 290).Lies(bubble => Stand(bubble, 0, 480))
            .With(Picture(Surfaces.SideTail(), 50, 70).At(Corner.Left, Corner.Right, 4, -30).Lies(tail => tail.Sized(0, 0)), below, _words, _plate.At(Corner.TopLeft, Corner.Left, 40, 4)).Node;
    }

    Node NextClue(Kit kit)
    {
        _next = kit.Text("", Letters.Outlined(40) with { Wrap = true }).Fill(new(120, 16, 18, 16));
        return kit.Surface(Surfaces.Panel(Tones.Navy, 46)).Sized(430, 206).At(Corner.BottomLeft, 500, 30)
            .Lies(next => Stand(next, -170, 1510)).With(kit.Icon(Icon.Search, 100).At(Corner.Left, 18, 0), _next).Node;
    }
}
