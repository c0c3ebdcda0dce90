using System.Net;
using System.Security.Cryptography.X509Certificates;
using Backend;
using Engine;
using Microsoft.Extensions.Configuration;

// Settings come as "--name value" or from the environment: BACKEND_APIKEY, BACKEND_SECRETKEY and BACKEND_PASSWORD (that of the
// certificate) keep secrets out of lists of processes.
var settings = new ConfigurationBuilder().AddEnvironmentVariables("BACKEND_").AddCommandLine(args).Build();
string Require(string name) => settings[name] ?? throw new ArgumentException($"Missing setting: {name}");

Logger.Written += entry => Console.Error.WriteLine(entry);
using var service = new BackendService(new()
{
    DatabasePath = settings["data"] ?? "backend.db", ApiKey = Require("apikey"), SecretKey = Require("secretkey"),
});
var certificate = settings["certificate"] is { } file ? X509CertificateLoader.LoadPkcs12FromFile(file, settings["password"]) : null;
await using var host = await HostedBackend.StartAsync(service, IPEndPoint.Parse(settings["address"] ?? "127.0.0.1:5100"), certificate);
Console.WriteLine($"The backend answers at {host.Address}");
await host.WaitAsync();
