using static Game.ManagerStationType;

namespace Game;

/// <summary>The colours, icons and words by which managers are known everywhere.</summary>
public static class ManagersVisualConfig
{
    public static RarityLook GetColorConfig(ManagerRarity rarity) => rarity switch
    {
        ManagerRarity.Common => RarityLook.Common,
        ManagerRarity.Rare => RarityLook.Rare,
        ManagerRarity.Epic => RarityLook.Epic,
        ManagerRarity.Legendary => RarityLook.Legendary,
        _ => RarityLook.Mythic,
    };

    public static Sprite GetStationTypeSprite(ManagerStationType trade) => trade switch
    {
        Refuel => Icon.Pump,
        VehicalService => Icon.Wrench,
        Hospitality => Icon.Bed,
        GrayBusiness => Icon.Dice,
        Entertainment => Icon.Burger,
        AnyStation => Icon.Crown,
        _ => EventManager.All.Values.First(one => one.Card.HasStationType(trade)).Trade,
    };

    /// <summary>The text for a trade: in an event, the name of the business that it belongs to.</summary>
    public static string GetStationTypeText(ManagerStationType trade) =>
        EventManager.All.Values.FirstOrDefault(one => one.Card.HasStationType(trade)) is not { } manager ? $"{trade}"
        : manager.Station is StationType.Default ? $"{AnyStation}" : $"{manager.Station}";

    public static Sprite GetResourceTypeSprite(ManagerResourceType resource) =>
        resource == ManagerResourceType.Duplicates ? Icon.Cards : RewardLooks.Of(resource.AsLoot(1).ID).Icon;

    /// <summary>What a manager multiplies by, as all cards and windows write it.</summary>
    public static string Times(this float multiplier) => "x" + multiplier.AsManagerProfitStr();

    public static Sprite Of(this Portraits portraits, ManagerCardConfig manager) => portraits.Of(manager.Look);

    extension(ManagerCardConfig manager)
    {
        public PersonLook Look => ManagerLooks.All[manager.ID];
        public RarityLook Colors => GetColorConfig(manager.Rarity);
    }
}
