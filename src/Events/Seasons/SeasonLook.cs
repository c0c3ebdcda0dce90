using static Events.SeasonType;

namespace Events;

/// <summary>The decorations that a season puts on every level.</summary>
/// <param name="Centerpiece">Stands across the road from the open ground in the south.</param>
/// <param name="Lamp">Hangs from the street lamps.</param>
/// <param name="Roofs">Figures for the roofs of businesses, in turn.</param>
/// <param name="Businesses">Things that stand beside businesses, in turn.</param>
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
