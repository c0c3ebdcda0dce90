namespace Events;

/// <summary>The barbecue: sausages are grilled, and the guests pay in plates.</summary>
public sealed class Barbecue(GameDesk desk, ExchangeDesk trade, ICurrentLevel current) : Festival<BarbecuePage>(Plan, desk, trade, current)
{
    public static new readonly FestivalPlan Plan = new(
        new("BBQ Season", ConcreteCalendarEventType.BarbecueSeason, "barbecue", new(FestivalKeys.BarbecueRun, FestivalKeys.BarbecueNumber, FestivalKeys.BarbecueAnnounced))
        {
            Data = new BarbequePrefKeyAttribute(), Documents = 1,
        },
        HybridEventType.Barbecue_season, ExchangePlan.Barbecue, FestivalKeys.BarbecueSteps, new("barbecue", 0x7A1E3A, static () => new BarbecueStage(), new SkewerLook()));
}

public sealed class BarbecuePage : FestivalPage
{
    protected override FestivalPlan Plan => Barbecue.Plan;
    protected override SoundRecipe Song => Songs.Barbecue;
}

public sealed class BarbecueActiveAnnouncePopup : ActiveAnnouncePopup
{
    protected override Node Build(Kit kit) => Poster(kit, new(BarbecueStage.Alone, new(0x5A3CC0, 0xFF9A6E), new(0xE0512A, 0x9C2A1A), Barbecue.Plan.Look.Dark, "barbecue_title", "barbecue_invitation", "announce_enter"));
}

sealed class BarbecueInvitation(Barbecue festival, MUI ui) : FestivalInvitation<BarbecueActiveAnnouncePopup>(festival, ui);
