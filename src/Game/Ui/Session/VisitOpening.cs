using static Game.GameStartEventType;

namespace Game;

/// <summary>
/// Decides what may open by itself at the start of a visit: the income for the absence, the day's reward, one gift, one piece of news and, once a day,
/// an offer. So the player soon sees the road. What is left out doesn't wait; the next visit decides anew.
/// </summary>
/// <param name="Day">The number of days on which the player has played, from 1.</param>
/// <param name="Visit">The number of the visit on this day, from 1.</param>
/// <param name="IsNewVisit">Whether the player was away for more than a moment, and hasn't been greeted since.</param>
/// <param name="IsNewLevel">Whether the player has just come to this level.</param>
public readonly record struct VisitOpening(int Day, int Visit, bool IsNewVisit, bool IsNewLevel)
{
    /// <summary>The first day on which offers open at the start of a visit. Those that answer to what the player does may come sooner.</summary>
    public const int FirstDayOfOffers = 4;

    /// <summary>A server may keep offers from opening by themselves.</summary>
    public bool AreOffersCut { get; init; }

    enum Part { Always, Gift, News, Offer }

    /// <param name="shown">What has opened already in this visit.</param>
    /// <param name="isSceneDue">Something else waits for the screen.</param>
    /// <param name="canComeLater">An offer that needn't come with the day's first visit.</param>
    public bool Allows(GameStartEventType next, IReadOnlyCollection<GameStartEventType> shown, bool isSceneDue, bool canComeLater = false)
    {
        var part = PartOf(next);
        if (part == Part.Always)
            return true;
        // A bonus explains what a purchase brought while the game was closed. Its chests belong to that.
        if (Has(part) && !(next == OpenLeftoverChests && shown.Contains(GameStartEventType.PurchaseBonus)))
            return false;
        // When the game is opened again after a moment, it only continues with what was interrupted.
        if (!IsNewVisit)
            return next is GameStartEventType.CompensationPopup or GameStartEventType.PurchaseBonus or OpenLeftoverChests;
        return part switch
        {
            Part.Gift => true,
            // The end of an event counts as news, too.
            Part.News => !IsNewLevel && !shown.Contains(GameEventsClosing),
            _ => !AreOffersCut && !IsNewLevel && Day >= FirstDayOfOffers && (Visit == 1 || canComeLater) && !Has(Part.News) && !isSceneDue,
        };

        bool Has(Part wanted) => shown.Any(type => PartOf(type) == wanted);
    }

    static Part PartOf(GameStartEventType type) => type switch
    {
        <= DailyReward => Part.Always,
        < NewVersionManagersAnnounce => Part.Gift,
        < StarterPack => Part.News,
        _ => Part.Offer,
    };
}
