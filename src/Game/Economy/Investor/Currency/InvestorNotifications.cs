using Engine;
using R3;

namespace Game;

/// <summary>On an event's level, the screen tells which investor is waiting, wherever the player is looking.</summary>
public sealed class InvestorNotifications(
    SInvestor money, InvestorSettings moneySettings, SLevelEventCurrencyInvestor tokens, CurrencyInvestorSettings tokenSettings,
    MUI ui, Portraits portraits, Linker level)
{
    /// <summary>From the lower edge of the screen, above the quests.</summary>
    const float Lower = 560, Upper = 800;

    public void OnAwake()
    {
        var offer = Add(Sterling.Look, Icon.Money, () => "$" + money.Reward.ToPrettyString(), money.Tap, Lower);
        level.Own(money.State.Subscribe(state => Switch(offer, state == InvestorState.Present, moneySettings.ShowDuration)));

        var theme = CurrencyInvestorTheme.Of(tokenSettings.Currency);
        var gift = Add(theme.Look, theme.Token, () => $"x{tokens.RewardAmount}", () => tokens.Tap().Detach(), Upper);
        level.Own(tokens.Rest.State.Subscribe(state => Switch(gift, state == CountdownState.Ended, duration: 0)));
    }

    InvestorNotificationPopup Add(PersonLook investor, Sprite gift, Func<string> amount, Action tap, float height)
    {
        var notification = InvestorNotificationPopup.Create(new(), portraits.Of(investor), gift, amount, height);
        notification.Button.Clicked += tap;
        ui.GetWindow<GameScreen>().Content.Add(notification);
        return notification;
    }

    static void Switch(InvestorNotificationPopup notification, bool isWaiting, float duration)
    {
        if (isWaiting)
            notification.Show(duration);
        else
            notification.Hide();
    }
}
