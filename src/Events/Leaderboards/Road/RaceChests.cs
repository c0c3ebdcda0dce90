namespace Events;

/// <summary>How prizes stand beside the road: each in its chest, and what comes without one in a plain box.</summary>
static class RaceChests
{
    static readonly Dictionary<ChestModel, Trinket> Pictures = [];

    /// <summary>A box is smaller than any chest.</summary>
    public static void Show(this Image image, LeaderboardPrize prize, Portraits portraits)
    {
        image.Sprite = portraits.Of(prize);
        image.Transform.LocalScale = new(prize.Chest == LootBoxType.none ? .74f : 1);
    }

    static Sprite Of(this Portraits portraits, LeaderboardPrize prize)
    {
        var model = (prize.Chest == LootBoxType.none ? ChestLook.Wooden : prize.Chest.GetBoxData().Look).Model;
        if (!Pictures.TryGetValue(model, out var picture))
            Pictures[model] = picture = new(model.Name, model.BuildClosed, 20, 18) { Lighting = ChestModel.Light };
        return portraits.Of(picture);
    }
}
