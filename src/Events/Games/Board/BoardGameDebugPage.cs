namespace Events;

/// <summary>Builds roads without anybody spinning. What is on the page is laid anew when it opens again.</summary>
sealed class BoardGameDebugPage(RoadTrip game, BoardGameProgress trip) : IDebugPage
{
    public string Name => "Board game";

    public IEnumerable<DebugCommand> More => from color in Enum.GetValues<StopColor>() select DebugCommand.Of($"Spin {color}", () => game.Lucky.Enqueue(color), "The next spin.");

    [DebugAction("Build miles")]
    void Build(int miles) => trip.Build(miles);

    [DebugAction("Let the partner build miles", "He has to be there.")]
    void BuildTogether(int miles)
    {
        if (trip.Partner is { } partner)
            partner.Score += miles;
    }

    [DebugAction("Begin anew", "The fuel stays.")]
    void Begin() => trip.Begin();

    [DebugAction("Forget the road trip's lesson", "It comes again in the next level, or after a restart.")]
    void Forget() => PrefsManager.DeleteKey(BoardGameKeys.LessonEnded);
}
