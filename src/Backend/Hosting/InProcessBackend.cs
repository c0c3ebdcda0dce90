using LiveOps;

namespace Backend;

/// <summary>The way to a backend that lives within the game.</summary>
public static class InProcessBackend
{
    public static BackendAddress GetAddress(this BackendService service) =>
        new(new("http://backend"), () => new InProcessTransport(service.HandleAsync));
}
