using Engine;
using Game;

namespace Robot;

/// <summary>Answers the investor without a popup. It has to come before the game's own modules.</summary>
/// <param name="watchesAds">Otherwise he takes only what is free.</param>
sealed class InvestorAnswer(bool watchesAds) : IGameModule, IInvestorPopup
{
    public void Gameplay(ScopeBuilder services) => services.Instance<IInvestorPopup>(this);

    public Task<bool> ShowAsync(InvestorPopupModel offer, CancellationToken token) => Task.FromResult(watchesAds || offer.IsFree);
}
