using Playhouse.Books;

namespace Playhouse.Tests.Books;

public sealed class SpatialAStarTests
{
    /// <summary>Digits are what a step there costs, "#" bars the way. The way leads from "a" to "b", each of which costs 1.</summary>
    [Theory]
    [InlineData("a11/111/11b", 5)]
    [InlineData("a#b/1#1/111", 7)]
    [InlineData("a9b/111", 5)]
    [InlineData("a2b/111", 3)]
    [InlineData("a#1/#11/11b", 0)]
    [InlineData("a1#/1#b", 0)]
    public void The_cheapest_way_goes_in_straight_steps(string map, int cells)
    {
        var rows = map.Split('/');
        var grid = new Cell[rows[0].Length, rows.Length];
        var (from, to) = (default(Cell)!, default(Cell)!);
        for (var y = 0; y < rows.Length; y++)
            for (var x = 0; x < rows[0].Length; x++)
            {
                var cell = grid[x, y] = new Cell(x, y, rows[y][x] switch { '#' => 0, 'a' or 'b' => 1, var digit => digit - '0' });
                (from, to) = rows[y][x] switch { 'a' => (cell, to), 'b' => (from, cell), _ => (from, to) };
            }
        var search = new SpatialAStar<Cell, object?>(grid);

        Assert.Equal([from], search.Search(from.X, from.Y, from.X, from.Y, null)!);
        var path = search.Search(from.X, from.Y, to.X, to.Y, null) ?? [];
        Assert.Equal(cells, path.Count);
        Assert.All(path.Zip(path.Skip(1)),
            step => Assert.Equal(1, Math.Abs(step.First.X - step.Second.X) + Math.Abs(step.First.Y - step.Second.Y)));
        Assert.All(path, cell => Assert.NotEqual(0, cell.Cost));
        if (cells > 0)
            Assert.Equal((from, to), (path[0], path[^1]));
    }

    [Fact]
    public void The_queue_keeps_its_order_while_items_change()
    {
        var random = new Random(1);
        var queue = new Playhouse.Books.PriorityQueue<Item>(Comparer<Item>.Create((a, b) => a.Key.CompareTo(b.Key)), capacity: 4);
        var items = Enumerable.Range(0, 2000).Select(_ => new Item { Key = random.Next(500) }).ToList();
        foreach (var item in items)
            queue.Push(item);
        while (items.Count > 0)
        {
            var changed = items[random.Next(items.Count)];
            changed.Key = random.Next(500);
            queue.Update(changed);
            Assert.Equal(items.Min(item => item.Key), queue.Peek()!.Key);
            var first = queue.Pop();
            Assert.Equal(-1, first.index);
            items.Remove(first);
        }
        Assert.Equal((0, null), (queue.Count, queue.Peek()));
    }

    private sealed record Cell(int X, int Y, int Cost) : IPathNode<object?>
    {
        public float IsWalkable(object? context) => Cost;

        public bool CanPassDiagonally(object? context) => false;
    }

    private sealed class Item : IndexedObject
    {
        public int Key { get; set; }
    }
}
