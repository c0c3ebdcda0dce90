using Gallery;

namespace Offers;

sealed class PassExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<GemPassWindow>();
        yield return WindowExhibit.Of<GemPassWindow>((window, level) =>
        {
            level.Get<RewardService>().ApplyRewardImmediate(new(RewardId.GemPassWeek, RewardType.GemPass, 1));
            level.Get<DailyPasses>().GemWeek.Claim(level.Get<RewardService>(), level.Get<MUI>().Overlay).Detach();
            window.OpenByFade();
        }, "gem-pass-running");
    }
}
