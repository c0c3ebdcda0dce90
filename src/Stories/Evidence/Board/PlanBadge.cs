namespace Stories;

/// <summary>A tin star on the board for each of the two scenes after the clues: the plan, and its end.</summary>
sealed class PlanBadge(Image star, Node done, GemTag gems) : Component
{
    public Button Button { get; init; }

    public void Show(bool isEarned, int gemsLeft)
    {
        star.Sprite = isEarned ? Papers.EarnedBadge : Papers.MissingBadge;
        done.ActiveSelf = isEarned && gemsLeft == 0;
        gems.Amount = isEarned ? gemsLeft : 0;
    }

    public Task Reveal(int gemsLeft, MAudio audio, CancellationToken token)
    {
        Show(isEarned: true, gemsLeft);
        audio.Play(Effects.Star);
        return star.PunchScale(.5f, .5f, 4).Unscaled().Wait(token);
    }

    public void Stir()
    {
        star.Transform.KillTweens();
        star.Rect.LocalRotation = System.Numerics.Quaternion.Identity;
        _ = star.PunchRotation(new(0, 0, 12), .5f, 3).Unscaled().Link(Node);
    }
}

partial class BoardParts
{
    /// <param name="aside">How far its gems are moved aside, to make room for the next badge.</param>
    public static PlanBadge PlanBadge(this Kit kit, int number, float turn, float aside = 0)
    {
        const float size = 220;
        var star = Picture(Papers.MissingBadge, size, size).With(kit.Value($"{number}", Letters.Outlined(54, 0x3A2A4A)).Sized(90, 80).At(Corner.Center, 0, -8));
        var (gems, done) = (kit.GemTag().At(Corner.Bottom, Corner.Center, aside, -20), kit.Icon(Icon.Done, 68).At(Corner.TopRight, -18, -8));
        // The gems hang out of the star, and can be tapped, too.
        var tap = kit.TapArea().Fill(new(20 + Math.Min(0, aside), 20, 20, -60));
        var badge = Make("badge", new PlanBadge(star, done.Node, gems) { Button = tap }, size, size).With(star.Fill(), done, tap, gems);
        star.Rect.LocalRotation = Rotations.Euler(0, 0, turn);
        return badge;
    }
}
