using System.Diagnostics;
using Engine;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Time.Testing;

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
    [InlineData("5100", "--address", "127.0.0.1:0", "--address", "5100")]
    [InlineData("loud", "--log:LiveOps", "loud")]
    [InlineData("Could not find file", "--certificate", "gone.pfx")]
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

    [Fact]
    public void A_failure_of_every_call_is_a_line_now_and_then_until_it_is_over_and_hides_no_other()
    {
        var (time, paper) = (new FakeTimeProvider(new(2026, 1, 6, 7, 0, 0, TimeSpan.Zero)), new Paper());
        using var log = new HostLog(paper, time);
        Pass(minutes: 15, isFull: true);
        Fail("Save", new InvalidOperationException("another"));
        Assert.Equal(
            ["07:00:00Z Open: full", "07:00:00Z Save: full", "07:00:01Z Open: full", "07:10:00Z 1197 times from 07:00:01Z to 07:09:59Z: Open: full",
                "07:15:00Z Save: another", "System.InvalidOperationException: another"], paper.Take());

        // Once the failure is over, the rest of it is told, and the next one is news.
        Pass(minutes: 15, isFull: false);
        Fail("Open", new SqliteException("full", 13));
        Assert.Equal(["07:20:00Z 600 times from 07:10:00Z to 07:14:59Z: Open: full", "07:30:00Z Open: full"], paper.Take());

        // The log lies on that disk, too, or is closed.
        Pass(minutes: 30, isFull: false);
        paper.Trouble = new IOException("No space left on device");
        Pass(minutes: 15, isFull: true);
        paper.Trouble = new UnauthorizedAccessException();
        Pass(minutes: 10, isFull: true);
        paper.Trouble = null;
        Pass(minutes: 5, isFull: false);
        Assert.Equal(["08:30:00Z 3000 times from 08:00:00Z to 08:24:59Z: Open: full"], paper.Take());

        void Pass(int minutes, bool isFull)
        {
            for (var second = 0; second < 60 * minutes; second++)
            {
                foreach (var method in isFull ? ["Open", "Save"] : Array.Empty<string>())
                    Fail(method, new SqliteException("full", 13));
                time.Advance(TimeSpan.FromSeconds(1));
            }
        }

        void Fail(string method, Exception error) => log.Write(new(LogLevel.Error, "Backend", 0, $"{method}: {error.Message}", error));
    }

    [Fact]
    public void A_mistake_is_told_even_if_one_elsewhere_reads_alike_and_comes_all_the_time()
    {
        var paper = new Paper();
        using var log = new HostLog(paper, new FakeTimeProvider());
        for (var call = 0; call < 9; call++)
            Fail("Open", () => Array.Empty<int>().First());
        Fail("Save", () => Array.Empty<int>().First());
        Assert.Equal(["Open", "Open", "Open", "Save"], from line in paper.Take() where line.Contains("Z ") select line.Split(' ')[^1]);

        void Fail(string method, Action mistake) => log.Write(new(LogLevel.Error, "Backend", 0, method, Record.Exception(mistake)));
    }

    sealed class Paper : StringWriter
    {
        public Exception? Trouble { get; set; }

        public override void WriteLine(string? line)
        {
            if (Trouble is not null)
                throw Trouble;
            base.WriteLine(line);
        }

        /// <summary>What was written since, without the day and the name of the class.</summary>
        public string[] Take()
        {
            var lines = $"{this}".Replace("2026-01-06 ", "").Replace("[Backend] : [0] : ", "").Split(NewLine, StringSplitOptions.RemoveEmptyEntries);
            GetStringBuilder().Clear();
            return lines;
        }
    }
}
