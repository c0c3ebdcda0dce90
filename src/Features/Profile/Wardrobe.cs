namespace Features;

/// <summary>The faces and frames between which the player can choose. Each manager he finds lends him his face.</summary>
public sealed class Wardrobe
{
    readonly BalanceProvider _gems;

    public Wardrobe(GameStats stats, QuestEvents events, MAnalytics analytics)
    {
        _gems = stats.Get(RewardId.CurrencyGem);
        (Faces, Frames) = (new(ProfileKeys.AvatarData, "avatar", analytics), new(ProfileKeys.FrameData, "frame", analytics));
        Borrow();
        events.NewManagerSummoned += Borrow;
    }

    public Belongings Faces { get; }
    public Belongings Frames { get; }

    /// <summary>The player's own first. Those that no manager lends are a surprise.</summary>
    public IEnumerable<Avatar> ShownFaces => Avatars.All.Where(face => Has(face) || face.Manager is not null).OrderByDescending(Has);

    /// <summary>The player's own first, then those that are for sale. Those that can only be won are a surprise.</summary>
    public IEnumerable<ProfileFrame> ShownFrames => ProfileFrames.All.Where(frame => Has(frame) || frame.Price > 0).OrderByDescending(Has);

    public bool Has(Avatar face) => face == Avatars.Start || Faces.Has(face.Id);
    public bool Has(ProfileFrame frame) => frame.IsFree || Frames.Has(frame.Id);

    public bool CanBuy(ProfileFrame frame) => frame.Price > 0 && !Has(frame) && _gems.CurrentAmount >= frame.Price;

    public bool TryBuy(ProfileFrame frame)
    {
        if (!CanBuy(frame))
            return false;
        PrefsManager.Together(() =>
        {
            _gems.Spend(frame.Price, "frame_purchase", "frame", frame.Id);
            Frames.Add(frame.Id);
        });
        return true;
    }

    void Borrow()
    {
        var found = ManagersInventorySaveLoader.LoadRecords(PrefKeys.ManagersSave).Select(manager => manager.ID).ToHashSet();
        foreach (var face in Avatars.All.Where(face => face.Manager is { } manager && found.Contains(manager.ID)))
            Faces.Add(face.Id);
    }
}
