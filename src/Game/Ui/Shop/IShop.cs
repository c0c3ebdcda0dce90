namespace Game;

/// <summary>Opens the shop, for players who lack something. Nobody is sent there while the shop is missing or locked.</summary>
public interface IShop
{
    bool IsOpen { get; }

    /// <summary>The way there, and the window to which it leads.</summary>
    BottomTab Tab { get; }
    Type Page { get; }

    /// <summary>Opens the shop at one of its parts.</summary>
    /// <param name="way">What has led there, if the event log names that instead of the shop.</param>
    void Show(ShopPlace place, string? way = null);
}

/// <summary>
/// The parts of the shop, from top to bottom. Offers take turns in its window, which stands above everything else. So all offers have the same size.
/// </summary>
public enum ShopPlace { Offers, Gems, Boosters, Chests, Bourbon, Hammers, Cars, Tickets, Orders }

/// <summary>A feature's own shelf in the shop. The feature registers it with the level's services.</summary>
public interface IShopSection
{
    /// <summary>The width of all parts.</summary>
    const float Width = 1232;

    /// <summary>The size of an offer inside the shop's window. Only heads may reach above it.</summary>
    const float OfferWidth = 1164, OfferHeight = 406;

    ShopPlace Place { get; }

    /// <summary>Asked each time the shop opens. A part that isn't available leaves no gap.</summary>
    bool IsAvailable { get; }

    /// <summary>Whether the shop opens here for a player who has asked for nothing in particular.</summary>
    bool HasGift => false;

    /// <summary>How much longer an offer is there, for a clock in the shop's window. Null or no time: it has none.</summary>
    TimeSpan? TimeLeft => null;

    /// <summary>Called once, when the part is available for the first time.</summary>
    Node Build(Kit kit);

    /// <summary>The shop has been opened: amounts, countdowns and attempts may have changed.</summary>
    void Refresh();

    /// <summary>Called when the player sees all buttons of this part that have a badge, for the first time since the shop was opened.</summary>
    void OnSeen() { }
}
