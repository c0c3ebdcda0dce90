using R3;

namespace Events;

/// <summary>The button of the event's own shop, with the time until the next free chest, or a hint that there is one for a commercial.</summary>
sealed class EventShopButton(EventGifts gifts, ClocksService clocks, MUI ui) : ISideButton, IManagerFinder
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.EventShop;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(Icon.Chest, Tones.Sky);
        button.Clicked += Open;
        button.Own(clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Subscribe(_ =>
        {
            var (hasFree, hasSponsored) = (gifts.HasFree, gifts.HasSponsored);
            (button.Text, button.Badge.Count) = (hasFree ? "pass_free".Localized() : hasSponsored ? "" : gifts.UntilFree.FormatTimeEV4Max2(), hasFree || hasSponsored ? 1 : 0);
        }));
        return button;
    }

    /// <summary>All managers of an event are found in the chests of its shop.</summary>
    public ManagerCardLead LeadTo(ManagerCardConfig manager) => new("manager_to_chests", Open);

    void Open() => ui.ShowWindowByFade<EventShopScreen>(WindowOpenSource.Manual);
}
