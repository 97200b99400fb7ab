namespace Playhouse.Games.Shapes;

/// <summary>Seam. The levels of one game.</summary>
public sealed class Levels
{
    public int Count => 0;
    public Level? this[int levelId] => null;
    public bool ContainsKey(int levelId) => this[levelId] != null;

    public void Expose() { }

    public void Dispose() { }

    /// <param name="path">Looked for in the data folder, then among what comes with the game.</param>
    public bool Load(string path) => false;

    public bool Save(string path) => false;
}
