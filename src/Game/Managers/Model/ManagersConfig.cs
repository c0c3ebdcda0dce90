using static Game.ManagerStationType;

namespace Game;

/// <summary>All managers of the game, and who is fit for which business.</summary>
public static partial class ManagersConfig
{
    static readonly Dictionary<StationType, ManagerStationType> EventTrades =
        EventManager.All.Values.Where(one => one.Station != StationType.Default).ToDictionary(one => one.Station, one => one.Card.FirstStationType);

    /// <summary>Those whom the story knows.</summary>
    public const string
        AlexCardID = "manager_rare_refuel",
        WinstonCardID = "manager_common_vehicular",
        JoeCardID = "manager_common_hospitality",
        LilyCardID = "manager_rare_grayzone";

    /// <summary>Legends who were added later. They are announced, and have a list of profits of their own.</summary>
    public static IReadOnlyList<string> NewLegendaryManagers { get; } = ["manager_legendary_3", "manager_legendary_4"];

    /// <summary>Those who work along the highway.</summary>
    public static IReadOnlyList<ManagerCardConfig> CoreCards { get; } = HighwayCrew();

    public static IReadOnlyList<ManagerCardConfig> AllCards { get; } = [.. CoreCards, .. EventManager.All.Values.Select(one => one.Card)];

    public static IReadOnlyList<ManagerCardConfig> GetCardsByContext(ManagerContext context) => [.. AllCards.Where(card => card.ManagerContext == context)];

    /// <summary>Null when there is no such manager.</summary>
    public static ManagerCardConfig? GetCardConfig(string id) => AllCards.FirstOrDefault(card => card.ID == id);

    /// <summary>Null unless the reward names a manager.</summary>
    public static ManagerCardConfig? GetCardConfig(Reward reward) =>
        RewardIdHelper.Managers.Contains(reward.ID) ? GetCardConfig(RewardIdHelper.Managers.KeyOf(reward.ID)) : null;

    /// <summary>The trade that a business belongs to.</summary>
    public static ManagerStationType GetCorrespondingType(StationType station) => station switch
    {
        StationType.GasStation or StationType.ChargingStation => Refuel,
        StationType.Toilet or StationType.Motel or StationType.Laundry or StationType.Bath => Hospitality,
        StationType.PawnShop or StationType.Brothel or StationType.Casino or StationType.Bookmaker => GrayBusiness,
        StationType.Burgers or StationType.ShootingRange or StationType.Cinema or StationType.Taco or StationType.Corn or StationType.Bbq
            or StationType.HotDog or StationType.ChickInn or StationType.StarView => Entertainment,
        _ => EventTrades.GetValueOrDefault(station, VehicalService),
    };
}
