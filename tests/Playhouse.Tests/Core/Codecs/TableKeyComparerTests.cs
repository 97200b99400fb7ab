namespace Playhouse.Tests.Core;

public sealed class TableKeyComparerTests
{
    /// <summary>A table of 40,000 keys has as many.</summary>
    private const int Places = 43627;

    [Theory]
    [InlineData("int")]
    [InlineData("uint")]
    [InlineData("long")]
    [InlineData("ulong")]
    [InlineData("float")]
    [InlineData("double")]
    [InlineData("date")]
    [InlineData("color")]
    [InlineData("vector")]
    [InlineData("vector of no numbers")]
    public void Nobody_can_choose_keys_that_all_meet_in_one_place_of_a_table(string kind)
    {
        var places = Enumerable.Range(1, 1000).Select(n => (uint)TableKeyComparer.Instance.GetHashCode(Colliding(kind, n)) % Places);
        Assert.InRange(places.Distinct().Count(), 900, 1000);
    }

    [Fact]
    public void Keys_that_are_equal_with_other_bits_are_one_key()
    {
        var otherNaN = BitConverter.Int64BitsToDouble(0x7FF8_0000_0000_0001);
        var table = new Table { [0.0] = 1, [0f] = 2, [double.NaN] = 3, [new Vector2(0, 1)] = 4 };
        Assert.Equal([1, 2, 3, 4], new[] { table[-0.0], table[-0f], table[otherNaN], table[new Vector2(-0f, 1)] });
    }

    private static object Colliding(string kind, int n)
    {
        var (multiple, twoHalves) = (n * Places, (long)n << 32 | (uint)n);
        return kind switch
        {
            "int" => multiple,
            "uint" => (uint)multiple,
            "long" => twoHalves,
            "ulong" => (ulong)twoHalves,
            "float" => BitConverter.Int32BitsToSingle(multiple),
            "double" => BitConverter.Int64BitsToDouble(twoHalves),
            "date" => new DateTime(twoHalves),
            "color" => new Color32((byte)(multiple >> 24), (byte)(multiple >> 16), (byte)(multiple >> 8), (byte)multiple),
            "vector" => CancellingPair(n),
            _ => new Vector2(float.NaN, 0),
        };
    }

    /// <summary>Whatever the seed of <see cref="HashCode"/> is, the second number takes back what the first did to it.</summary>
    private static Vector2 CancellingPair(int n)
    {
        const uint InverseOfItsThirdPrime = 0xA89ED915;
        const uint ItsFourthPrime = 0x27D4EB2F;
        return new Vector2(
            BitConverter.UInt32BitsToSingle(((uint)n << 15) * InverseOfItsThirdPrime),
            BitConverter.UInt32BitsToSingle((uint)-n * ItsFourthPrime * InverseOfItsThirdPrime));
    }
}
