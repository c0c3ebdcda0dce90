namespace Events.Tests;

public sealed class RewardTrackTests
{
    static readonly TrackStep[] Steps = [.. new[] { 10, 20, 30 }.Select(from => new TrackStep(from, [Gems(from), Gems(from * 10)]))];

    [Fact]
    public void A_track_pays_each_place_once_and_the_bought_row_when_it_is_bought()
    {
        var disk = new CrashingDisk();
        using var player = new Newcomer(disk);
        var gems = player.Get<GameStats>().Get(RewardId.CurrencyGem);
        var (before, track) = (gems.CurrentAmount, Track(1));

        track.Earn(25);
        Assert.Equal([TrackPlaceState.Ready, TrackPlaceState.Locked, TrackPlaceState.Closed], new TrackPlace[] { new(1, 0), new(1, 1), new(2, 0) }.Select(place => track[place]));
        track.Claim([.. track.Places, .. track.Places], _ => null).Detach();
        track.Buy(1);
        track.Note([new(0, 1)]);
        Track(1).Claim(track.Places, _ => null).Detach();
        Track(1).Claim(track.Places, _ => null).Detach();
        player.Game.Play(5);
        Assert.Equal(before + 10 + 20 + 200, gems.CurrentAmount);

        // The next run begins without the steps and rows of this one.
        Assert.Empty(Track(2).Ready);
        Assert.Equal(25, Track(1).Score);

        RewardTrack Track(int run) => new("track", run, Steps, player.Get<RewardService>());
    }

    static Reward Gems(int amount) => new(RewardId.CurrencyGem, RewardType.Currency, amount, RewardSource.LevelEventBattlePass);
}
