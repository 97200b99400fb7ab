using static Stage.Tests.PackedFolder;

namespace Stage.Tests;

public sealed class ContentPacksTests : IDisposable
{
    private readonly PackedFolder _source = new(("cars/car.svg", Drawn(Box("red"))), ("cars/rules.txt", "drive"));
    private readonly string _home = Directory.CreateTempSubdirectory("home").FullName;
    private readonly SmallServer _server;

    public ContentPacksTests()
    {
        Assert.True(_source.Build());
        _server = new SmallServer(context =>
        {
            var file = Path.Combine(_source.Packs, Path.GetFileName(context.Request.Url!.AbsolutePath));
            if (File.Exists(file))
                context.Response.OutputStream.Write(File.ReadAllBytes(file));
            else
                context.Response.StatusCode = 404;
        });
    }

    public void Dispose()
    {
        _server.Dispose();
        _source.Dispose();
        Directory.Delete(_home, recursive: true);
    }

    [Fact]
    public void A_pack_is_weighed_fetched_used_and_cleared()
    {
        using (var host = Open(_server.Address))
        {
            Assert.False(Content.Has("cars"));
            Assert.Equal(_source.Pack("cars").Length, Get(host, ContentPacks.MissingBytes("cars")));
            var download = ContentPacks.Download("cars");
            SmallServer.Finish(host, download);
            Assert.Equal((null, 1f), (download.Error, download.Progress));
            Assert.Equal(0, Get(host, ContentPacks.MissingBytes("cars")));
        }

        // The next run needs no server for it.
        using (var host = Open(""))
        {
            Content.Load("cars");
            host.Frame();
            Assert.Equal("drive", Content.Text("cars/rules"));
            Assert.True(Get(host, ContentPacks.Clear("cars")));
            Assert.False(Content.Has("cars"));
            Assert.DoesNotContain(Directory.GetFiles(_home, "*", SearchOption.AllDirectories), f => f.EndsWith(".pack"));
        }
    }

    [Fact]
    public void A_new_version_is_missing_until_it_is_fetched()
    {
        using var host = Open(_server.Address);
        SmallServer.Finish(host, ContentPacks.Download("cars"));
        _source.Write("cars/rules.txt", "drive slowly");
        Assert.True(_source.Build());
        Assert.Equal(0, Get(host, ContentPacks.MissingBytes("cars")));

        Assert.True(Get(host, ContentPacks.Initialise()));
        Assert.Equal(_source.Pack("cars").Length, Get(host, ContentPacks.MissingBytes("cars")));
        Assert.True(Content.Has("cars"));
    }

    [Theory]
    [InlineData("damaged")]
    [InlineData("gone")]
    [InlineData("unlisted")]
    public void What_does_not_arrive_as_listed_is_not_kept(string fault)
    {
        var pack = Path.Combine(_source.Packs, "cars.pack");
        if (fault == "damaged")
            File.WriteAllText(pack, "something else");
        else
            File.Delete(pack);
        using var host = Open(_server.Address);

        var download = ContentPacks.Download(fault == "unlisted" ? "boats" : "cars");
        SmallServer.Finish(host, download);

        Assert.Contains("Failed to receive data", download.Error);
        Assert.False(Content.Has("cars"));
        Assert.Single(host.Errors);
    }

    [Fact]
    public void A_location_can_be_known_late()
    {
        using var host = Open("{maker}");
        var unknown = ContentPacks.MissingBytes("cars");
        SmallServer.Finish(host, unknown);
        Assert.Contains("is no web address", unknown.Error);

        ContentPacks.Redirect = location => location.Replace("{maker}/", _server.Address);
        Assert.True(Get(host, ContentPacks.MissingBytes("cars")) > 0);
    }

    private static T Get<T>(TestHost host, Answer<T> answer)
    {
        Assert.False(answer.Done);
        SmallServer.Finish(host, answer);
        Assert.Null(answer.Error);
        return answer.Result;
    }

    /// <summary>A game that ships with nothing.</summary>
    private TestHost Open(string source)
    {
        var packs = Directory.CreateDirectory(Path.Combine(_home, "program")).FullName;
        File.WriteAllText(Path.Combine(packs, "catalogue.txt"), "");
        return new TestHost(new HostOptions { Packs = packs, PackSource = source, WaitForContent = true, Device = new() { HomeFolder = _home } });
    }
}
