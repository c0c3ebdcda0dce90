using Engine;

namespace Game;

/// <summary>What a station asks of a manager who is to collect its income, and how much of it he has.</summary>
public sealed class ManagerAutoCollectBlock(Label title, ManagerAutoCollectBlock.Condition rarity, ManagerAutoCollectBlock.Condition level) : Component
{
    public void UpdateStatus(StationCrew crew, bool isRaised, bool hasRarity)
    {
        var asked = crew.Requirement;
        title.SetText(isRaised ? "auto_requirements_renovated" : "auto_requirements");
        rarity.Stat.Node.ActiveSelf = hasRarity;
        rarity.Show($"{asked.Rarity}".Localized(), crew.Main?.CanAutomateByRarity(asked.Rarity) == true);
        level.Show($"{asked.Level + 1}", crew.Main?.CanAutomateByLevel(asked.Level) == true);
    }

    /// <summary>A renovation has raised them.</summary>
    public void PointOut()
    {
        rarity.Stat.PunchScale(.15f, .4f, 1).Delay(.4).Unscaled();
        level.Stat.PunchScale(.15f, .4f, 1).Delay(.7).Unscaled();
    }

    public sealed record Condition(Stat Stat, Image Mark)
    {
        public void Show(string value, bool isMet)
        {
            if (isMet && Mark.Sprite != Icon.Done)
                Mark.PunchScale(.4f, .4f, 1).Unscaled();
            (Stat.Value, Mark.Sprite) = (value, isMet ? Icon.Done : Icon.Missing);
        }
    }
}

partial class Kit
{
    public ManagerAutoCollectBlock ManagerAutoCollectBlock()
    {
        var (heading, rarity, level) = (SectionHeader(""), Condition(Art.Icon.Cards, "auto_rarity"), Condition(Art.Icon.Star, "auto_level"));
        var block = new ManagerAutoCollectBlock(heading.All<Label>().Single(), rarity, level);
        Column(heading, Row(rarity.Stat, level.Stat)).Node.Add(block);
        return block;

        ManagerAutoCollectBlock.Condition Condition(Sprite icon, string caption)
        {
            var mark = DoneMark(72);
            return new(Stat(icon, caption).With(mark), mark);
        }
    }
}
