namespace Events;

/// <summary>What the second row of a pass costs. After the end there is one last chance, which is the cheaper the further the player has come.</summary>
static class PassSale
{
    const string FullPrice = "offer_499";

    static readonly (int From, int Percent, string Product)[] LastChances = [(20, 60, "offer_199"), (10, 40, "offer_299"), (0, 20, "offer_399")];

    /// <summary>In gems.</summary>
    public const int StepPrice = 200;

    /// <summary>Off the price, in percent.</summary>
    public static int Discount(this EventPass pass) => pass.IsOver ? Of(pass).Percent : 0;

    public static Deal Deal(this EventPass pass) => pass.Deal(pass.IsOver ? Of(pass).Product : FullPrice);

    /// <summary>The player has chosen to pay, and his money is still on its way.</summary>
    public static bool IsBeingPaid(this EventPass pass, MIAPManager store) =>
        LastChances.Select(chance => chance.Product).Append(FullPrice).Any(product => store.IsPurchaseInProgress(pass.Deal(product)));

    /// <summary>The event's shop has an offer at the same price.</summary>
    static Deal Deal(this EventPass pass, string product) => new(product, "event_pass")
    {
        Offer = pass.Event.ExternalId, Bundle = "pass", Rewards = [pass.Event.PassTicket],
    };

    static (int From, int Percent, string Product) Of(EventPass pass) => LastChances.First(chance => chance.From <= pass.Track!.Reached);
}
