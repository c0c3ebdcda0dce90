using static Game.StationType;

namespace OldSaves;

partial class ManagersCompensationService
{
    /// <summary>The card levels that businesses asked for when the rules changed. A row holds for its businesses until a later one names them.</summary>
    static readonly (int Level, (StationType Station, int CardLevel)[] Stations)[] AutomationLevels =
    [
        (1, [(GasStation, 1), (Toilet, 1), (CarWash, 1)]),
        (2, [(GasStation, 2), (Toilet, 3), (CarService, 3), (PawnShop, 3)]),
        (12, [(GasStation, 3), (Toilet, 3), (CarService, 2), (Motel, 8), (Brothel, 3), (Laundry, 6), (Casino, 10), (Tuning, 6)]),
        (18, [(GasStation, 10), (Burgers, 10), (Cinema, 8), (ChargingStation, 6), (Casino, 8), (Bath, 8), (TireService, 5), (StarView, 6)]),
        (19, [(GasStation, 8), (Toilet, 9), (CarWash, 10)]),
        (20, [(GasStation, 9), (Toilet, 10), (CarService, 10), (PawnShop, 10)]),
        (30, [(GasStation, 9), (Toilet, 9), (CarService, 8), (Motel, 14), (Brothel, 9), (Laundry, 12), (Casino, 16), (Tuning, 12)]),
        (36, [(GasStation, 16), (Burgers, 16), (Cinema, 13), (ChargingStation, 10), (Casino, 13), (Bath, 13), (TireService, 10), (StarView, 11)]),
        (37, [(GasStation, 14), (Toilet, 15), (CarWash, 16)]),
        (38, [(GasStation, 15), (Toilet, 16), (CarService, 16), (PawnShop, 16)]),
        (48, [(GasStation, 13), (Toilet, 13), (CarService, 12), (Motel, 18), (Brothel, 13), (Laundry, 16), (Casino, 20), (Tuning, 16)]),
        (54, [(GasStation, 20), (Burgers, 20), (Cinema, 15), (ChargingStation, 13), (Casino, 15), (Bath, 15), (TireService, 12), (StarView, 13)]),
    ];

    /// <summary>The bourbon for each card, by its rarity, from a level of the player on.</summary>
    static readonly (int From, int[] ByRarity)[] Bourbon =
    [
        (19, [500, 1000, 1500]), (20, [550, 1000, 1500]), (21, [600, 1000, 1500]), (22, [600, 1100, 1500]), (23, [750, 1100, 1600]),
        (24, [800, 1100, 1600]), (25, [800, 1100, 1750]), (26, [850, 1250, 2000]), (27, [900, 1250, 2000]), (28, [900, 1400, 2250]),
        (29, [900, 1500, 2250]), (30, [1000, 1500, 2400]), (32, [1000, 1500, 2500]), (36, [1100, 1500, 2700]), (39, [1200, 1750, 2700]),
        (40, [1200, 1750, 3000]), (41, [1300, 1750, 3000]), (42, [1300, 2000, 3000]), (45, [1400, 2000, 3000]), (47, [1500, 2000, 3300]),
        (52, [1500, 2000, 3500]), (53, [1500, 2100, 3500]), (54, [1500, 2200, 3500]),
    ];
}
