using Art;
using Engine;
using Events;
using Game;

namespace Robot;

/// <summary>The smallest event with a level of its own that there can be: two businesses for tanks.</summary>
public sealed class TankFair : ILevelEventModule
{
    static readonly LevelPlan Plan = new("tank_fair", Land.Nevada,
    [
        new(StationType.TankShootingRange, RoadSide.West, 0) { Model = Buildings.ShootingRange },
        new(StationType.TankSlalom, RoadSide.East, 0) { Model = Buildings.CarService },
    ])
    {
        Visitors = CarsConfig.Tanks,
        TiltedLight = Land.Nevada.Light with { Rim = .8f },
    };

    static readonly Prop Tank = new("tank", mesh => Cars.Tank.Build(mesh, Finish.Paint(0x6A8A3A), 0x4E6A2A));

    /// <param name="externalId">The event of the backend whose runs it takes.</param>
    public TankFair(string externalId = "tank_fair") => Event = new(externalId, LevelEventType.Tanks,
        new("TankFair", RewardContext.LevelEventTanks,
            new(ManagerContext.LevelEventTank, "TankFair_ManagersSave", ManagerResourceType.TanksUpgradeResource, ManagerStationType.TanksShortShot,
                ManagerStationType.TanksAllProfit, ManagerStationType.TanksAllSpeed)),
        Plan)
    {
        Feature = "tank-fair", Documents = 0,
        Numbers = "tank_fair", Kind = ConcreteCalendarEventType.None, FreeChest = LootBoxType.tanks_free,
        Poster = new(() => new(Tank.Standing()) { Yaw = 25 }, Tones.Sky, Tones.Gold, 0x24501A, "tank_fair", "tank_fair_line", "announce_enter"),
        Hosts = [Cast.Rusty, Cast.Lily],
        Pass = new("tank_fair_pass", Icon.Shield, () => new(Tank.Standing()), Tones.Green, "tank_fair_pass_free", "tank_fair_pass_paid"),
        Look = new("tank_fair", new(Cars.Tank, new(0, 1.2f, 0))),
    };

    public LevelEvent Event { get; }
}
