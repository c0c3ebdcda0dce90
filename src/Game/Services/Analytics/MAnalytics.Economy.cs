namespace Game;

public sealed partial class MAnalytics : ISpendLog, IRewardLog
{
    const string FromMailbox = "mailbox_", FromMilestone = "milestone_pack_";

    /// <param name="sourceId">It begins with a word of its own for letters and for milestone packs.</param>
    public void OnReward(string sourceType, string sourceId, string type, int amount, string itemName, float balanceAfter)
    {
        if (sourceId.StartsWith(FromMailbox))
            (sourceType, sourceId) = ("mailbox", sourceId[FromMailbox.Length..]);
        else if (sourceId.StartsWith(FromMilestone))
            sourceType = "IAP";
        Send("reward",
            ("source_type", sourceType), ("source_id", sourceId), ("type", type), ("amount", amount),
            ("item_name", itemName), ("balance", balanceAfter));
    }

    public void OnSpend(string type, float amount, float balance, string source, string sourceDetail) =>
        Send("spend", ("type", type), ("amount", amount), ("balance", balance), ("source", source), ("source_detail", sourceDetail));

    public void OnUntrackedSpend(string type, float amount) => Send("spend", ("type", type), ("amount", amount));

    public void OnGemsPayment(string cause, int price, string itemType, string itemId, double itemAmount, int sale) =>
        Send("gems_payment",
            ("cause", cause), ("currency", "gems"), ("price", price), ("item_type", itemType), ("item_id", itemId),
            ("item_amount", itemAmount), ("sale", sale));
}
