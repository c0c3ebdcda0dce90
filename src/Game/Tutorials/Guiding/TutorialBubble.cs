using System.Numerics;

namespace Game;

/// <summary>The hero, or somebody who knows the place, says in a sentence what the light and the arrow are about. The bubble goes when it is disposed.</summary>
public sealed class TutorialBubble(Group group) : IDisposable
{
    /// <summary>In canvas units above the middle of the screen.</summary>
    public float Height { set => group.Rect.AnchoredPosition = new(0, value); }

    /// <param name="waitsForTap">Whether there is nothing to do but read and tap on.</param>
    /// <param name="speaker">Null for the hero.</param>
    public static TutorialBubble Show(Node parent, Portraits portraits, string key, bool waitsForTap, PlayerDialogueConfig? speaker = null)
    {
        var (look, name) = speaker is { } other ? (other.Appearance, Speakers.NameOf(other.DialoguePlayerType)) : (Cast.June, "hero_name");
        var group = new Kit().HeroHint(portraits.Of(look), name, key).At(Corner.Center);
        if (waitsForTap)
            group.With(new Kit().Text("tap_to_continue", Letters.Outlined(44)).Sized(900, 60).At(Corner.BottomRight, Corner.TopRight, 0, -8));
        parent.Add(group.Node);
        _ = group.FadeTo(1, .2f).From(0).Delay(Spotlight.Delay).Link(group.Node);
        _ = group.ScaleTo(1, .35f).From(new Vector3(.8f)).Ease(Ease.OutBack).Delay(Spotlight.Delay).Link(group.Node);
        return new(group);
    }

    public void Dispose()
    {
        if (!group.Exists())
            return;
        group.KillTweens();
        _ = group.FadeTo(0, .15f).Link(group.Node).OnComplete(group.Node.Destroy);
    }
}

partial class Kit
{
    /// <summary>A round portrait with its name, and a bubble beside it.</summary>
    internal Group HeroHint(Sprite portrait, string name, string key)
    {
        const float face = 300, ring = 11;
        var window = Make("window", new Mask { Shape = Surfaces.RoundWindow }).Fill(new(ring));
        var plate = NamePlate(.72f).Show(name, Look.Orange).At(Corner.Bottom, Corner.Center);
        var speaker = Picture(Surfaces.Disc(Tones.Sky, face, ring), face, face).At(Corner.Left)
            .With(window.With(Picture(portrait, 320, 320).At(Corner.Bottom, 0, -14)), plate);
        var words = Text(key, Letters.Paragraph(56) with { Align = TextAlign.Left, LineHeight = 1.16f, SmallestSize = 38 }).Fill(new(64, 30, 50, 30));
        var bubble = Picture(Surfaces.Bubble(), 900, 290).At(Corner.Right)
            .With(Picture(Surfaces.SideTail(), 50, 70).At(Corner.Left, Corner.Right, 4, -20), words);
        return Make("hint", new Group { BlocksTaps = false }, 1246, face).With(bubble, speaker);
    }
}
