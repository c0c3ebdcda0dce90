using R3;

namespace Features;

/// <summary>The faces and frames between which the player can choose. Each manager he finds lends him his face.</summary>
public sealed class Wardrobe
{
    readonly BalanceProvider _gems;
    readonly IEnumerable<IProfilePrizes> _prizes;

    public Wardrobe(GameStats stats, QuestEvents events, IEnumerable<IProfilePrizes> prizes, MAnalytics analytics)
    {
        (_gems, _prizes) = (stats.Get(RewardId.CurrencyGem), prizes);
        (Faces, Frames) = (new(ProfileKeys.AvatarData, "avatar", analytics), new(ProfileKeys.FrameData, "frame", analytics));
        Borrow();
        events.NewManagerSummoned.Subscribe(_ => Borrow());
    }

    public Belongings Faces { get; }
    public Belongings Frames { get; }

    /// <summary>The player's own first, then those that managers lend, and those that can be won.</summary>
    public IEnumerable<Avatar> ShownFaces => Avatars.All.Where(face => Has(face) || HintFor(face) is not null).OrderByDescending(Has);

    /// <summary>The player's own first, then those that are for sale, and those that can be won.</summary>
    public IEnumerable<ProfileFrame> ShownFrames => ProfileFrames.All.Where(frame => Has(frame) || frame.Price > 0 || HintFor(frame) is not null).OrderByDescending(Has);

    public bool Has(Avatar face) => face == Avatars.Start || Faces.Has(face.Id);
    public bool Has(ProfileFrame frame) => frame.IsFree || Frames.Has(frame.Id);

    /// <summary>How the player comes by the face, in a sentence. Null when it can't be had any more.</summary>
    public string? HintFor(Avatar face) => face.Manager is { } manager ? "booth_face_hint".Localized(manager.Name) : HintFor(face.Reward);

    public string? HintFor(ProfileFrame frame) => HintFor(frame.Reward);

    public bool CanBuy(ProfileFrame frame) => frame.Price > 0 && !Has(frame) && _gems.CurrentAmount >= frame.Price;

    public bool TryBuy(ProfileFrame frame)
    {
        var isSold = CanBuy(frame) && _gems.TryPay(frame.Price, new("frame_purchase", "frame", frame.Id), () => Frames.Add(frame.Id));
        if (isSold)
            Frames.Report("gemspend", frame.Id);
        return isSold;
    }

    string? HintFor(RewardId reward) => _prizes.SelectMany(feature => feature.Prizes).FirstOrDefault(prize => prize.Prize == reward).Hint;

    void Borrow()
    {
        var found = ManagersInventorySaveLoader.LoadRecords(PrefKeys.ManagersSave).Select(manager => manager.ID).ToHashSet();
        foreach (var face in Avatars.All.Where(face => face.Manager is { } manager && found.Contains(manager.ID)))
            Faces.Add(face.Id);
    }
}
