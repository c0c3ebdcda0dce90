using Backend;
using Engine;
using Game;
using Grpc.Core;
using LiveOps;

namespace Robot;

/// <summary>A player at home and on the road, and the backend that both his machines reach.</summary>
sealed class TwoMachines : IDisposable
{
    const int Visits = 10, MostLetters = 6;
    const double LostAnswers = .05;

    /// <summary>The gift of each letter is so many times that of the one before, so that the sum tells which have come, and how often.</summary>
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

    /// <summary>What he did, in his order.</summary>
    public string Story => string.Join("\n  ", _story);

    /// <returns>Gifts that aren't in a game, or more than once.</returns>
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

        // What only one game had, the other gets once that one has given it up.
        _isReliable = true;
        for (var round = 0; round < 2; round++)
            foreach (var machine in _machines)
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
            game.Restart();
            Enter(game);
            Claim(game, chance: .5);
        }
        if (Draw(.15))
            MakeCode(game);
        else if (_code is not null && Draw(.3))
            MoveIn(game);
        else if (Draw(.1) && Wait(game, game.Root!.Get<OtherMachines>().LeaveAsync()))
        {
            Note("logs out");
            Enter(game);
        }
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
    });

    void Choose(GameHost game, bool takesNewest)
    {
        var machines = game.Root!.Get<OtherMachines>();
        if (!machines.MustChoose)
            return;
        Note(takesNewest ? "takes the other game" : "keeps this game");
        if (!takesNewest)
            machines.KeepThisGame();
        else if (!Wait(game, machines.TakeNewestAsync()))
            return;
        Enter(game);
    }

    void Claim(GameHost game, double chance)
    {
        foreach (var letter in Client(game).Mailbox.GetRegularItems().Where(letter => letter.CanClaim && Draw(chance)).ToArray())
        {
            var gift = new Game.Reward(RewardId.CurrencyBourbon, RewardType.Currency, (int)Math.Pow(Step, int.Parse(letter.ReasonId)));
            var answer = Wait(game, Client(game).Mailbox.ClaimAsync(letter.ReasonId, () => game.Level!.Get<RewardService>().ApplyRewardImmediate(gift)));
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
        if (Wait(game, machines.FindAsync(_code!)) is { } other && Wait(game, machines.MoveInAsync(other)))
            Enter(game);
        _code = null;
        Note("enters the code");
    }

    /// <summary>Until he stands in the level, and the backend knows him.</summary>
    static void Enter(GameHost game)
    {
        game.EnterLevel();
        PlayUntil(game, () => game.Root?.Get<LiveOpsService>() is { IsActive: true });
        game.EnterLevel();
    }

    static LiveOpsProvider Client(GameHost game) => game.Root!.Get<LiveOpsService>().Provider!;

    static T Wait<T>(GameHost game, Task<T> task)
    {
        PlayUntil(game, () => task.IsCompleted);
        return task.Result;
    }

    /// <summary>The backend answers from a thread of its own.</summary>
    static void PlayUntil(GameHost game, Func<bool> isOver)
    {
        const double glimpse = .1, hour = 3600;
        for (var time = 0.0; !isOver(); time += glimpse)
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
