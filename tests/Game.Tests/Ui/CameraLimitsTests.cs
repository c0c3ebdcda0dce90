using System.Numerics;

namespace Game.Tests;

public sealed class CameraLimitsTests
{
    [Theory]
    [InlineData(3)]
    [InlineData(5)]
    public void The_view_opens_up_with_the_stars_and_reaches_every_lot_that_is_for_sale(int level)
    {
        using var player = new Newcomer(Newcomer.SaveOn(level));
        var (mover, balance) = (player.Get<MCamera>().CameraMover, player.Get<LevelBalanceService>().BalanceConfig);
        var sites = player.Get<ICurrentLevel>().Level.Sites;
        var atFirst = Northernmost();

        for (var step = 0; step <= balance.StarsConfig.MaxStarLevelIndex; step++)
        {
            player.Level.SetStarsLevelIndex(step);
            foreach (var site in sites.Where(site => balance.GetUnlockStartLevelIndex(site.Plot.Business.Type) <= step))
                Assert.True(Northernmost() < site.Center.Z + Lot.Front, $"{site.Plot.Business} is out of reach at step {step}.");
        }
        Assert.True(Northernmost() < atFirst - Lot.Front, "The whole road was open from the start.");

        float Northernmost()
        {
            mover.SetTo(new Vector3(0, 0, -10_000));
            return mover.View.Ground.Y;
        }
    }
}
