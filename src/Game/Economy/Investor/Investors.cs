using Engine;

namespace Game;

/// <summary>Who comes to a level to invest.</summary>
public static class Investors
{
    /// <summary>The one who pays money, on the road and in his popup.</summary>
    public static ScopeBuilder AddInvestor(this ScopeBuilder services) => services
        .Single<InvestorPopupPresenter>(typeof(IInvestorPopup), typeof(ICurrencyInvestorPopup))
        .Single<InvestorFigure>()
        .Wake(GameplayStep.LevelIsThere, (InvestorFigure figure) => figure.OnAwake());

    /// <summary>What an event's level has on top of <see cref="AddInvestor"/>: a second one who pays its currency, and notices of both on the screen. They ask for <see cref="CurrencyInvestorSettings"/>.</summary>
    public static ScopeBuilder AddEventInvestors(this ScopeBuilder services) => services
        .Single<SLevelEventCurrencyInvestor>()
        .Single<CurrencyInvestorFigure>()
        .Single<InvestorNotifications>()
        .Wake(GameplayStep.SInvestorEnable, (SLevelEventCurrencyInvestor investor) => investor.Enable())
        .Wake(GameplayStep.LevelIsThere, (CurrencyInvestorFigure figure) => figure.OnAwake())
        .Wake(GameplayStep.LevelIsThere, (InvestorNotifications notifications) => notifications.OnAwake());
}
