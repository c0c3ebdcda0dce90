using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Backend;
using Engine;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Configuration;

// BACKEND_APIKEY=... BACKEND_SECRETKEY=... dotnet run -c Release --project src/Backend -- [options]
//   --data FOLDER        where it keeps everything; backend-data
//   --address IP:PORT    127.0.0.1:5100; an address that other machines can reach needs a certificate
//   --certificate FILE   PKCS #12, with its password in BACKEND_PASSWORD
//                        Callers are told apart by their addresses, so nothing else may stand between it and the players
//   --log:NAME LEVEL     how much is said by a class or project, such as Backend.EditedFiles or LiveOps: Info, Warning, Error or None
//   --clock FILE         to rehearse the calendar: it is always the time at which this file was last written
var settings = new ConfigurationBuilder().AddEnvironmentVariables("BACKEND_").AddCommandLine(args).Build();
if (settings["apikey"] is not { Length: > 0 } apiKey || settings["secretkey"] is not { Length: > 0 } secretKey)
{
    Console.Error.WriteLine("Set BACKEND_APIKEY and BACKEND_SECRETKEY, each to 32 letters and digits. The games need the same.");
    return 1;
}

Logger.Written += entry => Console.Error.WriteLine($"{DateTime.UtcNow:u} {entry}");
try
{
    foreach (var (name, level) in settings.GetSection("log").GetChildren().Select(entry => (entry.Key, entry.Value!)))
        Logger.Settings.CategoryLevels[name] = Enum.Parse<LogLevel>(level, ignoreCase: true);
    var data = new DataFolder(settings["data"] ?? "backend-data");
    using var service = new BackendService(new()
    {
        DatabasePath = Path.Combine(data.Path, BackendSettings.DatabaseFile), ApiKey = apiKey, SecretKey = secretKey,
        Content = BackendContent.FromAssets(data.Folder("cache")),
        Time = settings["clock"] is { } clock ? new FileClock(clock) : TimeProvider.System,
    });
    service.ReadContent();
    var certificate = settings["certificate"] is { } file ? X509CertificateLoader.LoadPkcs12FromFile(file, settings["password"]) : null;
    await using var host = await HostedBackend.StartAsync(service, IPEndPoint.Parse(settings["address"] ?? "127.0.0.1:5100"), certificate);
    Console.WriteLine($"The backend answers at {host.Address}");
    await host.WaitAsync();
    return 0;
}
catch (Exception error)
    when (error is IOException or UnauthorizedAccessException or SqliteException or CryptographicException or FormatException or ArgumentException
        or InvalidOperationException)
{
    Console.Error.WriteLine($"The backend can't start: {error.Message}");
    return 1;
}
