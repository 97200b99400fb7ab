namespace Stage;

/// <summary>The checksum of Ogg pages: CRC-32 with polynomial 0x04C11DB7, highest bit first, starting at 0.</summary>
internal static class OggChecksum
{
    private static readonly uint[] _table = MakeTable();

    public static uint Add(uint sum, ReadOnlySpan<byte> bytes)
    {
        foreach (var b in bytes)
            sum = (sum << 8) ^ _table[(sum >> 24) ^ b];
        return sum;
    }

    private static uint[] MakeTable()
    {
        var table = new uint[256];
        for (var i = 0u; i < 256; i++)
        {
            var sum = i << 24;
            for (var bit = 0; bit < 8; bit++)
                sum = (sum << 1) ^ ((sum >> 31) * 0x04C11DB7);
            table[i] = sum;
        }
        return table;
    }
}
