/*
 * Walks the file page by page and joins the pieces that each one lists into packets. All of it
 * happens in the constructor, so a damaged file throws there. A packet within one page stays a
 * slice of the file; one that crosses pages gathers in a buffer until its last piece comes.
 */
namespace Stage;

/// <summary>The packets of an Ogg file with a single stream. They refer to the file's own bytes where they can.</summary>
internal sealed class OggFile
{
    private readonly List<ReadOnlyMemory<byte>> _packets = [];

    public OggFile(ReadOnlyMemory<byte> file)
    {
        var pending = new MemoryStream();
        var unfinished = false;
        uint stream = 0, number = 0;

        for (var at = 0; at < file.Length; number++)
        {
            var page = OggPage.Read(file.Span[at..]);
            if (number == 0)
                stream = page.Stream;
            if (page.Stream != stream || page.Number != number || page.GoesOnWithPacket != unfinished)
                throw new InvalidDataException($"page {number} does not follow the one before it");

            var start = at + page.BodyStart;
            var size = 0;
            foreach (var piece in page.Pieces)
            {
                size += piece;
                // Pieces of 255, 255 and 10 make a packet of 520 bytes; one of exactly 255 needs a
                // piece of 0 behind it.
                unfinished = piece == 255;
                if (unfinished)
                    continue;
                _packets.Add(Finish(pending, file.Slice(start, size)));
                start += size;
                size = 0;
            }
            pending.Write(file.Span.Slice(start, size));
            if (page.Samples >= 0)
                Samples = page.Samples;
            at += page.Length;
        }
        if (unfinished)
            throw new InvalidDataException("the last packet is cut off");
    }

    public IReadOnlyList<ReadOnlyMemory<byte>> Packets => _packets;

    /// <summary>The stream's whole length in samples, as its last page states it.</summary>
    public long Samples { get; }

    private static ReadOnlyMemory<byte> Finish(MemoryStream pending, ReadOnlyMemory<byte> end)
    {
        if (pending.Length == 0)
            return end;
        pending.Write(end.Span);
        // A copy, so that emptying the buffer for the next packet leaves this one as it is.
        var packet = pending.ToArray();
        pending.SetLength(0);
        return packet;
    }
}
