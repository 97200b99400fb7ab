namespace Playhouse.Games.Shapes;

/// <summary>The levels of one game, from 1 on.</summary>
public sealed class Levels() : EntityDictionary<int, Level>("Levels")
{
    private bool HasBeginning => this[1]?[1] is { Count: > 0 };

    /// <summary>
    /// Whether a stream holds a sound level file, with a first step to play. What a server sends may be anything: a login page, or half
    /// a file.
    /// </summary>
    public static bool IsPlayable(Stream? stream)
    {
        var levels = new Levels();
        return XmlSerializer.Deserialize(stream, levels) && levels.HasBeginning;
    }

    public override IEntity? Allocate(string typeName) =>
        typeName.Equals(Level.TypeName, StringComparison.OrdinalIgnoreCase) ? new Level() : null;

    /// <summary>A file with an error gives the levels before it. If none can be played, those that come with the game step in.</summary>
    /// <param name="path">Looked for in the data folder, then among what comes with the game.</param>
    /// <returns>Whether there is a file.</returns>
    public bool Load(string path)
    {
        var isThere = Read(path);
        // The data folder may be read-only, with a damaged file in it.
        return (isThere && HasBeginning) || Read(LevelFiles.ReserveOf(path)) || isThere;
    }

    private bool Read(string path)
    {
        using var stream = FileEx.OpenRead(path);
        if (stream == null)
        {
            Log.Warn($"Can't open file '{path}'");
            return false;
        }
        Clear();
        XmlSerializer.Deserialize(stream, this);
        return true;
    }

    public bool Save(string path)
    {
        using var stream = FileEx.OpenWrite(path);
        if (XmlSerializer.Serialize(stream, this))
            return stream!.Replace();
        stream?.Abandon();
        return false;
    }
}
