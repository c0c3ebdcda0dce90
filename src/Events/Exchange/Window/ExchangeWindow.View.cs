using System.Numerics;

namespace Events;

partial class ExchangeWindow
{
    GameFrame _frame;
    Group _front;
    Node _place, _purse, _sheet;
    Image _sky, _bubble;
    Label _line;
    PocketTag[] _tags;
    MiddleCard _card;
    UIRewardedButton _gift;
    Amount _coins;
    Salesman _salesman;
    PageShape _shape;

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        _tags = [.. CoatCut.Long.Pockets.Select(_ => Make("pocket", new PocketTag(kit), 0, 0))];
        _card = Make("card", new MiddleCard(kit), 360, 250);
        _bubble = kit.Surface(Surfaces.Bubble()).Sized(400, 190)
            .With(kit.Surface(Surfaces.BubbleTip()).Sized(64, 42).At(Corner.BottomLeft, Corner.Top, 56, 1), _line = kit.Value("", Letters.Paragraph(42)).Sized(350, 150).At(Corner.Center, 0, 4));
        var commercial = kit.Amount(Icon.Video, "");
        var button = kit.Button(Look.Green, "free", kit.Row(12, commercial, _coins = kit.Amount(Icon.Gem, "")));
        _gift = new(button, commercial);
        button.Node.Add(_gift);
        _sheet = Node.Ui("sheet").With(_bubble, _card, button);
        _sheet.Add([.. _tags.Select(tag => tag.Node)]);
        _sheet.Add(_front = new());
        var front = Node.Ui("front").With(_sheet, _purse = Node.Ui("purse").Fill(), close);
        return (_frame = kit.GameFrame("exchange", close, front, Arrange, _sky = kit.Surface().Fill(), _place = Node.Ui("place").Fill(), front)).Node;
    }

    /// <summary>Everything is as this event has it.</summary>
    void Dress()
    {
        var (kit, guise, coin) = (new Kit(), Guise.Of(_exchange.Plan), _exchange.Plan.Coin);
        _sky.Sprite = ExchangeSurfaces.Evening(guise);
        _line.SetText(guise.Line);
        _coins.Icon = RewardLooks.Of(coin).Icon;
        _purse.With(kit.Tokens(coin, canBuy: false, width: 250).At(Corner.TopLeft, 40, -28), kit.Balance(RewardId.CurrencyGem, canBuy: false, width: 300).At(Corner.TopLeft, 336, -28));
        _gift.Initialize(Gift, "free");
        _frame.Arrange();
    }

    void Undress()
    {
        _place.DestroyChildren();
        _purse.DestroyChildren();
        _salesman = null!;
    }

    void Refresh()
    {
        var (goods, coin) = (_exchange.Goods.Where(good => good.Price > 0).ToList(), RewardLooks.Of(_exchange.Plan.Coin).Icon);
        for (var i = 0; i < _tags.Length; i++)
        {
            _tags[i].Node.ActiveSelf = i < goods.Count;
            if (i >= goods.Count)
                continue;
            _salesman.Show(i, goods[i]);
            _tags[i].Show(goods[i], coin, _exchange.CanBuy(goods[i]));
        }
        _card.Show(_exchange, _exchange.Present);
        _gift.Initialize(Gift, "free");
        ShowGift();
        if (_exchange.UntilNextGift is { TotalSeconds: > 0 and var seconds })
            _gift.SetCooldown(seconds);
    }

    void ShowGift() => _coins.Text = $"+{_exchange.NextGift}";

    /// <summary>His coat is as broad as the window allows, and what belongs to a part of him stays there.</summary>
    void Arrange(PageShape shape)
    {
        const float tall = 2347, broad = 2260;
        if (_exchange is null)
            return;
        if (_salesman is null || shape.Lies != _shape.Lies)
        {
            _place.DestroyChildren();
            _place.Holding(_salesman = Make("salesman", new Salesman(Guise.Of(_exchange.Plan), shape.Lies ? CoatCut.Broad : CoatCut.Long)).Fill());
            _shape = shape;
            Refresh();
        }
        _shape = shape;
        var scale = Math.Min(1, shape.Lies ? shape.Size.X / broad : shape.Size.Y / tall);
        _salesman.Fit(scale * shape.Near);
        _sheet.Sized(0, 0).At(Corner.Center).Scaled(scale);
        for (var i = 0; i < _tags.Length; i++)
            Put(_tags[i], _salesman.SeenPocket(i));
        Put(_card, _salesman.Seen(0, -1, 1.5f));
        Put(_bubble, _salesman.Seen(3.35f, 6.85f));
        _gift.Button.Sized(420, 231);
        if (shape.Lies)
            Put(_gift.Button, _salesman.Seen(-6.6f, -2.5f, 1.5f));
        else
            _gift.Button.At(Corner.Center, 0, -shape.Size.Y / 2 / scale + 160);

        void Put<T>(T part, Vector2 seen) where T : IPlaced => part.At(Corner.Center, seen.X / shape.Near / scale, seen.Y / shape.Near / scale);
    }
}
