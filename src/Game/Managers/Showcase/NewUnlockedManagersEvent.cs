namespace Game;

/// <summary>Tells once on each level who can be found from here on. Legends have an announcement of their own.</summary>
sealed class NewUnlockedManagersEvent(MUI ui, MManagersInventory inventory, GameStats stats) : IGameStartEvent
{
    /// <summary>Before it, the story introduces the managers.</summary>
    const int FirstLevel = 2;

    public GameStartEventType EventType => GameStartEventType.NewUnlockedManagers;

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        var level = stats.ManagersLevel;
        if (level < FirstLevel || PrefsManager.GetInt(PrefKeys.NewCardsShownLevel) >= level)
            return;
        PrefsManager.SetInt(PrefKeys.NewCardsShownLevel, level);
        ManagerCardConfig[] cards = [.. inventory.GetUnlockedNotFoundCards().Where(card => card.UnlockLevel == level && card.Rarity != ManagerRarity.Legendary)];
        if (cards.Length > 0)
            await ui.ShowModeledWindowByFade<ManagerFoundCardsScreen, ManagerCardFoundScreenModel>(new(cards), WindowOpenSource.AutoStart).WaitClosed(token);
    }
}
