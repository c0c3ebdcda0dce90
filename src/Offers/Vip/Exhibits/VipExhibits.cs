using Gallery;

namespace Offers;

sealed class VipExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<VipWindow>();
        yield return WindowExhibit.Of<VipWindow>((window, level) =>
        {
            level.Get<BigBossController>().ApplyBonus(2);
            window.OpenByFade();
        }, "vip-owned");
        yield return WindowExhibit.Of<VipPackWindow>();
    }
}
