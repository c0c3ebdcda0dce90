using static Game.GameStartEventType;

namespace Game;

/// <summary>
/// What may open by itself when a visit begins, so that the player soon has his road back: the income, one gift, one piece of news,
/// and once a day an offer. What had to wait isn't kept; the next visit chooses anew.
/// </summary>
/// <param name="Day">Of the player's life, from 1.</param>
/// <param name="Visit">Among those of the day, from 1.</param>
/// <param name="IsNewVisit">He was away for more than a moment, and hasn't been greeted yet.</param>
/// <param name="IsNewLevel">The place has just been introduced to him.</param>
public readonly record struct VisitOpening(int Day, int Visit, bool IsNewVisit, bool IsNewLevel)
{
    /// <summary>Nobody sees one in his first days.</summary>
    public const int FirstDayOfOffers = 4;

    /// <summary>A server may keep offers from opening by themselves.</summary>
    public bool AreOffersCut { get; init; }

    enum Part { Income, Gift, News, Offer }

    /// <param name="shown">What has opened already in this visit.</param>
    /// <param name="isSceneDue">Something else waits for the screen.</param>
    public bool Allows(GameStartEventType next, IReadOnlyCollection<GameStartEventType> shown, bool isSceneDue)
    {
        var part = PartOf(next);
        if (part == Part.Income)
            return true;
        if (Has(part))
            return false;
        // What the game was closed over goes on as soon as it is back.
        if (!IsNewVisit)
            return next is GameStartEventType.CompensationPopup or GameStartEventType.PurchaseBonus or OpenLeftoverChests;
        return part switch
        {
            Part.Gift => true,
            // That something is over is news, too.
            Part.News => !IsNewLevel && !shown.Contains(GameEventsClosing),
            _ => !AreOffersCut && !IsNewLevel && Day >= FirstDayOfOffers && Visit == 1 && !Has(Part.News) && !isSceneDue,
        };

        bool Has(Part wanted) => shown.Any(type => PartOf(type) == wanted);
    }

    static Part PartOf(GameStartEventType type) => type switch
    {
        <= GameEventsClosing => Part.Income,
        < NewVersionManagersAnnounce => Part.Gift,
        < StarterPack => Part.News,
        _ => Part.Offer,
    };
}
