using Offers;

namespace Gallery;

/// <summary>Rewards on their way to the player.</summary>
sealed class Rewards : IExhibits
{
    static readonly Kit Kit = new();

    public IEnumerable<Exhibit> List()
    {
        yield return new LevelExhibit("rewards", "money-flight", level => Give(level, new Reward(RewardId.Money, RewardType.Money, 48_000)));
        foreach (var speed in new[] { RewardAnimationSpeed.Quest, RewardAnimationSpeed.HUD, RewardAnimationSpeed.OfflineAutoCollection,
            RewardAnimationSpeed.Piggy })
            yield return Flight(speed);
        yield return new LevelExhibit("flights", "button-flight", level =>
        {
            var button = Kit.RoundEventButton(PiggyIcons.PiggyBank, new(0x7FE0D0, 0x1E9C94), "FULL");
            level.Get<MUI>().Overlay.Add(Node.Ui("slot").Sized(136, 136).At(Corner.TopRight, -27, -340).With(button));
            level.Get<PanelIconFlightService>().Reserve(button, "piggy").Play(default).Detach();
        });
        yield return new LevelExhibit("rewards", "cards", Cards);
        yield return WindowExhibit.Of<RewardsScreen>((_, level) => Show(level));
        yield return WindowExhibit.Of<RewardsScreen>((_, level) => level.Get<RewardPresenter>().Show("all_yours", Everything[1..3]).Detach(), "two-rewards");
        yield return WindowExhibit.Of<RewardsPreviewPopup>((popup, _) => popup.OpenByFade(new("whats_inside", Everything[..5])));
        yield return WindowExhibit.Of<CompensationPopup>((popup, _) =>
            popup.OpenByFade(
                new("Workshop", "Balance_Compensation_Body", [Everything[1], Everything[3]], () => { }) { SubTitle = "Balance_Compensation_Title" }));
        yield return new LevelExhibit("rewards", "collect", level =>
        {
            Show(level);
            Tween.After(1.9, () => level.Get<MUI>().GetWindow<RewardsScreen>().Node.Find("tap")!.Require<Button>().Click());
        });
        yield return new LevelExhibit("rewards", "three-flights", level => Give(level,
            new Reward(RewardId.CurrencyGem, RewardType.Currency, 25), new Reward(RewardId.Money, RewardType.Money, 48_000),
            new Reward(RewardId.CurrencyGem, RewardType.Currency, 3)));
    }

    static readonly Reward[] Everything =
    [
        new(RewardId.Money, RewardType.Money, 1_250_000), new(RewardId.CurrencyGem, RewardType.Currency, 25),
        new(RewardId.CurrencyBourbon, RewardType.Currency, 300),
        new(RewardId.CurrencyHammer, RewardType.Currency, 12), new(RewardId.CurrencyAdTicket, RewardType.Currency, 3),
        new(RewardId.ChestEpic, RewardType.Chest, 1),
        new(RewardId.MoneyBoosterX3For20, RewardType.MoneyBooster, 1), new(RewardId.ManagerRandomRare, RewardType.ManagerRandom, 20),
        new(RewardId.ProgressNoAds, RewardType.Progress, 1),
    ];

    static void Cards(Scope level)
    {
        var cards = Everything.Select(
            reward => Kit.RewardPreview(reward, smallest: reward.Type == RewardType.ManagerRandom ? reward.WithAmount(8) : null)).ToArray();
        level.Get<MUI>().Overlay.Add(Kit.Grid(4, 235, 235, [.. cards.Select(card => card.Node)]).At(Corner.Center));
        cards[1].SetTaken(animated: false);
        cards[2].Glowing(0x7CF05A);
        cards[3].Greyed();
        cards[4].Click();
    }

    /// <summary>The same reward with each rhythm that there is.</summary>
    static Exhibit Flight(RewardAnimationSpeed speed) => new LevelExhibit("flights", "flight-" + speed, level =>
    {
        var start = Kit.Icon(Icon.Gift, 200).At(Corner.Center, 60, -260);
        level.Get<MUI>().Overlay.Add(start);
        level.Get<RewardService>().ApplyReward(new(RewardId.CurrencyGem, RewardType.Currency, 50), start, speed: speed).Detach();
    });

    static void Show(Scope level) => level.Get<RewardPresenter>().Show("all_yours", Everything).Detach();

    static void Give(Scope level, params Reward[] rewards)
    {
        var start = Kit.Icon(Icon.Chest, 260).At(Corner.Center, 60, -260);
        level.Get<MUI>().Overlay.Add(
            Kit.Balance(RewardId.Money).At(Corner.TopLeft, 40, -29), Kit.Balance(RewardId.CurrencyGem, width: 315).At(Corner.TopLeft, 491, -29), start);
        level.Get<RewardService>().ApplyRewardsSimultaneously(rewards, _ => start, addToCache: true, waitSimultaneously: true).Detach();
    }
}
