using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class FileTests : IDisposable
{
    private readonly string _program = Directory.CreateTempSubdirectory("shapes-").FullName;
    private readonly TestHost _host;

    public FileTests() => _host = new TestHost(new HostOptions { Device = new DeviceOptions { ProgramFolder = _program } });

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_program, recursive: true);
    }

    [Fact]
    public void A_file_hides_those_of_its_path_that_come_with_the_game()
    {
        Assert.Null(Read("a/b.txt"));
        SafeFile.Write(Path.Combine(_program, "resources/a/b.bytes"), "resource");
        Assert.Equal("resource", Read("a/b.txt"));
        SafeFile.Write(Path.Combine(_program, "shipped/a/b.txt"), "shipped");
        Assert.Equal("shipped", Read("a/b.txt"));
        var data = PathEx.Combine(Folders.Data, "a", "b.txt");
        SafeFile.Write(data, "data");
        Assert.Equal(("data", "data"), (Read("a/b.txt"), Read(data)));
        Assert.Null(Read(data + ".other"));
    }

    [Fact]
    public void A_file_is_replaced_as_a_whole_or_not_at_all()
    {
        var path = PathEx.Combine(Folders.Data, "a.txt");
        using (var file = FileEx.OpenWrite(path)!)
            file.Write("old"u8);

        using (var file = FileEx.OpenWrite(path)!)
        {
            file.Write("half"u8);
            Assert.Equal("old", Read("a.txt"));
            file.Abandon();
        }
        Assert.Equal("old", Read("a.txt"));

        using (var file = FileEx.OpenWrite(path)!)
            file.Write("new"u8);
        Assert.Equal("new", Read("a.txt"));
        Assert.Equal([path], Directory.GetFiles(Folders.Data).Select(PathEx.GetPath));
        Assert.Null(FileEx.OpenWrite(path + "/below"));
    }

    [Fact]
    public void What_the_disk_refuses_is_read_all_the_same()
    {
        var path = PathEx.Combine(Folders.Data, "a.txt");
        Directory.CreateDirectory(path + ".new");
        using (var file = FileEx.OpenWrite(path)!)
            file.Write("new"u8);
        Assert.Equal("new", Read("a.txt"));
    }

    [Fact]
    public void What_another_program_keeps_to_itself_is_passed_over()
    {
        var resource = Path.Combine(_program, "resources/a/b.bytes");
        SafeFile.Write(resource, "resource");
        using (new FileStream(resource, FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Null(Read("a/b.txt"));
        Assert.Equal("resource", Read("a/b.txt"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1_048_577)]
    public void A_copy_is_the_same(int length)
    {
        var content = new byte[length];
        Array.Fill<byte>(content, 7);
        SafeFile.Write(Path.Combine(_program, "shipped/a.bin"), content);
        var copy = PathEx.Combine(Folders.Data, "new", "b.bin");
        Assert.True(FileEx.Copy("a.bin", copy));
        Assert.Equal(content, SafeFile.Read(copy));

        Assert.False(FileEx.Copy("missing", copy + "2"));
        Assert.False(File.Exists(copy + "2"));
    }

    [Fact]
    public void Paths_have_forward_slashes()
    {
        Assert.Equal("a/b/c/d", PathEx.Combine(@"a\b", @"c\d"));
        Assert.Equal("/full", PathEx.Combine("a", "/full"));
        Assert.Equal(@"a\b", PathEx.Path2Bs("a/b"));
    }

    private static string? Read(string path)
    {
        using var file = FileEx.OpenRead(path);
        return file == null ? null : new StreamReader(file).ReadToEnd();
    }
}
