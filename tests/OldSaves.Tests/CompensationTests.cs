namespace OldSaves.Tests;

/// <summary>Players are paid back once for what updates have taken from them.</summary>
public class CompensationTests
{
    const string FlashTrap = "pref_vault_buff_key_Unique_2_FlashTrap";

    [Fact]
    public void Unique_cards_are_lowered_and_refunded_together_wherever_the_game_is_cut_off()
    {
        var (disk, vault) = (new CrashingDisk(), new Vault(new VaultCardStanding(FlashTrap, VaultBuffRarity.Unique, Level: 10)));
        using (var player = new Newcomer(disk, vault))
        {
            player.WaitFor<CompensationPopup>();
            PrefsManager.ForceSave();
            var before = disk.States.Count - 1;
            Assert.Equal(10, vault.Cards[0].Level);
            player.Tap("GOT IT");
            player.Game.Play(2);
            disk.States.RemoveRange(0, before);
        }
        foreach (var state in disk.States)
        {
            using var player = new Newcomer(new CrashingDisk(state), vault);
            Confirm(player);
            Assert.Equal((1725, 6), (Has(player, RewardId.CurrencyHammer), vault.Cards[0].Level));
        }
    }

    [Theory]
    [InlineData(5, "", 22 * (2 + 3 + 3 + (2 + 1) * 3 + 4), 6 + 30)]
    [InlineData(7, "comp_unique+wb", 22 * (2 + 3 + 3 + (2 + 1) * 3 + 4), 6 + 30)]
    [InlineData(7, "", 0, 0)]
    public void Who_leaves_the_other_workshop_is_paid_for_all_he_put_in(int version, string meta, int gems, int hammers)
    {
        var vault = new Vault(
            new("plain", VaultBuffRarity.Common, Level: 2, Collected: 3), new("unseen", VaultBuffRarity.Common, Level: null),
            new("forged", VaultBuffRarity.Rare, Level: 1, Collected: 1, Recipes: 4, "plain", "unseen"), new("other", VaultBuffRarity.Unique, Level: 3));
        var save = new MemoryStore();
        save.SetString(PrefKeys.ShortGameBalanceKey, """{"_v":4,"_n":"unique+wb"}""");
        save.SetString(PrefKeys.GameBalanceKey,
            BalanceDocument.Packaged("game_balance").Replace("\"_version\": 1", $"\"_version\": {version}").Replace("\"_metaData\": \"", $"\"_metaData\": \"{meta}"));
        using var player = new Newcomer(save, vault);
        var had = Has(player, RewardId.CurrencyGem);
        Confirm(player);
        Assert.Equal((had + gems, hammers), (Has(player, RewardId.CurrencyGem), Has(player, RewardId.CurrencyHammer)));
    }

    [Theory]
    [InlineData(17, 12, 5, 0)]
    [InlineData(36, 13, 5, 0)]
    [InlineData(36, 12, 8, 1100)]
    [InlineData(18, 12, 5, 500)]
    public void Veterans_managers_keep_their_share_of_the_way_to_collecting(int levelsPlayed, int firstDay, int level, int bourbon)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.OverallLevelNumber, levelsPlayed);
        save.SetString(PrefKeys.FirstSessionDateTime, new DateTime(2025, 12, firstDay, 12, 0, 0, DateTimeKind.Utc).ParseForSaves());
        save.SetString(PrefKeys.ManagersSave,
            """{"List":[{"ID":"manager_common_refuel","Level":5,"Duplicates":2},{"ID":"manager_legendary_1","Level":1,"Duplicates":0}]}""");
        using var player = new Newcomer(save);
        Confirm(player);
        Assert.Equal([(level, 2), (1, 0)], player.Get<MManagersInventory>().Cards.Select(card => (card.Level, card.Duplicates)));
        Assert.Equal(bourbon, Has(player, RewardId.CurrencyBourbon));
        Assert.Null(player.Get<ManagersCompensationService>().GetCompensation());
    }

    static void Confirm(Newcomer player)
    {
        if (player.Open<CompensationPopup>() is not null)
            player.Tap("GOT IT");
        player.Game.Play(2);
    }

    static int Has(Newcomer player, RewardId currency) => player.Get<GameStats>().Get(currency).CurrentAmount;

    /// <summary>Keeps the levels of its cards in the save.</summary>
    sealed class Vault(params VaultCardStanding[] cards) : ICompensatedVault, IStandIn
    {
        public string Module => "VaultModule";

        public IReadOnlyList<VaultCardStanding> Cards =>
            [.. cards.Select(card => card.Key == FlashTrap ? card with { Level = PrefsManager.GetInt(FlashTrap, card.Level!.Value) } : card)];
        public bool IsComplete => false;
        public int UniqueCardMaxLevel => 6;

        public int GetCardsToUpgrade(int level) => level + 2;
        public void SetLevel(string key, int level) => PrefsManager.SetInt(key, level);
        public void Gameplay(ScopeBuilder services) => services.Instance<ICompensatedVault>(this);
    }
}
