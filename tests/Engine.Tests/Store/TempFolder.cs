namespace Engine.Tests;

/// <summary>An empty data folder that goes with the test.</summary>
public sealed class TempFolder : IDisposable
{
    public DataFolder Data { get; } = new(Directory.CreateTempSubdirectory("marrowgate-").FullName);

    public void Dispose() => Directory.Delete(Data.Path, recursive: true);
}
