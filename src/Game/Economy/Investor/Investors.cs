namespace Game;

/// <summary>The investors that come to a level.</summary>
public static class Investors
{
    /// <summary>The investor who pays money, with his popup.</summary>
    public static ScopeBuilder AddInvestor(this ScopeBuilder services) => services
        .Single<InvestorPopupPresenter>(typeof(IInvestorPopup), typeof(ICurrencyInvestorPopup))
        .Single<InvestorFigure>()
        .Wake(GameplayStep.LevelIsThere, (InvestorFigure figure) => figure.OnAwake());

    /// <summary>
    /// What an event's level has in addition to <see cref="AddInvestor"/>: a second investor, who gives the event's currency, and notices of both on the
    /// screen. They need <see cref="CurrencyInvestorSettings"/>.
    /// </summary>
    public static ScopeBuilder AddEventInvestors(this ScopeBuilder services) => services
        .Single<SLevelEventCurrencyInvestor>()
        .Single<CurrencyInvestorFigure>()
        .Single<InvestorNotifications>()
        .Wake(GameplayStep.SInvestorEnable, (SLevelEventCurrencyInvestor investor) => investor.Enable())
        .Wake(GameplayStep.LevelIsThere, (CurrencyInvestorFigure figure) => figure.OnAwake())
        .Wake(GameplayStep.LevelIsThere, (InvestorNotifications notifications) => notifications.OnAwake());
}
