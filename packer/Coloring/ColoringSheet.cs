namespace Packer;

/// <summary>What the pack holds of a source that is to be colored: drawings made from it, and a file that tells of its areas.</summary>
internal sealed record ColoringSheet(string Source, IReadOnlyList<Drawing> Drawings, string FileName, byte[] File)
{
    /// <summary>Each folder of this name holds pages to color freely.</summary>
    private const string Pages = "pages";

    /// <summary>Each folder of this name holds pictures to color by task.</summary>
    private const string Pictures = "pictures";

    public static bool IsSource(FileInfo file) =>
        file.Directory!.Name is Pages or Pictures && file.Extension.Equals(".svg", StringComparison.OrdinalIgnoreCase);

    /// <param name="folder">Where in the pack the source lies.</param>
    public static ColoringSheet Make(string name, string file, string folder) => new FileInfo(file).Directory!.Name == Pages
        ? ColoringPage.Make(name, file, folder).Pack(file)
        : PictureSheet.Make(name, file);
}
