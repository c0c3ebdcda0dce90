namespace Game.Tests;

public sealed class KitTests : IDisposable
{
    readonly Runtime _game = new();
    readonly Hand _hand = new();
    readonly Kit _kit = new();
    readonly Node _canvas = Node.Ui("canvas");

    public KitTests()
    {
        _game.Input.Source = _hand;
        _canvas.Add<Canvas>();
        _game.Scenes.Active.Add(_canvas);
    }

    public void Dispose() => _game.Dispose();

    void Tap(Node node)
    {
        _hand.Press(Hand.PlaceOf(node.Rect));
        _game.Step();
        _hand.Release();
        _game.Step();
    }

    [Fact]
    public void A_part_moves_when_the_window_is_made_wide_and_finds_back()
    {
        var part = _kit.Button(Look.Blue, "go").At(Corner.Bottom, 10, 20).Lies(part => part.Sized(300, 90).At(Corner.Left));
        _canvas.Add(part);
        var places = new List<(System.Numerics.Vector2, System.Numerics.Vector2)>();
        foreach (var (width, height) in new[] { (720, 1280), (1600, 900), (1000, 900) })
        {
            _game.Screen.Resize(width, height);
            _game.Step();
            places.Add((part.Rect.AnchorMin, part.Rect.Size));
        }
        Assert.Equal((Corner.Left, new(300, 90)), places[1]);
        Assert.Equal(places[0], places[2]);
    }

    [Fact]
    public void A_window_covers_what_lies_behind_and_its_buttons_work()
    {
        var calls = new List<string>();
        var behind = _kit.Button(Look.Blue, "go");
        behind.Clicked += () => calls.Add("behind");
        var buy = _kit.Button(Look.Green, "upgrade", _kit.Amount(Icon.Money, "$184K"));
        buy.Clicked += () => calls.Add("buy");
        var window = _kit.Popup("offers", _kit.Paragraph("A very good offer, but only today, and only for you.", 900), buy);
        window.CloseButton.Clicked += () => calls.Add("close");
        _canvas.Add(behind.At(Corner.Bottom), window);
        _game.Step();

        Tap(behind);
        Tap(buy);
        Tap(window.CloseButton);
        buy.Interactable = false;
        Tap(buy);
        Assert.Equal(["buy", "close"], calls);
    }

    [Fact]
    public void Everything_has_room_whatever_the_window_and_the_language()
    {
        _canvas.Add(_kit.PicturePopup("Benzintankstellengroßhandel", HeaderLook.Red, _kit.Icon(Icon.Pump, 480), _kit.Tag("STUFE 24", TagLook.Red),
            _kit.Row(_kit.Stat(Icon.Money, "Einkommen je bedientem Kunden", "$123.4K", "+$9.99K"), _kit.Stat(Icon.Clock, "Bedienungszeit insgesamt", "4.0s")),
            _kit.Row(_kit.Text("Der Weg zum allernächsten Stern", Letters.Caption(44)), _kit.Bar(Tones.Sky, .8f, "24 / 30").Grow()),
            _kit.StatRow(Icon.Speed, "Geschwindigkeit der Bedienung an allen Säulen", "+40%", "+55%"),
            _kit.ListRow(Icon.Burger, Tones.Sand, "Verkaufe vierzig doppelte Käsehamburger an Fernfahrer",
                _kit.Button(Look.Green, "Einsammeln"),
                _kit.Bar(Tones.Sky, .4f, "1234567/9999999", height: 51).Grow(), _kit.Chip(Icon.Gem, "1,234,567")),
            _kit.Button(Look.Green, "Jetzt verbessern und mehr verdienen")));

        foreach (var (width, height) in new[] { (720, 1280), (400, 900), (1600, 900) })
        {
            _game.Screen.Resize(width, height);
            _game.Step();
            _game.Step();
            foreach (var label in _canvas.All<Label>(includeInactive: false))
            {
                var (size, room) = (label.Layout.Size, label.Rect.Size);
                Assert.True(size.X <= room.X + 1, $"{label.Text} needs {size.X:0} and has {room.X:0} of width");
                Assert.True(size.Y <= room.Y * 1.25f, $"{label.Text} needs {size.Y:0} and has {room.Y:0} of height");
                Assert.True(room.X <= label.Node.Parent!.Rect.Width + 1, $"{label.Text} reaches beyond what it stands on");
            }
        }
    }

    [Fact]
    public void Texts_are_found_by_key_and_fall_back()
    {
        var label = _kit.Text("claim", new());
        _canvas.Add(label);
        Assert.Equal(("CLAIM", "", "no such key"), (label.Text, "no such key".Localized(), "no such key".LocalizedOrTerm()));
        Assert.Equal("Level 7", _kit.Text("Level {0}", new(), 7).Text);

        // A text that a window has set itself stays when the window opens again.
        label.Text = "+$5";
        label.Node.ActiveSelf = false;
        label.Node.ActiveSelf = true;
        Assert.Equal("+$5", label.Text);
    }
}
