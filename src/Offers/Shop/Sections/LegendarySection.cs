namespace Offers;

/// <summary>The legendary chest of the event that is on, as long as it lasts.</summary>
sealed class LegendarySection(EventLegendaryChestsService sales, ManagerFreeChestController chests) : IShopSection
{
    public ShopPlace Place => ShopPlace.Chests;
    public bool IsAvailable => chests.IsUnlocked && sales.GetShopChest() is not null;

    public Node Build(Kit kit) => kit.LegendaryChestBanner().Sized(IShopSection.Width, 400);

    /// <summary>The banner brings itself up to date whenever it is seen.</summary>
    public void Refresh() { }
}
