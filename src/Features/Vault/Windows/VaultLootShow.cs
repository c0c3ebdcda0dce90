namespace Features;

/// <summary>Shows new cards, wherever they come from. Cards that come during a show aren't turned over: they belong to the player already.</summary>
sealed class VaultLootShow(VaultBuffsService vault, CollectionChoice collection, MUI ui, Linker level)
{
    /// <summary>Does something that brings cards, and turns them over.</summary>
    public async Task Open(Func<IReadOnlyList<VaultBuff>> get)
    {
        var (before, known) = (collection.IsCars ? null : vault.Standing, vault.Cards.Where(card => card.IsOwned).ToHashSet());
        if (get() is { Count: > 0 } cards)
            await Show(VaultLoot.Of(cards, before, known));
    }

    /// <summary>Ends when the player has seen all of it, and what it did for the vault.</summary>
    public async Task Show(VaultLoot loot)
    {
        var screen = ui.GetWindow<VaultLootScreen>();
        if (screen.IsOpened.CurrentValue || screen.IsAwaited)
            return;
        ui.ShowModeledWindowByFade<VaultLootScreen, VaultLoot>(loot);
        await screen.WaitClosed(level.Token);
        if (loot.Before is { } before && before.Level < vault.Standing.Level)
            await ui.ShowModeledWindowByFade<VaultEvolutionPopup, VaultEvolutionNews>(new(before.Level)).WaitClosed(level.Token);
    }
}
