using System.Numerics;

namespace Game;

/// <summary>Where a button is on the screen, whether it belongs to a window or stands in the world. Light, arrow and words keep to it.</summary>
sealed class Highlight(Rect target, bool isLit) : Component
{
    /// <summary>Between the target and the edge of its light, and the room that an arrow and a bubble need.</summary>
    const float Padding = 20, ArrowRoom = 270, BubbleRoom = 380;

    /// <summary>Between the target's light and the tip of the arrow, and half of the arrow's width.</summary>
    const float ArrowGap = 10, ArrowHalf = 70;

    /// <summary>Where the bubble stands when nothing is in its way, in heights of the screen from its middle.</summary>
    const float UsualBubbleHeight = -.21f;

    /// <summary>From the middle of a tab to the tip of an arrow that comes from between the quests.</summary>
    static readonly Vector2 BesideQuest = new(84, 66);

    UIArrow? _arrow;
    TutorialBubble? _bubble;

    /// <summary>What else has to be seen: it is lit, too, or has words that belong to the target.</summary>
    public IReadOnlyList<Rect> Others { private get; set; } = [];

    /// <param name="isLit">Whether the target is lit. In the world, its surroundings are lit too, and a tap on them means the target. Without light, the arrow comes closer.</param>
    public static Highlight Of(Node target, Node overlay, bool isLit = true)
    {
        var highlight = new Highlight(target.Rect, isLit);
        var node = Node.Ui("highlight");
        node.Add(highlight);
        overlay.Add(node);
        Runtime.Current.Ui.LayOut();
        // A popup that opens in this very frame hasn't its size yet.
        target.GetInParents<Popup>()?.StandNear();
        highlight.Follow();
        if (isLit && highlight.Home.InWorld)
            node.Add(highlight.Surroundings().Node);
        return highlight;
    }

    public FadeMask Mask => (IsRound ? FadeMask.Circle(Transform, Size.X) : Around(target) with { Target = Transform }) with { Again = () => target.Node.Exists() ? Mask : null };

    /// <summary>The light for a part of a window.</summary>
    public static FadeMask Around(Rect part)
    {
        var near = NearnessOf(part);
        return FadeMask.Rectangle(part, (part.Width + 2 * Padding) * near, (part.Height + 2 * Padding) * near, 52 * near) with { Again = () => part.Node is { Parent: not null } && part.Node.Exists() ? Around(part) : null };
    }

    /// <summary>Lets an arrow point at the target, wherever that goes while the view moves.</summary>
    public void Take(UIArrow arrow) => (_arrow = arrow).SetFollowTarget(Transform, ArrowOffset);

    /// <summary>Keeps the words clear of target and arrow.</summary>
    public void Take(TutorialBubble bubble) => (_bubble = bubble).Height = BubbleHeight;

    /// <summary>
    /// The name of a round button stands above it, so the arrow comes from below where there is room. In the world, the business is below.
    /// Where it would cover something else that has to be seen, or the next button of a column or of a bar that stands, the arrow comes from the side of the screen's middle.
    /// </summary>
    Vector2 ArrowOffset
    {
        get
        {
            if (IsBelowQuest)
                return BesideQuest * new Vector2(Transform.Position.X < 0 ? 1 : -1, 1);
            var side = (IsRound ? HasRoomAbove : !HasRoomBelow) ? 1 : -1;
            return IsInColumn || HidesOther(side) ? new((Size.X / 2 + ArrowGap) * (Transform.Position.X < 0 ? 1 : -1), 0) : new(0, (Size.Y / 2 + ArrowGap) * side);
        }
    }

