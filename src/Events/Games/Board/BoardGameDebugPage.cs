namespace Events;

/// <summary>Builds roads without spinning. An open board shows them by itself.</summary>
sealed class BoardGameDebugPage(RoadTrip game, BoardGameProgress trip, BoardGameReminders reminders, OffersService offers, GameStats stats) : IDebugPage
{
    public string Name => "Board game";

    public IEnumerable<DebugCommand> More =>
    [
        .. from color in Enum.GetValues<StopColor>() select DebugCommand.Of($"Spin {color}", () => game.Lucky.Enqueue(color), "The next spin."),
        .. from stop in trip.ShownStops.Index() select DebugCommand.Of($"Go to stop {stop.Index}: {stop.Item.Text}", () => game.DriveTo(stop.Index), "On the open board."),
    ];

    [DebugAction("Free spins")]
    string SpinFreely(bool isFree) => (game.AreSpinsFree = isFree) ? "No spin takes fuel" : "They take fuel";

    [DebugAction("Build miles")]
    void Build(int miles) => trip.Build(miles);

    [DebugAction("Let partners build miles", "All that are there.")]
    void BuildTogether(int miles) => trip.HurryPartners(miles);

    [DebugAction("Complete a piece")]
    void BuildPiece() => BuildUntil(trip.Roads.Done + 1);

    [DebugAction("Build to the next chest")]
    void BuildToChest() => BuildUntil(trip.NextChest is { } chest ? trip.PiecesTo(chest) : 0);

    [DebugAction("Build all roads")]
    void BuildAll() => BuildUntil(int.MaxValue);

    [DebugAction("Take the grand prize", "On the open board, with all roads built.")]
    void Win()
    {
        BuildAll();
        game.TakeGrandPrize();
    }

    [DebugAction("Show the pack")]
    string ShowPack()
    {
        if (offers.Running.FirstOrDefault(offer => offer.Group.EventExternalId == RoadTrip.Definition.ExternalId && offer.BundleStates.Count > 1) is not { } pack)
            return "None is on sale";
        offers.Show(pack);
        return "";
    }

    [DebugAction("Send all reminders", "From two minutes on.")]
    void Remind() => reminders.TryAll();

    [DebugAction("Begin anew", "With the fuel of a new run.")]
    void Begin()
    {
        stats.Get(RewardId.Fuel).Nullify();
        game.Begin();
    }

    [DebugAction("Forget the road trip's lesson", "It comes again in the next level, or after a restart.")]
    void Forget() => PrefsManager.DeleteKey(BoardGameKeys.LessonEnded);

    void BuildUntil(int pieces)
    {
        while (trip.MilesLeft > 0 && trip.Roads.Done < pieces)
            trip.Build(trip.Roads.All[trip.Road].Missing.First());
    }
}
