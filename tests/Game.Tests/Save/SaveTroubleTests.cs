namespace Game.Tests;

public class SaveTroubleTests
{
    [Fact]
    public void A_full_disk_is_told_at_the_second_failure_and_again_when_there_is_room()
    {
        var disk = new FullDisk();
        using var player = new Newcomer(disk);
        disk.IsFull = true;
        player.Get<GameStats>().Get(RewardId.CurrencyGem).Add(7);
        PrefsManager.ForceSave();
        player.Game.Play(3);
        Assert.Null(player.Open<SaveTroublePopup>());

        // The warning even comes while another window is open.
        player.Ui.ShowWindowByFade<SettingsPopup>();
        Assert.True(player.WaitFor<SaveTroublePopup>().Model!.IsDiskFull);
        player.Tap("GOT IT");
        player.Game.Play(60);
        Assert.Null(player.Open<SaveTroublePopup>());

        disk.IsFull = false;
        Assert.Null(player.WaitFor<SaveTroublePopup>().Model);
        Assert.Equal(7, disk.SavedGems);
    }

    [Fact]
    public void A_lost_save_is_told_once()
    {
        var save = new MemoryStore();
        save.SetString(PrefKeys.LostSave, "/home/june/save.unreadable");
        using (var player = new Newcomer(save))
        {
            Assert.Contains("/home/june/save.unreadable", player.WaitFor<CompensationPopup>().Model.Description);
            player.Tap("GOT IT");
        }
        using var again = new Newcomer(save);
        again.Game.Play(5);
        Assert.Null(again.Open<CompensationPopup>());
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("0.1.0.0", true)]
    [InlineData("99.0.0.0", false)]
    public void A_save_of_a_later_version_is_left_alone(string version, bool isOurs)
    {
        var save = new MemoryStore();
        save.SetString(PrefKeys.SaveVersion, version);
        save.Save();
        Assert.Equal((isOurs, isOurs), (SaveVersion.TryClaim(save), save.HasChanges));
        Assert.Equal(isOurs, SaveVersion.TryClaim(save));
    }

    sealed class FullDisk : MemoryStore
    {
        public bool IsFull { get; set; }
        public int SavedGems { get; private set; }

        public override bool Save()
        {
            Trouble = IsFull ? new("save", IsDiskFull: true, (Trouble?.Failures ?? 0) + 1) : null;
            if (IsFull)
                return false;
            SavedGems = new GameStats([], []).Get(RewardId.CurrencyGem).CurrentAmount;
            return base.Save();
        }
    }
}
