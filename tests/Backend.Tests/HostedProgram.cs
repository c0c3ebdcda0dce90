using System.Collections.Concurrent;
using System.Diagnostics;
using Engine;
using LiveOps;

namespace Backend.Tests;

/// <summary>The real program in a process of its own, on the test's clock.</summary>
sealed class HostedProgram : IDisposable
{
    readonly DataFolder _data = new(Directory.CreateTempSubdirectory().FullName);
    readonly TimeProvider _time;
    Process _process;

    public HostedProgram(TimeProvider time)
    {
        _time = time;
        File.WriteAllText(ClockFile, "");
        Start();
    }

    public enum Moment { BeforeItArrives, BeforeItIsAnswered }

    /// <summary>A new one after each start.</summary>
    public Uri Uri { get; private set; }

    /// <summary>A call may have to start the program first, and a busy machine is no fault.</summary>
    public BackendAddress Address =>
        new(Uri, () => new Line(this, BackendAddress.OnNetwork(Uri).CreateTransport())) { Patience = TimeSpan.FromMinutes(3) };

    /// <summary>The next call of this method finds the process killed. It is started again for the one after.</summary>
    public (string Method, Moment Moment)? Mishap { get; set; }

    public int Kills { get; private set; }

    /// <summary>The lines of its log.</summary>
    public ConcurrentQueue<string> Errors { get; } = [];

    /// <summary>The most that it has ever held, in megabytes.</summary>
    public long PeakMemory
    {
        get
        {
            _process.Refresh();
            return _process.PeakWorkingSet64 >> 20;
        }
    }

    string ClockFile => Path.Combine(_data.Path, "clock");

    public void Dispose()
    {
        Kill();
        _process.Dispose();
        Directory.Delete(_data.Path, recursive: true);
    }

    void Start()
    {
        _process?.Dispose();
        string[] arguments = [Path.Combine(AppContext.BaseDirectory, "Backend.dll"), $"--data={_data.Path}", "--address", "127.0.0.1:0", "--clock", ClockFile];
        _process = Process.Start(new ProcessStartInfo("dotnet", arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,

            // How much garbage may lie about would depend on the processor.
            Environment = { ["BACKEND_APIKEY"] = World.ApiKey, ["BACKEND_SECRETKEY"] = World.SecretKey, ["DOTNET_GCgen0size"] = "400000" },
        })!;
        _process.ErrorDataReceived += (_, line) =>
        {
            if (line.Data is { } text)
                Errors.Enqueue(text);
        };
        _process.BeginErrorReadLine();
        Uri = new(_process.StandardOutput.ReadLine()!.Split(' ')[^1]);
    }

    void Kill()
    {
        _process.Kill();
        _process.WaitForExit();
        Kills++;
    }

    sealed class Line(HostedProgram program, HttpMessageHandler network) : DelegatingHandler(network)
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
        {
            if (program._process.HasExited)
                program.Start();
            File.SetLastWriteTimeUtc(program.ClockFile, program._time.GetUtcNow().UtcDateTime);
            request.RequestUri = new(program.Uri, request.RequestUri!.AbsolutePath);
            if (program.Mishap is not var (method, moment) || !request.RequestUri.AbsolutePath.EndsWith(method))
                return await base.SendAsync(request, cancellation);

            program.Mishap = null;
            if (moment == Moment.BeforeItIsAnswered)
                (await base.SendAsync(request, cancellation)).Dispose();
            program.Kill();
            throw new HttpRequestException("The backend is gone");
        }
    }
}
