namespace Stories;

/// <summary>The stage of Lily's arrival: the sand south of the lot, where no car comes.</summary>
sealed class GirlTutorialContainer : TutorialContainer
{
    const float Sand = Lot.Front + 2.6f, CrawlingDistance = 4;

    public GirlTutorialContainer(Studio studio, Site site) : base(studio, site)
    {
        Girl = Add(Girl.Make());
        CameraPoint = Point(site.At(.2f, Sand - .5f, 2.1f));
    }

    public Girl Girl { get; }
    public Transform CameraPoint { get; }

    public async Task ShowGirl(CancellationToken token)
    {
        var start = Pose.Facing(Site.At(4.6f, Sand - .9f, 0), Site.At(0, Sand + .6f));
        await Girl.Show(start, CrawlingDistance, token);
        Girl.RotateToPoint(Site.At(-1.5f, Sand + 4));
    }

    public Task ShowHero(CancellationToken token) => Hero.RunFromTo(Door, Pose.Facing(Site.At(-1.6f, Sand + .2f, 0), Site.At(1, Sand + 2.4f)), token);
}
