namespace LiveOps.Tests;

public class FilterTests
{
    const FilterType Level = FilterType.GameLevel;

    public static readonly TheoryData<string, IFilter, object?, bool> Matches = new()
    {
        { "greater", Int(FilterCondition.Greater, 3), 4, true },
        { "greater, equal", Int(FilterCondition.Greater, 3), 3, false },
        { "less or equal", Int(FilterCondition.LessOrEqual, 3), 3, true },
        { "in range, both ends", new IntFilter { Type = Level, Condition = FilterCondition.InRange, Range = new(1, 2) }, 2, true },
        { "in list", Int(FilterCondition.InList, 0, 3, 4), 4, true },
        { "not in list", Int(FilterCondition.NotInList, 0, 3, 4), 4, false },
        { "no value fails a negative condition", Int(FilterCondition.NotEqual, 3), null, false },
        { "some value above", Int(FilterCondition.Greater, 3), new[] { 1, 5 }, true },
        { "no value equal", Int(FilterCondition.NotEqual, 3), new[] { 1, 3 }, false },
        { "no values, negative", Int(FilterCondition.NotInList, 0), Array.Empty<int>(), true },
        { "no values, positive", Int(FilterCondition.InList, 0), Array.Empty<int>(), false },
        { "a set of values", Int(FilterCondition.Equal, 3), new HashSet<int> { 3 }, true },
        { "prices nearly equal", new FloatFilter { Type = Level, Condition = FilterCondition.Equal, Value = 10 }, 10.00005f, true },
        { "prices not equal", new FloatFilter { Type = Level, Condition = FilterCondition.Equal, Value = 10 }, 10.0001f, false },
        { "nearly is not more", new FloatFilter { Type = Level, Condition = FilterCondition.Greater, Value = 10 }, 10.00005f, false },
        { "a range is exact", new FloatFilter { Type = Level, Condition = FilterCondition.InRange, Range = new(1, 2) }, 2.00001f, false },
        { "large versions", new ULongFilter { Type = Level, Condition = FilterCondition.Greater, Value = 1 }, 1UL << 63, true },
        { "text of any case", new StringFilter { Type = Level, Condition = FilterCondition.InList, List = ["de", "FR"] }, "fr", true },
    };

    [Theory]
    [MemberData(nameof(Matches))]
    public void Conditions_compare_the_values_of_the_player(string what, IFilter filter, object? value, bool isMatch) =>
        Assert.True(filter.IsMatch(new Values { [Level] = value }) == isMatch, what);

