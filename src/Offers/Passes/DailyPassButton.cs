using R3;

namespace Offers;

/// <summary>Stands at the side of the main screen while a pass has something to give, and gives it all with one tap.</summary>
sealed class DailyPassButton(DailyPasses passes, RewardService rewards, ClocksService clocks, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.DailyPass;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(Icon.Gem, new(0x8FD8FF, 0x2E7FE8));
        button.Clicked += () =>
        {
            foreach (var pass in passes.All)
                pass.Claim(rewards, button).Detach();
        };
        level.Own(passes.All.Select(pass => pass.DaysLeft.AsUnitObservable()).Append(clocks.Seconds.AsUnitObservable()).Merge().Subscribe(_ =>
        {
            DailyPass[] ready = [.. passes.All.Where(pass => pass.CanClaim)];
            button.Node.ActiveSelf = ready.Length > 0;
            button.Badge.Count = ready.Length;
            if (ready is [var first, ..])
                button.Icon = RewardLooks.Of(first.Daily[0]).Icon;
        }));
        return button;
    }
}
