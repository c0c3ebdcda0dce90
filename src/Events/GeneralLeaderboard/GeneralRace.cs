using LiveOps;
using R3;

namespace Events;

/// <summary>The race beside the campaign: whoever collects most trophies in a week wins. The first trophy takes the player in.</summary>
public sealed class GeneralRace : IRace, IClientValueSource
{
    internal static readonly EventDefinition Definition = new("General Leaderboard", ConcreteCalendarEventType.GeneralLeaderboard, "general-leaderboard", new(
        GeneralLeaderboardKeys.GeneralLeaderboardEventNumKey, GeneralLeaderboardKeys.GeneralLeaderboardPassNumber,
        GeneralLeaderboardKeys.GeneralLeaderboardAnnounceLastShownIndex)) { Data = new GeneralLeaderboardPrefKeyAttribute(), InChests = ManagerResourceType.GeneralLeaderboardToken };

    internal static readonly RaceLook RaceLook = new("general_leaderboard_title", new("racer", mesh => Cars.MuscleCar.Build(mesh, Finish.Paint(0xE8392F), 0xFFD24A)));

    readonly MRemoteConfig _remote;
    readonly PackedChests _chests;
    readonly MUI _ui;
    readonly TipController _tips;
    readonly Linker _level;
    (string? Key, GeneralLeaderboardBalanceConfig Numbers)? _balance;

    public GeneralRace(EventCalendar calendar, MRemoteConfig remote, GameStats stats, PackedChests chests, MUI ui, TipController tips, Scope scope, Linker level)
    {
        (_remote, _chests, _ui, _tips, _level) = (remote, chests, ui, tips, level);
        Event = calendar.Of(Definition);
        Tokens = stats.Get(RewardId.CurrencyGeneralLeaderboardToken);
        Score = level.Own(Tokens.Balance.Select(amount => (double)amount).ToReadOnlyReactiveProperty());
        Board = new(this, scope);
    }

    public LiveEvent Event { get; }
    public BalanceProvider Tokens { get; }
    public Leaderboard Board { get; }
    public ReadOnlyReactiveProperty<double> Score { get; }

    public string EntriesKey => GeneralLeaderboardKeys.LiveOpsLeaderboardRewardData_GL;
    public string FinishedKey => PrefKeys.IsAnyLBEventFinished;
    public IReadOnlyList<LeaderboardPrize> Prizes => Numbers.Prizes;
    public RaceLook Look => RaceLook;

    /// <summary>The numbers of the run that is on, which may have a document of its own.</summary>
    public GeneralLeaderboardBalanceConfig Numbers
    {
        get
        {
            var key = Event.Run?.BalanceKeys is [var named] ? named : null;
            if (_balance is not { } known || known.Key != key)
                _balance = known = (key, GeneralLeaderboardBalanceConfig.Load(_remote, key));
            return known.Numbers;
        }
    }

    /// <summary>Trophies can be earned now.</summary>
    public bool IsOn => Event.State.CurrentValue == CalendarEventState.Active;

    public void ShowRules() => _ui.ShowWindowByFade<GeneralLeaderboardInfoScreen>(WindowOpenSource.Manual);

    public IReadOnlyList<Reward> Pack(LeaderboardPrize prize) => _chests.Pack(prize);

    /// <summary>Opens the race. A player without trophies gets a tip how to win them instead.</summary>
    public async Task Enter(Rect from)
    {
        if (!IsOn)
            _tips.ShowTip(Event.State.CurrentValue == CalendarEventState.Locked ? Event.Gate.WhenItOpens() : "coming_soon", from);
        else if (!Event.IsJoined.CurrentValue && !Tokens.HasBalance)
            _tips.ShowTip("general_leaderboard_no_token", from);
        else if (await _ui.Ask(Event.EnterAsync(), isJoined => !isJoined, _level.Token))
        {
            // Whoever has found it needn't be told of it.
            Event.MarkAnnounced();
            _ui.ShowModeledWindowByFade<LeaderboardScreen, ILeaderboard>(Board, WindowOpenSource.Manual);
        }
    }

    IReadOnlyList<CombinedHash<int>> IClientValueSource.GetLeaderboardPlaces() =>
        Board.Place.CurrentValue > 0 ? [new(Definition.ExternalId, Board.Place.CurrentValue)] : [];

    internal void OnAwake()
    {
        Board.OnAwake();
        _level.Own(Event.State.CombineLatest(Tokens.Balance, (state, amount) => state == CalendarEventState.Active && amount > 0)
            .Where(isIn => isIn).Subscribe(_ => Event.JoinAsync().Detach()));
    }
}
