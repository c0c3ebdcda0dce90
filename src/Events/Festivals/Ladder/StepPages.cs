namespace Events;

/// <summary>Splits a ladder into three pages of seven steps. The last page goes on with the player, seven steps at a time.</summary>
static class StepPages
{
    public const int Count = 3, Steps = 7;

    /// <summary>The first step of a page, counted from 0.</summary>
    public static int First(IFestival festival, int page) => page < Count - 1 ? page * Steps : Next(festival, page * Steps) / Steps * Steps;

    /// <summary>The best rewards of the first pages, for a poster.</summary>
    public static IReadOnlyList<Node> Prizes(Kit kit, string title, IFestival festival) => EventPoster.Best(kit, title, festival.Steps.Take(Count * Steps).SelectMany(step => step.Rewards));

    /// <summary>The page with the step that the player can take next, or else reach.</summary>
    public static int Current(IFestival festival) => Of(Next(festival, 0));

    /// <summary>The page on which a step stands, or will stand.</summary>
    public static int Of(int step) => Math.Min(Count - 1, step / Steps);

    static int Next(IFestival festival, int from) => festival.Track.Ready.Select(place => place.Step).Where(step => step >= from)
        .Append(Math.Clamp(festival.Track.Reached, from, festival.Steps.Count - 1)).First();
}
