using Engine;
using Game;
using R3;

namespace Robot;

/// <summary>Looks at the game after every frame, and notes what must never be: an error, a screen that stays taken, money that is gone for nothing.</summary>
sealed class Watchman : IDisposable
{
    /// <summary>Seconds after which a screen counts as stuck. The toddler leaves any window sooner, if there is a way out.</summary>
    const double Patience = 200;

    readonly GameHost _game;
    readonly Thread _thread = Thread.CurrentThread;
    readonly IDisposable _watching;
    readonly List<string> _problems = [];
    readonly HashSet<string> _windows = [];
    Scope? _level;
    IDisposable? _following;
    double _freeAt;
    int _goods, _payments;

    public Watchman(GameHost game)
    {
        _game = game;
        Logger.Written += OnLogged;
        _watching = game.Runtime.Loop.On(Phase.LateUpdate, Watch, nameof(Watchman));
    }

    public IReadOnlyList<string> Problems => _problems;
    public IReadOnlySet<string> Windows => _windows;
    public int Purchases { get; private set; }

    LevelStats Stats => _level!.Get<MLevelStats>().Stats;

    /// <summary>How many things were bought that money can buy.</summary>
    int Goods => Stats.Stations.Values.Sum(station => station.UpgradedLevelNumber.Value + (station.Renovated.Value ? 1 : 0))
        + Stats.UnlockedObjects.Values.Count(state => state == 2) + _level!.Get<MLevelUpgrades>().CompletedAmount;

    /// <summary>Waits until all that flies has landed, and checks that it has arrived.</summary>
    public void CountEverything()
    {
        _game.Play(5);
        _game.EnterLevel();
        _game.Play(.1);
        var money = PrefsManager.GetDouble(_level!.Get<MLevelStats>().GetMoneyCashKey());
        if (money > 0 && !_level.Get<MUI>().Overlay.Children.Any(node => node.Name == "flight"))
            Note($"${money} was given and has never arrived");
        // In an event's level, no bar counts stars.
        if (_level.Find<StarsUIAnimator>() is not null && Stats.LevelStarsAmountUI.CurrentValue != Stats.LevelStarsAmount.CurrentValue)
            Note($"The bar counts {Stats.LevelStarsAmountUI.CurrentValue} of {Stats.LevelStarsAmount.CurrentValue} stars");
    }

    public void Dispose()
    {
        Logger.Written -= OnLogged;
        _watching.Dispose();
        _following?.Dispose();
    }

    void OnLogged(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error && Thread.CurrentThread == _thread)
            Note($"{entry}");
    }

    void Watch()
    {
        if (_game.Root!.Get<MSceneLoader>().IsSceneLoading)
        {
            _following?.Dispose();
            return;
        }
        if (_level != _game.Level)
            Enter(_game.Level!);
        WatchScreen();
        if (_payments > 0)
            CheckPayments();
    }

    void Enter(Scope level)
    {
        (_level, _freeAt, _payments) = (level, _game.Runtime.Clock.UnscaledTime, 0);
        _goods = Goods;
        level.Get<MUI>().WindowOpened.Subscribe(window => _windows.Add(window.GetType().Name));
        var (stats, number) = (level.Get<GameStats>(), level.Get<GameStats>().LevelNumber);
        _following = Disposable.Combine(
            // When a level is left, its money goes with it, which isn't a payment.
            Stats.Money.Pairwise().Where(_ => stats.LevelNumber == number).Subscribe(money => OnMoneyChanged(money.Previous, money.Current)),
            level.Get<QueuedEventsController>().EventCompleted.Subscribe(_ => _freeAt = _game.Runtime.Clock.UnscaledTime),
            stats.Get(RewardId.CurrencyGem).Balance.Where(gems => gems < 0).Subscribe(gems => Note($"The player has {gems} gems")));
    }

    void OnMoneyChanged(SafeDouble before, SafeDouble after)
    {
        if (after < SafeDouble.Zero)
            Note($"The player has ${after}");
        if (after < before && _payments++ == 0)
            _goods = Goods;
    }

    /// <summary>Checks that each payment has brought something in the same frame.</summary>
    void CheckPayments()
    {
        if (Goods - _goods < _payments)
            Note($"{_payments} payments have brought {Goods - _goods} things; {Screen}");
        Purchases += _payments;
        _payments = 0;
    }

    void WatchScreen()
    {
        var (ui, now) = (_level!.Get<MUI>(), _game.Runtime.Clock.UnscaledTime);
        if (!_level.Get<QueuedEventsController>().HasCurrentEvent && ui.OpenedWindows is [GameScreen screen] && Group.IsInteractable(screen.Content))
            _freeAt = now;
        else if (now - _freeAt > Patience)
        {
            Note($"The screen has been taken for {Patience} s; {Screen}");
            _freeAt = now;
        }
    }

    string Screen => $"taken by: {_level!.Get<QueuedEventsController>().CurrentEventType?.Urgency}, " +
        $"open: {string.Join(", ", _level.Get<MUI>().OpenedWindows.Select(window => window.GetType().Name))}";

    void Note(string problem) => _problems.Add($"at {_game.Runtime.Clock.UnscaledTime:F1} s: {problem}");
}
