using Autofac;

namespace LiveOps;

/// <summary>The running client, for the game. Disposing it ends everything the client does.</summary>
public sealed class LiveOpsProvider(ILifetimeScope scope) : IDisposable
{
    readonly LiveOpsDiagnostics _diagnostics = scope.Resolve<LiveOpsDiagnostics>();

    public BackendTimeService Time { get; } = scope.Resolve<BackendTimeService>();
    public UserRepository Users { get; } = scope.Resolve<UserRepository>();
    public UserSegmentationRepository Segmentation { get; } = scope.Resolve<UserSegmentationRepository>();
    public AdSegmentationService AdSegmentation { get; } = scope.Resolve<AdSegmentationService>();
    public ClientBalanceRepository Balance { get; } = scope.Resolve<ClientBalanceRepository>();
    public LoginService Login { get; } = scope.Resolve<LoginService>();
    public UserProfileService Profile { get; } = scope.Resolve<UserProfileService>();
    public EventService Event { get; } = scope.Resolve<EventService>();
    public MailboxService Mailbox { get; } = scope.Resolve<MailboxService>();
    public ForceUpdateService ForceUpdate { get; } = scope.Resolve<ForceUpdateService>();
    public OfferService Offer { get; } = scope.Resolve<OfferService>();
    public PiggyOfferService PiggyOffer { get; } = scope.Resolve<PiggyOfferService>();
    public BbqOfferService BbqOffer { get; } = scope.Resolve<BbqOfferService>();
    public ChainOfferService ChainOffer { get; } = scope.Resolve<ChainOfferService>();
    public ExternalPaymentApiService Payments { get; } = scope.Resolve<ExternalPaymentApiService>();
    public TriggerService Trigger { get; } = scope.Resolve<TriggerService>();

    /// <summary>What rules would hear of the player.</summary>
    internal UserValueProvider Values { get; } = scope.Resolve<UserValueProvider>();

    public bool IsDisposed { get; private set; }

    public void Dispose()
    {
        if (IsDisposed)
            return;
        IsDisposed = true;
        _diagnostics.SetEnded();
        scope.Dispose();
    }
}
