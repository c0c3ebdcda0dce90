using System.Net;
using Backend;
using LiveOps;

namespace Bench;

/// <summary>What the live-ops client and its backend take of a session.</summary>
static class LiveOpsFigures
{
    const string ApiKey = "0123456789abcdef0123456789abcdef";
    const string SecretKey = "abcdefghijklmnopqrstuvwxyz012345";

    public static async IAsyncEnumerable<Figure> MeasureAsync()
    {
        var folder = Directory.CreateTempSubdirectory();
        using (var service = new BackendService(new()
        {
            DatabasePath = Path.Combine(folder.FullName, "backend.db"), ApiKey = ApiKey, SecretKey = SecretKey,
        }))
        {
            var inProcess = await MeasureOpenGameAsync(new(new("http://backend"), () => new InProcessTransport(service.HandleAsync)));
            yield return new("open the game, backend in the process", inProcess, "ms", Goal: 5);

            await using var echo = await BareEcho.StartAsync();
            var bare = await Measure.MedianAsync(() => echo.CallAsync(new byte[200]));
            yield return new("bare echo over HTTP/2", bare, "ms");

            await using var host = await HostedBackend.StartAsync(service, new(IPAddress.Loopback, 0));
            var hosted = await MeasureOpenGameAsync(BackendAddress.OnNetwork(host.Address));
            yield return new("open the game over HTTP/2", hosted, "ms", Goal: 5 + 2 * bare);
        }
        folder.Delete(recursive: true);

        var documents = BackendContent.FromAssets().Balance(TimeProvider.System.GetUtcNow().UtcDateTime);
        var balance = BalanceSerializer.Serialize(documents.Balance);
        var load = await Measure.MedianAsync(() => BalanceSerializer.Deserialize<ClientBalanceRaw>(balance));
        yield return new("load the whole balance", load, "ms", Goal: 5);

        var (groups, player) = CreateRules(1000);
        var match = await Measure.MedianAsync(() => groups.Count(group => group.IsMatch(player)));
        yield return new("match 1,000 groups of filters", match, "ms", Goal: 2);
    }

    static async Task<double> MeasureOpenGameAsync(BackendAddress address)
    {
        var settings = new LiveOpsSettings(ApiKey, SecretKey, Guid.NewGuid());
        using var provider = RuntimeServiceProvider.Create(address, settings, TimeProvider.System);
        var api = new UserApiService(provider);
        var request = new OpenGameDto
        {
            ExternalUserId = settings.UserId, DeviceId = "bench", Platform = AppPlatform.Android, BuildVersion = new(1, 0, 0),
            NetworkVersion = ClientBalanceRaw.NetworkVersion, DeviceSecret = new('0', OpenGameDto.DeviceSecretLength),
        };
        return await Measure.MedianAsync(async () =>
        {
            if ((await api.OpenGameAsync(request))?.User is null)
                throw new InvalidOperationException("The backend did not open the game");
        });
    }

    /// <summary>Rules as the offers have them: a few numbers, a text and a value with two places, of which the last one decides.</summary>
    static (IReadOnlyList<FilterGroup> Groups, IUserValueProvider Player) CreateRules(int count)
    {
        var groups = Enumerable.Range(0, count).Select(i => new FilterGroup
        {
            Integer =
            [
                new() { Type = FilterType.GameLevel, Condition = FilterCondition.GreaterOrEqual, Value = 3 },
                new() { Type = FilterType.InstallDays, Condition = FilterCondition.InRange, Range = new(1, 30) },
            ],
            String = [new() { Type = FilterType.CountryCode, Condition = FilterCondition.InList, List = ["de", "fr", "us"] }],
            IntegerCombinedHash =
            [
                new()
                {
                    Type = FilterType.StationState,
                    StringHash = new() { Condition = FilterCondition.Equal, Value = "Core".GetDeterministicHashCode() },
                    Values =
                    [
                        new() { Condition = FilterCondition.Equal, Value = 9 },
                        new() { Condition = FilterCondition.GreaterOrEqual, Value = i % 50 },
                    ],
                },
            ],
        });
        var player = new Player
        {
            [FilterType.GameLevel] = 5,
            [FilterType.InstallDays] = 12,
            [FilterType.CountryCode] = "US",
            [FilterType.StationState] = Enumerable.Range(0, 10).Select(station => new CombinedHash<int>("Core", station, 25)).ToArray(),
        };
        return ([.. groups], player);
    }

    sealed class Player : Dictionary<FilterType, object?>, IUserValueProvider
    {
        public object? Find(FilterType type) => this.GetValueOrDefault(type);
    }
}
