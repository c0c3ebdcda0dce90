namespace Game.Tests;

public sealed class BottomPanelTests : IDisposable
{
    readonly GameHost _game = new(new MemoryStore(), modules: [.. GameModules.In(), new Pages()], isWatched: false);
    readonly Hand _hand = new();

    public BottomPanelTests()
    {
        _game.Runtime.Input.Source = _hand;
        _game.EnterLevel();
        _game.Play(1);
    }

    public void Dispose() => _game.Dispose();

    /// <param name="taps">The names of the tabs and buttons that are tapped.</param>
    /// <param name="open">The windows that are open afterwards.</param>
    [Theory]
    [InlineData("SHOP", "Shop")]
    [InlineData("SHOP SHOP", "Shop")]
    [InlineData("SHOP CREW", "Crew")]
    [InlineData("SHOP CREW highway", "")]
    [InlineData("CREW popup SHOP", "Crew AlertPopup")]
    [InlineData("CREW popup gems highway", "")]
    [InlineData("CREW gems CREW", "Crew")]
    [InlineData("CREW offer SHOP", "Shop")]
    [InlineData("CREW offer gems CREW", "Crew")]
    [InlineData("CREW offer SHOP highway", "Offer")]
    [InlineData("popup gems highway", "AlertPopup")]
    [InlineData("highway", "LevelUpPopup")]
    [InlineData("SHOP CREW", "Crew", true)]
    [InlineData("SHOP CREW highway", "", true)]
    public void The_bar_leads_from_page_to_page(string taps, string open, bool isUpright = false)
    {
        if (isUpright)
            _game.Runtime.Screen.Resize(1600, 900);
        _game.Play(1);
        foreach (var name in taps.Split(' '))
        {
            if (name == "popup")
                _game.Level!.Get<MUI>().ShowWindowByFade<AlertPopup>();
            else if (name == "offer")
                _game.Level!.Get<MUI>().ShowWindowByFade<Offer>();
            else if (name == "gems")
                _game.Level!.Get<MUI>().ShowWindowByFade<Shop>(WindowOpenSource.Manual);
            else
                Tap(name);
            _game.Play(1);
        }

        Assert.Equal(open,
            string.Join(' ', _game.Level!.Get<MUI>().OpenedWindows.Where(window => window is not GameScreen).Select(window => window.GetType().Name)));
    }

    void Tap(string name)
    {
        var bar = _game.Runtime.Scenes.All<BottomGameScreenPanel>().Single().Node;
        _hand.Press(Hand.PlaceOf(bar.Find(name)!.Rect));
        _game.Play(.1);
        _hand.Release();
    }

    sealed class Pages : IGameModule
    {
        public void Core(ScopeBuilder services) => services
            .Instance<IBottomTab>(new Tab(BottomPlace.Shop, typeof(Shop), "SHOP"))
            .Instance<IBottomTab>(new Tab(BottomPlace.Managers, typeof(Crew), "CREW"));
    }

    sealed record Tab(BottomPlace Place, Type Page, string Name) : IBottomTab
    {
        public BottomTab Build(Kit kit) => kit.BottomTab(Icon.Shop, Name);
    }

    abstract class SamplePage : Window
    {
        public override bool IsFullScreen => true;
        protected override Node Build(Kit kit) => kit.Page("page", HeaderLook.Blue, Icon.Star, 500, kit.Text("page", Letters.Title(80, 0)));
    }

    sealed class Shop : SamplePage
    {
        public override QueuedEventType Queue { get; } = new(Urgency.Shop);
    }

    sealed class Offer : Window
    {
        public override QueuedEventType Queue { get; } = new(Urgency.Offer);
        protected override Node Build(Kit kit) => kit.Popup("offer");
    }

    sealed class Crew : SamplePage
    {
        public override QueuedEventType Queue { get; } = new(Urgency.Page);
    }
}
