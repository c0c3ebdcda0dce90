using R3;

namespace Game;

/// <summary>On an event's level, the screen tells which investor is waiting, wherever the player is looking.</summary>
public sealed class InvestorNotifications(
    SInvestor money, SLevelEventCurrencyInvestor tokens, CurrencyInvestorSettings tokenSettings,
    ICurrentLevel current, MUI ui, Portraits portraits, Linker level)
{
    /// <summary>Distances from the lower edge of the screen. Both leave room for the quests.</summary>
    const float Lower = 560, Upper = 800;

    readonly Node _notices = Node.Ui("investors").Sized(0, 0).At(Corner.BottomRight);

    public void OnAwake()
    {
        // In a window that is wider than high, they stand lower, because the buttons at the side reach down to their usual place.
        ui.GetWindow<GameScreen>().Content.Add(_notices.Lies(notices => notices.At(Corner.BottomRight, 0, -340)));
        var local = current.Level.Plan.Money;
        var offer = Add(Sterling.Look, local.Purse, () => local.Write(money.Reward), money.Tap, () => money.Patience, Lower);
        level.Own(money.State.Subscribe(state => Switch(offer, state == InvestorState.Present)));

        var theme = CurrencyInvestorTheme.Of(tokenSettings.Currency);
        var gift = Add(theme.Look, RewardLooks.Of(tokenSettings.Currency).Icon, () => $"x{tokens.RewardAmount}", () => tokens.Tap().Detach(), null, Upper);
        level.Own(tokens.Rest.State.Subscribe(state => Switch(gift, state == CountdownState.Ended)));
    }

    InvestorNotificationPopup Add(PersonLook investor, Sprite gift, Func<string> amount, Action tap, Func<float>? patience, float height)
    {
        var notification = InvestorNotificationPopup.Create(new(), portraits.Of(investor), gift, amount, patience, height);
        notification.Button.Clicked += tap;
        _notices.Add(notification.Node);
        return notification;
    }

    static void Switch(InvestorNotificationPopup notification, bool isWaiting)
    {
        if (isWaiting)
            notification.Show();
        else
            notification.Hide();
    }
}
