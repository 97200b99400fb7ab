namespace Playhouse.Shell;

/// <summary>The files of one book on this device, whether they are there or not.</summary>
/// <param name="Folder">Holds the book, ready to be read.</param>
internal sealed record BookFiles(string Folder)
{
    public string Archive => Folder + ".zip";

    /// <summary>Takes the book as it is unpacked.</summary>
    public string Unpacked => Folder + "-tmp";

    /// <summary>The book before, on its way out.</summary>
    private string Old => Folder + "-old";

    /// <summary>
    /// Clears away, on a worker, what downloads have left. A book that is whole stays readable. False when the disk refuses.
    /// </summary>
    /// <param name="keepsArchive">What has come of it can be gone on with.</param>
    public bool CleanUp(bool keepsArchive)
    {
        try
        {
            var (folder, archive) = (Path.GetDirectoryName(Archive)!, Path.GetFileName(Archive));
            Directory.CreateDirectory(folder);
            foreach (var piece in Directory.GetFiles(folder, $"{archive}{ArchiveTransfer.PieceEnding}*"))
                File.Delete(piece);
            if (!keepsArchive)
                File.Delete(Archive);
            DeleteFolder(Unpacked);
            DeleteFolder(Old);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"What is left beside {Folder} can't be deleted: {error.Message}");
            return false;
        }
    }

    /// <summary>The unpacked book takes the place of the one before. When it can't, that one stays.</summary>
    public bool Replace()
    {
        if (!Move(Folder, Old))
            return false;
        if (!Move(Unpacked, Folder))
        {
            Move(Old, Folder);
            return false;
        }
        SafeFile.InBackground(() => CleanUp(keepsArchive: false)).Forget();
        return true;
    }

    /// <summary>The book is gone at once. Its many files follow, before a next download begins.</summary>
    public void Delete()
    {
        Move(Folder, Old);
        SafeFile.InBackground(() => CleanUp(keepsArchive: false)).Forget();
    }

    /// <summary>True when there is nothing to move, too.</summary>
    private static bool Move(string folder, string target)
    {
        try
        {
            if (!Directory.Exists(folder))
                return true;
            // A crash may have left it.
            DeleteFolder(target);
            FileRetry.Run(() => Directory.Move(folder, target));
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{folder} can't be moved: {error.Message}");
            return false;
        }
    }

    private static void DeleteFolder(string folder)
    {
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
    }
}
