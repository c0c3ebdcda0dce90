namespace LiveOps;

/// <summary>The player's payments at the backend. Each call may be made any number of times.</summary>
public sealed class ExternalPaymentApiService(RuntimeServiceProvider provider)
{
    public Task<ExternalPayment?> StartAsync(StartPaymentRequestDto request) =>
        provider.CallAsync<StartPaymentRequestDto, ExternalPayment>("IExternalPaymentService/StartAsync", request);

    public Task<ExternalPayment?> GetStatusAsync(Guid paymentId) =>
        provider.CallAsync<Guid, ExternalPayment>("IExternalPaymentService/GetStatusAsync", paymentId);

    /// <summary>Those whose goods no machine has confirmed.</summary>
    public Task<ExternalPayment[]?> GetRestorableAsync() =>
        provider.CallAsync<MessagePack.Nil, ExternalPayment[]>("IExternalPaymentService/GetRestorableAsync", default);

    public Task<ExternalPayment?> CompleteAsync(Guid paymentId) =>
        provider.CallAsync<Guid, ExternalPayment>("IExternalPaymentService/CompleteAsync", paymentId);
}
