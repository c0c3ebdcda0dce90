using Events;
using Offers;

namespace Gallery;

/// <summary>Windows and controls with sample contents, made of nothing but the kit's parts.</summary>
sealed class Interface : IExhibits
{
    static readonly Kit Kit = new();

    public IEnumerable<Exhibit> List()
    {
        yield return new("kit", "controls", game => Show(game, Controls()));
        yield return new("kit", "hud", game => Show(game, Hud()));
        yield return new("kit", "upgrade", game => Show(game, Hud(), UpgradeWindow()));
        yield return new("kit", "page", game => Show(game, Page()));
        yield return new("kit", "explanation", game => Show(game, Hud(), Kit.Explanation("HOW IT WORKS",
            Kit.Tip(Icon.Car, "Cars stop where something is open, and wait only so long."),
            Kit.Tip(Icon.Coin, "Tap the coin over a car before it drives off in a sulk."),
            Kit.Tip(Icon.Manager, "Hire a manager, and never tap a coin again."))));
        yield return new("kit", "motions", game => Show(game, Motions()));
        yield return new("kit", "bayou", game => Show(game, Bayous()));
        foreach (var look in new[] { BuildingLook.Built, BuildingLook.Renovated })
            yield return new("kit", $"houses-{look}".ToLowerInvariant(), game =>
                Show(game, Kit.Grid(3, 400, 400, [.. Buildings.All.Select(house => Node.Ui("cell").With(Kit.Building(house, look, 400)))]).Fill()));
        yield return new("kit", "pointing", game => Show(game, Pointing(Hud())));
        yield return new("kit", "signs", Signs);
    }

    public static void Show(Runtime game, params ReadOnlySpan<Node> parts)
    {
        game.Scenes.Active.Add(new Node("camera") { new Camera { Backdrop = Backdrop.Color, BackdropColor = Color.Hex(0xF6B87A) } });
        var canvas = Node.Ui("canvas");
        canvas.Add<Canvas>();
        canvas.Add(parts);
        game.Scenes.Active.Add(canvas);
    }

    static Node Motions()
    {
        var number = Kit.Counting("x{0:0.0}", Letters.Value(90));
        number.SetText(1);
        number.SetAmount(5, 2);
        var bar = Kit.TwoSidedBar(Tones.Green, 900);
        var parts = Kit.Column(110,
            Kit.Row(120, Kit.Icon(Icon.Gift, 180).Stirring(new Wobble(Interval: .2f)), Kit.Icon(Icon.Star, 180).Stirring(new Bounce(Interval: .2f)),
                Kit.Icon(Icon.Tyre, 180).Stirring(new Spin())),
            Kit.Button(Look.Green, "claim").Inviting(), number, bar).Fill();
        bar.AnimateProgress(7, 10).Detach();
        return parts.With(
            Kit.Effect(Ambience.Twinkles(new(1200, 500))).At(Corner.Top, 0, -300).Free(),
            Kit.Effect(Ambience.Motes(new(1200, 500))).At(Corner.Bottom, 0, 300).Free(),
            Kit.Effect(Ambience.Confetti(300)).At(Corner.Bottom).Free());
    }

    /// <summary>The framed evening in the swamp, as it mostly is, and with its crocodile up.</summary>
    static Node Bayous()
    {
        var startled = Kit.Bayou();
        Tween.After(.1, startled.Node.All<UICrocodileAnimation>().Single().StartRaiseAnimation);
        return Kit.Column(90, Kit.Bayou(), startled).Fill();
    }

    static Node Page()
    {
        var head = Kit.Column(
            Kit.Row(Kit.Text("CREW", Letters.Title(88, HeaderLook.Blue.Dark)), Kit.Tag("8/24", TagLook.Blue), Kit.Space()),
            Kit.Row(Chest(Kit.Button(Look.Green, "free")), Chest(Kit.PriceButton(Look.Blue, Icon.Gem, "80")),
                Chest(Kit.PriceButton(Look.Blue, Icon.Gem, "250"))),
            Kit.Tabs("ALL", "FOOD", "CARS", "REST"));
        var page = Kit.Page("crew", HeaderLook.Blue, Icon.Cards, 700, head, Kit.SectionHeader("TODAY"),
            Kit.List(Quest(RowState.Ready), Quest(RowState.Normal), Quest(RowState.Normal), Quest(RowState.Normal),
                Quest(RowState.Done), Quest(RowState.Done)));
        var bottom = BottomBar(Icon.Road, "HIGHWAY");
        bottom.Open = bottom.Tabs[1];
        return page.With(bottom);
    }

