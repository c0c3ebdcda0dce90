using System.Collections.Concurrent;

namespace Events;

/// <summary>How prizes look beside the road: in their chest, or in a plain box if they have none.</summary>
static class RaceChests
{
    static readonly ConcurrentDictionary<ChestModel, Trinket> Pictures = [];

    /// <summary>Shows a prize's chest. Plain boxes are drawn smaller than chests.</summary>
    public static void Show(this Image image, LeaderboardPrize prize, Portraits portraits)
    {
        image.Sprite = portraits.Of(prize);
        image.Transform.LocalScale = new(prize.Chest == LootBoxType.none ? .74f : 1);
    }

    /// <summary>A chest or box that can be tapped. What shrinks then is its frame, since boxes have a size of their own.</summary>
    public static Button PrizeButton(this Kit kit, Image chest, Action tapped)
    {
        var (button, frame) = (kit.TapArea().Sized(chest.Rect.Width, chest.Rect.Height), Node.Ui("frame").Fill());
        button.Clicked += tapped;
        button.ShrinkWhilePressed(frame, .9f);
        return button.With(frame.With(chest));
    }

    static Sprite Of(this Portraits portraits, LeaderboardPrize prize)
    {
        var model = (prize.Chest == LootBoxType.none ? ChestLook.Wooden : prize.Chest.GetBoxData().Look).Model;
        return portraits.Of(Pictures.GetOrAdd(model, _ => new(model.Name, model.BuildClosed, 20, 18) { Lighting = ChestModel.Light }));
    }
}
