namespace Shared;

/// <summary>One room of the rest stop: the guest behind its window, and on its door what the player can do with him.</summary>
sealed class RestRoom(Kit kit, TimedOperation operation, int number) : Component
{
    public const float Height = 560;

    static readonly Sprite Day = Light("lamp on", 0xFFF0A8, 0xFFB84A), Night = Light("lamp off", 0x1E1A5A, 0x3E2E8A);

    readonly Node _pane = Node.Ui("pane").Sized(560, 430).At(Corner.Left, 90, 10), _words = Node.Ui("words").Sized(520, 520).At(Corner.BottomRight, -64, 12),
        _card = Node.Ui("card").Sized(620, 490).At(Corner.Left, 60, 10);
    Pill? _time;
    (OperationState State, int Level, bool CanUpgrade, bool IsFree)? _shown;

    /// <summary>The player starts the operation.</summary>
    public event Action<TimedOperation, KitButton>? Sent;

    /// <summary>The player ends the operation early.</summary>
    public event Action<TimedOperation>? Called;

    /// <summary>Brings the room up to date.</summary>
    public void Show()
    {
        var now = (operation.State.CurrentValue, operation.IsThere ? operation.Card!.Level : 0, operation.CanUpgradeCard, operation.CanStart);
        if (_shown != now)
        {
            _shown = now;
            _time = null;
            _pane.DestroyChildren();
            _words.DestroyChildren();
            if (!operation.IsThere)
                Free();
            else if (operation.State.CurrentValue == OperationState.Resting)
                Sleep();
            else
                Live(operation.State.CurrentValue == OperationState.Running);
            _card.Holding(Guest());
        }
        _time?.Text = operation.Left.FormatTimeEV4Max2();
    }

    protected override void OnCreate()
    {
        _pane.Add(new Mask());
        Node.Add(_pane, kit.Surface(RestStop.Frame).Sized(620, 490).At(Corner.Left, 60, 10).Node, _card, kit.Surface(RestStop.Door).Sized(520, 520).At(Corner.BottomRight, -64, 12).Node, _words,
            kit.Medallion(Tones.Gold, 92, kit.Value($"{number}", Letters.OnGold(58)).Fill().Node).At(Corner.TopLeft, 40, -10).Node);
    }

    /// <summary>A tap on the guest opens his card, where the player can raise it.</summary>
    Button Guest()
    {
        var guest = kit.TapArea().Fill();
        guest.Clicked += operation.ShowCard;
        if (operation.IsThere)
            guest.With(kit.Tag("station_level".Localized(operation.Card!.Level), TagLook.Navy, 38, 66).At(Corner.Top, Corner.Center, 130, -16));
        if (operation.CanUpgradeCard)
            guest.With(kit.UpgradeBadge(96).At(Corner.TopRight, Corner.Center, -24, -24));
        return guest;
    }

    /// <summary>Shows the guest awake with the lamp on, or out by the road.</summary>
    void Live(bool isAtWork)
    {
        _pane.With(kit.Surface(Day).Fill(), operation.Guest(kit, operation.State.CurrentValue).Fill());
        _words.With(Headline(isAtWork ? "operation_at_work" : "operation_ready", isAtWork ? 0x14602A : 0x8A4204u), Pay());
        if (isAtWork)
        {
            var back = kit.Button(Look.Red, "operation_call_back").Sized(440, 130).At(Corner.Bottom, 0, 20);
            back.Clicked += () => Called?.Invoke(operation);
            _words.With(_time = kit.Timer(size: 56).At(Corner.Center, 0, 4), back);
            return;
        }
        var start = kit.Button(operation.CanStart ? Look.Green : Look.Quiet, $"{operation.Plan.Name}_start").Sized(440, 150).At(Corner.Bottom, 0, 24);
        start.Clicked += () => Sent?.Invoke(operation, start);
        var length = kit.Timer(size: 40).At(Corner.Center, 0, 88);
        length.Text = TimedOperation.Length.FormatTimeEV4Max2();
        _words.With(kit.Text($"{operation.Plan.Name}_line", Letters.Outlined(44, 0x0E4E54) with { Wrap = true }).Sized(370, 130).At(Corner.Center, 0, -16), length, start);
    }

    void Sleep()
    {
        _pane.With(kit.Surface(Night).Fill(), operation.Guest(kit, OperationState.Resting).Fill(), Blanket(-34),
            kit.Icon(Emoji.Snore, 56).At(Corner.Top, -6, -94), kit.Icon(Emoji.Snore, 82).At(Corner.Top, 40, -12));
        _words.With(Headline("operation_asleep", 0x2A1C78), Pay(),
            kit.Text("operation_up_in", Letters.Outlined(48, 0x2A1C78)).Sized(480, 60).At(Corner.Center, 0, -6), _time = kit.Timer(size: 56).At(Corner.Bottom, 0, 104));
    }

    /// <summary>Shows a free room: the player doesn't have the card for its guest.</summary>
    void Free()
    {
        _pane.With(kit.Surface(Night).Fill(), kit.Icon(Icon.Question, 220).At(Corner.Center, 0, 40), Blanket(-10));
        _words.With(Headline("operation_vacancy", 0x0E6A5C),
            kit.Text("operation_missing", Letters.Outlined(46, 0x0E4E54) with { Wrap = true }).Sized(370, 200).At(Corner.Center, 0, -40));
    }

    Label Headline(string text, uint dark) => kit.Text(text, Letters.Outlined(78, dark)).Sized(410, 100).At(Corner.Top, 0, -34);

    Pill Pay() => kit.Counter(Icon.Money, $"{operation.Plan.Name}_pay".Localized(operation.MoneyACar.InDollars())).At(Corner.Bottom, Corner.Center, -626, 44);

    Image Blanket(float y) => kit.Surface(RestStop.Blanket).Sized(620, 140).At(Corner.Bottom, 0, y);

    static Sprite Light(string name, uint top, uint bottom) => new(name, new(56, 43, canvas => canvas.Fill(Shape.Box(0, 0, 56, 43), top, bottom)) { Detail = 2 });
}
