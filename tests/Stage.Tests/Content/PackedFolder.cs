using Packer;

namespace Stage.Tests;

/// <summary>A content folder of its own for a test, and the packs that were built from it.</summary>
internal sealed class PackedFolder : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("packs").FullName;

    public PackedFolder(params (string Name, string Text)[] files)
    {
        Directory.CreateDirectory(Sources);
        foreach (var (name, text) in files)
            Write(name, text);
    }

    public string Sources => Path.Combine(_folder, "content");
    public string Packs => Path.Combine(_folder, "packs");

    /// <summary>What the last build told, a line each.</summary>
    public List<string> Told { get; } = [];

    /// <summary>A drawing, 20 pixels high.</summary>
    public static string Drawn(string shapes, int width = 40) =>
        $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 {width} 20\">{shapes}</svg>";

    public static string Box(string color, int x = 0, int y = 0, int width = 10, int height = 10) =>
        $"<rect x=\"{x}\" y=\"{y}\" width=\"{width}\" height=\"{height}\" fill=\"{color}\"/>";

    public void Write(string name, string text)
    {
        var file = Path.Combine(Sources, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    public void Delete(string name) => File.Delete(Path.Combine(Sources, name));

    public bool Build(BuildCache? cache = null)
    {
        Told.Clear();
        return PackBuilder.Build(Sources, Packs, cache, line =>
        {
            lock (Told)
                Told.Add(line);
        });
    }

    public byte[] Pack(string name) => File.ReadAllBytes(Path.Combine(Packs, name + ".pack"));

    /// <summary>What a pack holds, read without a host.</summary>
    public LoadedPack Read(string name) =>
        new PackReader(new PackFile(Pack(name)), new PackFolder(Packs).Find(name)!).Read();

    /// <summary>A host that plays with these packs.</summary>
    public TestHost Open(bool build = true)
    {
        if (build)
            Assert.True(Build(), string.Join('\n', Told));
        return new TestHost(new HostOptions { Seed = 1, Packs = Packs, WaitForContent = true });
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
