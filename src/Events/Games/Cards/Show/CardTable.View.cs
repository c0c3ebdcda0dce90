namespace Events;

partial class CardTable
{
    readonly Node _whole = Node.Ui("whole"), _felt = Node.Ui("felt").Sized(0, 0);
    readonly Node _deck = Node.Ui("deck").Fill(), _shades = Node.Ui("shades").Fill(), _wares = Node.Ui("wares").Fill();
    PlayingCard[] _cards;
    CardStage _stage;
    Image _rail, _bubble, _scorch, _flying;
    Group _blast;
    Bank _bank;
    Label _words, _hint, _rule, _streakGain;
    Pill _streak, _number;
    Node _streaks, _shield;
    ColumnLayout _aside;
    ParticleSystem _smoke, _sparks, _confetti;

    public KitButton Close { get; private set; }
    public KitButton Start { get; private set; }
    public KitButton Go { get; private set; }
    public KitButton Leave { get; private set; }

    /// <summary>The answers when the player is asked whether he is sure: he stays, or he leaves.</summary>
    public KitButton Stay { get; private set; }

    public KitButton Sure { get; private set; }

    /// <summary>Refuses what Scarlett offers.</summary>
    public KitButton Refuse { get; private set; }

    public RoundButton Shield { get; private set; }
    public Pill Timer { get; private set; }
    public Rounds Rounds { get; private set; }

    public RoundButton Quests { get; private set; }
    public RoundButton Shop { get; private set; }
    public RoundButton Info { get; private set; }

    /// <summary>Shows all that the next deck can give.</summary>
    public RoundButton Menu { get; private set; }

    /// <summary>The room behind all buttons. A tap there skips the act that is playing.</summary>
    public Button Room { get; private set; }

    /// <summary>How many tokens the player has, and a way to more.</summary>
    public CurrencyPanel Tokens { get; private set; }

    /// <summary>What a deck costs.</summary>
    public Amount Price { get; private set; }

    internal static CardTable For(Kit kit)
    {
        var table = Kit.Make("card table", new CardTable()).Fill();
        table.Build(kit);
        return table;
    }

    void Build(Kit kit)
    {
        _stage = Make("stage", new CardStage(kit)).Fill();
        _cards = [.. Enumerable.Range(0, 3).Select(kit.PlayingCard)];
        _shades.Add([.. _cards.Select(card => card.Shade.Node)]);
        _deck.Add([.. _cards.Select(card => card.At(Corner.Center).Node)]);
        _blast = Make("blast", new Group(), 1000, 1000).With(kit.Surface(CardSurfaces.Blast).Fill(),
            kit.Text("cards_boom", Letters.Title(200, 0x8A1E0A)).Sized(700, 240).At(Corner.Center, 0, 10));
        _scorch = kit.Surface(CardSurfaces.Scorch).Sized(760, 380);
        _shield = Node.Ui("shield").Sized(400, 400).At(Corner.Center).With(Half(FillFrom.Left), Half(FillFrom.Right));
        _rule = kit.Text("cards_rule", Letters.Value(62, 0xF0C04A)).Sized(900, 90).At(Corner.Center, 0, -352);
        _rule.Alpha = .62f;
        _felt.Add(Picture(CardSurfaces.Emblem, 520, 400).At(Corner.Center, 0, -10), _rule, _scorch.At(Corner.Center), _shades, _deck, _wares, _blast.At(Corner.Center), _shield,
            kit.Effect(_sparks = Glints.Burst()).At(Corner.Center));
        _rail = kit.Surface(CardSurfaces.Rail);
        _flying = kit.Icon(Icon.Gift, 256);
        _bank = Make("bank", new Bank(kit), Bank.Width, Bank.Height);
        _hint = kit.Text("cards_follow", Letters.Outlined(66, 0x4A1416) with { Color = Color.Hex(0xFFDFA0) }).Sized(1100, 100);
        Price = kit.Amount(CardIcons.CardToken);
        Start = kit.Button(Look.Green, "cards_play", Price).Sized(730, 200);
        Go = kit.Button(Look.Orange, "cards_shuffle");
        Leave = kit.Button(Look.Blue, "cards_leave", kit.Text("cards_leave_with", Letters.Outlined(40)));
        (Stay, Sure, Refuse) = (kit.Button(Look.Green, "cards_stay"), kit.Button(Look.Blue, "cards_sure"), kit.Button(Look.Quiet, "cards_refuse"));
        Room = kit.TapArea(isBackdrop: true).Fill();
        Room.Clicked += () =>
        {
            if (!IsMixing)
                Skip();
        };
        _whole.Add(Room, _felt, _rail, _bank, kit.Effect(_smoke = CardSmoke.Puffs()), _hint, Start, Go, Leave, Stay, Sure, Refuse, _flying,
            kit.Effect(_confetti = Ambience.Confetti(1320, playsAtOnce: false)).At(Corner.Bottom));
        BuildHead(kit);
        Node.Add(_stage, _whole);
    }

    static Node Half(FillFrom side)
    {
        var half = Picture(Icon.Shield, 400, 400).At(Corner.Center);
        (half.Fill, half.FillFrom) = (.5f, side);
        return half;
    }

    void BuildHead(Kit kit)
    {
        Close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        Timer = kit.Timer(size: 44, width: 286).At(Corner.TopLeft, 44, -44);
        Rounds = Make("rounds", new Rounds(kit), 700, 140);
        _streak = kit.Counter(Icon.Fire);
        _streakGain = kit.Text("cards_streak", Letters.Outlined(38, 0x2C1258) with { Color = Color.Hex(0xFFE27A), Align = TextAlign.Left }, 0).Sized(300, 50);
        _streaks = Node.Ui("streak").Sized(300, 150).At(Corner.TopLeft, 48, -186).With(_streak.At(Corner.TopLeft), _streakGain.At(Corner.TopLeft, 2, -92));
        Shield = kit.RoundEventButton(Icon.Shield, new(0x8FD8FF, 0x2478E8)).At(Corner.TopLeft, 50, -372);
        _words = kit.Text("", Letters.Paragraph(48) with { Align = TextAlign.Center });
        _bubble = kit.Surface(Surfaces.Bubble(40)).Sized(400, 196).With(
            kit.Surface(Surfaces.BubbleTip()).Sized(64, 42).At(Corner.BottomLeft, Corner.Top, 74, 1), _words.Fill(new(22, 22, 22, 18)));
        Quests = kit.RoundEventButton(Icon.Quest, new(0xFFD84A, 0xFF9416));
        Shop = kit.RoundEventButton(Icon.Shop, new(0x9CF05C, 0x2FB53A));
        Menu = kit.RoundEventButton(Icon.Gift, new(0xFF9ACB, 0xD8327A));
        Info = kit.RoundButton(Icon.Info);
        _aside = kit.Column(10, Quests, Shop, Menu, Info).Sized(136, 760).At(Corner.TopRight, -27, -480).Aligned(Corner.Top);
        Tokens = kit.Tokens(RewardId.CurrencyCardMadnessToken, width: 330);
        _number = kit.Tag("", TagLook.Purple, 44, 68);
        _whole.Add(_aside, Timer, _number, Rounds, Tokens, Close, _streaks, Shield, _bubble);
    }
}

static partial class CardParts
{
    public static CardTable CardTable(this Kit kit) => Events.CardTable.For(kit);
}
