using MessagePack;

namespace LiveOps;

/// <summary>The clock of the backend.</summary>
public sealed class TimeApiService(RuntimeServiceProvider provider)
{
    public Task<ResponseDto?> GetTimeAsync() =>
        provider.CallAsync<Nil, ResponseDto>("ITimeApiService/GetTimeAsync", Nil.Default);
}
