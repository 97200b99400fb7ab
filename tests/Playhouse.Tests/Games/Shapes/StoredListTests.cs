/*
 * Checks lists of records that save themselves as text, keep their records sorted by id and own
 * what is put in them. The saved text begins with the number of records, and the tests write it,
 * read it back whole or damaged, and compare ids and values. The other tests follow ownership and
 * the ids that a list gives out. StatisticManager serves as the ready list with string ids, while
 * the nested Numbered and Record stand for lists with ids of a numeric type.
 */
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class StoredListTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Records_are_saved_line_by_line_or_on_one()
    {
        var list = new StoredList<StatisticItem>(flatFormat: false) { Item("b", 2), Item("a", 1) };
        using var line = new StringWriter { NewLine = "\n" };
        // The flag given here overrides the list's own format, which GetData goes by. In the flat
        // form a tab also stands where the other form breaks the line, so one line break is left,
        // at the end.
        list.Save(line, flatFormat: true);

        Assert.Equal("2\nb\t2\na\t1\n", list.GetData());
        Assert.Equal("2\tb\t2\ta\t1\n", $"{line}");
        var copy = new StoredList<StatisticItem>(flatFormat: true);
        copy.SetData($"{line}");
        Assert.Equal(list.Select(item => (item.Id, item.Value)), copy.Select(item => (item.Id, item.Value)));
    }

    /// <summary>
    /// The leading count is only an upper limit: 2000000000 yields the two records that are there,
    /// and 1 leaves the second unread. A value cut off at the end reads as 0, a repeated id is
    /// replaced by item00, and a count that is no number gives an empty list. Results come out in
    /// order of id, not of the file.
    /// </summary>
    [Theory]
    [InlineData("2000000000\nb\t2\na\t1\n", "a=1 b=2")]
    [InlineData("3\nb\t2\na", "a=0 b=2")]
    [InlineData("2\nb\t2\nb\t3\n", "b=2 item00=3")]
    [InlineData("1\nb\t2\na\t1\n", "b=2")]
    [InlineData("many\nb\t2\n", "")]
    [InlineData("", "")]
    public void Of_a_damaged_file_it_takes_what_can_be_read(string data, string expected)
    {
        var statistics = new StatisticManager();
        statistics.SetData(data);

        Assert.Equal(expected, string.Join(' ', statistics.Select(item => $"{item.Id}={item.Value}")));
    }

    [Fact]
    public void A_record_belongs_to_one_list()
    {
        var (one, other, item) = (new StatisticManager(), new StatisticManager(), Item("a", 1));

        Assert.Equal((true, false, false), (one.Add(item), one.Add(item), other.Add(item)));
        Assert.Equal((false, true), (other.Remove(item), one.Remove(item)));
        Assert.True(other.Add(item));
        // Clear has to release its records as Remove does, or they could not join another list.
        other.Clear();
        Assert.Null(item.Parent);
    }

    [Fact]
    public void An_item_without_an_id_or_with_one_that_is_taken_gets_a_new_one()
    {
        var statistics = new StatisticManager { Item("item05", 1), Item("item05", 2), Item(StatisticItem.InvalidId, 3) };

        Assert.Equal(["item05", "item06", "item07"], statistics.Select(item => item.Id));
        Assert.Equal((3, 1), (statistics["item07"]?.Value, statistics.FindId("item06")));
        Assert.True(statistics.RemoveId("item06"));
        // For a missing id the result is the complement of the place where it would go. With
        // item05 at 0 and item07 at 1, item06 belongs at 1, so ~1 comes back.
        Assert.Equal((false, ~1), (statistics.RemoveId("item06"), statistics.FindId("item06")));
    }

    [Fact]
    public void Numbers_for_ids_go_on_after_the_last_one()
    {
        var (wide, narrow) = (new Numbered<int>(-1), new Numbered<ushort>(ushort.MaxValue));

        Assert.Equal((0, 0), (wide.GetUniqueItemId(), narrow.GetUniqueItemId()));
        wide.Add(new() { Id = 5 });
        narrow.Add(new() { Id = ushort.MaxValue - 1 });
        // The next id is the last one plus one: 5 gives 6, and 65534 gives 65535, which for the
        // narrow list is also the invalid id.
        Assert.Equal((6, ushort.MaxValue), (wide.GetUniqueItemId(), narrow.GetUniqueItemId()));
    }

    private static StatisticItem Item(string id, int value) => new() { Id = id, Value = value };

    private sealed class Record<T> : DataBlock, Playhouse.Gameplay.IOwnerId<T>, IComparable<Record<T>> where T : IComparable<T>
    {
        public T Id { get; set; } = default!;

        public int CompareTo(Record<T>? other) => other == null ? 1 : Id.CompareTo(other.Id);
    }

    private sealed class Numbered<T>(T invalid) : StoredSortedList<T, Record<T>>(flatFormat: true) where T : IComparable<T>
    {
        public override T GetInvalidItemId() => invalid;

        /// <summary>
        /// Each arm is boxed as its own type before the cast to T. Unboxing demands exactly that
        /// type, so a ushort widened to int on the way would throw.
        /// </summary>
        public override T GetUniqueItemId() => (T)(object)(this switch
        {
            Numbered<int> wide => UniqueItemIds.GetUniqueItemId(wide),
            Numbered<ushort> narrow => UniqueItemIds.GetUniqueItemId(narrow),
            _ => invalid,
        });
    }
}
