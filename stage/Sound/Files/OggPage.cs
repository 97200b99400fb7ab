using System.Buffers.Binary;

namespace Stage;

/// <summary>One page of an Ogg file, checked against its checksum.</summary>
internal readonly ref struct OggPage
{
    private const int HeaderSize = 27;

    private readonly ReadOnlySpan<byte> _bytes;

    private OggPage(ReadOnlySpan<byte> bytes, int length)
    {
        _bytes = bytes;
        Length = length;
    }

    public int Length { get; }
    public bool GoesOnWithPacket => (_bytes[5] & 1) != 0;

    /// <summary>The stream's length in samples up to the last packet that ends here; -1 when none does.</summary>
    public long Samples => BinaryPrimitives.ReadInt64LittleEndian(_bytes[6..]);

    public uint Stream => BinaryPrimitives.ReadUInt32LittleEndian(_bytes[14..]);
    public uint Number => BinaryPrimitives.ReadUInt32LittleEndian(_bytes[18..]);

    /// <summary>Sizes of the pieces that packets are cut into; a piece below 255 bytes ends its packet.</summary>
    public ReadOnlySpan<byte> Pieces => _bytes.Slice(HeaderSize, _bytes[26]);

    public int BodyStart => HeaderSize + _bytes[26];

    /// <summary>Reads the page that these bytes begin with.</summary>
    public static OggPage Read(ReadOnlySpan<byte> bytes)
    {
        if (bytes.Length < HeaderSize || !bytes.StartsWith("OggS\0"u8))
            throw new InvalidDataException("no Ogg page where one should begin");

        var length = HeaderSize + bytes[26];
        if (length <= bytes.Length)
            foreach (var piece in bytes[HeaderSize..length])
                length += piece;
        if (length > bytes.Length)
            throw new InvalidDataException("the last page is cut off");

        var sum = OggChecksum.Add(0, bytes[..22]);
        sum = OggChecksum.Add(sum, [0, 0, 0, 0]);
        sum = OggChecksum.Add(sum, bytes[26..length]);
        if (sum != BinaryPrimitives.ReadUInt32LittleEndian(bytes[22..]))
            throw new InvalidDataException("a page has a wrong checksum");
        return new OggPage(bytes, length);
    }
}
