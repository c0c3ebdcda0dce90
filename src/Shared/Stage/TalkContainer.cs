using System.Numerics;

namespace Shared;

/// <summary>The stage of a quiet word between June and Lily: the ground south of the lot, where no car comes.</summary>
sealed class TalkContainer : TutorialContainer
{
    const float Ground = Lot.Front + 2.6f;

    public static readonly SceneShot Shot = new(25, 17, -5);

    public TalkContainer(Studio studio, Site site) : base(studio, site)
    {
        Girl = Add(Girl.Make());
        CameraPoint = Point(site.At(.1f, Ground - .6f, 2.2f));
    }

    public Girl Girl { get; }
    public Transform CameraPoint { get; }

    Pose HerosPlace => Mark(-.85f, Ground, .5f, Ground + 1.6f);
    Pose GirlsPlace => Mark(.85f, Ground, -.5f, Ground + 1.6f);

    /// <summary>Both come out of the shop, and turn to each other.</summary>
    public async Task Gather(CancellationToken token)
    {
        await Task.WhenAll(Hero.RunFromTo(Door, HerosPlace, token), Follow());

        async Task Follow()
        {
            await Wait.Seconds(.7, token);
            await Girl.RunFromTo(Door, GirlsPlace, token);
        }
    }
}
