namespace Events;

/// <summary>What the second row of a pass costs. After the event's end it can be bought once more: the further the player has come, the cheaper.</summary>
static class PassSale
{
    const string FullPrice = "offer_499";

    static readonly (int From, int Percent, string Product)[] LastChances = [(20, 60, "offer_199"), (10, 40, "offer_299"), (0, 20, "offer_399")];

    /// <summary>What a step costs, in gems.</summary>
    public const int StepPrice = 200;

    /// <summary>The discount on the second row, in percent.</summary>
    public static int Discount(this EventPass pass) => pass.IsOver ? Of(pass).Percent : 0;

    public static Deal Deal(this EventPass pass) => pass.Deal(pass.IsOver ? Of(pass).Product : FullPrice);

    /// <summary>The player has confirmed the purchase of the second row, and the payment hasn't arrived yet.</summary>
    public static bool IsBeingPaid(this EventPass pass, MIAPManager store) =>
        LastChances.Select(chance => chance.Product).Append(FullPrice).Any(product => store.IsPurchaseInProgress(pass.Deal(product)));

    /// <summary>The deal names the pass, since the event's shop sells something at the same price.</summary>
    static Deal Deal(this EventPass pass, string product) => new(product, "event_pass")
    {
        Offer = product == FullPrice ? "battlepass_elite_tier" : "battlepass_last_chance", Title = pass.Event.Pass.Title, Bundle = pass.Event.ExternalId,
        Rewards = [pass.Event.PassTicket],
    };

    static (int From, int Percent, string Product) Of(EventPass pass) => LastChances.First(chance => chance.From <= pass.Track!.Reached);
}
