using System.Collections.Concurrent;

namespace Events;

/// <summary>How prizes stand beside the road: each in its chest, and what comes without one in a plain box.</summary>
static class RaceChests
{
    static readonly ConcurrentDictionary<ChestModel, Trinket> Pictures = [];

    /// <summary>A box is smaller than any chest.</summary>
    public static void Show(this Image image, LeaderboardPrize prize, Portraits portraits)
    {
        image.Sprite = portraits.Of(prize);
        image.Transform.LocalScale = new(prize.Chest == LootBoxType.none ? .74f : 1);
    }

    static Sprite Of(this Portraits portraits, LeaderboardPrize prize)
    {
        var model = (prize.Chest == LootBoxType.none ? ChestLook.Wooden : prize.Chest.GetBoxData().Look).Model;
        return portraits.Of(Pictures.GetOrAdd(model, _ => new(model.Name, model.BuildClosed, 20, 18) { Lighting = ChestModel.Light }));
    }
}
