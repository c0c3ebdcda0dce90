using Art;
using Engine;
using Events;
using Game;

namespace Robot;

/// <summary>The smallest event with a level of its own that there can be: two businesses for tanks.</summary>
public sealed class TankFair : IGameModule
{
    const string Numbers = """
        {"_stM":50,"_mxB":60,"_initSt":[10,25,60],"_stages":[1,25],"_a":10,"_b":0.1,"_addC":[1,20],"_unlockPrices":["5","1.5K"],
         "_starMult":[0,10,25],"_balP":[{"_s":2,"_m":[1,2,3]},{"_s":40,"_m":[1,2,3]}],"_durs":[{"_k":25,"_v":4},{"_k":26,"_v":6}],
         "_lvlUpg":[{"Type":4,"CostStr":"3","Par0":"TankShootingRange"},{"Type":1,"CostStr":"4","Value":2}],
         "_lQs":[{"Pref":"fair_open","Type":31,"Value":1,"Par0":"TankShootingRange"}],"_lQrews":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"}],
         "_qRews":[{"List":["rare"]}],"_inv":[{"_g":3,"_a":5,"_c":20}],"_stDel":120,"_evCPr":2,"_aut":[{"_st":25,"_lr":1},{"_st":26,"_lr":1}],
         "_manPrKeys":[1000,1001,1006,1007],"_manPrValues":[{"List":[2,4]},{"List":[3,9]},{"List":[2]},{"List":[2]}],
         "_bpTiers":[{"_req":100,"_rew":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"2"},{"Par0":"CurrencyGem","Par1":"Currency","Par2":"20"}]},
          {"_req":1000,"_rew":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"3"},{"Par0":"CurrencyGem","Par1":"Currency","Par2":"30"}]}],
         "_lRws":[{"_p":{"x":1,"y":50},"_r":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"7"}]}],
         "_manPric":[{"_k":0,"_v":{"List":[0,5]}}],"_manDupl":[{"_k":0,"_v":{"List":[0,1]}}],
         "_chests":[{"_k":{"Par0":"ChestTankCommon","Par1":"Chest","Par2":"1"},"_v":30},{"_k":{"Par0":"ChestTankRare","Par1":"Chest","Par2":"1"},"_v":90}],
         "_cShPr":[{"x":20,"y":120}]}
        """;

    static readonly LevelPlan Plan = new("tank_fair", Land.Nevada,
    [
        new(StationType.TankShootingRange, RoadSide.West, 0) { Model = Buildings.ShootingRange },
        new(StationType.TankSlalom, RoadSide.East, 0) { Model = Buildings.CarService },
    ])
    {
        Visitors = CarsConfig.Tanks,
    };

    static readonly Prop Tank = new("tank", mesh => Cars.Tank.Build(mesh, Finish.Paint(0x6A8A3A), 0x4E6A2A));

    /// <param name="externalId">The event of the backend whose runs it takes.</param>
    public TankFair(string externalId = "tank_fair") => Event = new(externalId, LevelEventType.Tanks,
        new("TankFair", RewardContext.LevelEventTanks,
            new(ManagerContext.LevelEventTank, "TankFair_ManagersSave", ManagerResourceType.TanksUpgradeResource, ManagerStationType.TanksShortShot,
                ManagerStationType.TanksAllProfit, ManagerStationType.TanksAllSpeed),
            _ => new(LevelEventBalanceConfig.Read(Numbers, [.. Plan.Plots.Select(plot => plot.Business)]))),
        Plan)
    {
        Feature = "tank-fair", Documents = 0,
        Kind = ConcreteCalendarEventType.None, FreeChest = LootBoxType.tanks_free, PassReward = RewardId.ProgressLevelEventLastChance,
        Poster = new(() => new(Tank.Standing()) { Yaw = 25 }, Tones.Sky, Tones.Gold, 0x24501A, "tanks_playground", "tanks_playground_line", "announce_enter"),
        Hosts = [Cast.Rusty, Cast.Lily],
        Pass = new("tanks_pass", Icon.Shield, () => new(Tank.Standing()), Tones.Green, "tanks_pass_free", "tanks_pass_paid"),
        Look = new("tanks_playground", new(Cars.Tank, new(0, 1.2f, 0))),
    };

    public LevelEvent Event { get; }

    public void Root(ScopeBuilder services) => services.LevelEvent(Event);
}
