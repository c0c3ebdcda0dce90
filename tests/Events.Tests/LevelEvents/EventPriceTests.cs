namespace Events.Tests;

/// <summary>In the level of an event, all prices are those of the event.</summary>
public sealed class EventPriceTests : IDisposable
{
    readonly Newcomer _player = new(Newcomer.SaveOn(1));

    public EventPriceTests()
    {
        _player.Get<MSceneLoader>().LoadLevelEventLevel(_player.Game.Root!.All<IEventLevel>().Single(level => level.Id == "tanks_playground"));
        _player.Game.EnterLevel();
        _player.HearTheNews();
    }

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_chest_costs_as_much_on_the_shelf_as_in_its_window()
    {
        _player.Ui.ShowWindowByFade<EventShopScreen>();
        _player.WaitFor<EventShopScreen>();
        // After five chests, the next ones are cheaper.
        foreach (var discount in _player.Game.Level!.All<IChestDiscounts>())
            for (var bought = 0; bought < 5; bought++)
                discount.OnSold(LootBoxType.tanks_common);
        _player.Game.Play(1.5);
        _player.Tap("27");
        Assert.Equal("27", _player.WaitFor<ManagerChestBuyScreen>().BuyButton.Text);
    }

    /// <summary>A server can sell several together.</summary>
    [Fact]
    public void Three_chests_arent_sold_for_the_price_of_one() =>
        Assert.Equal(240, _player.Get<LootBoxUIMediator>().GetCost(new(LootBoxType.tanks_rare, 240, 3)));

    /// <summary>Events ask for less than the highway.</summary>
    [Fact]
    public void What_is_missing_for_a_manager_costs_what_the_event_says()
    {
        var inventory = _player.Get<MManagersInventory>();
        inventory.AddCard(inventory.AllCards.First(card => card.Rarity == ManagerRarity.Common), 1, RewardSource.None);
        Assert.Equal(4, _player.Get<ManagerUpgrades>().CostOf(inventory.Cards.Single()).Duplicates.Coefficient);
    }

    /// <summary>They are found in the events' chests, too.</summary>
    [Fact]
    public void Managers_of_the_highway_need_as_many_cards_as_there()
    {
        var card = new ManagerCard(ManagersConfig.GetCardConfig(ManagersConfig.AlexCardID)!, level: 12);
        Assert.Equal(_player.Get<GameBalanceService>().BalanceConfig.GetCardsToManagerUpgrade(13, card.Config.Rarity), _player.Get<IManagerLevelCurve>().GetCardsToManagerUpgrade(card));
    }

    [Fact]
    public void What_managers_work_for_has_a_name_in_every_event() =>
        Assert.All(ILevelEventModule.All, one => Assert.NotEmpty(one.Recipe.Managers.Currency.GetNeedName().Localized()));

    [Fact]
    public void The_way_to_the_machine_names_the_price_of_the_chosen_turn()
    {
        _player.Get<MachineDoor>().Machine!.Choice = 5;
        Assert.Contains("50", _player.Get<MachineButton>().Button!.Node.All<Label>().Select(label => label.Text));
    }
}
