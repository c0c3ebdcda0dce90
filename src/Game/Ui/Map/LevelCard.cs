namespace Game;

/// <summary>How far the player has come with a level.</summary>
public enum LevelCardState
{
    Locked,
    InProgress,

    /// <summary>Everything is done, and the player can move on to the next level.</summary>
    Claim,

    Completed,

    /// <summary>The businesses are done, the quests aren't.</summary>
    ClaimQuests,
}

/// <summary>A level as its card shows it.</summary>
/// <param name="Progress">The progress of all businesses towards the target level, from 0 to 1.</param>
public sealed record LevelCardModel(LevelPlan Plan, LevelCardState State, float Progress, int TargetLevel);

partial class Kit
{
    /// <summary>A wooden board with the name of a place, its businesses, and what is left to do there. For places to come, it only says that they are locked.</summary>
    /// <param name="collect">Called when the player wants to move on to the next level.</param>
    public Image LevelCard(LevelCardModel level, Action collect)
    {
        const uint dark = 0x3A1E10;
        var small = Letters.Outlined(40, dark) with { Align = TextAlign.Left, Font = Font.Bold };
        var board = Surface(Surfaces.RangerSign()).With(
            Text(level.Plan.Id, Letters.Outlined(88, dark) with { Align = TextAlign.Left, Color = Color.Hex(0xFFF0C8) }).Sized(640, 104).At(Corner.TopLeft, 56, -34));
        if (level.State == LevelCardState.Locked)
            return board.With(Row(20, Icon(Art.Icon.Lock, 100), Text("map_locked", small with { Size = 52 })).Aligned(Corner.Left).Sized(1100, 120).At(Corner.BottomLeft, 56, 90));
        var businesses = level.Plan.Plots.Select(plot => plot.Business.Type).Distinct().ToArray();
        return board.With(
            Text(level.Plan.Id + "_line", small with { Color = Color.Hex(0xFFE0A0) }).Sized(760, 52).At(Corner.TopLeft, 58, -138),
            Row(8, [.. businesses.Select(type => Icon(ServiceKind.Of(type).Icon, Math.Min(96, 420f / businesses.Length)).Node)]).Aligned(Corner.Right).Sized(440, 100).At(Corner.TopRight, -44, -44),
            Standing());

        Node Standing()
        {
            switch (level.State)
            {
                case LevelCardState.InProgress:
                    return Node.Ui("progress").Sized(1116, 136).At(Corner.Bottom, 0, 36).With(
                        Text("reach_level_all_stations", small, level.TargetLevel).Sized(1116, 54).At(Corner.Top),
                        Bar(Tones.Sky, level.Progress, $"{Math.Floor(level.Progress * 100)}%", 1116, 74).At(Corner.Bottom));
                case LevelCardState.Claim:
                    var leave = Button(Look.Orange, "level_up").Sized(620, 150).At(Corner.Bottom, 0, 36).Inviting();
                    leave.Clicked += collect;
                    return leave;
                default:
                    var (icon, text) = level.State == LevelCardState.ClaimQuests ? (Art.Icon.Quest, "map_quests_left") : (Art.Icon.Done, "map_completed");
                    return Row(20, Icon(icon, 100), Text(text, small with { Size = 52 })).Aligned(Corner.Left).Sized(1100, 120).At(Corner.BottomLeft, 56, 60);
            }
        }
    }
}
