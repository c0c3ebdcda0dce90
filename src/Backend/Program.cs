using System.Net;
using Backend;
using Engine;
using LiveOps;
using Microsoft.Extensions.Configuration;

// Settings come as "--name value" or from the environment: BACKEND_APIKEY and BACKEND_SECRETKEY keep the keys out of lists of processes.
var settings = new ConfigurationBuilder().AddEnvironmentVariables("BACKEND_").AddCommandLine(args).Build();
string Require(string name) => settings[name] ?? throw new ArgumentException($"Missing setting: {name}");

Logger.Written += entry => Console.Error.WriteLine(entry);
using var service = new BackendService(new()
{
    DatabasePath = settings["data"] ?? "backend.db",
    ApiKey = Require("apikey"),
    SecretKey = Require("secretkey"),
    Balance = now => BalanceDocuments.Read(Path.Combine(AppContext.BaseDirectory, "assets/balance/live-ops"), now),
});
await using var host = await HostedBackend.StartAsync(service, IPEndPoint.Parse(settings["address"] ?? "127.0.0.1:5100"));
Console.WriteLine($"The backend answers at {host.Address}");
await host.WaitAsync();
