using R3;

namespace Stories;

/// <summary>What June has against somebody in the present state: the clues that were found, and what they still pay.</summary>
public sealed class Evidence(GameStats stats, GameBalanceService balance, RewardService rewards, QuestEvents quests) : IEvidenceCount
{
    readonly Subject<Unit> _changed = new();
    readonly int _level = stats.LevelNumber;
    bool _isPlanDue;

    public Case Case { get; internal set; } = Case.On(stats.LevelNumber);

    /// <summary>Something was found, paid or bought.</summary>
    public Observable<Unit> Changed => _changed.Merge(Observable.FromEvent<Reward>(on => rewards.Applied += on, off => rewards.Applied -= off)
        .Where(reward => reward.ID == RewardId.ProgressEvidenceBattlePass).AsUnitObservable());

    /// <summary>Clues that the player has. While a plan waits to be carried out, it counts too.</summary>
    public int Found => Math.Min(Case.Clues.Count(clue => PrefsManager.GetInt(clue.Scene) != 0) + (IsPlanDue ? 1 : 0), Case.Clues.Count);

    /// <summary>Of the states behind him, all.</summary>
    int IEvidenceCount.Collected => Case.All.TakeWhile(past => past.State != Case.State).Sum(past => past.Clues.Count) + Paid;

    /// <summary>There is enough of it for a board.</summary>
    public bool IsOpen => Found >= Case.OpensAt;

    /// <summary>Clues that the player has been shown.</summary>
    public int Told { get => PrefsManager.GetInt(Case.Told); set => PrefsManager.SetInt(Case.Told, value); }

    /// <summary>The player has claimed something in this state.</summary>
    public bool HasPaid => Row(isSecret: false).Paid + Row(isSecret: true).Paid > 0;

    /// <summary>The last scene of the state waits until the player says so.</summary>
    public bool IsPlanDue
    {
        get => _isPlanDue;
        set
        {
            _isPlanDue = value;
            Tell();
        }
    }

    /// <summary>The top secret drawers are the player's, as far as their clues were found.</summary>
    public bool HasPass => PrefsManager.GetInt(Case.PassEnd) is not 0 and var end && end >= _level;

    /// <summary>The levels of the state as the player counts them, through all rounds.</summary>
    public (int First, int Last) Levels => (_level - _level % Campaign.LevelsInState + 1, _level - _level % Campaign.LevelsInState + Campaign.LevelsInState);

    public IEnumerable<Drawer> Drawers => Enumerable.Range(0, Case.Clues.Count).SelectMany(step => new Drawer[] { new(step, IsSecret: false), new(step, IsSecret: true) });

    public IEnumerable<Drawer> Ready => Drawers.Where(drawer => this[drawer] == DrawerState.Ready);

    public DrawerState this[Drawer drawer] =>
        RowOf(drawer)[drawer.Step] ? DrawerState.Empty
        : drawer.Step >= Found ? DrawerState.Closed
        : drawer.IsSecret && !HasPass ? DrawerState.Locked
        : DrawerState.Ready;

    public Reward GetReward(Drawer drawer) => GetRewards(Case, drawer.IsSecret)[drawer.Step];

    public int GetGems(IEnumerable<Drawer> drawers) => drawers.Sum(drawer => GetReward(drawer).GetIntAmount());

    /// <summary>What the clue still has for the player, now or once he has bought its secret drawer.</summary>
    public int GetGemsLeft(int step) => GetGems(Ready.Where(drawer => drawer.Step == step));

    /// <summary>Empties drawers, if they are open and full.</summary>
    /// <param name="from">From where the gems of each fly.</param>
    public Task Claim(IEnumerable<Drawer> drawers, Func<Drawer, Node?> from)
    {
        Drawer[] full = [.. drawers.Where(drawer => this[drawer] == DrawerState.Ready)];
        var giving = Task.CompletedTask;
        PrefsManager.Together(() =>
        {
            Note(full);
            giving = rewards.ApplyRewardsSimultaneously([.. full.Select(GetReward)], index => from(full[index]));
        });
        Tell();
        return giving;
    }

    /// <summary>These were paid in another way.</summary>
    internal void Note(IReadOnlyCollection<Drawer> paid)
    {
        if (paid.Count == 0)
            return;
        foreach (var row in paid.GroupBy(drawer => drawer.IsSecret))
            Row(row.Key).Pay(row.Select(drawer => drawer.Step));
        quests.OnEvidenceAmountUpdated((int)Case.State, Case.Clues.Count, Paid);
    }

    internal IReadOnlyList<Reward> GetRewards(Case of, bool isSecret) =>
        balance.BalanceConfig.EvidenceRewards[of.State] is var row && isSecret ? row.EliteGemRewards : row.FreeGemRewards;

    internal void Tell() => _changed.OnNext(default);

    int Paid => Math.Max(Row(isSecret: false).Paid, Row(isSecret: true).Paid);

    RewardRow RowOf(Drawer drawer) => Row(drawer.IsSecret);
    RewardRow Row(bool isSecret) => new(isSecret ? Case.EliteRow : Case.FreeRow, Case.Clues.Count);
}
