using Engine;

namespace Game.Tests;

/// <summary>Events are called by letters. One with "-" is over, and with "-$" it is over and owes the player something.</summary>
public sealed class AnnouncerTests : IDisposable
{
    readonly Newcomer _player = new();
    readonly Dictionary<string, LiveEvent> _events = [];
    readonly List<string> _shown = [];

    public void Dispose() => _player.Dispose();

    [Theory]
    [InlineData("a b close close", "a b")]
    [InlineData("a close a b", "a b")]
    [InlineData("a close next:a a", "a a")]
    [InlineData("a- b-$ close", "b")]
    [InlineData("settings a b-$ close close", "SettingsPopup b a")]
    [InlineData("early:a early:a early:b resume close resume close", "a b")]
    [InlineData("early:a", "")]
    [InlineData("a b c guide close close close", "a LevelUpgradeScreen b c")]
    [InlineData("a b enter", "a")]
    [InlineData("a b enter close", "a b")]
    public void Events_are_announced_in_turn_and_once(string steps, string shown)
    {
        _player.Ui.WindowOpened += window => _shown.Add(window is News news ? news.Of : window.GetType().Name);
        foreach (var step in steps.Split(' '))
        {
            Do(step);
            _player.Game.Play(.6);
        }
        Assert.Equal(shown, string.Join(' ', _shown));
    }

    void Do(string step)
    {
        var active = _player.Get<ActiveAnnouncerService>();
        switch (step.Split(':'))
        {
            case ["close"]: _player.Ui.OpenedWindows[^1].Close(); break;
            case ["enter"]: _player.Tap("LET'S GO!"); break;
            case ["settings"]: _player.Ui.ShowWindow<SettingsPopup>(); break;
            case ["resume"]: _player.GoAway(.1); break;
            case ["guide"]: active.TrySplitEventByWindow(_player.Ui.ShowWindow<LevelUpgradeScreen>()); break;
            case ["next", var name]: Event(name).Index++; break;
            case ["early", var name]: active.Add(Event(name)); break;
            case [[_, '-', ..]]: _player.Get<EndAnnouncerService>().AddInGameplay(Event(step)); break;
            default: active.AddInGameplay(Event(step)); break;
        }
    }

    LiveEvent Event(string name) => _events.TryGetValue(name, out var known) ? known : _events[name] = new(name, _player.Ui);

    sealed class LiveEvent(string name, MUI ui) : IActiveAnnouncerHolder, IEndAnnouncerHolder
    {
        public int Index { get; set; }
        public bool CanShowActive => !CanShowEnd;
        public bool CanShowEnd => name.Contains('-');
        public bool HasEndAnnouncerReward => name.Contains('$');
        public string LastShownActiveIndexKey => name switch
        {
            "a" => PrefKeys.GoldRushAnnounceLastShownIndex,
            "b" => PrefKeys.CardMadnessAnnounceLastShownIndex,
            _ => PrefKeys.VictorBackyardAnnounceLastShownIndex,
        };

        public int GetCurrentEventIndex() => Index;
        public AnnouncePopup TryShowActiveAnnouncer(bool canShowActive, WindowOpenSource source) => Show();
        public AnnouncePopup TryShowEndAnnouncer(bool canShowEnd, WindowOpenSource source) => Show();

        News Show()
        {
            var news = ui.GetWindow<News>();
            news.Of = name[..1];
            news.Init(() => 60, entered => entered.CloseVisually());
            news.OpenByFade();
            return news;
        }
    }

    sealed class News : ActiveAnnouncePopup
    {
        public string Of { get; set; }
        public override string WindowType => "ChallengeActiveAnnouncePopup";

        protected override Node Build(Kit kit) => Invitation(kit, "NEWS", HeaderLook.Gold, kit.Icon(Icon.Trophy), "");
    }
}
