using System.Buffers.Binary;
using System.IO.Compression;

namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Which area each pixel of a page belongs to, rows from the lower left. There are no gaps: areas meet in the middle under the lines,
/// so no light is left along them.
/// </summary>
internal sealed class PageAreas
{
    private const int LargestSide = 4096;
    private const int HeadLength = 4;

    private readonly byte[] _map;

    /// <param name="map">For each pixel the number of its area, from 0 on.</param>
    public PageAreas(int width, int height, byte[] map)
    {
        Width = width;
        Height = height;
        _map = map;
    }

    public int Width { get; }
    public int Height { get; }

    public byte this[int x, int y] => _map[y * Width + x];

    public ReadOnlySpan<byte> Row(int y) => _map.AsSpan(y * Width, Width);

    /// <summary>Whether the whole page is one area.</summary>
    public bool IsBlank => !_map.AsSpan().ContainsAnyExcept(_map[0]);

    /// <summary>Writes 255 for each pixel of an area, and 0 for all others.</summary>
    public void Mark(byte area, Span<byte> marks)
    {
        for (var i = 0; i < _map.Length; i++)
            marks[i] = _map[i] == area ? byte.MaxValue : byte.MinValue;
    }

    /// <summary>Makes the areas of a blank sheet, which is one area.</summary>
    public static PageAreas Blank(int width, int height) => new(width, height, new byte[width * height]);

    /// <summary>Reads what <see cref="Pack"/> has made.</summary>
    /// <exception cref="InvalidDataException">It is damaged.</exception>
    public static PageAreas Read(ReadOnlySpan<byte> packed)
    {
        try
        {
            var width = BinaryPrimitives.ReadUInt16LittleEndian(packed);
            var height = BinaryPrimitives.ReadUInt16LittleEndian(packed[2..]);
            if (width is 0 or > LargestSide || height is 0 or > LargestSide)
                throw new InvalidDataException($"A page of {width} x {height} pixels");

            var map = new byte[width * height];
            using var unzip = new ZLibStream(new MemoryStream(packed[HeadLength..].ToArray()), CompressionMode.Decompress);
            unzip.ReadExactly(map);
            // Its checksum is looked at only where it ends.
            return unzip.ReadByte() < 0 ? new PageAreas(width, height, map)
                : throw new InvalidDataException("More pixels than the page has");
        }
        catch (Exception error) when (error is InvalidDataException or EndOfStreamException or ArgumentOutOfRangeException)
        {
            throw new InvalidDataException($"The areas of a page are damaged: {error.Message}", error);
        }
    }

    /// <summary>Makes the file that lies in the pack.</summary>
    public byte[] Pack()
    {
        var packed = new MemoryStream();
        using (var writer = new BinaryWriter(packed, System.Text.Encoding.UTF8, leaveOpen: true))
        {
            writer.Write((ushort)Width);
            writer.Write((ushort)Height);
        }
        using (var zip = new ZLibStream(packed, CompressionLevel.SmallestSize, leaveOpen: true))
            zip.Write(_map);
        return packed.ToArray();
    }
}
