using Engine;

namespace Game;

/// <summary>The investor, on the road and in his popup.</summary>
sealed class InvestorModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<InvestorPopupPresenter>(typeof(IInvestorPopup))
        .Single<InvestorFigure>()
        .Wake(GameplayStep.TwoFrames, (InvestorFigure figure) => figure.OnAwake());
}
