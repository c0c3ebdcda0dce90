using CardGame = Events.CardGame;
using Offers;
using static Game.RewardId;

namespace Features.Tests;

/// <summary>A player has the vault or cars, and whatever speaks of the one never speaks of the other.</summary>
public class CollectionTests
{
    static readonly Reward
        Hammers = new(CurrencyHammer, RewardType.Currency, 3), EpicCards = new(VaultCardRandomEpic, RewardType.VaultCard, 2), Unique = new(VaultCardFlashTrap, RewardType.VaultCard, 1);

    static readonly Reward[] Letter = [Hammers, new(CurrencyGem, RewardType.Currency, 5)];

    [Theory]
    [InlineData(CollectionKind.Undecided)]
    [InlineData(CollectionKind.Cards)]
    [InlineData(CollectionKind.Cars)]
    public void All_features_know_what_a_player_collects(CollectionKind kind)
    {
        var save = CarCollector.Save(2);
        save.SetInt(PrefKeys.AutoparkVariant, (int)kind);
        using var player = new Newcomer(save);
        var (vault, rewards, level) = (player.Get<VaultBuffsService>(), player.Get<RewardService>(), player.Game.Level!);
        vault.Give([vault[PrefKeys.WallStreetBookVaultCard]], RewardSource.Free);
        var guide = level.All<IQuestGuide>().Where(guide => guide.LeadsTo(QuestPlace.Vault)).ToArray();
        var quest = Quest.Create(new("test", QuestUniqueType.summon_vault_c, 10, Hammers), player.Get<QuestData>());
        var pack = player.Get<ComboPack>().Deal.Rewards;
        player.Get<PurchaseBonusService>();
        player.Get<LevelUpPresenter>().Open();
        var levelUp = player.WaitFor<LevelUpPopup>().Model.Rewards;
        var letter = RewardLooks.Of(Hammers);
        var (loot, dealt) = (player.Get<LootGenerator>(), player.Get<CardGame>().AllPrizes);
        var inChests = new[] { LootBoxType.road_common, LootBoxType.road_rare, LootBoxType.road_epic }.SelectMany(chest => loot.GetListedRewards(chest.GetBoxData())).ToArray();

        (string Feature, bool HasCards, bool HasCars)[] all =
        [
            ("gate", player.Get<FeatureGates>().Of("vault").IsOpen, player.Get<FeatureGates>().Of("autopark").IsOpen),
            ("button", player.Get<VaultButton>().Round.Node.IsActive, player.Get<AutoparkInventoryButton>().Round.Node.IsActive),
            ("guide of its quests", guide is [VaultGuide], guide is [AutoparkGuide]),
            ("goal of its quests", (quest.RequiredAmount, quest.Description) == (10, "Find 10 workshop cards"), (quest.RequiredAmount, quest.Description) == (4, "Find 4 cars")),
            ("picture of its quests", quest.Icon == Icon.Cards, quest.Icon == Icon.Car),
            ("shelf in the shop", !level.All<IShopSection>().Any(IsForCars), level.All<IShopSection>().Any(IsForCars)),
            ("hammers", rewards.Replace(Hammers) == Hammers, Is(rewards.Replace(Hammers), CurrencyGem, 3)),
            ("hammers paid for before the choice", Is(rewards.Replace(Hammers.AsBought()), CurrencyHammer, 3), Is(rewards.Replace(Hammers.AsBought()), CurrencyAutoparkParts, 20)),
            ("looks of hammers", letter.Icon == Icon.Hammer, (letter.Icon, letter.GetAmountText(Hammers)) == (Icon.Gem, "3")),
            ("hammers beside gems", Letter.AsCards().Count == 2, Letter.AsCards() is [var sum] && Is(sum, CurrencyGem, 8)),
            ("cards", rewards.Replace(EpicCards) == EpicCards, Is(rewards.Replace(EpicCards), CurrencyGem, 70)),
            ("looks of cards", RewardLooks.Of(EpicCards).Icon != Icon.Gem, RewardLooks.Of(EpicCards).GetAmountText(EpicCards) == "70"),
            ("gift of the fourth day", Is(player.Get<DailyRewardService>().RewardOf(4), CurrencyHammer, 5), Is(player.Get<DailyRewardService>().RewardOf(4), CurrencyGem, 5)),
            ("what lies in chests", inChests.Any(reward => reward.ID == CurrencyHammer), inChests.All(reward => reward.ID != CurrencyHammer)),
            ("what is played for", dealt.Any(IsForVault), dealt.Any(reward => reward.ID == CurrencyAutoparkParts) && !dealt.Any(IsForVault)),
            ("finished level", levelUp.Any(reward => reward.ID == CurrencyHammer), levelUp.Any(reward => Is(reward, CurrencyAutoparkParts, 150)) && levelUp.Any(reward => reward.ID == AutoparkChest)),
            ("starter pack", pack.Any(reward => reward.ID == CurrencyHammer), pack.Any(reward => Is(reward, CurrencyAutoparkParts, 200))),
            ("what cards do", vault.Stats[VaultStats.OfflineTime] > 1, vault.Stats[VaultStats.OfflineTime] == 1),
            ("what cars do", player.Get<AutoparkTraffic>().Pick(StationType.GasStation) is null && !HasCarsOnTheRoad(), HasCarsOnTheRoad()),
        ];
        Assert.All(all, row => Assert.Equal((row.Feature, kind != CollectionKind.Cars, kind == CollectionKind.Cars), row));
        // Every player may have a unique card.
        Assert.Equal(Unique, rewards.Replace(Unique));

        static bool Is(Reward? reward, RewardId id, int amount) => reward?.ID == id && reward.GetIntAmount() == amount;
        static bool IsForVault(Reward reward) => reward.ID is CurrencyHammer or CurrencyChargingCell;
        static bool IsForCars(IShopSection section) => section is { Place: ShopPlace.Cars, IsAvailable: true };
        bool HasCarsOnTheRoad()
        {
            player.Get<AutoparkInventory>().Add(player.Get<AutoparkInventory>()[AutoparkCars.TutorialCarId]);
            player.Get<AutoparkTraffic>().Draw = () => 0;
            return ((ICarCollection)player.Get<AutoparkTraffic>()).TryPickCar(StationType.GasStation) is not null;
        }
    }

