namespace Robot;

/// <summary>How a player came through a level.</summary>
public sealed record LevelRecord(string Name, bool IsDone, double Days, int Stars, IReadOnlyList<Purchase> Purchases)
{
    public const string Header = "level                   days  purchases  longest wait in each third, s  stars";

    public override string ToString() =>
        $"{Name,-22}{Days,6:F2}{Purchases.Count,11}  {string.Join("  ", LongestWaits().Select(wait => $"{wait * 60,8:F0}"))}{Stars,7}{(IsDone ? "" : "  NOT FINISHED")}";

    /// <summary>What was new, minute by minute: all but the ordinary steps of stations.</summary>
    public IEnumerable<string> Diary(int minutes) =>
        from purchase in Purchases
        where purchase.Minute < minutes && purchase.IsNews
        group purchase.Name by (int)purchase.Minute into minute
        select $"{minute.Key,5} min  {string.Join(", ", minute)}";

    IEnumerable<double> LongestWaits()
    {
        var end = Purchases.LastOrDefault()?.Minute ?? 1;
        for (var third = 0; third < 3; third++)
            yield return Purchases.Zip(Purchases.Skip(1), (from, to) => (From: from.Minute, Wait: to.Minute - from.Minute))
                .Where(wait => (int)Math.Min(2, wait.From / end * 3) == third).Select(wait => wait.Wait).DefaultIfEmpty().Max();
    }
}

/// <param name="Minute">Of play.</param>
/// <param name="IsNews">It changed what one sees or can do, not only numbers.</param>
public sealed record Purchase(double Minute, string Name, bool IsNews);
