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
                return bytes;
        }
        catch (InvalidDataException e)
        {
            throw new PackError(PackError.Unreadable, file, $"The sound is damaged: {e.Message}");
        }
        throw new PackError(PackError.Unreadable, file, "This is no Opus sound");
    }
}
