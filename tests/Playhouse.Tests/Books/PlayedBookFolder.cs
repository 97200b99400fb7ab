using System.Buffers.Binary;
using System.IO.Compression;
using Playhouse.Core;
using Stage;

namespace Playhouse.Tests.Books;

/// <summary>A folder with a book of a few records and files.</summary>
internal sealed class PlayedBookFolder : IDisposable
{
    private const int SoundRate = 8000;

    private readonly List<object?> _files = [];

    private readonly Table _groups = [];

    public string[] Locales { get; set; } = ["default"];

    /// <summary>What the project file holds beside its scenes, such as a type of "3d".</summary>
    public Table Project { get; } = [];

    public bool IsAugmented { get; set; }

    public string Path { get; } = Directory.CreateTempSubdirectory("book-").FullName;

    /// <summary>Files are known by their content, so a WebP file of a test may hold another kind of picture.</summary>
    public static byte[] Picture(int size = 4) => PictureFile.ToPng(new Bitmap(size, size));

    /// <param name="spoken">Between which seconds it is not silent; without any, always.</param>
    public static byte[] Sound(float seconds = 1, params (float From, float To)[] spoken)
    {
        var samples = (int)(seconds * SoundRate);
        var file = new byte[44 + samples];
        "RIFF    WAVEfmt "u8.CopyTo(file);
        file[16] = 16;
        file[20] = 1;
        file[22] = 1;
        file[34] = 8;
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(24), SoundRate);
        "data"u8.CopyTo(file.AsSpan(36));
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(40), samples);
        file.AsSpan(44).Fill(128);
        foreach (var (from, to) in spoken.DefaultIfEmpty((0, seconds)))
            file.AsSpan(44)[(int)(from * SoundRate)..(int)(to * SoundRate)].Fill(160);
        return file;
    }

    public PlayedBookFolder Add(string name, byte[] content)
    {
        List(name);
        Write(name, content);
        return this;
    }

    /// <summary>The project names a file that isn't there.</summary>
    public void List(string name) => _files.Add(name);

    /// <summary>Puts files into an archive.</summary>
    public void Pack(string group, params (string Name, byte[] Content)[] files)
    {
        _groups[group] = files.Select(file => file.Name).ToList<object?>();
        using var archive = ZipFile.Open(System.IO.Path.Combine(Path, $"{group}.bundle"), ZipArchiveMode.Create);
        foreach (var (name, content) in files)
        {
            using var entry = archive.CreateEntry($"assets/files/{name}").Open();
            entry.Write(content);
        }
    }

    /// <summary>Writes the project file. The ids of the scenes count from 1.</summary>
    public void Write(params Table[] scenes)
    {
        for (var i = 0; i < scenes.Length; i++)
            scenes[i]["id"] = i + 1;
        var project = new Table
        {
            ["uuid"] = "tiny",
            ["locales"] = Locales.ToList<object?>(),
            ["files"] = _files,
            ["groups"] = _groups,
            ["scenes"] = scenes.ToList<object?>(),
            ["augmented"] = IsAugmented,
        };
        foreach (var (key, value) in Project)
            project[key] = value;
        Write("out.data", BOR.Encode(project));
    }

    public void Dispose() => Directory.Delete(Path, recursive: true);

    private void Write(string name, byte[] content)
    {
        var file = System.IO.Path.Combine(Path, name);
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, content);
    }
}
