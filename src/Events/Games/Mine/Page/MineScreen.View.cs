namespace Events;

partial class MineScreen
{
    static readonly Look Gold = new(new(0xFFE25A, 0xF59A14), 0xB85A0C, 0x8A3E04), Violet = new(new(0xB98AFF, 0x7636DC), 0x47208E, 0x3A1878);

    MineShow _mine;
    Node _anchor;

    public CurrencyPanel Nuggets { get; private set; }
    public CurrencyPanel Drills { get; private set; }
    public Pill Time { get; private set; }
    public BlockBubble Bubble { get; private set; }
    public DigTimer Timer { get; private set; }
    public KitButton PassButton { get; private set; }
    public KitButton TradeButton { get; private set; }
    public KitButton DrillsButton { get; private set; }

    /// <summary>Hidden until somebody shows it.</summary>
    public KitButton NextButton { get; private set; }

    /// <summary>How many things can be had in the exchange.</summary>
    public Badge Trades { get; private set; }

    /// <summary>What the drills cost.</summary>
    public Label DrillsPrice { get; private set; }

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        _mine = Make("mine", new MineShow(kit)).Fill();
        _mine.With(_anchor = Node.Ui("anchor").Sized(0, 0));
        Bubble = Make("bubble", new BlockBubble(kit));
        Timer = Make("timer", new DigTimer(kit.Timer(size: 36)), 0, 0);
        Nuggets = kit.CurrencyPanel(MineIcons.Nugget, canBuy: false, width: 300).At(Corner.TopLeft, 44, -29);
        Drills = kit.CurrencyPanel(MineIcons.Drill, width: 262).At(Corner.TopLeft, 400, -29);
        Time = kit.Timer(size: 44).At(Corner.TopRight, -190, -36);
        PassButton = kit.MineOffer(Gold, MineIcons.Pass, "mine_pass", kit.Text("mine_pass_gain", Letters.Value(38)));
        DrillsButton = kit.MineOffer(Violet, MineIcons.Drill, "mine_drills", DrillsPrice = kit.Value(""));
        TradeButton = kit.MainButton(MineIcons.Nugget, "mine_trade").With(Trades = kit.Badge(size: 60).At(Corner.TopRight, Corner.Center, -14, -10));
        NextButton = kit.Button(Look.Green, "mine_next").Sized(560, 165);
        NextButton.Node.ActiveSelf = false;
        var front = Node.Ui("front").With(Nuggets, Drills, Time, close);
        var dock = kit.Surface(Surfaces.Dock());
        return Make("gold rush", new MineFrame(_mine, Bubble, Timer, front, dock, PassButton, TradeButton, DrillsButton, NextButton) { CloseButton = close }).Fill().Node;
    }
}
