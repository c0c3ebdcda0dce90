namespace Game;

/// <summary>The kinds of cars, as collections and events tell them apart.</summary>
public enum CarType
{
    None = -1,
    Car = 0,
    Truck = 1,
    Cyber = 2,
    TruckTow = 3,
    Bus = 4,
    Tank = 5,
    Space = 6,
    MonsterGreen = 7,
    MonsterRed = 8,
    AdTruck = 9,
}
