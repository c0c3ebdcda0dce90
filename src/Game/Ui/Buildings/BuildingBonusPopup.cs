using System.Numerics;

namespace Game;

/// <summary>A banner over a business's window that names for a moment what a star has brought.</summary>
sealed class BuildingBonusPopup(Group group) : Component
{
    const float FadeTime = .24f, HoldTime = 2;

    public void Show(float delay, string text, params object[] values)
    {
        Node.All<Label>().Single().SetText(text, values);
        Node.ActiveSelf = true;
        this.KillTweens();
        new Sequence(this).Unscaled().Link(Node).OnComplete(() => Node.ActiveSelf = false)
            .Insert(delay, group.FadeTo(1, FadeTime).From(0).Ease(Ease.OutSine))
            .Insert(delay, this.ScaleTo(1, FadeTime * 1.5f).From(new Vector3(1.5f)).Ease(Ease.OutBack))
            .Insert(delay + HoldTime, group.FadeTo(0, FadeTime).Ease(Ease.InSine));
    }
}

partial class Kit
{
    internal BuildingBonusPopup BonusBanner(Look look)
    {
        var ribbon = Ribbon("", look.Face, look.Text, 620, 110).Free();
        var group = new Group();
        var banner = new BuildingBonusPopup(group);
        ribbon.Node.Add(group);
        ribbon.Node.Add(banner);
        ribbon.Node.ActiveSelf = false;
        return banner;
    }
}
