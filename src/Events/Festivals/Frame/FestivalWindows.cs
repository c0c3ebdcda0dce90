namespace Events;

/// <summary>Announces a festival, with one of its people, who waves.</summary>
public abstract class FestivalSoonPopup(FestivalPlan plan, HeaderLook look, PersonLook host, string gesture) : ComingSoonPopup
{
    protected override Node Build(Kit kit) => Announcement(kit, $"{plan.Look.Name}_title", look, kit.Person(host, gesture), $"{plan.Look.Name}_soon");
}

/// <summary>Invites the player to a festival: shows it as it is on its last evening, and the best rewards of its ladder.</summary>
public abstract class FestivalPoster<TFestival>(FestivalPlan plan, Func<ModelView> place, Tones sky, Tones sheet) : ActiveAnnouncePopup where TFestival : IFestival
{
    TFestival _festival;

    public override string WindowType => "HybridActiveAnnouncePopup";

    void Construct(TFestival festival) => _festival = festival;

    protected override Node Build(Kit kit) => Poster(kit, new(place, sky, sheet, plan.Look.Dark, $"{plan.Look.Name}_title", $"{plan.Look.Name}_invitation", "announce_enter")
    {
        PrizesTitle = $"{plan.Look.Name}_prizes", Prizes = StepPages.Prizes(kit, $"{plan.Look.Name}_title", _festival),
    });
}

/// <summary>Says that a festival is over.</summary>
public abstract class FestivalClosingPopup(FestivalPlan plan, Func<ModelView> place, Tones sheet, uint dark) : ClosingPopup
{
    public override string WindowType => "HybridEndAnnouncePopup";

    protected override EventDefinition Event => plan.Event;

    protected override Node Build(Kit kit) => Goodbye(kit, new(place, $"{plan.Look.Name}_closing", sheet, dark));
}
