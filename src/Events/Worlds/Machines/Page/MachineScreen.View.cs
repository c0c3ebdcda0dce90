using System.Numerics;

namespace Events;

partial class MachineScreen
{
    const float SheetWidth = 1320, SheetHeight = 640, Foot = 92;

    /// <summary>What has been won stays below the tokens.</summary>
    const float Top = 160;

    MachineStage _stage;
    Node _sheet, _sight;
    Image _wall, _ground;
    Bar _progress;
    Label _stageName, _next;
    Image _progressPanel;
    MachineChoice _choice;
    KitButton _play;
    Amount _price;
    UIRewardedButton _video;
    MachineScore[] _scores;

    MachineLook Look => _event.Machine!;

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        var info = kit.RoundButton(Icon.Info).At(Corner.TopRight, -178, -20);
        info.Clicked += () => _ui.ShowWindowByFade<MachineRules>();
        _stage = Make("stage", Look.Stage(_machine)).Fill();
        _scores = [Make("money", new MachineScore(kit), 0, 0), Make("gems", new MachineScore(kit), 0, 0)];
        var front = Node.Ui("front").With(
            kit.Tokens(Look.Token, canBuy: false, width: 300).At(Corner.TopLeft, 40, -30), info, close,
            _sight = Node.Ui("sight"), _scores[0], _scores[1], _progressPanel = Progress(kit), _sheet = Sheet(kit));
        return kit.GameFrame(Look.Name, close, front, Arrange, _wall = kit.Surface().Fill(), _stage, front, kit.VisitingPurse()).Node;
    }

    /// <summary>How far it is until the machine gets better. The bar stands on the machine itself.</summary>
    Image Progress(Kit kit) => kit.Surface(Surfaces.Panel(Look.Panel, 48)).Sized(860, 96).With(
        _stageName = kit.Value("", Letters.Outlined(44)).Sized(250, 60).At(Corner.Left, 26),
        _progress = kit.Bar(Look.Bar, width: 500, height: 58).At(Corner.Right, -80),
        kit.Icon(Icon.Star, 134).At(Corner.Right, Corner.Center, -42, 4).With(_next = kit.Value("", Letters.OnGold(54)).Fill(new(0, 12, 0, 0))))
        .Explaining(_machine is SuctionMachine ? "machine_rules_floor" : "machine_rules_stage");

    /// <summary>
    /// The choice and the button to play, and above them, where more tokens come from. The button lies where the one that leads here was,
    /// so that a second tap plays, and buys nothing.
    /// </summary>
    Node Sheet(Kit kit)
    {
        _ground = kit.Surface(Surfaces.Panel(Look.Panel, 52));
        _choice = Make("choice", new MachineChoice(kit, _machine), 500, 190);
        _choice.Chosen += Refresh;
        _play = kit.Button(Art.Look.Orange, $"{Look.Name}_play", _price = kit.Amount(Look.Coin, "", style: Letters.Outlined(56)));
        return Node.Ui("sheet").Sized(SheetWidth, SheetHeight).With(
            _ground, _choice.At(Corner.BottomLeft, 44, 40), _play.Sized(710, 214).At(Corner.BottomRight, -44, 28),
            kit.Row(28, Refill(kit, 1, new(0xBFE8A0, 0x8CCB6A), _machine.Refills.Commercial, (_video = kit.AdButton()).Button),
                Refill(kit, 2, new(0xCFE4FF, 0x9CC0F2), _machine.Refills.SmallPack, Till(kit, SmallPack, _machine.Refills.SmallPack)),
                Refill(kit, 3, new(0xFFE9A0, 0xFFC95A), _machine.Refills.LargePack, Till(kit, LargePack, _machine.Refills.LargePack))).Sized(1232, 300).At(Corner.Top, 0, -38));
    }

    KitButton Till(Kit kit, string product, int tokens)
    {
        var (till, goods) = (kit.PurchaseButton(Art.Look.Blue), new Reward(Look.Token, RewardType.Currency, tokens, RewardSource.SlotMachine));
        till.Offer(new(product, Source)
        {
            Offer = OfferName, Title = RewardLooks.Of(goods).Name, Rewards = [goods],
            Bundle = $"{_event.ExternalId.ToLowerInvariant()}_{(product == SmallPack ? "min" : "max")}",
        });
        return till.Button;
    }

    /// <param name="size">The number of tokens in the picture.</param>
    Node Refill(Kit kit, int size, Tones tones, int tokens, KitButton button)
    {
        var heap = Node.Ui("heap").Sized(190, 130);
        for (var i = 0; i < size; i++)
            heap.With(kit.Icon(Look.Coin, 112).At(Corner.Center, Corner.Center, (i - (size - 1) / 2f) * 34, i % 2 * 8));
        var refill = kit.Surface(Surfaces.Tile(tones, Inking.Ink, 40)).Sized(390, 290).With(
            heap.At(Corner.TopLeft, 8, -18).Telling(new Reward(Look.Token, RewardType.Currency, tokens)),
            kit.Value($"+{tokens:N0}", Letters.Outlined(62)).Sized(196, 90).At(Corner.TopRight, -12, -38),
            button.Sized(330, 120).At(Corner.Bottom, 0, 18)).Node;
        // A server can leave out one of them.
        refill.ActiveSelf = tokens > 0;
        return refill;
    }

    /// <summary>The sheet lies below the machine, and beside it in a window that lies.</summary>
    void Arrange(PageShape shape)
    {
        _wall.Sprite = shape.Lies ? Look.Backdrop.Lying : Look.Backdrop.Standing;
        var machine = _stage.Size;
        var sheet = shape.Lies ? Math.Clamp((shape.Size.X - 1000) / SheetWidth, .6f, 1) : 1;
        var room = shape.Lies ? new Vector2(shape.Size.X - SheetWidth * sheet - 40, shape.Size.Y) : new(shape.Size.X, shape.Size.Y - SheetHeight);
        var metre = Math.Min(room.X / machine.X, (room.Y - Foot) / machine.Y);
        var foot = new Vector2((room.X - shape.Size.X) / 2, (shape.Lies ? 0 : SheetHeight) + Foot - shape.Size.Y / 2);
        _stage.Fit(foot * shape.Near, metre * shape.Near);
        _progressPanel.At(Corner.Center, foot.X, foot.Y);
        _progressPanel.Transform.LocalScale = new(Math.Min(1, room.X / 900));
        _sheet.Transform.LocalScale = new(sheet);
        if (shape.Lies)
            _sheet.At(Corner.Right, -30, -40);
        else
            _sheet.At(Corner.Bottom);
        var (from, to) = (_stage.Seen(_stage.Sight.LowerLeft) / shape.Near, _stage.Seen(_stage.Sight.UpperRight) / shape.Near);
        _sight.Rect.Sized(to.X - from.X, to.Y - from.Y).At(Corner.Center, (from.X + to.X) / 2, (from.Y + to.Y) / 2);
        // The lower corners are round only where one sees them.
        _ground.Fill(shape.Lies ? default : new((SheetWidth - shape.Size.X) / 2, 0, (SheetWidth - shape.Size.X) / 2, -60));
        foreach (var (score, place) in _scores.Zip(_stage.Scores))
        {
            var (seen, size) = (_stage.Seen(place) / shape.Near, metre / 124);
            score.At(Corner.Center, seen.X, Math.Min(seen.Y, shape.Size.Y / 2 - Top - MachineScore.Height / 2 * size));
            score.Transform.LocalScale = new(size);
        }
    }

    void Refresh()
    {
        var progress = _machine.Progress;
        _stageName.Text = (_machine is SuctionMachine ? "machine_floor" : "machine_stage").Localized($"{progress.Stage}/{progress.Stages}");
        _next.Text = $"{progress.Stage + (progress.IsLast ? 0 : 1)}";
        if (progress.IsLast)
            (_progress.Value, _progress.Text) = (1, "machine_best".Localized());
        else
            _progress.Set(progress.Done, progress.Of);
        _price.Text = $"{_machine.Price:N0}";
        _tips.HideTip(_play.Rect);
        (_play.Interactable, _play.Look) = (!_isPlaying, _machine.Tokens.CurrentAmount >= _machine.Price ? Art.Look.Orange : Art.Look.Quiet);
        _choice.Refresh(!_isPlaying);
    }
}
