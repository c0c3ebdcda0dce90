using Backend;
using Engine;
using Game;
using Grpc.Core;
using LiveOps;

namespace Robot;

/// <summary>A player at home and on the road, and the backend that both his machines reach.</summary>
sealed class TwoMachines : IDisposable
{
    const int Visits = 7, MostLetters = 5;
    const double LostAnswers = .05;

    /// <summary>
    /// The gift of each letter is this many times that of the one before, so that the player's gems tell which gifts have come, and how often.
    /// </summary>
    const int Step = 8;

    readonly Random _random;
    readonly SimulatedTime _time = new(new(2030, 1, 1, 12, 0, 0, TimeSpan.Zero));
    readonly DataFolder _folder = new(Directory.CreateTempSubdirectory().FullName);
    readonly List<MailboxItemDto> _letters = [];
    readonly List<string> _story = [];
    readonly Machine[] _machines = [new("home"), new("road")];
    readonly BackendService _backend;
    readonly BackendModule _module;
    string? _code;
    bool _isReliable;

    public TwoMachines(int seed)
    {
        _random = new(seed);
        var key = new string('k', 32);
        _backend = new(new()
        {
            DatabasePath = Path.Combine(_folder.Path, BackendSettings.DatabaseFile), ApiKey = key, SecretKey = key, Time = _time,
            Content = BackendContent.FromAssets(_folder.Folder("cache")) with { Features = () => [], Letters = () => [.. _letters] },
        });
        var address = BackendAddress.InProcess(CarryAsync);
        _module = new(new(new(address.Uri, address.CreateTransport) { Patience = address.Patience }, key, key), _folder.Folder("client"));
    }

    /// <summary>What the player did, for the report of a fault.</summary>
    public string Story => string.Join("\n  ", _story);

    /// <returns>Gifts that are missing in a game, or came more than once.</returns>
    public IEnumerable<string> Play()
    {
        _isReliable = true;
        Write();
        Visit(_machines[0], MakeCode);
        Visit(_machines[1], MoveIn);
        for (var visit = 0; visit < Visits; visit++)
        {
            _isReliable = false;
            _time.Advance(TimeSpan.FromHours(1));
            if (_letters.Count < MostLetters && Draw(.5))
                Write();
            Visit(_random.GetItems(_machines, 1)[0], DoAnything);
        }

        // In the end, every answer arrives, and each machine is visited twice, so that both games get all gifts: those that came to the other one
        // are free again only after this one's game was kept.
        _isReliable = true;
        foreach (var machine in new[] { _machines[0], _machines[1], _machines[0], _machines[1] })
            Visit(machine, game =>
            {
                Choose(game, takesNewest: true);
                Claim(game, chance: 1);
            });
        return from machine in _machines from letter in Enumerable.Range(0, _letters.Count)
            let times = machine.Gifts / (int)Math.Pow(Step, letter) % Step
            where times != 1
            select $"at {machine.Name}, letter {letter} has paid {times} times";
    }

    public void Dispose()
    {
        _backend.Dispose();
        Directory.Delete(_folder.Path, recursive: true);
    }

    void DoAnything(GameHost game)
    {
        Choose(game, takesNewest: Draw(.5));
        Claim(game, chance: .5);
        if (Draw(.4))
        {
            Note("throws away what he has claimed");
            Client(game).Mailbox.DeleteAllClaimed();
            game.Play(1);
        }
        if (Draw(.2))
        {
            Note("starts anew");
            Renew(game, () =>
            {
                game.Restart();
                return true;
            });
            Claim(game, chance: .5);
        }
        if (Draw(.15))
            MakeCode(game);
        else if (_code is not null && Draw(.3))
            MoveIn(game);
        else if (Draw(.1) && Renew(game, () => Wait(game, game.Root!.Get<OtherMachines>().LeaveAsync())))
            Note("logs out");
    }

    void Visit(Machine machine, Action<GameHost> play)
    {
        _story.Add($"{machine.Name}:");
        using var game = new GameHost(machine.Save, _time, seed: 1, [.. GameModules.In(), _module], isWatched: false);
        Enter(game);
        play(game);
        machine.Gifts = game.Root!.Get<GameStats>().Get(RewardId.CurrencyBourbon).CurrentAmount;
        if (_isReliable || Draw(.8))
            game.Quit();
        else
            Note("pulls the plug");
    }

