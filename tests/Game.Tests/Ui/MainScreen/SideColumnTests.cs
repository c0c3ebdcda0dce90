namespace Game.Tests;

/// <summary>
/// A column of buttons, which are named by letters. It has room for seven and a half. Rolled up, it shows three, or four when another one has something
/// to collect.
/// </summary>
public sealed class SideColumnTests : IDisposable
{
    static readonly GameScreenScrollElementType[] Types = [.. Enum.GetValues<GameScreenScrollElementType>().Take(11)];

    readonly UiStage _stage = new(services => services.Single<QueuedEventsController>());
    readonly Dictionary<char, Letter> _letters = [];
    readonly GameScreenScroll _column = GameScreenScroll.Create(new(), GameScreenScrollData.Left);
    readonly TaskCompletionSource _scene = new();
    IDisposable? _freeze;

    public SideColumnTests() => _stage.Ui.Canvas.Node.Add(_column);
    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// What a comma joins happens at once. The result names the buttons that can be tapped, then the picture of the button that unrolls the column, and its
    /// badge.
    /// </summary>
    [Theory]
    [InlineData("+cba", "abc")]
    [InlineData("+abcdef", "abc v")]
    [InlineData("+abcdef roll", "abcdef ^")]
    [InlineData("+abcdefghij roll", "abcdefgh ^")]
    [InlineData("+abcdefghij roll focus:j", "cdefghij ^")]
    [InlineData("+abcdefghijk focus:i", "defghijk ^")]
    [InlineData("+abcdefghij roll focus:j roll", "abc v")]
    [InlineData("+abcdefghijk focus:i wait", "abc v")]
    [InlineData("+abcdefghijk focus:i freeze wait", "defghijk ^")]
    [InlineData("+abcdefghijk focus:i wheel wait", "abcdefgh ^")]
    [InlineData("+abcdefghijk focus:i -k wait", "abc v")]
    [InlineData("+abcdef roll focus:f wait", "abcdef ^")]
    [InlineData("+abcdef roll roll,focus:f", "abcdef ^")]
    [InlineData("+abcdefg focus:b", "abc v")]
    [InlineData("+abcdef gain:f,gain:f", "abcdef ^")]
    [InlineData("+abcdef freeze gain:f", "abc v")]
    [InlineData("+abcdef roll -bdf", "ace")]
    [InlineData("+abcdef roll -bdf +bf", "abc v")]
    [InlineData("+abcde mark:e", "abce v")]
    [InlineData("+abcde mark:e -ab", "cde")]
    [InlineData("+abcdef mark:e mark:f", "abce v!")]
    [InlineData("+abcdef mark:e mark:f -e", "abcf v")]
    [InlineData("+abcde mark:e roll", "abcde ^")]
    [InlineData("lock:b +acde", "acd v")]
    [InlineData("lock:b +acde mark:b", "acd v")]
    [InlineData("+abc freeze -b +d", "ac")]
    [InlineData("+abc freeze -b +d free", "acd")]
    [InlineData("+abcdef scene roll", "v")]
    [InlineData("+abcdef scene end roll", "abcdef ^")]
    [InlineData("+abcdef gone:b", "acd v")]
    [InlineData("+abcdefghij roll mark:h", "abcdefgh ^")]
    [InlineData("+abcdefghij roll focus:j mark:a", "cdefghij ^")]
    public void Buttons_find_their_place(string steps, string seen)
    {
        foreach (var step in steps.Split(' '))
        {
            foreach (var part in step.Split(','))
                Do(part);
            _stage.Game.Play(.5);
        }

        var face = _column.Node.All<RoundButton>().Single(button => button.Icon == Icon.Unroll || button.Icon == Icon.RollUp);
        var roll = !face.Node.IsActive ? "" : (face.Icon == Icon.Unroll ? "v" : "^") + face.Badge.Text;
        var letters = _letters.Values.Where(letter => CanTap(letter.Button)).OrderBy(letter => letter.Name).Select(letter => letter.Name);
        Assert.Equal(seen, $"{string.Concat(letters)} {roll}".Trim());
    }

