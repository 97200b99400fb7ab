namespace Stage;

/// <summary>What a pack file begins with. A pack of another version is refused, so raise it with every change of the layout.</summary>
internal static class PackFormat
{
    public const uint Magic = 0x4B415050;
    public const int Version = 5;
    public const string Extension = ".pack";

    /// <summary>The longest side of a page in pixels, which every graphics card takes.</summary>
    public const int LargestPage = 4096;
}
