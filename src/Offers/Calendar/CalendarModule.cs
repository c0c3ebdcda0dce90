namespace Offers;

/// <summary>Says on which days which offers are on sale.</summary>
sealed class CalendarModule : IGameModule
{
    public void Core(ScopeBuilder services) => services.Single<OfferCalendar>();
}
