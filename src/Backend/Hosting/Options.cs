using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Engine;
using Microsoft.Extensions.Configuration;

namespace Backend;

/// <summary>
/// What the program was asked for, on the command line or in the environment. Whatever can't be meant is refused in a sentence: a backend that
/// passes over a misspelt option looks for its players in the wrong folder, and they all seem gone.
/// </summary>
sealed class Options(string[] args)
{
    const string Known = "--data FOLDER, --address IP:PORT, --certificate FILE, --log:NAME LEVEL and --clock FILE";

    readonly IConfiguration _settings = new ConfigurationBuilder().AddEnvironmentVariables("BACKEND_").AddInMemoryCollection(Read(args)).Build();

    public string? ApiKey => _settings["apikey"];
    public string? SecretKey => _settings["secretkey"];
    public string Data => _settings["data"] ?? "backend-data";

    public IPEndPoint Address => _settings["address"] is not { } text ? new(IPAddress.Loopback, 5100)
        // An address by itself could be read, too, and would get another port at each start.
        : IPEndPoint.TryParse(text, out var address) && text.EndsWith($":{address.Port}") ? address
        : throw new FormatException($"{text} is no IP address with a port, such as 127.0.0.1:5100.");

    public TimeProvider Time => _settings["clock"] is not { } file ? TimeProvider.System
        : File.Exists(file) ? new FileClock(file)
        : throw new FormatException($"There is no file {file} to take the time from.");

    public IEnumerable<(string Name, LogLevel Level)> Log => _settings.GetSection("log").GetChildren().Select(entry =>
        Enum.TryParse<LogLevel>(entry.Value, ignoreCase: true, out var level) && Enum.IsDefined(level) ? (entry.Key, level)
            : throw new FormatException($"The log has no level {entry.Value}. There are {string.Join(", ", Enum.GetNames<LogLevel>())}."));

    public X509Certificate2? OpenCertificate()
    {
        if (_settings["certificate"] is not { } file)
            return null;
        try
        {
            // Read here, because the loader doesn't say whether the file is missing or belongs to somebody else.
            if (X509CertificateLoader.LoadPkcs12(File.ReadAllBytes(file), _settings["password"]) is { HasPrivateKey: true } certificate)
                return certificate;
        }
        catch (CryptographicException)
        {
        }
        throw new FormatException($"{file} is no PKCS #12 file with a private key that the password in BACKEND_PASSWORD opens.");
    }

    /// <summary>Understands all that .NET's own reader does, --data FOLDER as well as --data=FOLDER, but that one says nothing of the rest.</summary>
    static Dictionary<string, string?> Read(string[] args)
    {
        var settings = new Dictionary<string, string?>();
        for (var i = 0; i < args.Length; i++)
        {
            var (option, value) = args[i].Split('=', 2) is [var before, var after] ? (before, after) : (args[i], args.ElementAtOrDefault(++i));
            var name = option.TrimStart('-', '/').ToLowerInvariant();
            if (name is not ("data" or "address" or "certificate" or "clock" or "apikey" or "secretkey" or "password") && name is not ['l', 'o', 'g', ':', _, ..])
                throw new FormatException($"There is no option {option}. There are {Known}.");
            if (value is null or "" || value.StartsWith("--"))
                throw new FormatException($"{option} needs a value.");
            // The last one counts, so that options can be added to those in a script.
            settings[name] = value;
        }
        return settings;
    }
}
