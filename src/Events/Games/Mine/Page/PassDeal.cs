namespace Events;

static partial class MineParts
{
    /// <summary>What comes with the golden pass, and the button that sells it. The pass itself isn't shown.</summary>
    /// <param name="size">The size of each picture.</param>
    public static (Node[] Presents, PurchaseButton Price) PassDeal(this Kit kit, Deal pass, float size)
    {
        Node[] presents = [.. pass.Rewards.Where(reward => reward.HasPreview).Select(reward => kit.RewardPreview(reward, size).Node)];
        var price = kit.PurchaseButton(Look.Green);
        price.Offer(pass, presents);
        return (presents, price);
    }
}
