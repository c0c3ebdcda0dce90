namespace Game.Tests;

public class ManagerRewardTests
{
    [Fact]
    public void Cards_are_the_players_before_they_are_shown_and_chests_show_their_own()
    {
        using var game = new ManagersGame(1);
        var screen = new Screen();
        var provider = new ManagersRewardProvider(game.Inventory, game.Get<GameStats>(), new(() => [screen]), new());

        var showing = provider.ApplyReward(new(RewardId.ManagerEpicRefuel, RewardType.Manager, 3), null, 2, null, default);
        var card = game.Inventory.GetActiveCardByID("manager_epic_refuel");
        Assert.Equal([new(card, 6, IsNew: true)], screen.Shown);
        Assert.Equal((5, false), (card.Duplicates, showing.IsCompleted));

        Assert.True(provider.ApplyReward(new(RewardId.ManagerEpicRefuel, RewardType.Manager, 1, RewardSource.LootBox), null, 1, null, default).IsCompleted);
        Assert.Equal((6, 1), (card.Duplicates, screen.Shown.Count));
    }

    [Theory]
    [InlineData("those who can be found, and not Lily before she is met", RewardId.ManagerRandomRare, RewardType.ManagerRandom,
        "rare_hospitality rare_refuel rare_vehicular")]
    [InlineData("those of later levels while there is nobody else", RewardId.ManagerRandomEpic, RewardType.ManagerRandom,
        "epic_entertainment epic_entertainment_2 epic_grayzone epic_grayzone_2 epic_hospitality epic_hospitality_2 epic_refuel epic_refuel_2 epic_vehicular epic_vehicular_2")]
    [InlineData("a rarity that nobody has", RewardId.ManagerRandomMythic, RewardType.ManagerRandom, "")]
    [InlineData("somebody who doesn't exist", RewardId.CurrencyGem, RewardType.Manager, "")]
    [InlineData("one of an event, who waits for it", RewardId.ManagerTank1, RewardType.Manager, "")]
    public void A_reward_gives(string _, RewardId id, RewardType type, string managers)
    {
        using var game = new ManagersGame(1);
        game.Get<RewardService>().ApplyRewardImmediate(new(id, type, 200));

        Assert.Equal(managers, string.Join(' ', game.Inventory.Cards.Select(card => card.Config.ID["manager_".Length..]).Order(StringComparer.Ordinal)));
        Assert.Equal(managers.Length > 0 ? 200 : 0, game.Inventory.Cards.Sum(card => card.Duplicates + 1));
    }

    sealed class Screen : IGivenCardsScreen
    {
        public List<ManagerCardGivenAdditionalData> Shown { get; } = [];

        public Task Show(IReadOnlyList<ManagerCardGivenAdditionalData> cards, CancellationToken token)
        {
            Shown.AddRange(cards);
            return new TaskCompletionSource().Task;
        }
    }
}
