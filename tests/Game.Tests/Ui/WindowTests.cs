using R3;

namespace Game.Tests;

public sealed class WindowTests : IDisposable
{
    static readonly List<string> Told = [];
    static string _noted = "";

    readonly UiStage _stage =
        new(services => services.Instance<IWindowLog>(new Notes()).Single<QueuedEventsController>().Single<QueuedUIMediator>());

    public WindowTests() => Told.Clear();
    public void Dispose() => _stage.Dispose();

    const string Opens = "open, OnOpened, log, BaseOpened, topmost, Subscribe";
    const string BeginsToClose = "OnClosing, released, Closing";
    const string Ends = "shut, OnClosed, Closed, inactive";

    /// <summary>Pairs of a call and everything that is told because of it, in order. "..." waits for the end of a fade.</summary>
    [Theory]
    [InlineData("Open", Opens, "Close", BeginsToClose + ", " + Ends)]
    [InlineData("OpenByFade", Opens, "CloseByFade", BeginsToClose, "...", Ends)]
    [InlineData("Open", Opens, "Open", "", "OpenByFade", "")]
    [InlineData("Close", "", "CloseByFade", "", "Open", Opens)]
    [InlineData("Open", Opens, "CloseByFade", BeginsToClose, "CloseByFade", "", "Open", "", "...", Ends, "Open", Opens)]
    [InlineData("Open", Opens, "CloseByFade", BeginsToClose, "Close", Ends, "...", "")]
    [InlineData("refuse", "", "Open", "", "OpenByFade", "", "allow", "", "Open", Opens)]
    [InlineData("defer", "", "OpenByFade", "", "Open", "", "continue", Opens, "Close", BeginsToClose + ", " + Ends)]
    [InlineData("refuse", "", "agree", "", "Open", Opens)]
    [InlineData("agree", "", "refuse", "", "Open", "", "ContinueOpen", Opens, "ContinueOpen", "")]
    [InlineData("Open", Opens, "CloseByFade", BeginsToClose, "defer", "", "OpenByFade", "", "...", Ends, "continue", Opens)]
    [InlineData("OpenByFade", Opens, "Close", BeginsToClose + ", " + Ends, "Close", "", "...", "")]
    [InlineData("Open", Opens, "CloseByFade", BeginsToClose, "Close", Ends, "Open", Opens, "...", "")]
    [InlineData("temporary", "", "Open", Opens, "CloseByFade", BeginsToClose, "...", Ends + ", Disposing")]
    [InlineData("queue", "", "Open", Opens, "OpenByFade", "", "CloseByFade", BeginsToClose, "Open", "", "...", Ends)]
    [InlineData("queue", "", "scene", "", "OpenByFade", "", "...", "", "end", Opens, "Close", BeginsToClose + ", " + Ends, "scene", "")]
    [InlineData("queue", "", "scene", "", "Open", "", "pass", "", "Open", Opens, "end", "", "scene", "")]
    public void Every_order_of_calls_tells_what_happens_once_and_in_order(params string[] callsAndNotes)
    {
        var window = _stage.Ui.GetWindow<Notebook>();
        Follow(window);
        var waiting = new List<Action>();
        var (queue, turns) = (_stage.Services.Get<QueuedEventsController>(), _stage.Services.Get<QueuedUIMediator>());
        TaskCompletionSource? scene = null;
        OpeningGuard refuse = (_, _) => false, defer = (_, open) =>
        {
            waiting.Add(open);
            return false;
        };

        foreach (var pair in callsAndNotes.Chunk(2))
        {
            Told.Clear();
            switch (pair[0])
            {
                case "Open": window.Open(); break;
                case "OpenByFade": window.OpenByFade(); break;
                case "Close": window.Close(); break;
                case "CloseByFade": window.CloseByFade(); break;
                case "...": _stage.Game.Play(1); break;
                case "refuse": window.InvokeOpening += refuse; break;
                case "allow": window.InvokeOpening -= refuse; break;
                case "defer": window.InvokeOpening += defer; break;
                case "ContinueOpen": window.ContinueOpen(); break;
                case "agree": window.InvokeOpening += (_, _) => true; break;
                case "temporary": window.IsTemporary = true; break;
                case "queue": turns.Enable(); queue.Start(); break;
                case "pass": turns.AddToExceptions<Notebook>(); break;
                case "scene": BeginScene(); break;
                case "end": scene!.SetResult(); break;
                case "continue": waiting.ForEach(open => open()); break;
            }
            Assert.Equal(pair[1], string.Join(", ", Told));
        }

        // A scene gets the screen only if no window still blocks it.
        void BeginScene()
        {
            scene = null;
            queue.AddEvent(new(Urgency.Scene, _ => (scene = new()).Task));
            _stage.Game.Play(.5);
            Assert.NotNull(scene);
        }
    }