    /// <summary>The height of the middle of a bubble that covers neither the target nor its arrow.</summary>
    float BubbleHeight
    {
        get
        {
            var (below, above) = ArrowOffset.Y > 0 ? (Bottom, Top + ArrowRoom) : (Bottom - ArrowRoom, Top);
            var height = Math.Min(Screen.Size.Y * UsualBubbleHeight, below - BubbleRoom * .6f);
            height = height - BubbleRoom * .6f > -Screen.Size.Y / 2 ? height : above + BubbleRoom * .6f;
            // Where it would cover several things that are lit, it climbs from one to the next.
            foreach (var (place, half) in Seen.OrderBy(other => other.Place.Y))
                if (Math.Abs(height - place.Y) < half.Y + BubbleRoom * .4f)
                    height = place.Y + half.Y + BubbleRoom * .6f;
            return height;
        }
    }

    /// <summary>The middle of all else that has to be seen, and half of its size.</summary>
    IEnumerable<(Vector2 Place, Vector2 Half)> Seen =>
        from other in Others
        where other.Node is { Parent: not null } && other.Node.Exists()
        select (Screen.FromScreen(Hand.PlaceOf(other)), new Vector2(other.Width, other.Height) * NearnessOf(other) / 2);

    Canvas Screen => Node.GetInParents<Canvas>()!.Root;
    Canvas Home => target.Node.GetInParents<Canvas>()!.Root;
    bool HasRoomAbove => Top + ArrowRoom < Screen.Size.Y / 2 - 300;
    bool HasRoomBelow => Bottom - ArrowRoom > -Screen.Size.Y / 2;
    bool IsInColumn => target.Node.GetInParents<GameScreenScroll>() is not null || target.Node.GetInParents<ITurningBar>() is { Stands: true }
        || target.Node.Get<RoundButton>() is not null && target.Node.Parent?.Get<ColumnLayout>() is not null;

    /// <summary>Whether the target is a tab below a quest that the player can read and tap now.</summary>
    bool IsBelowQuest => !isLit && !Lying.IsNow && target.Node.Get<BottomTab>() is not null && target.Node.GetInParents<BottomGameScreenPanel>() is not null;

    bool IsRound => Home.InWorld || target.Node.Get<RoundButton>() is not null;
    float Top => Transform.Position.Y + Size.Y / 2;
    float Bottom => Transform.Position.Y - Size.Y / 2;

    /// <summary>The size of the light, whatever the target's own animation does just now.</summary>
    Vector2 Size => Home.InWorld ? new(isLit ? 520 : 190) : IsRound ? new(target.Width * 1.5f * NearnessOf(target)) : Around(target).Size;

    /// <summary>How much larger a part is than on the overlay, once its window has popped up: lying windows are enlarged.</summary>
    static float NearnessOf(Rect part) => part.Node.Parent!.Transform.Scale.Y / (part.Node.GetInParents<Popup>()?.Panel.LocalScale.Y ?? 1);

    /// <summary>Whether an arrow from above, or else from below, would lie over something else that has to be seen.</summary>
    bool HidesOther(int side)
    {
        var arrow = Transform.Position.Y + (Size.Y + ArrowRoom) / 2 * side;
        return Seen.Any(other => Math.Abs(other.Place.Y - arrow) < other.Half.Y + ArrowRoom / 2
            && Math.Abs(other.Place.X - Transform.Position.X) < other.Half.X + ArrowHalf);
    }

    protected override void OnLateUpdate() => Follow();

    /// <summary>A button around a sign in the world, so that a tap on the lot or the crate beside it counts too.</summary>
    Button Surroundings()
    {
        var area = new Kit().TapArea().At(Corner.Center).Sized(Size.X * .85f, Size.Y * .85f);
        area.Clicked += () => target.Node.Get<Button>()?.Click();
        return area;
    }

    void Follow()
    {
        if (!target.Node.Exists() || !target.Node.IsActive)
            return;
        Transform.Position = new(Screen.FromScreen(Hand.PlaceOf(target)), 0);
        _arrow?.SetFollowTarget(Transform, ArrowOffset);
        _bubble?.Height = BubbleHeight;
    }
}
