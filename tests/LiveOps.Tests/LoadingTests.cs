using Engine;
using static LiveOps.Tests.Session;

namespace LiveOps.Tests;

public sealed class LoadingTests : IDisposable
{
    readonly Session _session = new();

    ScriptedBackend Backend => _session.Backend;

    public void Dispose() => _session.Dispose();

    [Fact]
    public void A_start_that_fails_says_so_and_the_next_one_works()
    {
        _session.IsBalanceMissing = true;
        Assert.Throws<FileNotFoundException>(_session.Start);
        _session.IsBalanceMissing = false;
        Assert.Equal("Dusty", _session.Start().Users.User!.Nick);
    }

    [Theory]
    [InlineData("never more often than every five minutes", 2, null, new[] { 5, 10, 15 })]
    [InlineData("as the balance asks", 8, null, new[] { 8, 16 })]
    [InlineData("for the results of an event, once, though it stays listed", 10, 1.5, new[] { 2, 12 })]
    [InlineData("not for an event that ended before the start", 10, -5.0, new[] { 10 })]
    public void The_client_asks_anew(string when, int delay, double? eventEnd, int[] minutes)
    {
        _session.Balance.CommonBalance = new() { UserReloadDelay = TimeSpan.FromMinutes(delay) };
        _session.EventTimes = new() { RewardProcessingTime = TimeSpan.FromSeconds(20) };
        if (eventEnd is { } end)
            _session.List(Event("race"), -60, end, isJoined: true);
        var start = Backend.Now;
        _session.Start();
        _session.Play(18 * 60);
        var reloads = Backend.Calls("OpenGameAsync").Skip(1).Select(time => (int)(time - start).TotalMinutes).ToList();
        Assert.True(minutes.SequenceEqual(reloads), $"{when}: {string.Join(", ", reloads)}");
    }

    [Fact]
    public void Reloads_go_on_after_the_clock_was_set_back()
    {
        var client = _session.Start();
        Backend.Ahead = TimeSpan.FromDays(-1);
        _session.Wait(client.Time.GetServerUtcStampAsync());
        _session.Play(7 * 60);
        Assert.Equal(2, Backend.Calls("OpenGameAsync").Count);
    }

    [Theory]
    [InlineData(HeaderName.UpdatedBalanceVersion, 1)]
    [InlineData(HeaderName.ForcedBalanceVersion, 2)]
    public void Only_a_forced_balance_comes_before_the_next_reload(string trailer, int versionSoon)
    {
        var client = _session.Start();
        Backend.NewBalance = new() { VersionDetail = new() { BalanceVersion = 2 } };
        Backend.Trailers[trailer] = "2";
        _session.Wait(client.Time.GetServerUtcStampAsync());
        Backend.Trailers.Clear();
        _session.Play(100);
        Assert.Equal(versionSoon, client.Balance.VersionDetail.Data!.BalanceVersion);
        _session.Play(300);
        Assert.Equal(2, client.Balance.VersionDetail.Data!.BalanceVersion);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_forced_saved_game_stops_the_game_at_once_and_once_also_when_it_cannot_be_loaded(bool isSound)
    {
        var client = _session.Start();
        Backend.Amend = response => response.ForcedUserProfile = new() { Data = isSound ? ProfileCompressor.Compress([7]) : [7] };
        _session.Wait(client.Time.GetServerUtcStampAsync());
        _session.Wait(client.Time.GetServerUtcStampAsync());
        Assert.Equal([isSound ? [7] : null], _session.Player.ForcedProfiles);
    }

    public static TheoryData<string, Action<ResponseDto>> Impossible => new()
    {
        { "the end of time", answer => answer.Timestamp = DateTime.MaxValue },
        { "the beginning of time", answer => answer.Timestamp = new(1, 1, 2, 0, 0, 0, DateTimeKind.Utc) },
        { "an event that is none", answer => answer.EventContainer = new() { ActiveEvents = [null!] } },
    };

    [Theory]
    [MemberData(nameof(Impossible), DisableDiscoveryEnumeration = true)]
    public void An_impossible_answer_does_not_stop_the_uploads(string what, Action<ResponseDto> amend)
    {
        _session.Add(new Offer { Id = "hat", Bundles = [new()] });
        _session.List(Event("race"), from: -10, until: 600, isJoined: true);
        var client = _session.Start();
        Backend.Amend = amend;
        _session.Wait(client.Time.GetServerUtcStampAsync());
        Backend.Amend = null;
        Assert.True(UploadsGoOn(client, seconds: 60), what);
    }

    [Fact]
    public void A_balance_that_wants_endless_waits_gets_long_ones()
    {
        var ages = TimeSpan.MaxValue;
        _session.Balance.CommonBalance = new()
        {
            MinUserProfileSaveDelay = ages, UserReloadDelay = ages, DupRequestDelay = new(ages, ages),
            FrequentRequestDelay = new(ages, ages), FrequentRequestTime = ages, FrequentRequestCount = 1,
        };
        Assert.True(UploadsGoOn(_session.Start(), seconds: 1900));
    }

    /// <summary>As the game sends its progress.</summary>
    bool UploadsGoOn(LiveOpsProvider client, int seconds)
    {
        for (byte save = 1; save < 4; save++)
        {
            _session.Trigger();
            client.Trigger.SaveState();
            client.Profile.SaveUserProfileAsync([save]).Detach();
            _session.Play(seconds);
        }
        return Backend.Calls("SaveProfileAsync").Count == 3;
    }

    [Fact]
    public void A_listener_that_fails_spoils_no_answer()
    {
        var client = _session.Start();
        client.Users.Changed += () => throw new InvalidOperationException();
        _session.Play(6 * 60);
        Assert.Equal(2, Backend.Calls("OpenGameAsync").Count);
        Backend.Amend = response => response.User = new() { UsrId = 1, Nick = "Rusty" };
        Assert.NotNull(_session.Wait(client.Time.GetServerUtcStampAsync()));
        Assert.Equal("Rusty", client.Users.User!.Nick);
    }

    [Theory]
    [InlineData("good", true, false, "good")]
    [InlineData("good", false, true, "good")]
    [InlineData("good", false, false, "changed")]
    [InlineData(null, false, false, "changed")]
    public void A_stored_state_is_never_lost_to_a_failure_to_read_or_to_encode(string? stored, bool isUnreadable, bool isUnwritable, string kept)
    {
        var text = stored is null ? "not Base64" : Convert.ToBase64String(BalanceSerializer.Serialize(new ResponseDto { Timestamp = Backend.Now, ServerAbTest = stored }));
        var state = new StoredState<ResponseDto>(() => isUnreadable ? throw new IOException() : text, written => text = written);
        state.Load();
        state.Data?.ServerAbTest = "changed";

        // This record refuses to be encoded without a time.
        state.Data?.Timestamp = isUnwritable ? default : Backend.Now;
        state.Save();
        Assert.Equal(kept, BalanceSerializer.Deserialize<ResponseDto>(Convert.FromBase64String(text)).ServerAbTest);
    }
}
