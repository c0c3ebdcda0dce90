namespace Game.Tests;

/// <summary>Windows that wait for their turn, and a button of the main screen that mustn't stay locked.</summary>
public sealed class QueuedWindowTests : IDisposable
{
    readonly UiStage _stage = new(services => services.Single<QueuedEventsController>().Single<QueuedUIMediator>());
    readonly Button _button = new();
    readonly TaskCompletionSource _scene = new();

    QueuedEventsController Queue => _stage.Services.Get<QueuedEventsController>();
    QueuedUIMediator Windows => _stage.Services.Get<QueuedUIMediator>();

    public QueuedWindowTests()
    {
        _stage.Ui.Canvas.Node.Add(new Node[] { Button() });
        Windows.Enable();
        Queue.Start();

        Node Button()
        {
            var node = Node.Ui("button");
            node.Add(_button);
            return _button.Lockable();
        }
    }

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// Shop and map have different types, but the sale has the same type as the shop. A scene has the whole screen until it ends. The map is opened by
    /// the player himself.
    /// </summary>
    [Theory]
    [InlineData("shop", "Shop")]
    [InlineData("shop map", "Shop")]
    [InlineData("shop map close", "Map")]
    [InlineData("shop map fade", "Map")]
    [InlineData("shop shop close", "")]
    [InlineData("shop sale close", "")]
    [InlineData("shop fade! sale", "Sale")]
    [InlineData("broken map", "Map")]
    [InlineData("scene shop", "")]
    [InlineData("scene shop end", "Shop")]
    [InlineData("scene pass shop map", "Shop")]
    [InlineData("scene pass sale shop close", "")]
    [InlineData("showing", "Shop")]
    [InlineData("showing map close", "Map")]
    [InlineData("scene fail map", "Map")]
    [InlineData("leave shop map", "Shop Map")]
    [InlineData("shop look", "Shop Map")]
    [InlineData("showing look", "Shop Map")]
    [InlineData("scene look", "")]
    [InlineData("shop fade! look", "Map")]
    [InlineData("shop map look close close", "")]
    [InlineData("map shop showing close", "Shop")]
    [InlineData("map shop showing close close", "")]
    [InlineData("map shop showing close close sale", "Sale")]
    public void Windows_take_turns(string steps, string opened)
    {
        foreach (var step in steps.Split(' '))
        {
            Do(step.TrimEnd('!'));
            if (!step.EndsWith('!'))
                _stage.Game.Play(.5);
        }

        Assert.Equal(opened, string.Join(' ', _stage.Ui.OpenedWindows.Select(window => window.GetType().Name)));
        Assert.Equal(!Queue.IsCurrentEventGlobal, _button.CanClick);
    }

    void Do(string step)
    {
        switch (step)
        {
            case "shop": _stage.Ui.ShowWindowByFade<Shop>(); break;
            case "sale": _stage.Ui.ShowWindowByFade<Sale>(); break;
            case "look": _stage.Ui.ShowWindowByFade<Map>(WindowOpenSource.Manual); break;
            case "map": _stage.Ui.ShowWindow<Map>(); break;
            case "broken": _stage.Ui.ShowWindow<Broken>(); break;
            case "close": _stage.Ui.OpenedWindows[^1].Close(); break;
            case "fade": _stage.Ui.OpenedWindows[^1].CloseByFade(); break;
            case "pass": Windows.AddToExceptions<Shop>(); break;
            case "scene": Queue.AddEvent(new(Urgency.Scene, _ => _scene.Task)); break;
            case "end": _scene.SetResult(); break;
            case "fail": _scene.SetException(new InvalidOperationException("The girl has left")); break;
            case "leave": Windows.PreDispose(); break;
            case "showing": Queue.AddEvent(new(Urgency.Welcome, Show)); break;
        }
    }

    /// <summary>An event may show windows that otherwise would wait for its end.</summary>
    async Task Show(CancellationToken token)
    {
        await Wait.NextFrame(token);
        await _stage.Ui.ShowWindowByFade<Shop>().WaitClosed(token);
    }

    [Fact]
    public void Whoever_waits_for_a_window_waits_for_its_turn_too()
    {
        _stage.Ui.ShowWindow<Map>();
        var (wanted, dropped) = (_stage.Ui.ShowWindow<Shop>().WaitClosed(), _stage.Ui.ShowWindow<Sale>().WaitClosed());
        Assert.Equal((false, true), (wanted.IsCompleted, dropped.IsCompleted));

        _stage.Ui.CloseWindow<Map>();
        _stage.Game.Play(.1);
        Assert.False(wanted.IsCompleted);
        _stage.Ui.CloseWindow<Shop>();
        Assert.True(wanted.IsCompleted);
    }

    class Shop : Window
    {
        static readonly QueuedEventType Turn = new(Urgency.Shop);
        public override QueuedEventType Queue => Turn;
        protected override Node Build(Kit kit) => kit.Popup("shop");
    }

    sealed class Sale : Shop;

    sealed class Map : Window
    {
        public override QueuedEventType Queue { get; } = new(Urgency.Popup);
        protected override Node Build(Kit kit) => kit.Popup("map");
    }

    sealed class Broken : Window
    {
        public override QueuedEventType Queue { get; } = new(Urgency.Page);
        protected override Node Build(Kit kit) => kit.Popup("broken");
        protected override void OnOpened() => throw new InvalidOperationException("Out of order");
    }
}
