using System.Globalization;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Packer;

namespace Bookmaker;

/// <summary>Kept beside each finished book: the bookmaker and the source files that it was made from.</summary>
internal sealed class BookStamp(BookFolder folder, string output)
{
    private readonly string _file = output + ".stamp";
    private readonly FileInfo[] _sources = [.. folder.Sources];

    public bool IsUnchanged() => File.Exists(_file) && Directory.Exists(output) && File.ReadAllText(_file) == Describe();

    public void Save() => WholeFile.Write(_file, Encoding.UTF8.GetBytes(Describe()));

    public void Delete() => File.Delete(_file);

    /// <summary>A key that all sources which give the same book share, wherever they lie. Reads every file.</summary>
    public string CacheKey()
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        sum.AppendData(Encoding.UTF8.GetBytes(Maker()));
        foreach (var source in _sources)
        {
            sum.AppendData(Encoding.UTF8.GetBytes($"{folder.PathOf(source)}\0"));
            sum.AppendData(SHA256.HashData(File.ReadAllBytes(source.FullName)));
        }
        return $"{folder.Name}-{Convert.ToHexStringLower(sum.GetHashAndReset())}";
    }

    private string Describe()
    {
        var text = new StringBuilder(Maker()).Append('\n');
        foreach (var source in _sources)
            text.Append(CultureInfo.InvariantCulture, $"{source.Length} {source.LastWriteTimeUtc.Ticks} {folder.PathOf(source)}\n");
        return text.ToString();
    }

    /// <summary>Changes with the bookmaker's code, which holds the stage directions, with the packer's, each library and .NET.</summary>
    private static string Maker()
    {
        var bookmaker = typeof(BookStamp).Assembly;
        return string.Join('\n',
            bookmaker.ManifestModule.ModuleVersionId,
            typeof(SvgDrawing).Module.ModuleVersionId,
            File.ReadAllText(Path.ChangeExtension(bookmaker.Location, ".deps.json")),
            RuntimeInformation.FrameworkDescription,
            RuntimeInformation.RuntimeIdentifier);
    }
}
