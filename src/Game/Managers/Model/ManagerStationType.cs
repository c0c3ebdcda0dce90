namespace Game;

/// <summary>The trade of a manager. Along the highway it is a group of businesses; in an event one station, or all of them.</summary>
public enum ManagerStationType
{
    VehicalService = 0,
    Hospitality = 1,
    GrayBusiness = 2,
    Refuel = 3,
    Entertainment = 4,
    AnyStation = 999,

    TanksShortShot = 1000,
    TanksTrials = 1001,
    TanksBridgeRide = 1002,
    TanksLongShot = 1003,
    TanksIronDrift = 1004,
    TanksHellPit = 1005,
    TanksAllProfit = 1006,
    TanksAllSpeed = 1007,

    StarCityHallOfBureacracy = 2000,
    StarCityHotel = 2001,
    StarCityWC = 2002,
    StarCityGarden = 2003,
    StarCityOpera = 2004,
    StarCitySauna = 2005,
    StarCityAllProfit = 2006,
    StarCityAllSpeed = 2007,

    SwampLouisianaGreenFuel = 3000,
    SwampLouisianaGrill = 3001,
    SwampLouisianaMotel = 3002,
    SwampLouisianaRepairs = 3003,
    SwampLouisianaLaundry = 3004,
    SwampLouisianaBar = 3005,
    SwampLouisianaAllProfit = 3006,
    SwampLouisianaAllSpeed = 3007,

    MafiaLastBourbon = 4000,
    MafiaWashOut = 4001,
    MafiaRedSauce = 4002,
    MafiaBorrowedSkin = 4003,
    MafiaPowderYard = 4004,
    MafiaDockSeven = 4005,
    MafiaAllProfit = 4006,
    MafiaAllSpeed = 4007,

    GemExtractionGas = 5000,
    GemExtractionStorage = 5001,
    GemExtractionExcavation = 5002,
    GemExtractionAllProfit = 5006,
    GemExtractionAllSpeed = 5007,
}
