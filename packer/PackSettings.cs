using System.Globalization;

namespace Packer;

/// <summary>
/// What a folder states in its pack.txt, a setting a line: "scale 2" draws everything at twice the size, "scale 2 island hill"
/// only these drawings; "whole raccoon" packs a large drawing with parts as one picture too, "parts balloon" a small one never,
/// and "parts" none of them; "repeat waves" lets a picture scroll; "borrow farm/animals/hen" packs a drawing or sound of another folder.
/// </summary>
internal sealed class PackSettings
{
    public const string FileName = "pack.txt";

    public const string Borrow = "borrow";

    private const string Known =
        "\"scale 2\", \"scale 2 NAME...\", \"whole NAME...\", \"parts\", \"parts NAME...\", \"repeat NAME...\" " +
        "or \"borrow FOLDER/NAME...\"";

    private readonly Dictionary<string, float> _scales = [];
    private readonly Dictionary<string, bool> _whole = [];
    private readonly HashSet<string> _repeating = [];
    private float _scale = 1;
    private bool? _isWhole;

    public float ScaleOf(string drawing) => _scales.GetValueOrDefault(drawing, _scale);

    /// <summary>Whether a drawing with parts is packed as one picture too; null leaves it to its size.</summary>
    public bool? IsWhole(string drawing) => Repeats(drawing) ? true : _whole.TryGetValue(drawing, out var isWhole) ? isWhole : _isWhole;

    public bool Repeats(string drawing) => _repeating.Contains(drawing);

    public static PackSettings Load(SourceFolder folder)
    {
        var settings = new PackSettings();
        var file = Path.Combine(folder.Path, FileName);
        foreach (var (number, words) in Lines(folder.Path).Where(line => line.Words is not [Borrow, _, ..]))
        {
            if (!settings.TrySet(words))
                throw new PackError(PackError.BadSetting, file, $"\"{string.Join(' ', words)}\" is no setting; write {Known}", number, 1);
            foreach (var drawing in words.Skip(words is ["scale", ..] ? 2 : 1))
                if (!folder.Drawings.ContainsKey(drawing))
                    throw new PackError(PackError.BadSetting, file, $"There is no drawing \"{drawing}\" in this folder", number, 1);
        }
        return settings;
    }

    /// <summary>The settings of a folder as they are written, none of them empty.</summary>
    public static IEnumerable<(int Number, string[] Words)> Lines(string folder)
    {
        var file = Path.Combine(folder, FileName);
        return !File.Exists(file) ? [] : File.ReadLines(file)
            .Select((line, index) => (index + 1, line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries)))
            .Where(line => line.Item2.Length > 0);
    }

    private bool TrySet(string[] words)
    {
        if (words is ["repeat", _, ..])
        {
            _repeating.UnionWith(words[1..]);
            return true;
        }
        if (words is ["parts"])
        {
            _isWhole = false;
            return true;
        }
        if (words is ["whole" or "parts", _, ..])
        {
            foreach (var drawing in words[1..])
                _whole[drawing] = words[0] == "whole";
            return true;
        }
        if (words is not ["scale", var text, ..] || !float.TryParse(text, CultureInfo.InvariantCulture, out var scale)
            || scale is not (>= 0.1f and <= 8))
            return false;
        if (words.Length == 2)
            _scale = scale;
        foreach (var drawing in words[2..])
            _scales[drawing] = scale;
        return true;
    }
}
