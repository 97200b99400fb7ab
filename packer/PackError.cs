namespace Packer;

/// <summary>A fault in a source file, told so that the build shows it with the file's name.</summary>
internal sealed class PackError(string code, string file, string message, int line = 0, int column = 0) : Exception(message)
{
    public const string Unreadable = "PACK001";
    public const string BadName = "PACK002";
    public const string TooLarge = "PACK003";
    public const string BadSetting = "PACK004";
    public const string BadColoring = "PACK005";
    public const string Failed = "PACK099";

    public override string ToString() =>
        line > 0 ? $"{file}({line},{column}): error {code}: {Message}" : $"{file}: error {code}: {Message}";
}
