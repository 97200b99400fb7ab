namespace Packer;

/// <summary>Sounds are packed as they are, but a damaged one would only be missed when a child should hear it.</summary>
internal static class SoundFile
{
    public static byte[] Read(string file)
    {
        var bytes = File.ReadAllBytes(file);
        try
        {
            if (new OggFile(bytes).Packets is [var head, _, _, ..] && head.Span.StartsWith("OpusHead"u8))
            {
                Decode(new OpusFile(bytes));
                return bytes;
            }
        }
        catch (Exception e)
        {
            // The decoder has many ways to stumble over a damaged packet.
            throw new PackError(PackError.Unreadable, file, $"The sound is damaged: {e.Message}");
        }
        throw new PackError(PackError.Unreadable, file, "This is no Opus sound");
    }

    private static void Decode(OpusFile file)
    {
        var reader = new OpusReader(file);
        var samples = new float[OpusFile.LongestPacket * file.Channels];
        while (reader.Position < file.Frames)
            if (reader.Read(samples) == 0)
                throw new InvalidDataException("it ends too early");
    }
}
