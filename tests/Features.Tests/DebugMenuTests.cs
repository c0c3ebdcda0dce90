namespace Features.Tests;

public sealed class DebugMenuTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    readonly Newcomer _player;

    public DebugMenuTests() => _player = Begin(new MemoryStore());

    public void Dispose()
    {
        _player.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_command_is_found_and_run_with_the_keyboard_alone()
    {
        Press(Key.F1);
        Type("raise all bus");
        Press(Key.Enter);
        Type("12");
        Press(Key.Enter);
        Assert.All(_player.Level.Stations.Values, business => Assert.Equal(12, business.UpgradedLevelNumber.Value));

        Press(Key.Tab);
        Type("money tak");
        Press(Key.Enter);
        Assert.Equal(0, _player.Level.CurrentAmount);
    }

    [Fact]
    public void Every_command_works_on_a_new_players_level()
    {
        string[] unpleasant = ["Remote values", "Show a commercial", "Begin the whole game anew", "Pretend that the game can't go on", "Demand an update", "Listener that fails each second: on"];
        using var log = new ErrorLog();
        var all = _player.Game.Level!.All<IDebugPage>().SelectMany(page => DebugCommands.On(page).Select(command => (page.Name, command.Label, command.Takes)));
        // The language is one for all games of a process, and other tests are playing.
        foreach (var (page, label, takes) in all
            .Where(command => !unpleasant.Contains(command.Name) && !unpleasant.Contains(command.Label) && !command.Label.StartsWith("Speak ")).ToArray())
        {
            Run(page, label, takes == typeof(int) ? 2 : takes == typeof(double) ? 2.0 : takes is null ? null : "two");
            _player.Game.Play(.5);
            _player.Game.EnterLevel();
            Assert.True(log.Errors is [], $"{page}, {label}: {log.Errors.FirstOrDefault()}");
        }
    }

    [Fact]
    public void The_menu_and_its_button_are_where_the_developer_wants_them()
    {
        Run("This menu", "Its place", "50 10 50 80");
        Run("This menu", "Size of what is in it", 50.0);
        Run("This menu", "Place of its button", "90 0 10 5");
        Run("This menu", "Text on its button", "LiveOps");
        _player.Game.Restart();
        _player.Game.EnterLevel();
        _player.Tap(Runtime.Current.Scenes.All<DebugMenu>().Single().Node.All<Label>().Single(label => label.Text == "LiveOps").Node);
        var screen = _player.Game.Runtime.Screen.Size;
        var commands = Runtime.Current.Scenes.All<DebugLine>().Select(line => Hand.PlaceOf(line.Rect) / screen).ToArray();
        Assert.All(commands.Take(3), place => Assert.True(place is { X: > .5f and < 1, Y: > .5f and < .9f }, $"{place}"));
        Assert.Equal("four numbers, please", Run("This menu", "Its place", "right"));
    }

    [Fact]
    public void What_waits_for_a_day_has_waited()
    {
        var begin = _player.Get<FairClock>().Now;
        Run("Time", "A day passes");
        Assert.Equal((2, 1), (_player.Get<Visits>().Day, _player.Get<Visits>().Number));
        Assert.True(_player.Get<FairClock>().Now - begin >= TimeSpan.FromDays(1));
    }

    [Fact]
    public void A_kept_game_goes_on_for_whoever_plays_it()
    {
        Run("Money", "Add CurrencyGem", 500);
        var gems = Gems;
        Run("Saved games", "Keep this game as", "rich");
        PrefsManager.UserId = Guid.NewGuid();
        var player = PrefsManager.UserId;
        Run("Money", "Add CurrencyGem", -gems);
        Assert.Equal(0, Gems);

        Run("Saved games", "Go on with rich");
        _player.Game.EnterLevel();
        Assert.Equal((gems, player), (Gems, PrefsManager.UserId));
    }

    [Fact]
    public void A_new_beginning_leaves_only_the_account()
    {
        var (player, gems) = (PrefsManager.UserId, Gems);
        Run("Money", "Add CurrencyGem", 500);
        Run("Campaign", "Go to level", 3);
        _player.Game.EnterLevel();
        Run("Campaign", "Begin the whole game anew");
        _player.Game.EnterLevel();
        Assert.Equal((player, gems, 0), (PrefsManager.UserId, Gems, _player.Get<GameStats>().LevelNumber));
    }

    [Fact]
    public async Task Nothing_goes_to_the_team_before_somebody_has_set_an_address()
    {
        var off = "it has no address and token yet";
        Assert.Equal(off, await (Task<string>)Run("Team chat", "Post", "hello")!);
        Run("Team chat", "Set its address", "file:///etc");
        Run("Team chat", "Set its token", "secret");
        Assert.Equal(off, await (Task<string>)Run("Team chat", "Upload the log", "hello")!);
    }

    [Fact]
    public void The_challenge_begins_anew_with_the_day_or_the_week()
    {
        var challenge = _player.Get<MDailyChallengeEvent>().Progress;
        Run("Daily challenge", "Add tokens", 50);
        Run("Daily challenge", "Begin the day anew");
        Assert.Equal((0, 50), (challenge.Daily.Tokens.CurrentValue, challenge.Weekly.Tokens.CurrentValue));
        Run("Daily challenge", "Begin the week anew");
        Assert.Equal(0, challenge.Weekly.Tokens.CurrentValue);
    }

    [Fact]
    public void Commercials_pay_more_step_by_step()
    {
        var growing = _player.Get<ScaleRewardService>();
        growing.CurrentVariant = ScaleRewardsPlacementVariant.ButtonsWithPopup;
        Assert.Equal(["6", "8", "it doesn't grow with commercials, or not any more"], Enumerable.Range(0, 3).Select(_ => Run("Commercials", "Next step of CurrencyGem")));
        Run("Commercials", "First step of CurrencyGem");
        Assert.Equal(5, growing.GetModel(ScaleRewardsConfig.Gems).CurrentReward.GetIntAmount());
    }

    [Fact]
    public void The_camera_flies_to_a_business_by_its_number()
    {
        Run("Level", "Raise all businesses to", 1);
        var places = new[] { 1, 3 }.Select(number =>
        {
            var flight = (Task<string>)Run("Camera", "Fly to business", number)!;
            _player.Game.Play(3);
            return (flight.Result, _player.Get<MCamera>().CameraMover.View.Ground);
        }).ToArray();
        Assert.Equal(["GasStation", "Toilet"], places.Select(place => place.Result));
        Assert.NotEqual(places[0].Ground, places[1].Ground);
    }

    [Fact]
    public void A_lost_save_is_told_at_the_next_start()
    {
        Run("Game", "Pretend that the save was lost");
        _player.Game.EnterLevel();
        Assert.Contains("save.damaged", _player.WaitFor<CompensationPopup>().Node.All<Label>().Select(label => label.Text).Aggregate(string.Concat));
    }

    [Fact]
    public void A_remote_value_is_tried_out_and_forgotten()
    {
        var remote = _player.Get<MRemoteConfig>();
        var before = remote.GetIntValue(RemoteConfigNames.InvestorShowDuration);
        Run("Remote values", RemoteConfigNames.InvestorShowDuration, "7");
        Assert.Equal(7, remote.GetIntValue(RemoteConfigNames.InvestorShowDuration));
        _player.Game.Restart();
        _player.Game.EnterLevel();
        Assert.Equal(7, _player.Get<MRemoteConfig>().GetIntValue(RemoteConfigNames.InvestorShowDuration));
        Run("Remote values", "Forget my changes");
        Assert.Equal(before, _player.Get<MRemoteConfig>().GetIntValue(RemoteConfigNames.InvestorShowDuration));
    }

    [Fact]
    public void A_log_can_be_read_in_a_browser()
    {
        var page = LogExport.ToPage("log", "10:00:00.000 [A] : [1] : a < b & c\r\n10:00:01.000 ERROR [B] : [2] : no\n   at <C>");
        Assert.Contains("a &lt; b &amp; c", page);
        Assert.Contains("<div class=\"ERROR\">   at &lt;C&gt;</div>", page);
        Assert.Equal("Log-Game_1.2.3_2024-03-05_14-07-09_June_s laptop.html", LogExport.GetName("Game", "1.2.3", new(2024, 3, 5, 14, 7, 9), "June/s laptop"));
    }

    Hand Hand => (Hand)_player.Game.Runtime.Input.Source!;
    int Gems => _player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;

    Newcomer Begin(IKeyValueStore save)
    {
        Newcomer? player = null;
        player = new(save, new DebugModule(time => player!.Pass(time)));
        player.Game.Runtime.Host = new FolderHost(new(_folder));
        File.WriteAllText(Path.Combine(_folder, "log.txt"), "");
        return player;
    }

    object? Run(string page, string label, object? entered = null) => DebugCommands
        .On(_player.Game.Level!.All<IDebugPage>().Single(other => other.Name == page)).Single(command => command.Label == label).Run(entered);

    void Press(Key key)
    {
        Hand.State.Keys[key] = true;
        _player.Game.Play(.1);
        Hand.State.Keys[key] = false;
        _player.Game.Play(.1);
    }

    void Type(string text)
    {
        Hand.State.Text = text;
        _player.Game.Play(.1);
    }

    sealed class FolderHost(DataFolder data) : Host
    {
        public override DataFolder Data => data;
    }
}
