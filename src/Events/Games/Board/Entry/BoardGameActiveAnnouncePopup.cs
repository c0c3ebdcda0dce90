namespace Events;

/// <summary>The board from close by, and the chests beside its roads.</summary>
public sealed class BoardGameActiveAnnouncePopup : ActiveAnnouncePopup
{
    protected override Node Build(Kit kit) => Poster(kit, new(Board, new(0x4AB4F4, 0xFFE2A8), new(0xE88A1E, 0x8A3E0C), 0x7A3204,
        "boardgame_title", "boardgame_invitation", "announce_enter")
    {
        PrizesTitle = "boardgame_prizes",
        Prizes = [.. BoardGameProgress.Chests.Distinct().Select(chest => kit.Icon(BaseLootBoxConfig.LootBoxData[chest].Look.Icon, 200))],
    });

    static ModelView Board() => new(BoardPicture.Make()) { Pitch = 38, Width = 12, Middle = new(0, .6f, 0), Lighting = Lighting.Desert };
}