    /// <summary>A V.I.P. tier doubles what is given, but not once more what comes in its place.</summary>
    [Theory]
    [InlineData(0, 3, 0, 2)]
    [InlineData(2, 5, 0, 3)]
    [InlineData(3, 6, 0, 4)]
    public void A_VIP_who_collects_cars_gets_what_he_can_use_and_gets_it_doubled_once(int tier, int gems, int hammers, int tickets)
    {
        using var player = new Newcomer(CarCollector.Save(2));
        player.Get<BigBossController>().ApplyBonus(tier);
        var currencies = new[] { CurrencyGem, CurrencyHammer, CurrencyAdTicket };
        var before = currencies.Select(Held).ToArray();
        foreach (var (currency, amount) in new[] { (CurrencyHammer, 3), (CurrencyAdTicket, 2) })
        {
            var reward = new Reward(currency, RewardType.Currency, amount, RewardSource.DailyChallengeMilestone);
            var (shown, had) = (RewardLooks.Of(reward).GetAmountText(reward), currencies.Select(Held).Sum());
            player.Get<RewardService>().ApplyRewardImmediate(reward);
            Assert.Equal(shown, $"{currencies.Select(Held).Sum() - had}");
        }
        Assert.Equal([gems, hammers, tickets], currencies.Select(Held).Zip(before, (now, then) => now - then));

        int Held(RewardId currency) => player.Get<GameStats>().Get(currency).CurrentAmount;
    }

    [Fact]
    public void A_server_changes_later_what_a_player_collects_and_takes_nothing_from_him()
    {
        using var player = new Newcomer(CarCollector.Save());
        player.Get<AutoparkInventory>().Add(player.Get<AutoparkInventory>()["burnie"]);
        player.Get<VaultBuffsService>().Give([player.Get<VaultBuffsService>()[PrefKeys.WallStreetBookVaultCard]], RewardSource.Free);
        Assert.Equal([(false, true), (true, false)], new[] { false, true }.Select(isOpen =>
        {
            player.Serve(("autopark", isOpen));
            return (player.Get<CollectionChoice>().IsCars, player.Get<VaultBuffsService>().Stats[VaultStats.OfflineTime] > 1);
        }));
        Assert.True(player.Get<AutoparkInventory>()["burnie"].IsUnlocked);
    }

    /// <summary>Who never had cards has bought his hammers before he chose. Who has some may get them back, and his hammers wait with them.</summary>
    [Theory]
    [InlineData(false, 0, 200)]
    [InlineData(true, 30, 0)]
    public void Hammers_from_before_the_choice_become_parts_once(bool hasCards, int hammers, int parts)
    {
        using var player = new Newcomer(CarCollector.Save(2));
        if (hasCards)
            player.Get<VaultBuffsService>().Give([player.Get<VaultBuffsService>()[PrefKeys.WallStreetBookVaultCard]], RewardSource.Free);
        player.Get<GameStats>().Get(CurrencyHammer).Add(30);
        for (var visit = 0; visit < 2; visit++)
        {
            player.Reload();
            Assert.Equal((hammers, parts), (player.Get<GameStats>().Get(CurrencyHammer).CurrentAmount, player.Get<GameStats>().Get(CurrencyAutoparkParts).CurrentAmount));
        }
    }

    [Fact]
    public void Chests_that_waited_for_a_collector_of_cards_are_opened_before_his_eyes_once_he_has_cars()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Get<CollectionChoice>().Decide(CollectionKind.Cards);
        using (new ErrorLog())
            foreach (var source in new[] { "level_up", "scripted_mail" })
                player.Get<RewardService>().ApplyRewardImmediate(AutoparkRewards.Chest(2, new(source)));
        player.Serve(("autopark", true));
        var screen = player.WaitFor<AutoparkChestScreen>();
        Assert.Equal((4, 4), (screen.Model.Chests, screen.Model.Cars.Sum(car => car.Count)));
    }

    [Fact]
    public void A_car_that_is_switched_off_waits_until_it_is_back()
    {
        using var player = new Newcomer(CarCollector.Save());
        player.Serve(("autopark_balance", """{ "cars": [{ "id": "rusty_67", "rarity": "Rare" }] }"""));
        using (new ErrorLog())
            player.Get<RewardService>().ApplyRewardImmediate(new(AutoparkCarBurnie, RewardType.AutoparkCar, 2));
        player.Serve(("autopark_balance", "{}"));
        var burnie = player.Get<AutoparkInventory>()["burnie"];
        Assert.Equal((1, 1), (burnie.Level, burnie.Duplicates));
    }
}
