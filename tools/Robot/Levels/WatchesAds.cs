using Engine;
using Game;

namespace Robot;

/// <summary>Says yes to the investor.</summary>
sealed class WatchesAds : IGameModule, IInvestorPopup
{
    public void Gameplay(ScopeBuilder services) => services.Instance<IInvestorPopup>(this);

    public Task<bool> ShowAsync(InvestorPopupModel offer, CancellationToken token) => Task.FromResult(true);
}
