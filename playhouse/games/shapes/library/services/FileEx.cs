namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public static class FileEx
{
    public static Stream? OpenRead(string path) => null;

    public static Stream? OpenWrite(string path) => null;

    public static bool Copy(string source, string target) => false;
}
