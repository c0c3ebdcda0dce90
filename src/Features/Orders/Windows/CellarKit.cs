using System.Numerics;

namespace Features;

/// <summary>Parts of the cellar's pages.</summary>
static class CellarKit
{
    /// <summary>In a window that lies: the middle of the room between the bar and the list, from the left edge.</summary>
    public static float PlaceMiddle => (Lying.Width - Kit.PageWidth + 235) / 2;

    /// <summary>The boards behind the list, in a window that lies.</summary>
    public static Image Boards(this Kit kit) => kit.Surface(Surfaces.Plate(new(0x5A3C34, 0x35222E), 1)).Sized(0, 0).Lies(boards => boards.AtRight());

    /// <summary>A button for a commercial, which VIPs watch here like everybody else.</summary>
    public static UIRewardedButton CellarAdButton(this Kit kit)
    {
        var button = kit.AdButton();
        button.IgnoresFreePlacements = true;
        return button;
    }

    /// <summary>The recipe's level, or that it can't get any better.</summary>
    public static string GetLevelText(this OrdersCollection collection, OrderRecipe recipe) =>
        collection.IsAtMaxLevel(recipe) ? "Max".Localized() : "new_piggy_level_short".Localized(collection.GetLevel(recipe));

    /// <summary>A face in a ring, with the hat reaching out of it.</summary>
    public static Image Face(this Kit kit, Sprite portrait, float size)
    {
        var window = Node.Ui("window").Fill();
        window.Add(new Mask { Shape = OrderPapers.HatWindow, Reach = new(size * .15f, size * .31f, size * .15f, 0) });
        window.Add(kit.Icon(portrait, size * 1.16f).At(Corner.Center, 0, size * .07f));
        return kit.Icon(Surfaces.Disc(new(0xFFE9A8, 0xF5B04A), size), size).With(window);
    }

    public static Image Faint(this Image image, float alpha)
    {
        image.Alpha = alpha;
        return image;
    }

    /// <summary>As wide as the screen, along the edge of a corner.</summary>
    public static Image Wide(this Image image, Vector2 corner, float height)
    {
        (image.Rect.AnchorMin, image.Rect.AnchorMax, image.Rect.Pivot) = (corner with { X = 0 }, corner with { X = 1 }, new(.5f, corner.Y));
        (image.Rect.AnchoredPosition, image.Rect.SizeDelta) = (default, new(0, height));
        return image;
    }

    /// <summary>One of the things that an order pays.</summary>
    public static Amount Pay(this Kit kit, Reward reward, float size) => kit.Amount(RewardLooks.Of(reward).Icon, reward.GetPayText(), size).Telling(reward);

    /// <summary>How much. Money has only one to three signs until the order is done: its amount is fixed then.</summary>
    public static string GetPayText(this Reward reward) =>
        reward is { Type.IsMoney: true, HasFixedAmount: false } ? new('$', reward.ID - RewardId.OrderMoneySeconds + 1)
        : !reward.Type.IsMoney && RewardLooks.Of(reward) is { Single: null, Worth: 1 } ? $"{reward.GetIntAmount():N0}" : RewardLooks.Of(reward).GetAmountText(reward);

    /// <summary>Somebody behind the counter, from hat to hips and alive.</summary>
    public static ModelView CallerView(this Kit kit, Caller caller)
    {
        const float width = 820, height = 760, metre = 515;
        var person = People.MakeCloseUp(caller.Look);
        person.Transform.LocalRotation = Rotations.Yaw(170);
        person.Require<FaceEmotionController>().SetEmotionImmediate(caller.Look.Mood.Id);
        person.Require<Animator>().SetInt("IdleRandom", 1);
        var view = Kit.Make(caller.Look.Name, new ModelView(person)
        {
            Lighting = Lighting.Portrait, Middle = new(0, 1.29f, 0), Width = width / metre, Pitch = 2, FieldOfView = 20,
        }, width, height);
        view.Node.Add(new Gesture(person.Require<Animator>(), caller.Gesture));
        return view;
    }
}

/// <summary>A part of the cellar. What is behind the bar at the lower edge of the screen is its ground, the rest its front.</summary>
interface ICellarPage
{
    Node Ground { get; }
    Node Front { get; }

    /// <summary>Called once, before it is first shown.</summary>
    void Build(Kit kit);

    /// <summary>Shows how things are now.</summary>
    void Refresh();

    /// <summary>A second has passed.</summary>
    void Tick() { }
}
