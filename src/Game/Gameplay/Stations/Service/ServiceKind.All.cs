namespace Game;

partial record ServiceKind
{
    static readonly IReadOnlyDictionary<StationType, ServiceKind> All = new Dictionary<StationType, ServiceKind>
    {
        [StationType.GasStation] = new(Game.Icon.Pump, "ProcessGas") { Worker = BesidePump, Show = () => new GasShow() },
        [StationType.CarWash] = new(Game.Icon.Drop, "ProcessWash") { Worker = BehindArch, Show = () => new WashShow() },
        [StationType.CarService] = new(Game.Icon.Wrench, "Hammer") { Show = () => new LiftShow() },
        [StationType.TireService] = new(Game.Icon.Tyre, "Hammer") { Show = () => new TireShow() },
        [StationType.Burgers] = new(Game.Icon.Burger, "Serve") { Show = () => new KitchenShow() },
        [StationType.Taco] = new(Game.Icon.Taco, "Serve") { Show = () => new KitchenShow() },
        [StationType.ChargingStation] = new(Game.Icon.Plug, "ProcessGas") { Show = () => new ChargeShow() },
        [StationType.Toilet] = new(Game.Icon.PaperRoll, "ProcessWash")
        {
            Errand = new((-.6f, -4.6f), [-1.83f, 1.83f], 2.25f) { Coming = WalkStyle.Run },
            Show = () => new InsideShow(Game.Icon.PaperRoll),
        },
        [StationType.Motel] = new(Game.Icon.Bed, "Waving")
        {
            Errand = new((0, -4.8f), [.8f, -1.96f, 3.55f, -4.72f], 2.3f),
            Show = () => new InsideShow(Game.Icon.Bed),
        },
        [StationType.PawnShop] = new(Game.Icon.Money, "UsePhone")
        {
            Errand = new((-.9f, -4.5f), [0], 2.6f) { Coming = WalkStyle.Carry },
            Show = () => new InsideShow(Game.Icon.Money),
        },
        [StationType.Laundry] = new(Game.Icon.Washer, "ProcessWash")
        {
            Errand = new((0, -4.5f), [2.75f], 2.5f) { Coming = WalkStyle.Carry, Leaving = WalkStyle.Carry },
            Show = () => new InsideShow(Game.Icon.Washer),
        },
        [StationType.Cinema] = new(Game.Icon.Video, "Waving")
        {
            Errand = new((0, -4.5f), [0, -1.25f, 1.25f], 2.6f),
            Show = () => new InsideShow(Game.Icon.Video),
        },
        [StationType.Casino] = new(Game.Icon.Dice, "CoolPose")
        {
            Errand = new((0, -4.5f), [-.57f, .57f], 2.6f),
            Show = () => new InsideShow(Game.Icon.Coin),
        },
        [StationType.ShootingRange] = new(Game.Icon.Target, "Cheer")
        {
            Errand = new((-.4f, -4.5f), [.7f, -.9f, 2.3f, -2.5f], 3.3f) { Movement = "Aim" },
            Show = () => new RangeShow(),
        },
    };

    /// <summary>A plain service by hand, until a business has a better one.</summary>
    static readonly ServiceKind Plain = new(Game.Icon.Clock, "ProcessWash");

    public static ServiceKind Of(StationType type) => All.GetValueOrDefault(type, Plain);

    /// <summary>At the tail of the car, where the arch doesn't come.</summary>
    static (float X, float Z) BehindArch(Bay bay) => BetweenCars(bay) with { Z = bay.Z - (bay.X is < 0 and > -2 ? 2.8f : 2.1f) };

    /// <summary>Each pump serves the bays on both sides of it, from the side of the house.</summary>
    static (float X, float Z) BesidePump(Bay bay) => (MathF.Sign(bay.X) * (MathF.Abs(bay.X) < 2 ? 2.5f : 3), bay.Z - 1.9f);
}
