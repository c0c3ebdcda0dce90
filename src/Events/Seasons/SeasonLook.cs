using static Events.SeasonType;

namespace Events;

/// <summary>What a season puts on every level.</summary>
/// <param name="Centerpiece">Across the road from the open ground in the south.</param>
/// <param name="Lamp">Hangs from the street lamps.</param>
/// <param name="Roofs">Who stands on them, taking turns.</param>
/// <param name="Businesses">Beside those that are built, taking turns.</param>
sealed record SeasonLook(Prop Centerpiece, Prop Lamp, IReadOnlyList<Prop> Roofs, params IReadOnlyList<Prop> Businesses)
{
    public static readonly IReadOnlyDictionary<SeasonType, SeasonLook> All = new Dictionary<SeasonType, SeasonLook>
    {
        [Halloween] = new(HalloweenModels.Centerpiece, HalloweenModels.LampDecor, HalloweenModels.Roofs,
            HalloweenModels.Graves, HalloweenModels.Ghosts, HalloweenModels.Waiting),
        [ThanksgivingDay] = new(ThanksgivingModels.Centerpiece, ThanksgivingModels.LampDecor, ThanksgivingModels.Roofs,
            ThanksgivingModels.Disguised, ThanksgivingModels.Harvest, ThanksgivingModels.Dinner),
    };
}
