using LiveOps;

namespace Offers;

sealed class OffersPage(LiveOpsService liveOps, OffersService offers, OffersController controller, OfferTriggerService triggers) : IDebugPage
{
    public string Name => "Offers";

    [DebugAction("Start", "By its id, such as [Chain], whatever its rules say")]
    public string Start(string id) => liveOps.Provider?.Offer.ForceStart(id) is { } started ? $"{started.Id} until {started.EndTime:g}" : "There is none";

    [DebugAction("Running")]
    public string List() => string.Join(", ", offers.Running.Select(offer => offer.Id));

    [DebugAction("Open", "The one that ends first")]
    public void Open()
    {
        if (offers.Running is [var first, ..])
            controller.Show(first, WindowOpenSource.Manual);
    }

    [DebugAction("Begin a session", "Lets the rules look for new offers and events")]
    public void BeginSession() => triggers.Tell(TriggerType.SessionStarted);

    [DebugAction("Lack bourbon")]
    public void LackBourbon(int amount) => triggers.TellLacked(RewardId.CurrencyBourbon, amount);
}
