namespace Events;

/// <summary>Splits a ladder into three pages of seven steps. When the last page is all taken, it shows the next seven.</summary>
static class StepPages
{
    public const int Count = 3, Steps = 7;

    /// <summary>The first step of a page, counted from 0.</summary>
    public static int First(RewardTrack track, int page)
    {
        var first = page * Steps;
        while (page == Count - 1 && first + Steps < track.Steps.Count && Enumerable.Range(first, Steps).All(step => track[new(step, 0)] == TrackPlaceState.Taken))
            first += Steps;
        return first;
    }

    /// <summary>The best rewards of the first pages, for a poster.</summary>
    public static IReadOnlyList<Node> Prizes(Kit kit, string title, IFestival festival) => EventPoster.Best(kit, title, festival.Steps.Take(Count * Steps).SelectMany(step => step.Rewards));

    /// <summary>The page with the first step whose reward wasn't taken.</summary>
    public static int Current(RewardTrack track) =>
        Math.Min(Count - 1, Enumerable.Range(0, track.Steps.Count).FirstOrDefault(step => track[new(step, 0)] != TrackPlaceState.Taken) / Steps);
}
