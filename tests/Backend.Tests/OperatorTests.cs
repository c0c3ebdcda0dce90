using System.Diagnostics;

namespace Backend.Tests;

/// <summary>What the program tells whoever runs it.</summary>
public sealed class OperatorTests
{
    [Theory]
    [InlineData("--dta", "--dta", "players")]
    [InlineData("players", "players")]
    [InlineData("--data", "--data")]
    [InlineData("--data", "--data", "--address", "127.0.0.1:0")]
    [InlineData("5100", "--address", "5100")]
    [InlineData("127.0.0.1", "--address", "127.0.0.1")]
    [InlineData("loud", "--log:LiveOps", "loud")]
    [InlineData("gone.pfx", "--certificate", "gone.pfx")]
    [InlineData("gone.clock", "--clock", "gone.clock")]
    public async Task What_cannot_be_meant_is_named_in_one_line_and_nothing_starts(string culprit, params string[] arguments)
    {
        var folder = Directory.CreateTempSubdirectory();
        using var program = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Backend.dll"), .. arguments])
        {
            WorkingDirectory = folder.FullName, RedirectStandardError = true,
            Environment = { ["BACKEND_APIKEY"] = World.ApiKey, ["BACKEND_SECRETKEY"] = World.SecretKey },
        })!;
        try
        {
            var said = await program.StandardError.ReadToEndAsync().WaitAsync(TimeSpan.FromMinutes(1));
            await program.WaitForExitAsync();
            Assert.StartsWith("The backend can't start: ", Assert.Single(said.TrimEnd().Split('\n')));
            Assert.Contains(culprit, said);
            Assert.Equal((1, 0), (program.ExitCode, folder.GetFileSystemInfos().Length));
        }
        finally
        {
            program.Kill();
            folder.Delete(recursive: true);
        }
    }
}
