namespace Game.Tests;

/// <summary>A level of the real game, with short ways to a crew.</summary>
sealed class ManagersGame : IDisposable
{
    readonly MemoryStore _save = new();

    public ManagersGame(int level)
    {
        _save.SetInt(PrefKeys.LevelNumber, level);
        Start();
    }

    public GameHost Host { get; private set; }
    public MManagers Managers => Get<MManagers>();
    public MManagersInventory Inventory => Managers.Inventory;
    public LevelStats Stats => Get<MLevelStats>().Stats;

    public T Get<T>() where T : notnull => Host.Level!.Get<T>();

    /// <param name="level">The level of the card, counted from 0.</param>
    public ManagerCard Hire(string id, int level = 0, StationType? at = null)
    {
        var card = Inventory.AddCard(ManagersConfig.GetCardConfig(id)!, 1, RewardSource.DebugMenu);
        Inventory.SetManagerLevelDebug(card, level);
        if (at is { } station)
            Managers.Assign(card, station);
        return card;
    }

    /// <summary>Ends the game and starts it again.</summary>
    /// <param name="meanwhile">Changes the save in between.</param>
    public void Restart(Action<MemoryStore>? meanwhile = null)
    {
        Host.Dispose();
        meanwhile?.Invoke(_save);
        Start();
    }

    public void Dispose() => Host.Dispose();

    void Start()
    {
        Host = new(_save, seed: 1, isWatched: false);
        Host.EnterLevel();
    }
}
