namespace Events;

/// <summary>Sells one of the two tickets, and shows all rewards of its row.</summary>
/// <param name="row">The row of the pass, from 1 on.</param>
public abstract class UfoTicketPopup(int row, string name, HeaderLook look) : Window, IPartOf<UfoPassPage>
{
    const int Side = 4;

    UfoPass _pass;

    public override bool Temporary => true;

    void Construct(UfoPass pass) => _pass = pass;

    protected override Node Build(Kit kit)
    {
        var things = new List<Reward>();
        // The gems come level by level, and a booster that runs now will soon be over.
        foreach (var reward in _pass.Numbers.Rewards[row].Select(reward => reward.ID == RewardId.CurrencyGem ? reward.ForLater() : reward))
            if (things.FindIndex(reward.CanMerge) is var same and >= 0)
                things[same] = things[same].MergedWith(reward);
            else
                things.Add(reward);
        Node[] cards = [.. things.Select(reward => kit.RewardPreview(reward, 228).Node)];
        var price = kit.PurchaseButton(Look.Green);
        price.Offer(UfoTickets.DealFor(row), cards);
        price.Purchased += _ => CloseByFade();
        return kit.PicturePopup($"{name}_ticket", look, kit.BehindHead(row == 1 ? Excursions.ToTheMoon(kit) : Excursions.ToSaturn(kit)),
            kit.Text($"{name}_line", Letters.Outlined(40, look.Dark) with { Align = TextAlign.Left, Wrap = true }).Sized(480, 110),
            [.. cards.Chunk(Side).Select(side => kit.Row([.. side]).Node), price.Button.Large().Node, kit.Paragraph("ufo_rule_levels").Node]).ClosedByBackdrop();
    }
}

public sealed class MoonTicketPopup() : UfoTicketPopup(1, "ufo_moon", HeaderLook.Purple);

public sealed class SaturnTicketPopup() : UfoTicketPopup(2, "ufo_saturn", HeaderLook.Gold);
