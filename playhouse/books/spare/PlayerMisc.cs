namespace Playhouse.Books;

/// <summary>Reads pictures of a book without opening it in the player.</summary>
public static class PlayerMisc
{
    /// <summary>How the names of sheets end.</summary>
    private const string Sheet = "-ar-paint.png";

    /// <summary>
    /// Saves the sheet on which children paint for an augmented book, in gray, to be printed. It reads the files at once, so the picture
    /// stands still meanwhile.
    /// </summary>
    /// <returns>False when the book has none that can be read, or it can't be saved.</returns>
    public static bool GetARColoringImage(string folder, string outputPath)
    {
        if (Read(folder, "out.datalzf", static file => BOR.Decode(Lzf.Decompress(file))) is not Table book)
            return false;
        foreach (var name in book.GetArray<string>("files") ?? [])
            if (name.EndsWith(Sheet, StringComparison.Ordinal) && Read(folder, name, static file => PictureFile.Read(file)) is { } sheet)
            {
                foreach (ref var pixel in sheet.Edit())
                    pixel.R = pixel.G = pixel.B;
                return SafeFile.Write(outputPath, PictureFile.ToPng(sheet));
            }
        return false;
    }

    /// <summary>Null for what is missing, damaged or outside of the folder.</summary>
    private static T? Read<T>(string folder, string name, Func<byte[], T?> decode) where T : class
    {
        if (Folders.Below(folder, name) is not { } path)
            return null;
        try
        {
            return decode(File.ReadAllBytes(path));
        }
        catch (Exception error)
        {
            Log.Warn($"{path} can't be read: {error.Message}");
            return null;
        }
    }
}
