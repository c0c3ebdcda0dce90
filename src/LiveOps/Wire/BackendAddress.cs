namespace LiveOps;

/// <summary>Where the backend is, and how to get there.</summary>
public sealed record BackendAddress(Uri Uri, HttpMessageHandler Transport);