    void Follow(Notebook window)
    {
        window.IsOpened.Skip(1).Subscribe(isOpened => Told.Add(isOpened ? "open" : "shut"));
        window.BaseOpened += _ => Told.AddRange("BaseOpened", _stage.Ui.OpenedWindows[^1] == window ? "topmost" : "below");
        window.Closing += _ => Told.Add("Closing");
        window.Closed += _ => Told.AddRange("Closed", window.Node.IsActive ? "active" : "inactive");
        window.Disposing += _ => Told.Add("Disposing");
    }

    [Fact]
    public void A_window_keeps_what_it_was_opened_with()
    {
        var window = _stage.Ui.GetWindow<Notebook>();
        Action? waiting = null;
        OpeningGuard defer = (_, open) =>
        {
            waiting ??= open;
            return false;
        };
        window.InvokeOpening += defer;
        window.SetNextOpenSource(WindowOpenSource.AutoTrigger);
        window.Open("gems");
        window.Open("coins");
        waiting!();
        window.InvokeOpening -= defer;
        window.Open("coins");

        Assert.Equal(("gems", "Notebook AutoTrigger"), (window.Model, _noted));
        window.Close();
        window.Open("coins");
        Assert.Equal(("coins", "Notebook "), (window.Model, _noted));
    }

    [Fact]
    public void Waiting_for_a_window_ends_with_it_and_temporary_ones_are_made_anew()
    {
        var window = _stage.Ui.ShowWindowByFade<Leaflet>();
        var wait = window.WaitClosed();
        _stage.Game.Play(1);
        _stage.Tap(window.CloseButton);
        Assert.False(wait.IsCompleted);
        _stage.Game.Play(1);

        Assert.True(wait.IsCompletedSuccessfully);
        Assert.False(window.Exists());
        Assert.NotSame(window, _stage.Ui.GetWindow<Leaflet>());
    }

    [Fact]
    public void The_world_is_silent_and_out_of_reach_until_the_last_full_screen_begins_to_close()
    {
        var (first, second) = (_stage.Ui.ShowWindow<Notebook>(), _stage.Ui.ShowWindow<Poster>());
        first.CloseByFade();
        first.CloseByFade();
        Assert.Equal((true, true), (_stage.Game.Audio.IsWorldLocked, TakesTaps()));

        second.CloseByFade();
        Assert.Equal((false, false), (_stage.Game.Audio.IsWorldLocked, TakesTaps()));

        bool TakesTaps() => _stage.Game.Ui.TopmostAt(_stage.Game.Screen.Size / 2)?.Node == second.Node;
    }

    [Fact]
    public void Several_fingers_work_only_where_the_topmost_window_wants_them()
    {
        var fingers = _stage.Game.Input;
        _stage.Ui.ShowWindow<Poster>();
        Assert.True(fingers.IsMultiTouch);
        _stage.Ui.ShowWindow<Notebook>();
        Assert.False(fingers.IsMultiTouch);
        _stage.Ui.CloseWindow<Notebook>();
        Assert.True(fingers.IsMultiTouch);
        _stage.Ui.CloseWindow<Poster>();
        Assert.False(fingers.IsMultiTouch);
    }

    [Fact]
    public void An_announcement_counts_down_and_leaves_when_its_event_begins()
    {
        double? left = 90;
        var popup = _stage.Ui.GetWindow<Events.SampleComingSoon>();
        popup.Initialize(() => left);
        popup.OpenByFade();
        left = 61.5;
        _stage.Game.Play(1);
        Assert.Contains(popup.Node.All<Label>(), label => label.Text == "1m 2s");
        left = null;
        _stage.Game.Play(1);
        Assert.Empty(_stage.Ui.OpenedWindows);
        Assert.Empty(Told);
    }

    sealed class Notes : IWindowLog
    {
        public void OnWindowOpened(string type, WindowOpenSource? source)
        {
            _noted = $"{type} {source}";
            Told.Add("log");
        }
    }

    sealed class Notebook : ModeledWindow<string>
    {
        public override bool IsFullScreen => true;
        public override QueuedEventType Queue { get; } = new(Urgency.Shop);
        public override bool Temporary => IsTemporary;
        public bool IsTemporary { get; set; }

        protected override Node Build(Kit kit) => kit.Popup("notebook");

        protected override void OnOpened()
        {
            Told.Add("OnOpened");
            base.OnOpened();
        }

        protected override void SubscribeEvents()
        {
            Told.Add("Subscribe");
            WhileOpen(Disposable.Create(() => Told.Add("released")));
        }

        protected override void OnClosing()
        {
            Told.Add("OnClosing");
            base.OnClosing();
        }

        protected override void OnClosed() => Told.Add("OnClosed");
    }

    sealed class Leaflet : Window
    {
        public override bool Temporary => true;
        public KitButton CloseButton { get; private set; }

        protected override Node Build(Kit kit)
        {
            var popup = kit.Popup("leaflet");
            CloseButton = popup.CloseButton;
            return popup;
        }
    }

    sealed class Poster : Window
    {
        public override bool IsFullScreen => true;
        public override bool AllowMultitouch => true;

        protected override Node Build(Kit kit) => Node.Ui("poster").Fill();
    }
}
