using MessagePack;

namespace LiveOps;

/// <summary>The player's payments at the backend. Each call may be made any number of times.</summary>
public sealed class ExternalPaymentApiService(RuntimeServiceProvider provider)
{
    public Task<ExternalPayment?> StartAsync(StartPaymentRequestDto request) =>
        provider.CallAsync<StartPaymentRequestDto, ExternalPayment>("IExternalPaymentService/StartAsync", request);

    public Task<ExternalPayment?> GetStatusAsync(Guid paymentId) =>
        provider.CallAsync<Guid, ExternalPayment>("IExternalPaymentService/GetStatusAsync", paymentId);

    /// <summary>Those of this machine whose goods are not confirmed.</summary>
    public Task<ExternalPayment[]?> GetRestorableAsync() =>
        provider.CallAsync<Nil, ExternalPayment[]>("IExternalPaymentService/GetRestorableAsync", Nil.Default);

    public Task<ExternalPayment?> CompleteAsync(Guid paymentId) =>
        provider.CallAsync<Guid, ExternalPayment>("IExternalPaymentService/CompleteAsync", paymentId);
}
