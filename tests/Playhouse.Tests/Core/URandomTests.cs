/*
 * Tests that URandom draws its range, both ends included, in shuffled rounds without an immediate
 * repeat.
 */
namespace Playhouse.Tests.Core;

public sealed class URandomTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void All_numbers_come_before_one_repeats()
    {
        for (var run = 0; run < 50; run++)
        {
            var random = new URandom(3, 5);
            int[] drawn = [.. Enumerable.Range(0, 30).Select(_ => random.Next())];
            // Fifty runs make it unlikely that a first draw of the lower bound slips through.
            Assert.NotEqual(3, drawn[0]);
            // Each three draws hold 3, 4 and 5 once.
            Assert.All(drawn.Chunk(3), round => Assert.Equal([3, 4, 5], round.Order()));
            Assert.All(drawn.Zip(drawn.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
            // Here next is the number just drawn, and last the one before.
            Assert.Equal((drawn[^2], drawn[^1]), (random.last, random.next));
        }
    }

    [Fact]
    public void A_reversed_range_is_its_end_alone()
    {
        var random = new URandom(5, 2);
        Assert.Equal([2, 2, 2], [random.Next(), random.Next(), random.Next()]);
    }
}
