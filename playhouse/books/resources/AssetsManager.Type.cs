namespace Playhouse.Books;

public sealed partial class AssetsManager
{
    public enum Type
    {
        Unknown,
        Binary,
        Image,

        /// <summary>WebP.</summary>
        ExternalImage,

        /// <summary>Opus.</summary>
        ExternalAudio,

        Audio,

        /// <summary>A zip archive with more files of the book.</summary>
        Bundle,

        LZFCompressedData,
    }
}
