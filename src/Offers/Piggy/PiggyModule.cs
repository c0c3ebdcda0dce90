using LiveOps;
using R3;

namespace Offers;

/// <summary>The piggy bank, on the campaign's levels. Nothing of it is seen until the live-ops client offers one.</summary>
sealed class PiggyModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single<PiggyBankOfferService>(typeof(IClientValueSource))
        .Wake(RootStep.PiggyBankOfferService, (Scope run) =>
            run.Linker.Own(run.Get<LiveOpsService>().Initialized.Subscribe(client => run.Get<PiggyBankOfferService>().Attach(client.PiggyOffer))));

    public void Core(ScopeBuilder services) => services
        .Single<PiggyBankAnalytics>()
        .Single<PiggyBankGemController>()
        .Single<PiggyRewardProvider>(typeof(IRewardProvider))
        .Single<PiggyBankSale>(typeof(ISeller))
        .Single<PiggyButton>(typeof(ISideButton))
        .Lazy<PiggyDebugPage>(typeof(IDebugPage))
        .Single<MiniPiggyBankView>(typeof(IUpgradesCompanion))
        .Wake(GameplayStep.PiggyOfferController, (PiggyBankGemController gems) => gems.OnAwake());
}
