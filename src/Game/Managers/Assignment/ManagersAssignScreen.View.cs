using System.Numerics;

namespace Game;

// The counter of the business with its windows, and the rack with everybody's time card.
partial class ManagersAssignScreen
{
    const float Column = 1320, FrontHeight = 900;

    readonly Kit _kit = new();
    StaffWindows _windows;
    CrewFact _profit, _auto;
    ManagerAssignFeedbackTooltip _feedback;
    Label _title;
    Image _rack, _seal, _trade;
    RowLayout _facts;
    ColumnLayout _more;
    ScrollView _list;

    protected override Node Build(Kit kit)
    {
        _windows = new(StationCrews.MostPlaces);
        _facts = kit.Row(30, _profit = kit.CrewFact(Icon.Profit, "Profit"), _auto = kit.CrewFact(Icon.Auto, "auto_collect")).Sized(1180, 130);
        _profit.With(_feedback = kit.ManagerAssignFeedbackTooltip());
        _more = kit.Empty(Icon.Chest, "no_available_managers", Letters.Pale);
        _list = kit.List(0, [.. _banners.Select(banner => banner.Build(kit)), _more]);
        _list.Node.Require<Mask>().Reach = default;
        _rack = kit.Surface(Surfaces.Rack()).With(_list.Fill());
        var close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        _title = kit.Text("", Letters.Title(112, 0));
        _seal = kit.Medallion(Tones.White, 124, _trade = kit.Icon(Icon.Crown, 90));
        var front = Node.Ui("front").With(_windows.View, _facts, _rack, _title, _seal, close);
        return kit.GameFrame("counter", close, front, Arrange, front).Node;
    }

    /// <summary>In a window that lies, the counter has the left of it, and the rack the right.</summary>
    void Arrange(PageShape shape)
    {
        var (rack, isNarrow) = (Lying.Words / Column, shape.Lies && !Lying.Folds);
        var width = shape.Size.X - (shape.Lies ? Lying.Words : 0);
        _windows.View.Sized(width, shape.Lies ? shape.Size.Y : FrontHeight).At(Corner.TopLeft);
        if (shape.Lies)
            _windows.Look(1.1f, Math.Max(7.1f, 7 * shape.Size.Y / width));
        else
            _windows.Look(1.36f, 4.58f);
        _title.Sized(Math.Min(width, 1320) - 340, 130).At(Corner.TopLeft, Corner.Top, width / 2, shape.Lies ? -49 : -24);
        _seal.At(Corner.TopLeft, shape.Lies ? 100 : 26, shape.Lies ? -48 : -22);
        _facts.At(Corner.TopLeft, Corner.Top, width / 2, shape.Lies ? -1180 : -742).Transform.LocalScale = new(shape.Lies ? Math.Min(1.28f, width / 1260) : 1);
        _rack.Sized(shape.Lies ? Column : shape.Size.X, shape.Lies ? shape.Size.Y / rack : shape.Size.Y - FrontHeight).At(Corner.BottomRight);
        _rack.Rect.LocalScale = new(isNarrow ? rack : 1);
        // In a narrow window that lies, the whole counter is smaller, with its sign.
        _title.Transform.LocalScale = _seal.Transform.LocalScale = new(isNarrow ? .75f : 1);
        if (isNarrow)
        {
            var left = -Lying.Words / 2;
            _title.On(_windows.View, StaffFront.Sign, left + 40);
            _seal.On(_windows.View, StaffFront.Sign, left - 390);
            _facts.On(_windows.View, StaffFront.Sign - Vector3.UnitY * 4.89f, left);
        }
        _list.Fill(new(0, shape.Lies ? 150 : 40, 0, 0));
    }

    void Dress(bool isRenovationNews)
    {
        var model = _current.Level.BuildingOf(Model).Business.Site.Model;
        var look = model.Header();
        _title.Text = $"{Model.Type}".Localized().InCapitals();
        _title.Style = Letters.Title(112, look.Dark);
        _trade.Sprite = ManagersVisualConfig.GetStationTypeSprite(ManagersConfig.GetCorrespondingType(Model.Type));
        _profit.Look = _auto.Look = look;
        _auto.Name.SetText(isRenovationNews ? "auto_renovated" : "auto_collect");
        _windows.Paint(model.Accent);
        _list.Position = new(0, 1);
        _feedback.Node.ActiveSelf = false;
    }

    /// <summary>Before the lesson on promotions, the faces aren't buttons.</summary>
    static bool ShowsCards => !ManagersActivator.AwaitsUpgradeLesson;

    void Add(ManagerCard card)
    {
        var row = _kit.ManagerSelectCard();
        _list.Content.With(row);
        row.Initialize(card);
        row.Face.Interactable = ShowsCards;
        row.Face.Clicked += () => _presenter.ShowCard(card);
        row.AssignButton.Clicked += () => Toggle(card);
        _cards.Add(row);
    }

    void ShowCrew(StationCrew crew, bool animate)
    {
        for (var place = 0; place < _windows.Notices.Count; place++)
        {
            var (notice, manager) = (_windows.Notices[place], crew.Managers.ElementAtOrDefault(place));
            _windows.Show(place, manager?.Config.Look, animate);
            notice.Interactable = manager is null || ShowsCards;
            if (manager is not null)
                notice.Clear();
            else if (place < _crews.Places)
                notice.Invite(canImprove: place == crew.Managers.Count && _crews.HasAvailableManagers(Model));
            else
                notice.Lock("place_opens_in".Localized($"state_{StationCrews.StateOf(place)}".Localized()));
        }
        _profit.Show(crew.Multiplier.Times(), CrewFact.Gold, animate);
        _auto.Show((crew.IsAutomated ? "auto_on" : "auto_off").Localized(), crew.IsAutomated ? CrewFact.Good : CrewFact.Bad, animate);
        var (asked, main) = (crew.Requirement, crew.Main);
        _auto.Explain(crew.IsAutomated ? "" : "auto_asks".Localized(
            CrewFact.Verdict($"{asked.Rarity}".Localized(), main?.CanAutomateByRarity(asked.Rarity) == true),
            CrewFact.Verdict($"{asked.Level + 1}", main?.CanAutomateByLevel(asked.Level) == true)));
        _more.Node.ActiveSelf = _cards.Count <= FewCards;
        _more.Node.All<Label>().Single().SetText(_cards.Count == 0 ? "no_available_managers" : "more_managers_in_chests");
        _more.Node.MoveToFront();
    }
}
