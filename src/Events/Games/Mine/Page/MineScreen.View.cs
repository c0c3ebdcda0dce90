namespace Events;

partial class MineScreen
{
    static readonly Look Gold = new(new(0xFFE25A, 0xF59A14), 0xB85A0C, 0x8A3E04), Violet = new(new(0xB98AFF, 0x7636DC), 0x47208E, 0x3A1878);

    MineShow _mine;
    Node _anchor;
    Image _dock;
    FoundTag _found;
    ParticleSystem _confetti;

    /// <summary>The window's shape. In the mine, words and buttons are scaled by its nearness.</summary>
    PageShape _shape;

    public BlockBubble Bubble { get; private set; }
    public DigTimer Timer { get; private set; }
    public KitButton PassButton { get; private set; }
    public KitButton TradeButton { get; private set; }
    public KitButton DrillsButton { get; private set; }

    public RoundButton InfoButton { get; private set; }

    /// <summary>How many drills the player has, and a way to more.</summary>
    public CurrencyPanel Drills { get; private set; }

    /// <summary>Goes down to the next mine. Hidden until the game shows it.</summary>
    public KitButton NextButton { get; private set; }

    /// <summary>How many goods the player can buy at the exchange.</summary>
    public Badge Trades { get; private set; }

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        _mine = Make("mine", new MineShow(kit)).Fill();
        _mine.With(_anchor = Node.Ui("anchor").Sized(0, 0));
        Bubble = Make("bubble", new BlockBubble(kit));
        Timer = Make("timer", new DigTimer(kit.Timer(size: 36)), 0, 0);
        _found = Make("found", new FoundTag(kit.Chip(MineIcons.Nugget, "", 60)), 0, 0);
        Time = kit.Timer(size: 44).At(Corner.TopRight, -190, -36);
        PassButton = kit.MineOffer(Gold, MineIcons.Pass, "mine_pass", kit.Text("mine_pass_gain", Letters.Value(38)));
        DrillsButton = kit.MineOffer(Violet, MineIcons.Drill, "mine_more_drills", kit.Text("mine_more_drills_gain", Letters.Value(38)));
        TradeButton = kit.MainButton(MineIcons.Nugget, "mine_trade").Refusing(() => "mine_trade_later").With(Trades = kit.Badge(size: 60).At(Corner.TopRight, Corner.Center, -14, -10));
        NextButton = kit.Button(Look.Green, "mine_next").Sized(560, 165);
        NextButton.Node.ActiveSelf = false;
        _dock = kit.Surface(Surfaces.Dock());
        _dock.TakesTaps = true;
        var front = Node.Ui("front").With(_dock, kit.Tokens(RewardId.CurrencyGoldNugget, canBuy: false, width: 300).At(Corner.TopLeft, 44, -29),
            (Drills = kit.Tokens(RewardId.CurrencyDrill, width: 262)).At(Corner.TopLeft, 400, -29), Time, close, InfoButton = kit.RoundButton(Icon.Info, 96),
            PassButton, DrillsButton, TradeButton, NextButton, Timer, _found, Bubble);
        _confetti = Ambience.Confetti(1200, playsAtOnce: false);
        return kit.GameFrame("gold rush", close, front, Arrange, _mine, front, kit.VisitingPurse(), kit.Effect(_confetti).At(Corner.Bottom)).Node;
    }

    /// <summary>Puts the shop's buttons below the mine, or at its left in a landscape window.</summary>
    void Arrange(PageShape shape)
    {
        _shape = shape;
        _mine.Lies = shape.Lies;
        InfoButton.At(Corner.TopRight, shape.Lies ? -470 : -40, shape.Lies ? -27 : -158);
        _dock.Node.ActiveSelf = !shape.Lies;
        _dock.At(Corner.Bottom).Sized(shape.Size.X, 210);
        NextButton.At(Corner.Bottom, 0, shape.Lies ? 40 : 330);
        if (shape.Lies)
        {
            PassButton.At(Corner.BottomLeft, 32, 479);
            TradeButton.At(Corner.BottomLeft, 67, 224);
            DrillsButton.At(Corner.BottomLeft, 32, 40);
            return;
        }
        PassButton.At(Corner.Bottom, -413, 34);
        DrillsButton.At(Corner.Bottom, 413, 34);
        TradeButton.At(Corner.Bottom, 0, 48);
    }

    /// <summary>Keeps words and buttons at the blocks to which they belong.</summary>
    protected override void OnLateUpdate()
    {
        var (near, size) = (_shape.Near, _mine.CellSize / _shape.Near);
        if (Timer.Block is { } digging)
            Timer.Stand(_mine.Seen(digging) / near, size);
        if (_found.Block is { } opened)
            _found.Stand(_mine.Seen(opened) / near, size);
        if (Bubble.Block is { } block)
            Bubble.Stand(_mine.Seen(block) / near, size, _shape.Size, NextButton.Node.ActiveSelf ? NextButton.Rect.AnchoredPosition.Y + NextButton.Rect.Height : 0);
    }
}
