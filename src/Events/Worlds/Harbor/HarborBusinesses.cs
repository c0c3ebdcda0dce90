using static Game.EmblemAct;

namespace Events;

/// <summary>The houses of the <see cref="Harbor"/>.</summary>
sealed class HarborHouses : IAddsTo<StationType, BuildingModel>
{
    public IReadOnlyDictionary<StationType, BuildingModel> Entries { get; } = new Dictionary<StationType, BuildingModel>
    {
        [StationType.MafiaLastBourbon] = new LastBourbonModel(),
        [StationType.MafiaWashOut] = new WashOutModel(),
        [StationType.MafiaRedSauce] = new RedSauceModel(),
        [StationType.MafiaBorrowedSkin] = new BorrowedSkinModel(),
        [StationType.MafiaPowderYard] = new PowderYardModel(),
        [StationType.MafiaDockSeven] = new DockSevenModel(),
    };
}

/// <summary>What one sees of their work.</summary>
sealed class HarborServices : IAddsTo<StationType, ServiceKind>
{
    public IReadOnlyDictionary<StationType, ServiceKind> Entries { get; } = new Dictionary<StationType, ServiceKind>
    {
        [StationType.MafiaLastBourbon] = new(Icon.Bourbon, "Serve")
        {
            Show = () => new BarrelShow(), Emblem = new(Tilt(new(0, 0, 9), .9f, .5f), () => Fx.Bubbles(new(3, .3f, 1))),
        },
        [StationType.MafiaWashOut] = new(Icon.Washer, "ProcessWash")
        {
            Errand = new((0, -4.7f), [2.6f], 2.4f) { Coming = WalkStyle.Carry, Leaving = WalkStyle.Carry, Gain = DryingShow.Bundle },
            Show = () => new DryingShow(), Emblem = new(Rattle, () => Fx.Bubbles(new(2.4f, .3f, 1.5f), 2.4f)), Sound = Effects.Door,
        },
        [StationType.MafiaRedSauce] = new(Icon.Gumbo, "Serve") { Show = () => new KitchenShow(), Emblem = new(Hop, Fx.Steam) },
        [StationType.MafiaBorrowedSkin] = new(Icon.Person, "Wring")
        {
            Errand = new((0, -4.7f), [0], 2.5f) { Coming = WalkStyle.Sad, Leaving = WalkStyle.Walk },
            Show = () => new InsideShow(Icon.Question), Emblem = new(Tilt(new(-14, 0, 0), .3f, .5f), () => Fx.Glitter(new(4, 1, 1))), Sound = Effects.Door,
        },
        [StationType.MafiaPowderYard] = new(Icon.Rocket, "Scared")
        {
            Errand = new((-.4f, -4.9f), [.7f, -.9f, 2.3f, -2.5f], 2.8f) { Movement = "Spectate" },
            Show = () => new RocketShow(), Emblem = new(Throb, Fx.Sparks),
        },
        [StationType.MafiaDockSeven] = new(Icon.Gift, "HandsUp") { Show = () => new CraneShow(), Emblem = new(Rattle) },
    };
}