    static Node Chest(KitButton button) => Kit.Tile(new(0x7FA8FF, 0x4A78E0), 0x1F3F9C, button, Kit.Icon(Icon.Chest, 130));

    static BottomBar BottomBar(Sprite icon, string text) => Kit.BottomBar(Kit.MainButton(icon, text),
        [Kit.BottomTab(Icon.Shop, "SHOP"), Kit.BottomTab(Icon.Manager, "CREW")],
        [Kit.BottomTab(Icon.Car, "GARAGE"), Kit.BottomTab(Icon.Map, "MAP")]);

    /// <summary>The darkened screen of a tutorial, open only where the player is to tap.</summary>
    static Node Pointing(Node hud)
    {
        var cover = new HoledCover { Color = Color.Hex(0x0E0A28, .74f) };
        Node.Ui("cover").Fill().Add(cover);
        foreach (var (name, size, radius) in new[] { (Icon.Trophy.Name, 209, 1000), (Icon.Gem.Name, 380, 35), (Icon.Car.Name, 240, 1000) })
        {
            var hole = new Hole { Target = hud.Find(name)!.Rect, Radius = radius, Fade = radius > 100 ? 73 : 5 };
            var node = Node.Ui("hole").Sized(size, radius > 100 ? size : 130);
            node.Add(hole);
            cover.With(node);
        }
        return hud.With(cover);
    }

    static void Signs(Runtime game)
    {
        Show(game);
        var camera = game.Scenes.Active.Find("camera")!;
        camera.Transform.SetPose(new(0, 12, 22), Rotations.Euler(25, 0));
        foreach (var (x, turn) in new[] { (-3f, 20f), (0, 0), (3, -40) })
        {
            var sign = Node.Ui("sign").With(Kit.Pin(Icon.Coin).At(Corner.Center), Kit.Timer("2d 14h").At(Corner.Center, 0, -60));
            sign.Add(new Canvas { InWorld = true });
            sign.Transform.SetPose(new(x, 2, 0), Rotations.Yaw(turn));
            // A hundred canvas units to the metre.
            sign.Transform.LocalScale = new(.01f);
            game.Scenes.Active.Add(sign);
        }
    }

    static Popup UpgradeWindow() =>
        Kit.PicturePopup("GAS STATION", HeaderLook.Red, Kit.Building(Buildings.GasStation),
            Kit.Row(9, Kit.Tag("LEVEL 24", TagLook.Red)).Aligned(Corner.Left),
            Kit.Row(Kit.Stat(Icon.Money, "Income per service", "$3.2K", "+$240"), Kit.Stat(Icon.Clock, "Service time", "4.0s")),
            Kit.Bar(Tones.Sky, 24 / 30f, "24 / 30", 980, 82),
            Kit.Row(44, Kit.Chip(Icon.Money, "x2"), Kit.Chip(Icon.Pump, "+1"), Kit.Chip(Icon.Gem, "+5")),
            Kit.Button(Look.Green, "upgrade", Kit.Amount(Icon.Money, "$184K")).Sized(917, 235),
            Kit.Hint("hold_to_buy_more"));

