using Grpc.Core;
using LiveOps;

namespace Game.Tests;

public class FreshInstallTests
{
    const string Key = "0123456789abcdef0123456789abcdef";

    /// <summary>The backend has only remote values, and answers after this number of seconds.</summary>
    [Theory]
    [InlineData(2, true)]
    [InlineData(60, false)]
    public void The_first_level_begins_with_the_values_of_a_hosted_backend_unless_that_is_slow(int seconds, bool isInTime)
    {
        var folder = Directory.CreateTempSubdirectory();
        var (answers, hash) = (new TaskCompletionSource(), new RequestHashUtility(Key));
        var backend = new BackendAddress(new("https://hosted.example"), () => new InProcessTransport(async request =>
        {
            if (!request.Method.EndsWith("IFeatureApiService/GetAsync"))
                return PeerReply.Refuse(StatusCode.Unavailable);
            await answers.Task;
            var id = request.GetHeader(HeaderName.RequestId)!;
            string[] values = ["""{ "investor_show_duration": 7 }"""];
            return new(StatusCode.OK, hash.AppendHash(BalanceSerializer.Serialize(values), id), new Dictionary<string, string> { [HeaderName.RequestId] = id });
        }));
        var save = new MemoryStore();
        using (var game = Begin())
        {
            game.Play(seconds);
            answers.SetResult();
            game.EnterLevel();
            Assert.Equal(isInTime, IsServed(game));
            Assert.InRange(game.Root!.Get<FeatureStateRepository>().InitialWait.TotalSeconds, 1.9, 12.1);
        }
        if (isInTime)
        {
            // The next start doesn't wait for the backend. It has the values of the last one.
            answers = new();
            using var game = Begin();
            game.EnterLevel();
            Assert.True(IsServed(game));
        }
        folder.Delete(recursive: true);

        GameHost Begin() => new(save, modules: [.. GameModules.In(), new BackendModule(new(backend, Key, Key), new(folder.FullName))], isWatched: false);

        static bool IsServed(GameHost game) => game.Root!.Get<MRemoteConfig>().GetIntValue(RemoteConfigNames.InvestorShowDuration) == 7;
    }

    [Theory]
    [InlineData(true, 12)]
    [InlineData(false, 0)]
    public void Nobody_waits_for_a_backend_without_a_network(bool hasNetwork, double wait)
    {
        var folder = Directory.CreateTempSubdirectory();
        var backend = new BackendAddress(new("https://hosted.example"), () => new InProcessTransport(_ => Task.FromResult(PeerReply.Refuse(StatusCode.Unavailable))));
        using (var game = new GameHost(new MemoryStore(), modules: [.. GameModules.In(), new BackendModule(new(backend, Key, Key), new(folder.FullName))], isWatched: false, host: new Machine(hasNetwork)))
        {
            game.EnterLevel();
            Assert.Equal(wait, game.Root!.Get<FeatureStateRepository>().InitialWait.TotalSeconds, 1.0);
        }
        folder.Delete(recursive: true);
    }

    sealed class Machine(bool hasNetwork) : Host
    {
        public override bool HasNetwork => hasNetwork;
    }
}
