using System.Net.Sockets;
using Backend;
using Engine;
using Microsoft.Data.Sqlite;

// BACKEND_APIKEY=... BACKEND_SECRETKEY=... dotnet run -c Release --project src/Backend -- [options]
//   --data FOLDER        where it keeps everything; backend-data
//   --address IP:PORT    127.0.0.1:5100; an address that other machines can reach needs a certificate
//   --certificate FILE   PKCS #12, with its password in BACKEND_PASSWORD
//                        Callers are told apart by their addresses, so nothing else may stand between it and the players
//   --log:NAME LEVEL     how much is said by a class or project, such as Backend.EditedFiles or LiveOps: Info, Warning, Error or None
//   --clock FILE         to rehearse the calendar: it is always the time at which this file was last written
using var log = new HostLog(Console.Error, TimeProvider.System);
Logger.Written += log.Write;
try
{
    var options = new Options(args);
    if (options is not { ApiKey: { Length: > 0 } apiKey, SecretKey: { Length: > 0 } secretKey })
    {
        Console.Error.WriteLine("Set BACKEND_APIKEY and BACKEND_SECRETKEY, each to 32 letters and digits. The games need the same.");
        return 1;
    }
    foreach (var (name, level) in options.Log)
        Logger.Settings.CategoryLevels[name] = level;
    var (address, time, certificate) = (options.Address, options.Time, options.OpenCertificate());
    var data = new DataFolder(options.Data);
    using var service = new BackendService(new()
    {
        DatabasePath = Path.Combine(data.Path, BackendSettings.DatabaseFile), ApiKey = apiKey, SecretKey = secretKey,
        Content = BackendContent.FromAssets(data.Folder("cache")), Time = time,
    });
    service.ReadContent();
    await using var host = await HostedBackend.StartAsync(service, address, certificate);
    Console.WriteLine($"The backend of {data.Path} answers at {host.Address}");
    await host.WaitAsync();
    return 0;
}
catch (Exception error)
    when (error is IOException or UnauthorizedAccessException or SqliteException or SocketException or FormatException or ArgumentException
        or InvalidOperationException)
{
    Console.Error.WriteLine($"The backend can't start: {error.Message}");
    return 1;
}
