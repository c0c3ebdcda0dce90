using System.Runtime.InteropServices;

namespace LiveOps;

/// <summary>The machine and the build that the game runs on.</summary>
public sealed record DeviceInfo
{
    /// <summary>Three numbers, as rules compare them.</summary>
    public required Version BuildVersion { get; init; }

    /// <summary>Two letters, or empty when the system doesn't tell.</summary>
    public string CountryCode { get; init; } = "";

    public string MachineName { get; init; } = Environment.MachineName;
    public string OperatingSystem { get; init; } = RuntimeInformation.OSDescription;
    public string Model { get; init; } = $"{RuntimeInformation.OSArchitecture}";

    /// <summary>The rules and version entries of the balance are written for this one, whatever the machine.</summary>
    public AppPlatform Platform { get; init; } = AppPlatform.Android;
}
