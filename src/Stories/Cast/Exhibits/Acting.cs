using Gallery;

namespace Stories;

/// <summary>What the cast can do on a stage, beside walking and talking.</summary>
sealed class Acting : IExhibits
{
    static readonly SceneShot Shot = new(22, 20, 0);

    public IEnumerable<Exhibit> List() => [new LevelExhibit("acting", "torches-and-barrels", level => Show(level).Detach())];

    static async Task Show(Scope level)
    {
        var (studio, site) = (level.Get<Studio>(), level.Get<Infos>().All<WaystallBuilding>()[0].Site);
        var (stage, token) = (new Stage(studio, site), level.Linker.Token);
        studio.Camera.SetSceneCamera(stage.Point(-.4f, 8.6f, 1.7f), Shot, seconds: 0);
        var run = studio.Tutorials.BeginRun();
        run.HideGameScreen(immediate: true);
        run.HideWorldUI();
        stage.Put(new("booth") { new MeshRenderer { Mesh = PhoneBooth.Street.Mesh, Material = SignPainter.Material } }, stage.Mark(-2.9f, 6.2f, -2.3f, 20));
        stage.Add(Voices.Nobody).TeleportTo(stage.Mark(-2.9f, 6.2f, -2.3f, 20));
        stage.Actors[^1].Act("TalkOnPhone");

        var (friend, foamed, porter, jack) = (stage.Add(Friends.Member(1)), stage.Add(Friends.Member(2)), stage.Add(Voices.CleanDusty), stage.Add(Voices.Jack));
        foamed.TeleportTo(stage.Mark(1.1f, 7, 1, 20));
        foamed.CoverInFoam();
        foamed.Act("HoldTorch");
        jack.TeleportTo(stage.Mark(2.3f, 7.6f, 1.2f, 20));
        porter.Carry(SyrupBarrel.Mesh);
        while (true)
        {
            friend.TeleportTo(stage.Mark(-1.6f, 6.4f, -1.6f, 20));
            porter.TeleportTo(stage.Mark(-2.6f, 10.4f, 9, 10.4f));
            await Task.WhenAll(friend.GoTo(stage.Mark(-1, 9.4f, -1, 20), WalkStyle.Torch, token), porter.GoTo(stage.Mark(2.6f, 10.4f, 9, 10.4f), WalkStyle.Carry, token), jack.TakePhoto(token));
        }
    }
}
