using Art;
using Engine;
using Events;
using Game;
using R3;

namespace Robot;

/// <summary>
/// The smallest mini-game there can be: for a token a thimble is lifted, with gems below it. Each time a hammer falls off the table, and stays there.
/// </summary>
/// <param name="kind">The event of the backend in which it is played.</param>
public sealed class Thimbles(string kind) : IGameModule, IPrefKeySource
{
    public const string Fallen = "ThimblesFallen";

    public EventDefinition Event { get; } = new(kind, ConcreteCalendarEventType.None, "thimbles", new("ThimblesRun", "ThimblesNumber", "ThimblesAnnounced"));

    public IEnumerable<(string Name, PrefKeyType Type)> Keys =>
        from name in new[] { Fallen, Event.Keys.Run, Event.Keys.Number, Event.Keys.Announced } select (name, PrefKeyType.Int);

    public void Root(ScopeBuilder services) => services.Instance<IPrefKeySource>(this);

    public void Core(ScopeBuilder services) => services
        .Instance(this)
        .Game<ThimbleGame, ThimblesSoon, ThimblesInvitation>(Event, new(GameScreenScrollElementType.Ufo, Tones.Green, Icon.Hammer, RewardId.CurrencyDrill));
}

public sealed class ThimbleGame(Thimbles thimbles, GameDesk desk) : MiniGame<ThimblesPage>(thimbles.Event, desk)
{
    public const int Gems = 5;

    public override bool HasNews => Desk.Stats.Get(RewardId.CurrencyDrill).HasBalance;

    public override Task<bool> StepAsync(CancellationToken token) => TakeAsync(() =>
    {
        var (tokens, page) = (Desk.Stats.Get(RewardId.CurrencyDrill), Desk.Ui.GetWindow<ThimblesPage>());
        if (!tokens.HasBalance)
            return null;
        tokens.Spend(1);
        PrefsManager.SetInt(Thimbles.Fallen, PrefsManager.GetInt(Thimbles.Fallen) + 1);
        return new(page.LiftAsync, new Reward(RewardId.CurrencyGem, RewardType.Currency, Gems)) { From = _ => page.Thimble.Node };
    }, token);

    protected override object Rehearse() => ChestModel.Blue.Closed;

    protected override IDisposable Listen(ThimblesPage page, CancellationToken token) => page.Thimble.Clicks.Subscribe(_ => Wish(StepAsync));

    protected override IReadOnlyList<Reward> TakeRest()
    {
        var fallen = PrefsManager.GetInt(Thimbles.Fallen);
        PrefsManager.SetInt(Thimbles.Fallen, 0);
        return fallen > 0 ? [new(RewardId.CurrencyHammer, RewardType.Currency, fallen)] : [];
    }
}

public sealed class ThimblesPage : GamePage
{
    public KitButton Thimble { get; private set; }

    public async Task LiftAsync(CancellationToken token) => await Thimble.SlideYTo(300, 2).From(0).Unscaled().Wait(token);

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        var front = Node.Ui("front").With(
            Time = kit.Timer(size: 44).At(Corner.TopRight, -190, -36), kit.Tokens(RewardId.CurrencyDrill).At(Corner.TopLeft, 44, -29),
            Thimble = kit.Button(Look.Blue, "x1").Sized(300, 200).At(Corner.Center), close);
        return kit.GameFrame("thimbles", close, front, _ => { }, kit.Surface(Surfaces.Plate(Tones.Green, 1)).Fill(), front).Node;
    }
}

public sealed class ThimblesSoon : ComingSoonPopup
{
    protected override Node Build(Kit kit) => Announcement(kit, "thimbles", HeaderLook.Green, kit.Icon(Icon.Hammer, 400), "thimbles_soon");
}

public sealed class ThimblesInvitation : ActiveAnnouncePopup
{
    static readonly Prop Thimble = new("thimble", mesh => mesh.Lathe(default, [(.7f, 0), (.52f, 1.1f), (.2f, 1.35f)], [Finish.Satin(0xDCE6F8)], 24, Caps.Top));

    protected override Node Build(Kit kit) =>
        Poster(kit, new(() => new(Thimble.Standing()), Tones.Sky, Tones.Green, 0x24501A, "thimbles", "thimbles_line", "announce_enter"));
}

/// <summary>The window with the game's rules, which closes with the game.</summary>
public sealed class ThimblesRules : Game.Window, IPartOf<ThimblesPage>
{
    protected override Node Build(Kit kit) => kit.Popup("info", kit.Paragraph("info")).Node;
}
