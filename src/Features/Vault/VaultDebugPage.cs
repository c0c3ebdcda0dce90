namespace Features;

sealed class VaultDebugPage(VaultBuffsService vault, FeatureGates gates, MUI ui, IEnumerable<FlashTrapRun> traps) : IDebugPage
{
    public string Name => "Workshop";

    [DebugAction("Open", "Whatever the player has reached.")]
    public void Open()
    {
        gates.Of("vault").Open();
        ui.ShowWindowByFade<VaultScreen>();
    }

    [DebugAction("Give each card", "So many copies. Of those that are forged, the cards themselves.")]
    public void GiveAll(int copies)
    {
        vault.Give([.. vault.Cards.Where(card => !card.IsForgeable).SelectMany(card => Enumerable.Repeat(card, copies))], RewardSource.DebugMenu);
        foreach (var card in vault.Cards.Where(card => card.IsForgeable))
            vault.GiveForged(card, copies);
    }

    [DebugAction("Give blueprints")]
    public void GiveBlueprints() => vault.Give([.. vault.Cards.Where(card => card.IsForgeable)], RewardSource.DebugMenu);

    [DebugAction("Lock unique cards", "As if the player had never found them.")]
    public void LockUnique()
    {
        foreach (var card in vault.Cards.Where(card => card.IsUnique))
            vault.Lock(card);
    }

    [DebugAction("Set all to level")]
    public void SetLevel(int level)
    {
        foreach (var card in vault.Cards.Where(card => card.IsOwned))
            vault.SetLevel(card, level - 1);
    }

    [DebugAction("Start the speed camera", "Gives its card, if need be.")]
    public string StartCamera()
    {
        var card = vault[PrefKeys.FlashTrapVaultCard];
        if (!card.IsOwned)
            vault.Give([card], RewardSource.DebugMenu);
        return traps.FirstOrDefault() is { } trap && trap.Start() ? "It runs." : "It rests, or there is none here.";
    }
}
