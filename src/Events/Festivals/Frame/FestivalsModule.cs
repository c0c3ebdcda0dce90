namespace Events;

/// <summary>The two festivals. Both can be on at once.</summary>
sealed class FestivalsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Played<Barbecue, BarbecueActiveAnnouncePopup>(Barbecue.Plan.Event, FestivalKeys.LessonEnded)
        .Played<BurningFest, BurningFestActiveAnnouncePopup>(BurningFest.Plan.Event, FestivalKeys.LessonEnded)
        .Single<IFestival>(level => level.Get<Barbecue>())
        .Single<IFestival>(level => level.Get<BurningFest>())
        .Single<FestivalCheck>()
        .Single<FestivalSeller>(typeof(ISeller))
        .Single<FestivalButton<Barbecue>>(typeof(ISideButton), typeof(IStarGain))
        .Single<FestivalButton<BurningFest>>(typeof(ISideButton), typeof(IStarGain))
        .Single<FestivalGuide>(typeof(IQuestGuide));
}
