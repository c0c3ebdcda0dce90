using System.Collections;
using static LiveOps.Tests.Session;

namespace LiveOps.Tests;

/// <summary>A player on Tuesday, 1 January 2030 at noon, who came eleven and a half days ago and has just bought something in an event.</summary>
public sealed class ValueTests : IDisposable
{
    readonly Session _session = new();
    readonly UserValueProvider _values;

    public ValueTests()
    {
        var outside = new StringFilter { Type = FilterType.JoinedExperiment, Condition = FilterCondition.InList, List = ["paint#none", "price#none"] };
        _session.Player.RemoteValues = ["""{ "colour": { "default": 0, "rules": [{ "experiment": "paint", "variants": [1] }] } }"""];
        _session.Player.Playing.Add("race");
        _session.Backend.Installed = _session.Backend.Now.AddDays(-11.5);
        _session.List(Event("race"), -90, 30.5, isJoined: true);
        _session.Add(Event("other") with { OrFilters = [new() { String = [outside] }] });
        _session.Add(new Offer { Id = "pack", Bundles = [new() { Cost = new() { Items = [CostItem.ForProduct("pack", 2.99f)] } }] }, "race");
        _values = _session.Start().Values;
        _session.Trigger();
        _session.Client.Offer.HandleBought(_session.Client.Offer.GetActiveOffers()[0].BundleState, "t");
    }

    public void Dispose() => _session.Dispose();

    [Theory]
    [InlineData(FilterType.DateTime, "2630160")]
    [InlineData(FilterType.DayOfWeek, "2")]
    [InlineData(FilterType.InstallDays, "11")]
    [InlineData(FilterType.InstallDayOfWeek, "5")]
    [InlineData(FilterType.InstallDayRatio, "2; 3; 4; 6")]
    [InlineData(FilterType.JoinedExperiment, "paint#0; price#none")]
    [InlineData(FilterType.TimeFromEventJoin, "'race', 90")]
    [InlineData(FilterType.TimeToEventEnd, "'race', 30")]
    [InlineData(FilterType.EventBaseCostPurchased, "'race', 2.99")]
    [InlineData(FilterType.LastPaymentDays, "0")]
    [InlineData(FilterType.WeekSpendSegment, "10")]
    [InlineData(FilterType.TriggerWeekSpendSegmentUp, "10")]
    [InlineData(FilterType.TriggerWeekSpendSegmentDown, "")]
    [InlineData(FilterType.IsNewbieEventsActive, "0")]
    [InlineData(FilterType.CurrencyBalance, "'Core', 10, 100; 'Core', 21, 0; 'race', 10, 100; 'race', 21, 0")]
    [InlineData(FilterType.TriggerCurrencyDeficit, "'Core', 20, 5, 0, 9; 'race', 20, 5, 0, 9")]
    public void A_rule_hears(FilterType type, string value)
    {
        using (_values.BeginPass(FilterDescriptor.Get(type)!.Trigger))
            Assert.Equal(value, string.Join("; ", Each(_values.Find(type))));
    }

    /// <summary>A value of another kind or length than the catalogue names would fit no rule, and nobody would be told.</summary>
    [Fact]
    public void Every_value_has_the_form_of_its_filter_and_that_of_a_trigger_lasts_only_as_long()
    {
        var silent = new List<FilterType>();
        foreach (var row in FilterDescriptor.Descriptors.Values.Where(row => !$"{row.Type}".StartsWith("Internal")))
        {
            using (_values.BeginPass(TriggerType.Timer))
                Assert.True(_values.Find(row.Type) is null == (row.Trigger != TriggerType.None), $"{row.Type}");
            using var pass = _values.BeginPass(row.Trigger);
            if (_values.Find(row.Type) is null)
                silent.Add(row.Type);
            foreach (var value in Each(_values.Find(row.Type)))
                Assert.True(
                    row.Class switch
                    {
                        FilterClass.Int or FilterClass.StringHash => value is int,
                        FilterClass.ULong => value is ulong,
                        FilterClass.Float => value is float,
                        FilterClass.Text => value is string,
                        FilterClass.CombinedFloat => value is CombinedHash<float> key && key.Values.Count == row.Combined!.Count,
                        _ => value is CombinedHash<int> key && key.Values.Count == row.Combined!.Count,
                    },
                    $"{row.Type}: {value}");
        }
        Assert.All(silent, type => Assert.Matches("SegmentDown$|^TriggerActivitySegmentUp$", $"{type}"));
    }

    [Theory]
    [InlineData("US", .002, AdSegmentType.High, "rich")]
    [InlineData("US", .0019, AdSegmentType.Low, "rich")]
    [InlineData("us", .0019, AdSegmentType.High, "others")]
    [InlineData("AQ", 1, AdSegmentType.None, null)]
    [InlineData("", 1, AdSegmentType.None, null)]
    public void An_ad_pays_more_or_less_than_usual_in_the_tier_of_the_country(string country, double revenue, AdSegmentType type, string? tier)
    {
        var segments = _session.Client.Segmentation;
        segments.Update(new() { AdSegmentContainer = new() { Segments = [new() { Tier = "rich", EcpmMedian = 2 }, new() { Tier = "others", EcpmMedian = 1 }] } });
        var settings = new AdSegmentationSettingsRepository
        {
            Data = new() { Common = new() { IsEnabled = true, DefaultTier = "others" }, Tiers = new Dictionary<string, string> { ["US"] = "rich", ["AQ"] = "unheard of" } },
        };
        var result = new AdSegmentationService(segments, settings, new() { BuildVersion = new(1, 2, 3), CountryCode = country }).GetSegment(revenue)!;
        Assert.Equal((type, tier), (result.Type, result.Tier));
    }

    [Fact]
    public void A_value_stands_still_within_a_pass()
    {
        using (_values.BeginPass(TriggerType.Timer))
        {
            Assert.Equal(3, _values.Find(FilterType.GameLevel));
            _session.Player.Level = 4;
            Assert.Equal(3, _values.Find(FilterType.GameLevel));
        }
        Assert.Equal(4, _values.Find(FilterType.GameLevel));
    }

    static IEnumerable<object> Each(object? value) => value switch
    {
        null => [],
        IEnumerable values and not string => values.Cast<object>(),
        _ => [value],
    };
}
