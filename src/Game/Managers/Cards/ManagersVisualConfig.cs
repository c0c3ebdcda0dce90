using Engine;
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
        Refuel or SwampLouisianaGreenFuel or GemExtractionGas => Icon.Pump,
        VehicalService or SwampLouisianaRepairs => Icon.Wrench,
        Hospitality or StarCityHotel or SwampLouisianaMotel => Icon.Bed,
        GrayBusiness or MafiaBorrowedSkin => Icon.Dice,
        Entertainment or SwampLouisianaGrill or MafiaRedSauce => Icon.Burger,
        AnyStation => Icon.Crown,
        TanksShortShot or TanksLongShot => Icon.Target,
        TanksTrials => Icon.Flag,
        TanksBridgeRide => Icon.Road,
        TanksIronDrift => Icon.Tyre,
        TanksHellPit or MafiaPowderYard => Icon.Fire,
        StarCityHallOfBureacracy => Icon.Quest,
        StarCityWC => Icon.PaperRoll,
        StarCityGarden => Icon.Heart,
        StarCityOpera => Icon.Music,
        StarCitySauna => Icon.Drop,
        SwampLouisianaLaundry or MafiaWashOut => Icon.Washer,
        SwampLouisianaBar or MafiaLastBourbon => Icon.Bourbon,
        MafiaDockSeven or GemExtractionStorage => Icon.Chest,
        GemExtractionExcavation => Icon.Pickaxe,
        TanksAllSpeed or StarCityAllSpeed or SwampLouisianaAllSpeed or MafiaAllSpeed or GemExtractionAllSpeed => Icon.Speed,
        _ => Icon.Profit,
    };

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
