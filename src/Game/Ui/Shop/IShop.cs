using Engine;

namespace Game;

/// <summary>The way to the shop, for whoever lacks something. While it is absent or still locked, nobody is sent there.</summary>
public interface IShop
{
    bool IsOpen { get; }

    /// <summary>What is sold there is of use to the player.</summary>
    bool Sells(ShopPlace place);

    /// <summary>Shows the shop, scrolled to where this is sold.</summary>
    void Show(ShopPlace place);
}

/// <summary>
/// The shop's sections, from top to bottom. Offers stand in its lit window above all others and take turns there, so that they are
/// all of one size.
/// </summary>
public enum ShopPlace { Offers, Gems, Boosters, Chests, Bourbon, Hammers, Cars, Tickets, Orders }

/// <summary>A feature's own shelf in the shop. The feature registers it with the level's services.</summary>
public interface IShopSection
{
    /// <summary>All sections are this wide.</summary>
    const float Width = 1232;

    /// <summary>The room of an offer, inside the window's frame. Heads may rise above it.</summary>
    const float OfferWidth = 1164, OfferHeight = 406;

    ShopPlace Place { get; }

    /// <summary>Asked at every opening. A shelf with nothing to sell leaves no gap.</summary>
    bool IsAvailable { get; }

    /// <summary>Something on it can be taken for nothing now.</summary>
    bool HasGift => false;

    /// <summary>Called once, when it is first available.</summary>
    Node Build(Kit kit);

    /// <summary>The shop has been opened: amounts, countdowns and attempts may have changed.</summary>
    void Refresh();

    /// <summary>The player has come to it, for the first time since the shop was opened.</summary>
    void OnSeen() { }
}
