using Engine;

namespace Game;

/// <summary>How far the player has come with a level.</summary>
public enum LevelCardState
{
    Locked,
    InProgress,

    /// <summary>He may move on.</summary>
    Claim,

    Completed,

    /// <summary>The businesses are done, the quests aren't.</summary>
    ClaimQuests,
}

/// <summary>A level as its card shows it.</summary>
/// <param name="Progress">Of all businesses towards the target level, from 0 to 1.</param>
public sealed record LevelCardModel(LevelPlan Plan, LevelCardState State, float Progress, int TargetLevel);

partial class Kit
{
    public const float LevelCardHeight = 440;

    /// <summary>A place, its businesses, and what is left to do there.</summary>
    /// <param name="collect">The player takes the level's reward.</param>
    public Image LevelCard(LevelCardModel level, Action collect)
    {
        var isLocked = level.State == LevelCardState.Locked;
        var businesses = Row(6, [.. level.Plan.Plots.Select(plot => plot.Business.Type).Distinct().Select(BusinessIcon)]).Aligned(Corner.Left);
        var name = Text(level.Plan.Id, Letters.Value(68) with { Align = TextAlign.Left });
        var line = Text(level.Plan.Id + "_line", Letters.Caption(38, isLocked ? Letters.LightBrown : Letters.Sand) with { Align = TextAlign.Left });
        var card = Make("level card", new Image(level.State == LevelCardState.Claim
            ? Surfaces.Card(Tones.Paper, Surfaces.LitCardLine, 44, shadow: true)
            : Surfaces.Card(isLocked ? new(0xE6D9BA, 0xDCCBA2) : Tones.Paper, Surfaces.CardLine, 44, shadow: true)));
        return card.With(
            Place(level.Plan, 430, isLocked).At(Corner.Left, 28),
            Column(14, Column(0, name, line).Aligned(Corner.Left), businesses, Standing()).Aligned(Corner.Left).Fill(new(490, 24, 40, 24)));

        Node BusinessIcon(StationType type)
        {
            var icon = Icon(ServiceKind.Of(type).Icon, Math.Min(84, 640f / level.Plan.Plots.Count));
            icon.Material = isLocked ? Surfaces.Grey : null;
            return icon;
        }

        Node Standing()
        {
            switch (level.State)
            {
                case LevelCardState.InProgress:
                    return Column(14,
                        Text("reach_level_all_stations", Letters.Caption(38, Letters.LightBrown), level.TargetLevel),
                        Bar(Tones.Sky, level.Progress, $"{Math.Floor(level.Progress * 100)}%").Across()).Aligned(Corner.Left);
                case LevelCardState.Claim:
                    var leave = Button(Look.Orange, "level_up").Sized(520, 130).Inviting();
                    leave.Clicked += collect;
                    return leave;
                default:
                    var (icon, text) = level.State switch
                    {
                        LevelCardState.Locked => (Art.Icon.Lock, "map_locked"),
                        LevelCardState.ClaimQuests => (Art.Icon.Quest, "map_quests_left"),
                        _ => (Art.Icon.Done, "map_completed"),
                    };
                    return Row(16, Icon(icon, 76), Text(text, Letters.Caption(42, Letters.LightBrown))).Aligned(Corner.Left);
            }
        }
    }

    /// <summary>What a place is known for, or else its first business.</summary>
    /// <param name="isUnknown">It is seen without its colours.</param>
    public ModelView Place(LevelPlan level, float size, bool isUnknown = false)
    {
        var view = level.Emblem is { } emblem
            ? Prop(emblem, size)
            : Building(Business.Model(level.Plots[0].Business.Type), size: size);
        view.Material = isUnknown ? Surfaces.Grey : null;
        return view;
    }
}