    [Fact]
    public void A_caption_that_is_longer_than_its_place_stays_on_the_screen()
    {
        Show("a");
        var button = _letters['a'].Button;
        button.Text = "RÉCUPÉRER TOUT";
        _stage.Game.Play(.5);
        var (screen, caption) = (_stage.Ui.Canvas.Node.Rect, button.Caption.Node.Rect);
        Assert.InRange(screen.From(caption, caption.Min).X, screen.Min.X, screen.Min.X + 20);
    }

    [Fact]
    public void A_double_click_on_the_arrow_reaches_no_button_that_comes_to_stand_there()
    {
        Show("abcdef");
        _stage.Game.Play(.5);
        var opened = "";
        foreach (var letter in _letters.Values)
            letter.Button.Clicked += () => opened += letter.Name;
        var arrow = _column.Node.All<RoundButton>().Single(button => button.Icon == Icon.Unroll);
        var place = Hand.PlaceOf(arrow.Rect);
        for (var click = 0; click < 2; click++)
        {
            _stage.Hand.Press(place);
            _stage.Game.Step();
            _stage.Hand.Release();
            _stage.Game.Play(.15);
        }
        Assert.Equal(("", Icon.RollUp), (opened, arrow.Icon));
    }

    void Do(string step)
    {
        switch (step.Split(':'))
        {
            case [['+', .. var names]]: Show(names); break;
            case [['-', .. var names]]: names.ToList().ForEach(name => _letters[name].Button.Node.ActiveSelf = false); break;
            case ["roll"]: _column.Node.All<RoundButton>().Last().Click(); break;
            case ["focus", var name]: _column.Focus(_letters[name[0]].Type, default).Detach(); break;
            case ["gain", var name]: _column.Await(_letters[name[0]].Button.Picture.Node); break;
            case ["mark", var name]: _letters[name[0]].Button.Badge.Text = "1"; break;
            case ["lock", var name]: Add(new(name[0], new("locked", null, null, GateState.Locked, () => true))); break;
            case ["gone", var name]: _letters[name[0]].Place!.Dispose(); break;
            case ["freeze"]: _freeze = _column.Freeze(); break;
            case ["free"]: _freeze!.Dispose(); break;
            case ["wheel"]:
                _stage.Hand.State.Position = Hand.PlaceOf(_letters['f'].Button.Rect);
                _stage.Hand.State.Wheel = new(0, 2000);
                break;
            case ["wait"]: _stage.Game.Play(5); break;
            case ["scene"]:
                _stage.Services.Get<QueuedEventsController>().AddEvent(new(Urgency.Scene, _ => _scene.Task));
                _stage.Services.Get<QueuedEventsController>().Start();
                break;
            case ["end"]: _scene.SetResult(); break;
        }
    }

    void Show(string names)
    {
        foreach (var name in names)
            if (_letters.TryGetValue(name, out var letter))
                letter.Button.Node.ActiveSelf = true;
            else
                Add(new(name));
    }

    void Add(Letter letter) => (_letters[letter.Name] = letter).Place = _column.Add(letter);

    bool CanTap(RoundButton button) =>
        button.Node.IsActive && button.CanClick && _stage.Game.Ui.TopmostAt(Hand.PlaceOf(button.Rect))?.Node == button.Node;

    sealed class Letter(char name, FeatureGate? gate = null) : ISideButton
    {
        public FeatureGate? Gate => gate;
        public char Name => name;
        public GameScreenScrollElementType Type => Types[name - 'a'];
        public RoundButton Button { get; private set; }
        public IDisposable? Place { get; set; }

        public RoundButton Build(Kit kit) => Button = kit.RoundEventButton(Icon.Gift, Tones.Gold);
    }
}
