using static Game.EmblemAct;

namespace Events;

/// <summary>The houses of the bayou.</summary>
sealed class SwampHouses : IAddsTo<StationType, BuildingModel>
{
    public IReadOnlyDictionary<StationType, BuildingModel> Entries { get; } = new Dictionary<StationType, BuildingModel>
    {
        [StationType.SwampLouisianaGreenFuel] = new FuelDeck(),
        [StationType.SwampLouisianaGrill] = new GrillDeck(),
        [StationType.SwampLouisianaMotel] = new BayouMotel(),
        [StationType.SwampLouisianaRepairs] = new PropellerRepairs(),
        [StationType.SwampLouisianaLaundry] = new SwampLaundry(),
        [StationType.SwampLouisianaBar] = new SwampBar(),
    };
}

/// <summary>What is done there. Nobody leaves his boat for it.</summary>
sealed class SwampServices : IAddsTo<StationType, ServiceKind>
{
    public IReadOnlyDictionary<StationType, ServiceKind> Entries { get; } = new Dictionary<StationType, ServiceKind>
    {
        [StationType.SwampLouisianaGreenFuel] = new(Icon.Pump, "ProcessGas")
        {
            Posts = [.4f, -.4f, -1.4f, -1.4f], Show = () => new GasShow(), Emblem = new(Squeeze, () => Fx.Bubbles(new(2.4f, .3f, 1.5f), 2.4f)),
        },
        [StationType.SwampLouisianaGrill] = new(Icon.Burger, "Serve") { Show = () => new KitchenShow(), Emblem = new(Hop, Fx.Steam) },
        [StationType.SwampLouisianaMotel] = new(Icon.Bed, "Waving") { Show = () => new RockingShow(Emoji.Snore, 5, 2.6f), Emblem = new(Tilt(new(0, 0, 30), 1.2f, 1.2f)) },
        [StationType.SwampLouisianaRepairs] = new(Icon.Wrench, "Hammer") { Show = () => new LiftShow(), Emblem = new(Spin(new(0, 0, 360), 1.2f)) },
        [StationType.SwampLouisianaLaundry] = new(Icon.Washer, "ProcessWash")
        {
            Posts = [.4f, -.4f, -.4f, -.4f], Show = () => new WashShow(), Emblem = new(Rattle, () => Fx.Bubbles(new(2.4f, .3f, 1.5f), 2.4f)), Sound = Effects.Water,
        },
        [StationType.SwampLouisianaBar] = new(Icon.Bourbon, "Serve") { Show = () => new RockingShow(Icon.Music, 9, .9f), Emblem = new(Tilt(new(0, 0, -14), .25f, .3f)) },
    };
}
