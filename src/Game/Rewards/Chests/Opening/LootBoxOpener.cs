namespace Game;

/// <summary>Opens the player's chests before his eyes, one after the other. However a run ends, the opener is free afterwards.</summary>
public sealed class LootBoxOpener(
    LootBoxInventory inventory, LootGenerator generator, RewardService rewards, MUI ui, GameStats stats, QuestEvents events)
{
    static readonly Logger Log = Logger.For<LootBoxOpener>();

    LootBoxOpenMode _currentMode;
    int _leftAmount;

    /// <summary>Chests are being opened. Those that the player gets meanwhile join the queue.</summary>
    public bool IsActive => _currentMode != LootBoxOpenMode.None;

    /// <summary>No chest is being opened, and none waits for its turn.</summary>
    public bool IsFree => _leftAmount < 1 && !IsActive;

    LootBoxScreen Screen => ui.GetWindow<LootBoxScreen>();

    /// <summary>Lets so many more of the inventory's chests be opened.</summary>
    public void AddBoxesToQueue(int amount) => _leftAmount += amount;

    /// <summary>Opens chests of the inventory, or leaves them to the run that is opening chests already.</summary>
    /// <param name="mode">None opens all.</param>
    /// <param name="announcement">With it, the player is first shown what the first chest may hold, if he doesn't know yet.</param>
    public Task OpenLootBoxScreen(
        LootBoxOpenMode mode, LootBoxAnimationMode animation, CancellationToken token, bool allowSkip = true, WindowOpenSource? announcement = null) =>
        IsActive ? Task.CompletedTask : Run(mode == LootBoxOpenMode.None ? LootBoxOpenMode.AllInventory : mode, async () =>
        {
            // A dialogue is played to its end first.
            while (ui.OpenedWindows.Any(window => window is PlayerDialogueScreen))
                await Wait.NextFrame(token);
            if (announcement is { } source && Next() is { NeedPopupOpen: true } first)
            {
                if (!await Announce(first, source, token))
                    return;
                animation = animation with { OpensItself = true };
            }
            await OpenInventory(animation, allowSkip, token);
        });

    /// <summary>Opens a chest that isn't in the inventory, and then those that were given meanwhile.</summary>
    public async Task OpenSingleLootBox(LootBoxData chest, RewardSource source, CancellationToken token, string? sourceType = null)
    {
        while (IsActive)
            await Wait.NextFrame(token);
        await Run(LootBoxOpenMode.QueueWithAmount, async () =>
        {
            await Show(chest, Take(LootBoxDataToOpen.Of(chest, source, stats), isStored: false), LootBoxAnimationMode.Default,
                allowSkip: true, sourceType, token);
            await OpenInventory(LootBoxAnimationMode.Default, allowSkip: true, token);
        });
    }

    async Task Run(LootBoxOpenMode mode, Func<Task> open)
    {
        _currentMode = mode;
        try
        {
            await open();
        }
        finally
        {
            (_currentMode, _leftAmount) = (LootBoxOpenMode.None, 0);
            ui.Open<LootBoxScreen>()?.CloseByFade();
        }
    }

    LootBoxDataToOpen? Next() => _currentMode == LootBoxOpenMode.QueueWithAmount && _leftAmount < 1 ? null : inventory.FirstDataToOpen;

    Task<bool> Announce(LootBoxDataToOpen chest, WindowOpenSource source, CancellationToken token) =>
        ui.ShowModeledWindowByFade<ManagerChestOpenScreen, ChestScreenModel>(new(chest), source).OnResultAsync(token);

    async Task OpenInventory(LootBoxAnimationMode animation, bool allowSkip, CancellationToken token)
    {
        for (; Next() is { } chest; animation = LootBoxAnimationMode.Default)
        {
            _leftAmount = Math.Max(0, _leftAmount - 1);
            IReadOnlyList<Loot> loot;
            try
            {
                loot = Take(chest, isStored: true);
            }
            catch (Exception error)
            {
                Log.Error(error, $"{chest.LootBoxData.ID} can't be opened now");
                inventory.PutAside(chest);
                continue;
            }
            await Show(chest.LootBoxData, loot, animation, allowSkip, null, token);
        }
    }

    /// <summary>The chest turns into its loot, on the disk too in one step: a game that ends now loses nothing and gets nothing twice.</summary>
    IReadOnlyList<Loot> Take(LootBoxDataToOpen chest, bool isStored) => PrefsManager.Together(() =>
    {
        var loot = generator.GenerateLootData(chest);
        if (isStored)
            inventory.Remove(chest);
        rewards.Promise([.. loot.Select(item => item.Reward)]);
        rewards.ApplyRewardsSimultaneously(RewardsOf(loot, LootMode.Apply), _ => null, addToCache: false).Detach();
        return loot;
    });

    async Task Show(LootBoxData chest, IReadOnlyList<Loot> loot, LootBoxAnimationMode animation, bool allowSkip, string? sourceType, CancellationToken token)
    {
        if (loot.Count == 0)
        {
            Log.Error($"{chest.LootBoxType} has no parsed rewards, the chest is skipped.");
            return;
        }
        events.OnLootBoxOpening(chest);
        Screen.Show(new(chest, loot, animation, allowSkip));
        await Screen.OnSummaryAsync(token);
        await GrantInTheEnd(RewardsOf(loot, LootMode.CacheAndApplyInTheEnd), sourceType);
        await Screen.OnLootBoxOpenedAsync(token);
    }

    async Task GrantInTheEnd(Reward[] promised, string? sourceType)
    {
        // Nothing waits for a chest out of a chest: its grant ends only after this run, which would wait for ever.
        foreach (var chest in promised.Where(reward => reward.Type == RewardType.Chest))
            rewards.ApplyRewardsSimultaneously([chest.WithSource(RewardSource.LootBox)], _ => null, addToCache: false, sourceType: sourceType).Detach();
        var others = Array.FindAll(promised, reward => reward.Type != RewardType.Chest);
        try
        {
            await rewards.ApplyRewardsSimultaneously(others, i => Screen.GetStartPoint(others[i]), addToCache: false, sourceType: sourceType);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error(error, "Some loot stays promised until the next start");
        }
    }

    static Reward[] RewardsOf(IReadOnlyList<Loot> loot, LootMode mode) => [.. loot.Where(item => item.LootMode == mode).Select(item => item.Reward)];
}
