namespace Events;

/// <summary>What the second row of a pass costs. After the end there is one last chance, which is the cheaper the further the player has come.</summary>
static class PassSale
{
    static readonly (int From, int Percent, string Product)[] LastChances = [(20, 60, "offer_199"), (10, 40, "offer_299"), (0, 20, "offer_399")];

    /// <summary>In gems.</summary>
    public const int StepPrice = 200;

    /// <summary>Off the price, in percent.</summary>
    public static int Discount(this EventPass pass) => pass.IsOver ? Of(pass).Percent : 0;

    /// <summary>Paid late, the row waits for the next run.</summary>
    public static Deal Deal(this EventPass pass) => new(pass.IsOver ? Of(pass).Product : "offer_499", "event_pass")
    {
        Offer = pass.Event.ExternalId, Rewards = [pass.Event.PassTicket],
    };

    static (int From, int Percent, string Product) Of(EventPass pass) => LastChances.First(chance => chance.From <= pass.Track!.Reached);
}
