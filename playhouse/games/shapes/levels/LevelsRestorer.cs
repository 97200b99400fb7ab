namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public static class LevelsRestorer
{
    public static void RestoreFiles() { }

    public static void TryRestoreFiles() { }
}
