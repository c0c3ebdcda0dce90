namespace Events;

/// <summary>The festivals, which take turns.</summary>
sealed class FestivalsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Instance(Barbecue.Plan.Event)
        .Instance(BurningFest.Plan.Event)
        .Single<Barbecue>(typeof(IFestival), typeof(IMiniGame), typeof(ICalendarListener))
        .Single<BurningFest>(typeof(IFestival), typeof(IMiniGame), typeof(ICalendarListener))
        .Single<FestivalButton>(typeof(ISideButton), typeof(IStarGain))
        .Single<BarbecueInvitation>(typeof(IEventInvitation))
        .Single<BurningFestInvitation>(typeof(IEventInvitation));
}
