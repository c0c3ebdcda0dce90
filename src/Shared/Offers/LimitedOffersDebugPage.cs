namespace Shared;

/// <summary>Begins any limited offer, whatever the day.</summary>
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

    [DebugAction("Go on in it", "Takes what is free, and notes what costs as bought")]
    public void GoOn()
    {
        if (turns.All.FirstOrDefault(offer => offer.IsOnSale) is { } running)
            GoOn(running);
    }

    internal static void GoOn(LimitedOffer offer)
    {
        if (offer.Gifts > 0)
            offer.TakeGift().Detach();
        else if (offer.Deals is [var next, ..])
            ((ISeller)offer).OnSold(new(next.ProductId, "", PurchaseOrigin.New) { Deal = next });
    }

    [DebugAction("End what runs")]
    public void End()
    {
        foreach (var offer in turns.All.Where(offer => offer.IsOnSale))
            offer.End();
    }
}
