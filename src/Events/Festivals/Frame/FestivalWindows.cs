namespace Events;

/// <summary>A festival opens soon, and somebody of it waves already.</summary>
public abstract class FestivalSoonPopup(FestivalPlan plan, HeaderLook look, PersonLook host, string gesture) : ComingSoonPopup
{
    protected override Node Build(Kit kit) => Announcement(kit, $"{plan.Look.Name}_title", look, kit.Person(host, gesture), $"{plan.Look.Name}_soon");
}

/// <summary>Invites to a festival as it is on its last evening, with all that its ladder pays.</summary>
public abstract class FestivalPoster<TFestival>(FestivalPlan plan, Func<ModelView> place, Tones sky, Tones sheet) : ActiveAnnouncePopup where TFestival : IFestival
{
    TFestival _festival;

    void Construct(TFestival festival) => _festival = festival;

    protected override Node Build(Kit kit) => Poster(kit, new(place, sky, sheet, plan.Look.Dark, $"{plan.Look.Name}_title", $"{plan.Look.Name}_invitation", "announce_enter")
    {
        PrizesTitle = $"{plan.Look.Name}_prizes", Prizes = StepPages.Prizes(kit, $"{plan.Look.Name}_title", _festival),
    });
}

/// <summary>A festival after its last guest.</summary>
public abstract class FestivalClosingPopup(FestivalPlan plan, Func<ModelView> place, Tones sheet, uint dark) : ClosingPopup
{
    protected override EventDefinition Event => plan.Event;

    protected override Node Build(Kit kit) => Goodbye(kit, new(place, $"{plan.Look.Name}_closing", sheet, dark));
}
