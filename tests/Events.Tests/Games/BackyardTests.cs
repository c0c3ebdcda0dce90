using R3;

namespace Events.Tests;

/// <summary>The picture of Victor's garden shows what was decided, and can be skipped at any time.</summary>
public sealed class BackyardTests
{
    static readonly BuriedRelic Key = new(Relic.Key, new(new(1, 1), new(2, 1), IsTurned: false));

    [Theory]
    [InlineData(0, true), InlineData(.15, true), InlineData(.4, true), InlineData(1.3, true), InlineData(3, true)]
    [InlineData(0, false), InlineData(.15, false), InlineData(.4, false), InlineData(1.3, false), InlineData(3, false)]
    public void However_an_act_ends_all_stands_as_if_it_had_been_seen(double after, bool isSkipped)
    {
        using var player = new Newcomer();
        var screen = player.Get<MUI>().GetWindow<BackyardScreen>();
        screen.Open();
        var garden = screen.Garden;
        garden.Show(new(3, [Key], new Dictionary<Cell, Turf> { [new(1, 1)] = Turf.Stone }), ChestModel.Blue, [Relic.Key], []);

        End(garden.MeetAsync);
        End(garden.BreakGroundAsync);
        End(garden.ArriveAsync);
        End(token => garden.DigAsync(new(1, 1), token));
        Assert.Equal(Turf.CrackedStone, garden.Field[new(1, 1)]);
        // Two hits at once.
        End(token => Task.WhenAll(garden.DigAsync(new(1, 1), token), garden.DigAsync(new(2, 1), token)));
        Assert.True(garden.Field.IsFree(Key));
        End(token => Task.WhenAll(garden.FindAsync(Key, token), garden.ReactAsync(BackyardNews.Found, "on_found_phrase_0", token)));
        End(garden.OpenChestAsync);
        End(token => garden.NextFieldAsync(new(6, [], new Dictionary<Cell, Turf>()), ChestModel.Red, [Relic.Medal], token));
        Assert.Equal(6, garden.Field.Side);

        End(garden.EndAsync);

        Cell? tapped = null;
        garden.Tapped.Subscribe(cell => tapped = cell);
        garden[new(5, 5)].Click();
        Assert.Equal(new Cell(5, 5), tapped);

        var watched = garden.ArriveAsync();
        player.Game.Play(after);
        screen.Close();
        Assert.True(watched.IsCompletedSuccessfully);

        void End(Func<CancellationToken, Task> act)
        {
            using var calledOff = new CancellationTokenSource();
            var acting = act(calledOff.Token);
            player.Game.Play(after);
            if (isSkipped)
                garden.Skip();
            else
                calledOff.Cancel();
            Assert.True(acting.IsCompleted);
            Assert.False(acting.IsFaulted);
        }
    }

    /// <summary>He often loses a chest while he still talks about an empty hole.</summary>
    [Fact]
    public void Victor_finishes_his_last_sentence()
    {
        using var player = new Newcomer();
        var screen = player.Get<MUI>().GetWindow<BackyardScreen>();
        screen.Open();
        screen.Garden.ReactAsync(BackyardNews.Missed, "on_missed_phrase_0").Detach();
        player.Game.Play(2);
        screen.Garden.ReactAsync(BackyardNews.Found, "on_found_phrase_0").Detach();
        player.Game.Play(3);
        Assert.True(Says());
        player.Game.Play(1);
        Assert.False(Says());

        bool Says() => screen.Garden.Node.All<Label>(includeInactive: false).Any(label => label.Text == "on_found_phrase_0".Localized());
    }
}
