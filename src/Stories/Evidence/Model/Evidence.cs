using R3;

namespace Stories;

/// <summary>The clues that were found in the present state, and the gems that the player still gets for them.</summary>
public sealed class Evidence(GameStats stats, GameBalanceService balance, RewardService rewards, QuestEvents quests) : IEvidenceCount
{
    readonly Subject<Unit> _changed = new();
    readonly int _level = stats.LevelNumber;
    bool _isPlanDue;

    public Case Case { get; internal set; } = Case.On(stats.LevelNumber);

    /// <summary>Fires when a clue was found, and when drawers were emptied or bought.</summary>
    public Observable<Unit> Changed =>
        _changed.Merge(rewards.Applied.Where(reward => reward.ID == RewardId.ProgressEvidenceBattlePass).AsUnitObservable());

    /// <summary>Clues that were found. In Nevada, a plan that waits to be carried out counts as one; in later states it leads to the last of them.</summary>
    public int Found =>
        Math.Min(Case.Clues.Count(clue => PrefsManager.GetBool(clue.Scene)) + (IsPlanDue && Case.State == StateName.Nevada ? 1 : 0), Case.Clues.Count);

    /// <summary>All clues of states that the player has left count, in this round or an earlier one, and of the present state those whose gems were taken.</summary>
    int IEvidenceCount.Collected => _level >= Campaign.Levels.Count ? Case.All.Sum(past => past.Clues.Count)
        : Case.All.TakeWhile(past => past.State != Case.State).Sum(past => past.Clues.Count) + Paid;

    /// <summary>There are enough clues for a board.</summary>
    public bool IsOpen => Found >= Case.OpensAt;

    /// <summary>How many clues the player has been shown.</summary>
    public int Told { get => PrefsManager.GetInt(Case.Told); set => PrefsManager.SetInt(Case.Told, value); }

    /// <summary>The player has taken gems for a clue of this state.</summary>
    public bool HasPaid => Row(isSecret: false).Paid + Row(isSecret: true).Paid > 0;

    /// <summary>The state's last scene waits until the player carries out the plan.</summary>
    public bool IsPlanDue
    {
        get => _isPlanDue;
        set
        {
            _isPlanDue = value;
            Tell();
        }
    }

    /// <summary>The player has bought the top secret drawers. Each opens when its clue is found.</summary>
    public bool HasPass => PrefsManager.GetInt(Case.PassEnd) is not 0 and var end && end >= _level;

    /// <summary>The first and the last level of the state, numbered as the player sees them.</summary>
    public (int First, int Last) Levels => (_level - _level % Campaign.LevelsInState + 1, _level - _level % Campaign.LevelsInState + Campaign.LevelsInState);

    public IEnumerable<Drawer> Drawers => Enumerable.Range(0, Case.Clues.Count).SelectMany(step => new Drawer[] { new(step, IsSecret: false), new(step, IsSecret: true) });

    public IEnumerable<Drawer> Ready => Drawers.Where(drawer => this[drawer] == DrawerState.Ready);

    public DrawerState this[Drawer drawer] =>
        RowOf(drawer)[drawer.Step] ? DrawerState.Empty
        : drawer.Step >= Found ? DrawerState.Closed
        : GetReward(drawer).GetIntAmount() == 0 ? DrawerState.Empty
        : drawer.IsSecret && !HasPass ? DrawerState.Locked
        : DrawerState.Ready;

    public Reward GetReward(Drawer drawer) => GetRewards(Case, drawer.IsSecret)[drawer.Step];

    public int GetGems(IEnumerable<Drawer> drawers) => drawers.Sum(drawer => GetReward(drawer).GetIntAmount());

    /// <summary>The same without a booster, which may be over when the gems are given, or doubles them then.</summary>
    internal int GetPlainGems(IEnumerable<Drawer> drawers) => drawers.Sum(drawer => (int)GetReward(drawer).GetRawAmount().GetValue());

    /// <summary>Gems that the player can take for a clue now.</summary>
    public int GetGemsLeft(int step) => GetGems(Ready.Where(drawer => drawer.Step == step));

    /// <summary>Empties drawers, if they are open and full.</summary>
    /// <param name="from">Where the gems of each drawer fly from.</param>
    public Task Claim(IEnumerable<Drawer> drawers, Func<Drawer, Node?> from)
    {
        Drawer[] full = [.. drawers.Where(drawer => this[drawer] == DrawerState.Ready)];
        var giving = PrefsManager.Together(() =>
        {
            Note(full);
            return rewards.ApplyRewardsSimultaneously([.. full.Select(GetReward)], index => from(full[index]));
        });
        Tell();
        return giving;
    }

    /// <summary>Marks drawers as empty whose gems the player got in another way.</summary>
    internal void Note(IReadOnlyCollection<Drawer> paid)
    {
        if (paid.Count == 0)
            return;
        foreach (var row in paid.GroupBy(drawer => drawer.IsSecret))
            Row(row.Key).Pay(row.Select(drawer => drawer.Step));
        quests.OnEvidenceAmountUpdated((int)Case.State, Case.Clues.Count, Paid);
    }

    internal IReadOnlyList<Reward> GetRewards(Case of, bool isSecret)
    {
        var row = balance.BalanceConfig.EvidenceRewards[of.State];
        return isSecret ? row.EliteGemRewards : row.FreeGemRewards;
    }

    internal void Tell() => _changed.OnNext(default);

    int Paid => Math.Max(Row(isSecret: false).Paid, Row(isSecret: true).Paid);

    RewardRow RowOf(Drawer drawer) => Row(drawer.IsSecret);
    RewardRow Row(bool isSecret) => new(isSecret ? Case.EliteRow : Case.FreeRow, Case.Clues.Count);
}
