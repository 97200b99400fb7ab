using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class RandomizerTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_unique_randomizer_never_repeats_itself_nor_leaves_its_range()
    {
        var unique = new UniqueValueRandomizer();
        unique.SetMax(4);
        var last = 0;
        for (var i = 0; i < 200; i++)
        {
            if (i == 100)
                unique.SetMax(2);
            var next = unique.GetIndex();
            Assert.NotEqual(last, next);
            Assert.InRange(next, 0, i < 100 ? 3 : 1);
            last = next;
        }
        unique.SetMax(1);
        Assert.Equal((0, 0), (unique.GetIndex(), unique.GetIndex()));
    }

    [Fact]
    public void A_shuffled_order_repeats_and_never_shrinks()
    {
        var shuffled = new SequencedValueWithShuffleRandomizer();
        Assert.Equal([0, 0], Take(shuffled, 2));
        shuffled.SetMax(6);
        var order = Take(shuffled, 6);
        Assert.Equal(Enumerable.Range(0, 6), order.Order());
        shuffled.SetMax(2);
        Assert.Equal(order, Take(shuffled, 6));
    }

    [Fact]
    public void A_sequence_ignores_an_empty_range()
    {
        var sequence = new SequencedValueRandomizer();
        sequence.SetMax(3);
        sequence.SetMax(0);
        Assert.Equal([0, 1, 2, 0], Take(sequence, 4));
    }

    [Fact]
    public void A_range_starts_at_its_lowest_index()
    {
        var range = new MinMaxValueRandomizer { _minValue = 2 };
        range.SetMax(5);
        Assert.Equal([2, 3, 4], Take(range, 100).Distinct().Order());
    }

    private static int[] Take(IRandomizer randomizer, int count) => [.. Enumerable.Range(0, count).Select(_ => randomizer.GetIndex())];
}
