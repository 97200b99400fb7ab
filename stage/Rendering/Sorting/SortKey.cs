namespace Stage;

/// <summary>Sorting layer, order, queue, depth and place in the tree, packed so that two comparisons decide.</summary>
/// <param name="Item">Whose key it is; equal keys don't happen, as places in the tree differ.</param>
internal readonly record struct SortKey(ulong High, ulong Low, int Item) : IComparable<SortKey>
{
    public static SortKey Of(int layer, int order, int queue, float depth, int treeIndex, int item)
    {
        // Adding 0 makes -0 and 0 the same depth. The bits of floats sort like integers once negative ones are turned round.
        var bits = BitConverter.SingleToInt32Bits(depth + 0f);
        var nearness = ~(uint)(bits ^ (bits >> 31 | int.MinValue));
        return new SortKey(
            (ulong)(ushort)(layer ^ short.MinValue) << 48 | (ulong)(uint)(order ^ int.MinValue) << 16 | (ushort)queue,
            (ulong)nearness << 32 | (uint)treeIndex,
            item);
    }

    public bool ComesBefore(in SortKey other) => High != other.High ? High < other.High : Low < other.Low;

    public int CompareTo(SortKey other) => High != other.High ? High.CompareTo(other.High) : Low.CompareTo(other.Low);
}
