using Art;
using Engine;
using Events;
using Game;

namespace Robot;

/// <summary>
/// The smallest mini-game there can be: for a token a thimble is lifted, with gems below it. Each time a hammer falls off the table, and stays there.
/// </summary>
/// <param name="kind">The event of the backend in which it is played.</param>
public sealed class Thimbles(string kind) : IGameModule, IPrefKeySource
{
    public const string Fallen = "ThimblesFallen";

    readonly EventDefinition _definition = new(kind, ConcreteCalendarEventType.None, "thimbles", new("ThimblesRun", "ThimblesNumber", "ThimblesAnnounced"));

    public IEnumerable<(string Name, PrefKeyType Type)> Keys =>
        from name in new[] { Fallen, _definition.Keys.Run, _definition.Keys.Number, _definition.Keys.Announced } select (name, PrefKeyType.Int);

    public void Root(ScopeBuilder services) => services.Instance<IPrefKeySource>(this);

    public void Core(ScopeBuilder services) => services
        .Instance(_definition)
        .Single<IMiniGame>(level => new ThimbleGame(_definition, level.Get<GameDesk>()))
        .Single<ICalendarListener>(level => level.Get<IMiniGame>());
}

public sealed class ThimbleGame(EventDefinition definition, GameDesk desk) : MiniGame<ThimblesPage>(definition, desk)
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

    protected override async Task PlayAsync(ThimblesPage page, CancellationToken token)
    {
        while (true)
        {
            await page.Thimble.NextClick(token);
            await StepAsync(token);
        }
    }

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

/// <summary>Has the rules of the game in it, and closes with it.</summary>
public sealed class ThimblesRules : Game.Window, IPartOf<ThimblesPage>
{
    protected override Node Build(Kit kit) => kit.Popup("info", kit.Paragraph("info")).Node;
}
