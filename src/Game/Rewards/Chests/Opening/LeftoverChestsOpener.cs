namespace Game;

/// <summary>Opens the chests that were left unopened when the player begins to play.</summary>
sealed class LeftoverChestsOpener(LootBoxInventory inventory, LootBoxOpener opener) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.OpenLeftoverChests;

    public Task TryShow(GameStart start, CancellationToken token) => inventory.FirstDataToOpen is null || !ManagersActivator.Activated
        ? Task.CompletedTask
        : opener.OpenLootBoxScreen(LootBoxOpenMode.AllInventory, LootBoxAnimationMode.Default, token, announcement: WindowOpenSource.AutoStart);
}
