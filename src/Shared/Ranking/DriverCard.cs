namespace Shared;

/// <summary>A row of a leaderboard: the place on a shield, and a card with face, name, country and points. There is room for more at its right end.</summary>
public sealed class DriverCard(Button card, AvatarView face, Label place, Label name, Image flag, Label points) : Component
{
    public const float Height = 134;

    /// <summary>Tapped to look at the driver.</summary>
    public Button Card => card;

    /// <param name="score">The score as it is written on the card.</param>
    public void Show(Driver driver, string score)
    {
        (place.Text, name.Text, points.Text) = ($"{driver.Place:N0}", driver.Name, score);
        face.Show(driver.Profile);
        flag.Node.ActiveSelf = driver.Profile._ctr.Length > 0;
        if (driver.Profile._ctr.Length > 0)
            flag.Sprite = Flags.Of(driver.Profile._ctr);
    }
}

public static class RankingParts
{
    public static DriverCard DriverCard(this Kit kit)
    {
        var face = kit.Avatar(100).At(Corner.Left, 20, 0);
        var name = kit.Value("", Letters.Value(46) with { Align = TextAlign.Left }).Sized(500, 60).At(Corner.Left, 146, 22);
        var flag = kit.Surface().Sized(54, 38).At(Corner.Left, 146, -32);
        var points = kit.Value("", Letters.Value(50, Letters.LightBrown) with { Align = TextAlign.Right }).Sized(220, 60).At(Corner.Right, -172, 0);
        var card = kit.TapArea().Sized(1070, Shared.DriverCard.Height).At(Corner.TopLeft, 228, -7)
            .With(kit.Surface(Surfaces.Card(Tones.Paper, Surfaces.CardLine, 40, shadow: true)).Fill(), face, name, flag, points);
        card.ShrinkWhilePressed(card, .98f);
        var shield = kit.RouteShield("", 108).At(Corner.TopLeft, Corner.Center, 102, -74);
        // Long rankings have four digits.
        var place = shield.Node.All<Label>().Single().Fill(new(17, 15, 17, 0));
        return Kit.Make("driver", new DriverCard(card, face, place, name, flag, points)).Fill().With(shield, card);
    }
}
