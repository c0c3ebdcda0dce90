namespace Events;

/// <summary>Gives a mixture of rewards, handed over by the host of any event.</summary>
sealed class LevelEventEndDebugPage(LevelEvents events, LevelEventEnding ending, MManagersInventory crew, GameStats stats) : IDebugPage
{
    static readonly RewardSource Source = RewardSource.DebugMenu;

    static Randomness Chance => Runtime.Current.Random;

    public string Name => "Gifts of events";

    public IEnumerable<DebugCommand> More =>
        from one in events.All
        from chests in new RewardId[][] { [RewardId.ChestEpic], [RewardId.ChestCommon, RewardId.ChestRare, RewardId.ChestTankLegendary] }
        select DebugCommand.Of($"{one.ExternalId}, chests: {chests.Length}", () => ending.HandOver(one, Make(chests)).Detach());

    List<Reward> Make(RewardId[] chests)
    {
        var found = crew.GetUnlockedOrFoundCards(stats.ManagersLevel);
        return
        [
            Coins(RewardId.CurrencyGem, 100, 1000), Coins(RewardId.CurrencyHammer, 5, 50), Coins(RewardId.CurrencyBourbon, 5, 30), Coins(RewardId.CurrencyAdTicket, 1, 5),
            new(RewardId.MoneyBoosterX2For10, RewardType.MoneyBooster, 1, Source),
            .. found.Take(3).Select(_ => new Reward(RewardIdHelper.Managers[found.RandomElement()!.ID], RewardType.Manager, Chance.Range(1, 16), Source)),
            new(RewardId.ManagerRandomEpic, RewardType.ManagerRandom, 5, Source),
            .. from card in new[] { RewardId.VaultCardRandomCommon, RewardId.VaultCardRandomRare, RewardId.VaultCardRandomEpic, RewardId.VaultCardRandomLegendary }
               select new Reward(card, RewardType.VaultCard, 1, Source),
            .. chests.Select(chest => new Reward(chest, RewardType.Chest, 1, Source)),
        ];
    }

    static Reward Coins(RewardId coin, int least, int below) => new(coin, RewardType.Currency, Chance.Range(least, below), Source);
}
