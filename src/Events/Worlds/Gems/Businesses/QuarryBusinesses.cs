using static Game.EmblemAct;

namespace Events;

/// <summary>The three businesses of the quarry: their houses, and what is done there.</summary>
sealed class QuarryBusinesses : IAddsTo<StationType, BuildingModel>, IAddsTo<StationType, ServiceKind>
{
    IReadOnlyDictionary<StationType, BuildingModel> IAddsTo<StationType, BuildingModel>.Entries { get; } = new Dictionary<StationType, BuildingModel>
    {
        [StationType.GemExtractionGas] = new LampOilModel(),
        [StationType.GemExtractionStorage] = new StorageModel(),
        [StationType.GemExtractionExcavation] = new ExcavationModel(),
    };

    IReadOnlyDictionary<StationType, ServiceKind> IAddsTo<StationType, ServiceKind>.Entries { get; } = new Dictionary<StationType, ServiceKind>
    {
        [StationType.GemExtractionGas] = new(Icon.Pump, "ProcessGas")
        {
            Posts = [.4f, -.4f, .4f, .4f], Show = () => new GasShow(), Emblem = new(Throb, () => Fx.Glitter(new(3, 1, 2))),
        },
        [StationType.GemExtractionStorage] = new(Icon.Gem, "Serve")
        {
            Show = () => new LeapingStones(Leap.IntoTheirJar), Emblem = new(Rattle, () => Fx.Glitter(new(9, 1, 1))), Sound = Effects.GemTouch,
        },
        [StationType.GemExtractionExcavation] = new(Icon.Pickaxe, "Hammer")
        {
            Show = () => new DigShow(), Emblem = new(Scrub, () => Fx.Bubbles(new(3, .5f, 1), 3)), Sound = Effects.RockCracks,
        },
    };

    /// <summary>The brush goes to and fro, gently.</summary>
    static Tween Scrub(Node brush) => new Sequence(brush)
        .Append(brush.MoveLocalXTo(.9f, .22f).Ease(Ease.InOutSine)).Append(brush.MoveLocalXTo(-.3f, .26f).Ease(Ease.InOutSine))
        .Append(brush.MoveLocalXTo(.9f, .24f).Ease(Ease.InOutSine)).Append(brush.MoveLocalXTo(0, .2f).Ease(Ease.InOutSine));
}
