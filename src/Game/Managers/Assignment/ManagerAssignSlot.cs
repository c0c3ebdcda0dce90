using Engine;

namespace Game;

/// <summary>A place at a station: taken by a manager, free, or still locked.</summary>
public sealed class ManagerAssignSlot : Button
{
    internal ManagerUIFoundCard Card { get; init; }
    internal Node Empty { get; init; }
    internal Node Locked { get; init; }
    internal Label LockedText { get; init; }
    internal Image CanImprove { get; init; }

    public ManagerCard? Manager { get; private set; }

    /// <summary>Shows one of the places of a station as it is now.</summary>
    public void UpdateVisual(StationCrews crews, StationId station, int place)
    {
        var (isOpen, before) = (place < crews.Places, Manager);
        var managers = crews.Of(station).Managers;
        Manager = isOpen ? managers.ElementAtOrDefault(place) : null;
        (Card.Node.ActiveSelf, Empty.ActiveSelf, Locked.ActiveSelf) = (Manager is not null, isOpen && Manager is null, !isOpen);
        LockedText.SetText("place_opens_in", $"state_{StationCrews.StateOf(place)}".Localized());
        CanImprove.Node.ActiveSelf = place == managers.Count && crews.HasAvailableManagers(station);
        if (Manager is null || Manager == before)
            return;
        Card.Initialize(Manager);
        Card.ScaleTo(1, .3f).From(new(.6f)).Ease(Ease.OutBack).Unscaled();
    }

    protected override void OnCreate()
    {
        Card.Clicked += Click;
        this.ShrinkWhilePressed(this, .95f);
    }
}

partial class Kit
{
    public ManagerAssignSlot ManagerAssignSlot(float width)
    {
        var card = ManagerCard<ManagerUIFoundCard>(width);
        var lockedText = Text("", Letters.Paragraph(width * .12f, 0xFFFFFF)).Sized(width * .84f, width * .36f).At(Corner.Bottom, 0, width * .08f);
        var empty = Surface(Surfaces.Card(Tones.Sand, 0xC9A268, width * .11f)).Fill().With(
            Medallion(Tones.Green, width * .4f, Icon(Art.Icon.Plus, width * .24f)).At(Corner.Center, 0, width * .12f).Stirring(new Bounce(.1f)),
            Text("manager_wanted", Letters.Paragraph(width * .12f, Letters.LightBrown)).Sized(width * .84f, width * .36f).At(Corner.Bottom, 0, width * .06f));
        var locked = Surface(Surfaces.Block(Tones.Locked, width * .11f, shadow: false)).Fill()
            .With(Icon(Art.Icon.Lock, width * .36f).At(Corner.Center, 0, width * .16f), lockedText);
        var canImprove = UpgradeBadge(68).At(Corner.TopRight, Corner.Center, -18, -18);
        var slot = Make("place", new ManagerAssignSlot { Card = card, Empty = empty, Locked = locked, LockedText = lockedText, CanImprove = canImprove },
            width, card.Rect.Height);
        slot.Node.Add(new Image { Color = Color.Clear });
        return slot.With(empty, locked, card, canImprove);
    }
}
