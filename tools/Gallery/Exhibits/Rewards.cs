using Engine;
using Game;

namespace Gallery;

/// <summary>Rewards on their way to the player.</summary>
sealed class Rewards : IExhibits
{
    static readonly Kit Kit = new();

    public IEnumerable<Exhibit> List()
    {
        yield return new LevelExhibit("rewards", "money-flight", level => Give(level, new Reward(RewardId.Money, RewardType.Money, 48_000)));
        yield return new LevelExhibit("rewards", "three-flights", level => Give(level,
            new Reward(RewardId.CurrencyGem, RewardType.Currency, 25), new Reward(RewardId.Money, RewardType.Money, 48_000), new Reward(RewardId.CurrencyGem, RewardType.Currency, 3)));
    }

    static void Give(Scope level, params Reward[] rewards)
    {
        var start = Kit.Icon(Icon.Chest, 260).At(Corner.Center, 60, -260);
        level.Get<MUI>().Overlay.Add(
            Kit.Balance(RewardId.Money).At(Corner.TopLeft, 40, -29), Kit.Balance(RewardId.CurrencyGem, width: 315).At(Corner.TopLeft, 491, -29), start);
        level.Get<RewardService>().ApplyRewardsSimultaneously(rewards, _ => start, addToCache: true, waitSimultaneously: true).Detach();
    }
}