    static Node Hud()
    {
        var level = Kit.LevelBar(Icon.Gift).At(Corner.Top, 0, -169);
        level.Level = 4;
        level.Bar.UpdateImmediate(37, 50);
        return Node.Ui("hud").Fill().With(
            Kit.CurrencyPanel(Icon.Money, "$48.2M").At(Corner.TopLeft, 40, -29),
            Kit.CurrencyPanel(Icon.Gem, "1,250", width: 315).At(Corner.TopLeft, 491, -29),
            Kit.CurrencyPanel(Icon.Ticket, "86", canBuy: false, width: 242).At(Corner.TopLeft, 847, -29),
            Kit.RoundButton(Icon.Gear).At(Corner.TopRight, -31, -20),
            level,
            Side(Corner.TopLeft, 27,
                Kit.RoundEventButton(Icon.Chest, new(0xFFA05C, 0xE0571E), "FREE", "1"),
                Kit.RoundEventButton(Icon.Pickaxe, new(0x5CCBFF, 0x1E7FE0), "1d 4h"),
                Kit.RoundEventButton(Icon.Trophy, new(0xB98AFF, 0x6E42D8), "09:32", "3"),
                Kit.RoundEventButton(PiggyIcons.PiggyBank, new(0x7FE0D0, 0x1E9C94), "FULL")),
            Side(Corner.TopRight, -27,
                Kit.RoundEventButton(Icon.DoubleProfit, new(0x8BEA5C, 0x2FA83C), "24:10"),
                Kit.RoundEventButton(Icon.Quest, new(0xFFD75C, 0xF0981E), "5/8", "2"),
                Kit.RoundEventButton(Icon.Calendar, new(0xFF9AB8, 0xE04A86), "DAY 6"),
                Kit.RoundEventButton(Icon.Manager, new(0x7FB2FF, 0x2F62D8), "", "!")),
            BottomBar(Icon.Up, "LEVEL UP"));
    }

    static Node Side(System.Numerics.Vector2 corner, float x, params ReadOnlySpan<Node> buttons)
    {
        var side = Kit.Column(51, buttons).At(corner, x, -340);
        side.Node.Add(new SizeFitter());
        return side;
    }

    static Node Controls() => Kit.Column(44,
        Kit.Row(Kit.Button(Look.Green, "upgrade").Sized(367, 135), Kit.Button(Look.Orange, "claim").Sized(293, 135),
            Kit.PriceButton(Look.Blue, Icon.Gem, "50").Sized(269, 135), Kit.IconButton(Look.Disabled, Icon.Lock).Sized(208, 135)),
        Kit.Row(44, Kit.RoundEventButton(Icon.Chest, new(0xFFA05C, 0xE0571E), "FREE", "1"), Kit.Pin(Icon.Coin), Kit.UpgradeMark(), WorkBar(),
            Kit.Switch(true), Kit.Switch()),
        Kit.Row(44, Kit.Timer("11:42:08", isOffer: true), Kit.Timer("2d 14h"), Kit.Tag("LEVEL 7", TagLook.Brown), Kit.Slider(.4f, width: 380)),
        Kit.Row(Kit.RewardCard(Icon.Coffee, "40", RarityLook.Common), Kit.RewardCard(Icon.Cards, "x20"),
            Kit.RewardCard(Icon.Gem, "800", RarityLook.Epic), Kit.RewardCard(Icon.Bolt, "24h", RarityLook.Legendary)),
        Kit.Ribbon("LEGENDARY", RarityLook.Legendary),
        Kit.StatRow(Icon.Profit, "Profit", "x4.0", "x5.0"),
        Quest(RowState.Ready), Quest(RowState.Normal), Quest(RowState.Done),
        Kit.Bubble(Kit.Text("A highway this long, and nowhere to fill up? Give me one pump and I'll have every car honking for us!", new()))
            .With(Kit.NamePlate().Show("JUNE", Look.Orange)))
        .Fill(new(Kit.Margin));

    static Bar WorkBar()
    {
        var bar = Kit.WorkBar(Icon.Clock);
        bar.Value = .6f;
        return bar;
    }

    static ListRow Quest(RowState state)
    {
        var bar = Kit.Bar(state == RowState.Normal ? Tones.Sky : Tones.Green, height: 51).Grow();
        bar.Set(state == RowState.Normal ? 24 : 40, 40);
        var row = Kit.ListRow(Icon.Burger, new(0xFFC88A, 0xFFA85A), "Serve 40 burgers",
            state == RowState.Ready ? Kit.Button(Look.Green, "claim") : Kit.Button(Look.Blue, "Go!"), bar, Kit.Chip(Icon.Gem, "10", 44));
        row.State = state;
        return row;
    }
}
