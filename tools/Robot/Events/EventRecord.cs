namespace Robot;

/// <summary>How players came through a run of an event, on average: which managers they find is luck.</summary>
/// <param name="Openings">The hours at which its businesses opened, in build order, and the one at which nothing was left to buy.</param>
/// <param name="Earned">What a player had earned after each minute of play.</param>
/// <param name="Shares">What each business but the first cost, as a part of what was earned since the last one opened.</param>
public sealed record EventRecord(EventTarget Target, IReadOnlyList<double> Openings, IReadOnlyList<double> Earned, IReadOnlyList<double> Shares)
{
    /// <summary>How much later or earlier than planned a business may open.</summary>
    const double Tolerance = .1;

    /// <summary>Hours of the run in which a share of the time gone by would be minutes, though players only look in four times a day.</summary>
    const double Beginning = 12;

    public static string Header => $"{"",-16}hours at which each business opens, and the end; planned; prices as parts of what was earned since the last one";

    /// <summary>How far the worst of the businesses is from its planned hour, as a share of that.</summary>
    public double Miss => Openings.Zip(Target.Openings).Skip(1).Max(hours => Math.Abs(hours.First - hours.Second) / Math.Max(hours.Second, Beginning));

    public bool IsOnTime => Miss <= Tolerance;

    public static EventRecord Mean(IReadOnlyList<EventRecord> players) => new(players[0].Target,
        Mean(players, player => player.Openings), Mean(players, player => player.Earned), Mean(players, player => player.Shares));

    /// <summary>What a player has earned by an hour of the run. After the last minute played, he goes on earning as before.</summary>
    public double GetEarned(double hour)
    {
        const int hourOfPlay = 8;
        var (minute, last) = (hour / EventRun.HoursAMinute, Earned.Count - 1);
        return (int)minute < last
            ? double.Lerp(Earned[(int)minute], Earned[(int)minute + 1], minute % 1)
            : Earned[last] + (minute - last) * (Earned[last] - Earned[last - hourOfPlay]) / hourOfPlay;
    }

    public override string ToString() =>
        $"{Target.Name,-16}{string.Concat(Openings.Select(hour => $"{hour,6:F1}"))}  {string.Concat(Target.Openings.Select(hour => $"{hour,6:F1}"))}  "
        + $"{string.Concat(Shares.Select(share => $"{share,5:P0}"))}{(IsOnTime ? "" : "  OFF ITS HOURS")}";

    static double[] Mean(IReadOnlyList<EventRecord> players, Func<EventRecord, IReadOnlyList<double>> numbers) =>
        [.. Enumerable.Range(0, players.Min(player => numbers(player).Count)).Select(index => players.Average(player => numbers(player)[index]))];
}
