namespace Offers;

/// <summary>Begins any limited offer, whatever the day is.</summary>
sealed class LimitedOffersDebugPage(OfferTurns turns) : IDebugPage
{
    public string Name => "Limited offers";

    public IEnumerable<DebugCommand> More => turns.All.Select(offer => DebugCommand.Of($"Begin {offer.Name}", () =>
    {
        End();
        offer.Begin();
    }, "The one that runs now ends"));

    [DebugAction("What runs?")]
    public string Show() => turns.All.FirstOrDefault(offer => offer.IsOnSale) is { } running ? $"{running.Name}, {running.Left.FormatTimeEV4Max2()}" : "Nothing";

    [DebugAction("End what runs")]
    public void End()
    {
        foreach (var offer in turns.All.Where(offer => offer.IsOnSale))
            offer.End();
    }
}
