using static Game.EmblemAct;

namespace Game;

partial record ServiceKind
{
    static readonly EmblemAct Cooking = new(Hop, Fx.Steam);

    static readonly IReadOnlyDictionary<StationType, ServiceKind> All = new Dictionary<StationType, ServiceKind>
    {
        [StationType.GasStation] = new(Art.Icon.Pump, "ProcessGas")
        {
            Posts = [.4f, -.4f, .4f, .4f], Show = () => new GasShow(), Emblem = new(Tilt(new(0, 0, 24), .7f, .6f)),
        },
        [StationType.CarWash] = new(Art.Icon.Drop, "ProcessWash")
        {
            Posts = [.4f, -.4f, -.4f, -.4f], Show = () => new WashShow(), Emblem = new(Squeeze, () => Fx.Bubbles(new(3, .3f, 1.5f), 2.4f)), Sound = Effects.Water,
        },
        [StationType.CarService] = new(Art.Icon.Wrench, "Hammer") { Show = () => new LiftShow(), Emblem = new(Tilt(new(0, 0, 48), .5f, .25f)) },
        [StationType.TireService] = new(Art.Icon.Tyre, "Hammer") { Show = () => new TireShow(), Emblem = new(Spin(new(360, 0, 0), 1.4f)) },
        [StationType.Burgers] = new(Art.Icon.Burger, "Serve") { Show = () => new KitchenShow(), Emblem = Cooking },
        [StationType.Taco] = new(Art.Icon.Taco, "Serve") { Show = () => new KitchenShow(), Emblem = Cooking },
        [StationType.HotDog] = new(Art.Icon.HotDog, "Serve") { Show = () => new KitchenShow(), Emblem = Cooking },
        [StationType.Corn] = new(Art.Icon.Corn, "Serve") { Show = () => new KitchenShow(), Emblem = Cooking },
        [StationType.Bbq] = new(Art.Icon.Bbq, "Serve") { Show = () => new KitchenShow(), Emblem = Cooking },
        [StationType.ChickInn] = new(Art.Icon.Hen, "Serve") { Show = () => new KitchenShow(), Emblem = Cooking },
        [StationType.Tuning] = new(Art.Icon.Spark, "Hammer") { Show = () => new LiftShow(), Emblem = new(Rattle) },
        [StationType.Bath] = new(Art.Icon.Duck, "ProcessWash")
        {
            Errand = new((0, -4.7f), [0], 2.6f), Show = () => new InsideShow(Art.Icon.Drop), Emblem = new(Rattle, () => Fx.Bubbles(new(2.4f, .3f, 1.5f), 2.4f)), Sound = Effects.Door,
        },
        [StationType.Bookmaker] = new(Art.Icon.Horseshoe, "UsePhone")
        {
            Errand = new((0, -4.7f), [0], 2.6f), Show = () => new InsideShow(Art.Icon.Money), Emblem = new(Tilt(new(0, 0, 24), .7f, .6f)), Sound = Effects.Door,
        },
        [StationType.StarView] = new(Art.Icon.Telescope, "Waving")
        {
            Errand = new((0, -4.7f), [0], 2.6f), Show = () => new InsideShow(Art.Icon.Cards), Emblem = new(Spin(new(0, 360, 0), 1.8f)), Sound = Effects.Door,
        },
        [StationType.ChargingStation] = new(Art.Icon.Plug, "ProcessGas")
        {
            Tool = TradeTools.Plug, Posts = [-.4f, -.95f, -.4f, -.4f], Show = () => new ChargeShow(), Emblem = new(Throb, () => Fx.Glitter(new(9, .5f, 3))),
        },
        [StationType.Toilet] = new(Art.Icon.PaperRoll, "ProcessWash")
        {
            Tool = TradeTools.Plunger,
            Errand = new((-.6f, -4.6f), [-1.83f, 1.83f], 2.25f) { Coming = WalkStyle.Run },
            Show = () => new InsideShow(Art.Icon.Music), Emblem = new(Tilt(new(-16, 0, 0), .16f, .4f), Fx.Sheets), Sound = Effects.Door,
        },
        [StationType.Motel] = new(Art.Icon.Bed, "Waving")
        {
            Tool = TradeTools.RoomKey,
            Errand = new((0, -4.8f), [.8f, -1.96f, 3.55f, -4.72f], 2.3f) { Coming = WalkStyle.Carry, Leaving = WalkStyle.Carry },
            Show = () => new InsideShow(Emoji.Snore), Emblem = new(Tilt(new(0, 0, 36), 1.2f, 1.2f), () => Fx.Glitter(new(4, 2, 1))), Sound = Effects.Door,
        },
        [StationType.PawnShop] = new(Art.Icon.Money, "UsePhone")
        {
            Errand = new((-.9f, -4.7f), [0], 2.6f) { Coming = WalkStyle.Carry },
            Show = () => new InsideShow(Art.Icon.Money), Emblem = new(Spin(new(0, 360, 0), 1.8f), () => Fx.Glitter(new(2.4f, 1.4f, 1))), Sound = Effects.Door,
        },
        [StationType.Laundry] = new(Art.Icon.Washer, "ProcessWash")
        {
            Errand = new((0, -4.7f), [2.75f], 2.5f) { Coming = WalkStyle.Carry, Leaving = WalkStyle.Carry },
            Show = () => new InsideShow(Art.Icon.Drop), Emblem = new(Rattle, () => Fx.Bubbles(new(2.4f, .3f, 1.5f), 2.4f)), Sound = Effects.Door,
        },
        [StationType.Cinema] = new(Art.Icon.Video, "Waving")
        {
            Errand = new((0, -4.7f), [0, -1.25f, 1.25f], 2.6f),
            Show = () => new InsideShow(Emoji.Laughing), Emblem = new(Throb, Fx.Popcorn), Sound = Effects.Door,
        },
        [StationType.Casino] = new(Art.Icon.Dice, "CoolPose")
        {
            // Gamblers leave sadly: the house always wins.
            Errand = new((0, -4.7f), [-.57f, .57f], 2.6f) { Leaving = WalkStyle.Sad },
            Show = () => new InsideShow(Art.Icon.Cards), Emblem = new(Toss, () => Fx.Spray(Art.Icon.Coin)), Sound = Effects.Door,
        },
        [StationType.ShootingRange] = new(Art.Icon.Target, "Cheer")
        {
            Errand = new((-.4f, -5.2f), [.7f, -.9f, 2.3f, -2.5f], 2.9f) { Movement = "Aim" },
            Show = () => new RangeShow(), Emblem = new(Tilt(new(22, 0, 0), .08f, .8f)),
        },
    }.WithPlugIns();

    /// <summary>A plain service by hand, until a business has a better one.</summary>
    static readonly ServiceKind Plain = new(Art.Icon.Clock, "ProcessWash");

    public static ServiceKind Of(StationType type) => All.GetValueOrDefault(type, Plain);
}