    public static readonly TheoryData<string, IFilter, object, string> Faults = new()
    {
        { "no condition", Int(FilterCondition.None, 3), 3, "IntFilter: Not supported filter condition: None" },
        { "no condition, many values", Int(FilterCondition.None, 3), new[] { 3 }, "IntFilter: Not supported filter condition: None" },
        { "an empty list", Int(FilterCondition.InList, 0), 3, "IntFilter: List is empty for condition type: InList" },
        { "texts have no order", new StringFilter { Type = Level, Condition = FilterCondition.Greater }, "b", "StringFilter: Not supported" },
        { "a range without ends", new IntFilter { Type = Level, Condition = FilterCondition.InRange }, 3, "IntFilter: Not supported" },
        {
            "two places, one negative", Station([Int(FilterCondition.Equal, 3), Int(FilterCondition.NotInList, 0, 5)]),
            new[] { new CombinedHash<int>("e1", 3, 5) }, "NotInList is not supported here"
        },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public void A_faulty_rule_names_itself(string what, IFilter filter, object value, string message)
    {
        var error = Assert.Throws<ArgumentException>(() => filter.IsMatch(new Values { [Level] = value }));
        Assert.True(error.Message.Contains(message), $"{what}: {error.Message}");
    }

    public static readonly TheoryData<string, IFilter, object, bool> Combined = new()
    {
        { "any key fits", StationThreeOrFour(), Keys(("e2", [3, 7]), ("e1", [4, 5])), true },
        { "level too low", StationThreeOrFour(), Keys(("e1", [3, 4])), false },
        { "too few places", Station([Int(FilterCondition.Equal, 3), Int(FilterCondition.Equal, 3)]), Keys(("e1", [3])), false },
        { "every key must differ", Station([Int(FilterCondition.NotEqual, 3)]), Keys(("e1", [4]), ("e1", [3])), false },
        { "a second event fails it", Station([Int(FilterCondition.NotEqual, 3)]), Keys(("e1", [4]), ("e2", [4])), false },
        { "one key", Station([Int(FilterCondition.Equal, 3)]), new CombinedHash<int>("e1", 3), true },
        { "a trigger never filled", Station([Int(FilterCondition.Equal, 0)]), default(CombinedHash<int>), false },
    };

    [Theory]
    [MemberData(nameof(Combined))]
    public void Combined_values_are_compared_place_by_place(string what, IFilter filter, object value, bool isMatch) =>
        Assert.True(filter.IsMatch(new Values { [Level] = value }) == isMatch, what);

    [Fact]
    public void A_rule_can_be_for_those_who_have_not_bought_something_in_an_event_yet()
    {
        var untouched = new CombinedHashFilter<StringHashFilter, int>
        {
            Type = FilterType.EventOfferPurchased, StringHash = new() { Condition = FilterCondition.Equal, Value = 1 }, Values = [new() { Condition = FilterCondition.NotEqual, Value = 2 }],
        };
        Assert.True(untouched.IsMatch(new Values { [FilterType.EventOfferPurchased] = Array.Empty<CombinedHash<int>>() }));
        Assert.Empty(RuleCheck.FindFaults(Event(new FilterGroup { StringCombinedHash = [untouched] }), null));
    }

    [Fact]
    public void One_group_is_enough_and_all_its_filters_are_needed()
    {
        var fits = new FilterGroup { Integer = [Int(FilterCondition.Equal, 1)], String = [Experiment("a#1")] };
        var fails = new FilterGroup { Integer = [Int(FilterCondition.Equal, 2)], String = [Experiment("a#1")] };
        var faulty = new FilterGroup { Integer = [Int(FilterCondition.None, 0)] };
        var player = new Values { [Level] = 1, [FilterType.JoinedExperiment] = new[] { "a#1" } };

        Assert.True(Event(fails, fits, faulty).IsMatch(player));
        Assert.False(Event(fails).IsMatch(player));
        Assert.True(Event(fails).IsMatch(player, FilterType.JoinedExperiment));
        Assert.True(Event(new FilterGroup()).IsMatch(new Values()));
        Assert.Throws<ArgumentException>(() => Event(faulty, fits).IsMatch(player));
        Assert.Contains("'event'", Assert.Throws<InvalidOperationException>(() => Event().IsMatch(player)).Message);
    }

    [Fact]
    public void Every_filter_type_is_described()
    {
        var types = Enum.GetValues<FilterType>().Where(type => type != FilterType.None).ToList();
        Assert.Equal(125, types.Count);
        foreach (var type in types)
        {
            var row = FilterDescriptor.Get(type)!;
            Assert.Equal($"{type}".StartsWith("Trigger"), row.Trigger != TriggerType.None);
            Assert.Equal($"{row.Class}".StartsWith("Combined"), row.Combined is { Count: > 0 });
            foreach (var place in row.Combined ?? [])
                Assert.Equal($"{row.Class}", $"Combined{FilterDescriptor.Get(place.Type)!.Class}");
        }
        Assert.True(FilterDescriptor.Get(FilterType.ActivitySegment)!.IsExact);
        Assert.False(FilterDescriptor.Get(FilterType.MonthSpendSegment)!.IsExact);
        Assert.False(FilterDescriptor.Get(FilterType.TriggerSessionStarted)!.IsExact);
    }

    static CombinedHashFilter<IntFilter, int> StationThreeOrFour() =>
        Station([Int(FilterCondition.InList, 0, 3, 4), Int(FilterCondition.GreaterOrEqual, 5)]);

    static IntFilter Int(FilterCondition condition, int value, params int[] list) =>
        new() { Type = Level, Condition = condition, Value = value, List = list };

    static StringFilter Experiment(string value) =>
        new() { Type = FilterType.JoinedExperiment, Condition = FilterCondition.Equal, Value = value };

    static CombinedHashFilter<IntFilter, int> Station(IReadOnlyList<IntFilter> values) => new()
    {
        Type = Level,
        StringHash = new() { Condition = FilterCondition.Equal, Value = "e1".GetDeterministicHashCode() },
        Values = values,
    };

    static CombinedHash<int>[] Keys(params (string Event, int[] Values)[] keys) =>
        [.. keys.Select(key => new CombinedHash<int>(key.Event, key.Values))];

    static EventSettings Event(params FilterGroup[] groups) => new() { Id = "event", OrFilters = groups };

    sealed class Values : Dictionary<FilterType, object?>, IUserValueProvider
    {
        public object? Find(FilterType type) => this.GetValueOrDefault(type);
    }
}