    void Write() => _letters.Add(new()
    {
        ReasonId = $"{_letters.Count}", Type = MailboxItemType.Reward, CreatedDateTime = _time.GetUtcNow().UtcDateTime, ExpiredDateTime = new(2031, 1, 1),
        Reward = LiveOps.Reward.Of(new RewardItem { Type = ItemType.Bourbon, Count = (int)Math.Pow(Step, _letters.Count) }),
    });

    void Choose(GameHost game, bool takesNewest)
    {
        var machines = game.Root!.Get<OtherMachines>();
        if (!machines.MustChoose)
            return;
        Note(takesNewest ? "takes the other game" : "keeps this game");
        if (takesNewest)
            Renew(game, () => Wait(game, machines.TakeNewestAsync()));
        else
            machines.KeepThisGame();
    }

    void Claim(GameHost game, double chance)
    {
        foreach (var letter in Client(game).Mailbox.GetRegularItems().Where(letter => letter.CanClaim && Draw(chance)).ToArray())
        {
            var gift = ParseRewardService.ParseIReward(letter.Item.Reward, RewardSource.None).Single();
            var level = game.Level!;
            var answer = Wait(game, Client(game).Mailbox.ClaimAsync(letter.ReasonId, () => level.Get<RewardService>().ApplyRewardImmediate(gift), level.Linker.Token));
            Note($"claims letter {letter.ReasonId}: {answer}");
        }
    }

    void MakeCode(GameHost game)
    {
        _code = Wait(game, game.Root!.Get<OtherMachines>().PackAsync());
        Note("writes down a code");
    }

    void MoveIn(GameHost game)
    {
        var machines = game.Root!.Get<OtherMachines>();
        if (Wait(game, machines.FindAsync(_code!)) is { } other)
            Renew(game, () => Wait(game, machines.MoveInAsync(other)));
        _code = null;
        Note("enters the code");
    }

    /// <summary>Does something that may start all services anew, and waits for that.</summary>
    static bool Renew(GameHost game, Func<bool> tryAct)
    {
        var run = game.Root;
        if (!tryAct())
            return false;
        PlayUntil(game, () => game.Root != run);
        Enter(game);
        return true;
    }

    /// <summary>
    /// Waits until the player stands in the level, and the backend knows him. A game that has nothing to lose gives way to the newest by itself.
    /// </summary>
    static void Enter(GameHost game)
    {
        Scope? run;
        do
        {
            game.EnterLevel();
            run = game.Root;
            PlayUntil(game, () => game.Root?.Get<LiveOpsService>() is { IsActive: true });
            if (game.Root!.Get<OtherMachines>().MustChoose && game.Root.Get<SentGame>().IsUntouched)
                PlayUntil(game, () => game.Root != run, patience: 60);
            game.EnterLevel();
        }
        while (game.Root != run);
    }

    static LiveOpsProvider Client(GameHost game) => game.Root!.Get<LiveOpsService>().Provider!;

    static T Wait<T>(GameHost game, Task<T> task)
    {
        PlayUntil(game, () => task.IsCompleted);
        return task.Result;
    }

    /// <summary>Plays until something has happened. The backend answers from a thread of its own, so the game may have to wait for it.</summary>
    /// <param name="patience">Seconds of play after which it gives up.</param>
    static void PlayUntil(GameHost game, Func<bool> isOver, double? patience = null)
    {
        const double glimpse = .1, hour = 3600;
        for (var time = 0.0; !isOver() && !(time > patience); time += glimpse)
        {
            if (time > hour)
                throw new TimeoutException("It never happens");
            game.Runtime.Step(glimpse);
            Thread.Sleep(1);
        }
    }

    async Task<PeerReply> CarryAsync(PeerRequest request)
    {
        var reply = await _backend.HandleAsync(request);
        return _isReliable || !Draw(LostAnswers) ? reply : PeerReply.Refuse(StatusCode.Unavailable);
    }

    void Note(string deed) => _story.Add("  " + deed);

    bool Draw(double chance)
    {
        lock (_random)
            return _random.NextDouble() < chance;
    }

    sealed class Machine(string name)
    {
        public string Name => name;
        public MemoryStore Save { get; } = new();
        public int Gifts { get; set; }
    }
}
