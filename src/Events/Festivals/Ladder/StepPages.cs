namespace Events;

/// <summary>Three pages of seven steps. When all of the last one is taken, it is filled anew.</summary>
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

    /// <summary>The best that lies on them, for a poster.</summary>
    public static IReadOnlyList<Node> Prizes(Kit kit, string title, IFestival festival) => EventPoster.Best(kit, title, festival.Steps.Take(Count * Steps).SelectMany(step => step.Rewards));

    /// <summary>Where the player has something to do.</summary>
    public static int Current(RewardTrack track) =>
        Math.Min(Count - 1, Enumerable.Range(0, track.Steps.Count).FirstOrDefault(step => track[new(step, 0)] != TrackPlaceState.Taken) / Steps);
}
