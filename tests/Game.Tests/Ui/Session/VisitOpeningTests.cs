using static Game.GameStartEventType;

namespace Game.Tests;

public class VisitOpeningTests
{
    /// <summary>The player has something waiting of every kind.</summary>
    [Theory]
    [InlineData(1, 1, true, false, false, "PrizesWhileAway, OfflineIncome, GameEventsClosing, DailyReward, CompensationPopup")]
    [InlineData(4, 1, true, true, false, "PrizesWhileAway, OfflineIncome, GameEventsClosing, DailyReward, CompensationPopup")]
    [InlineData(9, 2, false, false, false, "PrizesWhileAway, OfflineIncome, GameEventsClosing, DailyReward, CompensationPopup")]
    public void However_much_waits_the_road_is_soon_back(int day, int visit, bool isNewVisit, bool isNewLevel, bool isSceneDue, string opened) =>
        Assert.Equal(opened, Open(new(day, visit, isNewVisit, isNewLevel), isSceneDue, Enum.GetValues<GameStartEventType>()));

    [Theory]
    [InlineData(3, 1, false, false, "DailyReward, OpenLeftoverChests")]
    [InlineData(4, 1, false, false, "DailyReward, OpenLeftoverChests, StarterPack")]
    [InlineData(4, 2, false, false, "DailyReward, OpenLeftoverChests")]
    [InlineData(4, 1, true, false, "DailyReward, OpenLeftoverChests")]
    [InlineData(4, 1, false, true, "DailyReward, OpenLeftoverChests")]
    public void Without_news_the_first_visit_of_a_day_brings_an_offer(int day, int visit, bool isNewLevel, bool isSceneDue, string opened) =>
        Assert.Equal(opened, Open(new(day, visit, IsNewVisit: true, isNewLevel), isSceneDue, DailyReward, OpenLeftoverChests, StarterPack, BackendOffer));

    [Fact]
    public void News_leave_no_room_for_an_offer() =>
        Assert.Equal("DailyReward, GameEventsStartAnnounce", Open(new(4, 1, IsNewVisit: true, IsNewLevel: false), isSceneDue: false, DailyReward, GameEventsStartAnnounce, StarterPack));

    [Theory, InlineData(false), InlineData(true)]
    public void An_offer_that_can_come_later_waits_for_a_visit_without_news(bool hasNews) =>
        Assert.Equal(!hasNews, new VisitOpening(4, 2, IsNewVisit: true, IsNewLevel: false).Allows(StarterPack, hasNews ? [GameEventsStartAnnounce] : [], isSceneDue: false, canComeLater: true));

    [Fact]
    public void What_a_late_purchase_brought_is_opened_after_its_bonus() =>
        Assert.Equal("PurchaseBonus, OpenLeftoverChests", Open(new(4, 1, IsNewVisit: true, IsNewLevel: false), isSceneDue: false, PurchaseBonus, GameEventsEndingAnnounce, OpenLeftoverChests));

    static string Open(VisitOpening visit, bool isSceneDue, params GameStartEventType[] waiting)
    {
        var shown = new List<GameStartEventType>();
        foreach (var next in waiting)
            if (visit.Allows(next, shown, isSceneDue))
                shown.Add(next);
        return string.Join(", ", shown);
    }
}
