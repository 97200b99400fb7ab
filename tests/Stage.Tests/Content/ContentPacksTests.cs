/*
 * Tries out fetching, checking, caching and clearing of packs that a program lists but doesn't
 * have. The constructor builds the packs and starts a small server that reads them from disk at
 * each request, so a test can change or delete a pack between requests. Open gives a host only the
 * catalogue, and a home folder that the hosts of one test share, so a second host finds what the
 * first one has cached. Finished and Get run a host until an operation is done.
 */
using static Stage.Tests.PackedFolder;

namespace Stage.Tests;

/// <summary>A program that lists two packs and comes with neither: a server has them.</summary>
public sealed class ContentPacksTests : IDisposable
{
    private readonly PackedFolder _source = new(
        ("cars/car.svg", Drawn(Box("red"))), ("cars/rules.txt", "drive"), ("garage/rules.txt", "park"));
    /// <summary>
    /// Lasts longer than a single host: both the program folder and the cache lie in it.
    /// </summary>
    private readonly string _home = Directory.CreateTempSubdirectory("home").FullName;
    private readonly SmallServer _server;

    public ContentPacksTests()
    {
        Assert.True(_source.Build());
        _server = new SmallServer(context =>
        {
            // Only the last part of the path counts, and the file is looked up anew for each
            // request. A missing one is answered with 404.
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
            // Before the download the whole pack is missing; afterwards MissingBytes is 0 while
            // Bytes still tells its full size.
            Assert.Equal(_source.Pack("cars").Length, Get(host, ContentPacks.MissingBytes("cars")));
            var download = ContentPacks.Download("cars");
            SmallServer.Finish(host, download);
            Assert.Equal((null, 1f), (download.Error, download.Progress));
            Assert.Equal(0, Get(host, ContentPacks.MissingBytes("cars")));
            Assert.Equal(_source.Pack("cars").Length, Get(host, ContentPacks.Bytes("cars")));
        }

        // The next run needs no server for it.
        using (var host = Open(""))
        {
            Assert.Null(Finished(host, ContentPacks.Download("cars")).Error);
            Content.Load("cars");
            host.Frame();
            Assert.Equal("drive", Content.Text("cars/rules"));
            Assert.True(Get(host, ContentPacks.Clear("cars")));
            Assert.False(Content.Has("cars"));
            Assert.DoesNotContain(Directory.GetFiles(_home, "*", SearchOption.AllDirectories), f => f.EndsWith(".pack"));
        }
    }

    [Fact]
    public void A_pack_beside_the_program_that_was_cut_short_is_fetched_too()
    {
        using var host = Open(_server.Address);
        // The catalogue lists the whole pack and this copy lacks its last 100 bytes. A file of the
        // right name is therefore not enough to count as shipped, and the download must not be
        // skipped.
        File.WriteAllBytes(Path.Combine(host.Host.Options.Packs, "cars.pack"), _source.Pack("cars")[..^100]);
        Assert.False(ContentPacks.AreShipped("cars"));

        Finished(host, ContentPacks.Download("cars"));

        Assert.False(Finished(host, Content.Load("cars")).Failed);
    }

    [Fact]
    public void A_label_is_fetched_as_one_and_leaves_behind_what_another_needs()
    {
        using var host = Open(_server.Address);
        // "garage" belongs to both labels, which makes it the pack that clearing "racing" has to
        // spare.
        ContentPacks.Label("racing", ["cars", "garage"]);
        ContentPacks.Label("sailing", ["garage"]);
        Assert.Equal(_source.Pack("cars").Length + _source.Pack("garage").Length, Get(host, ContentPacks.MissingBytes("racing")));

        var download = ContentPacks.Download("racing");
        List<float> progress = [];
        SmallServer.PlayUntil(host, () =>
        {
            progress.Add(download.Progress);
            return download.Done;
        });
        // The values were gathered in the order they were seen, so being equal to the sorted list
        // means that progress never fell back, not even from one pack to the next.
        Assert.Equal(progress.Order(), progress);
        Assert.Equal((true, true), (ContentPacks.AreHere("racing"), ContentPacks.AreHere("sailing")));
        Assert.False(ContentPacks.AreShipped("sailing"));

        // "racing" has two packs, but "garage" is in use by "sailing", so only the bytes of "cars"
        // can be freed. After clearing, "racing" is no longer here, because one of its packs is
        // gone.
        Assert.Equal(_source.Pack("cars").Length, ContentPacks.ClearableBytes(["racing"], inUse: ["sailing"]));
        Get(host, ContentPacks.Clear("racing", inUse: "sailing"));
        Assert.Equal((false, true), (ContentPacks.AreHere("racing"), ContentPacks.AreHere("sailing")));
    }

    [Fact]
    public void A_pack_of_an_earlier_version_doesnt_count()
    {
        using (var host = Open(_server.Address))
            Finished(host, ContentPacks.Download("cars"));
        // Rebuilding changes the pack and its catalogue entry. Open copies the new catalogue into
        // the program folder, so the cached pack no longer matches and is deleted rather than
        // used.
        _source.Write("cars/rules.txt", "drive slowly");
        Assert.True(_source.Build());

        using (var host = Open(_server.Address))
        {
            Assert.False(Content.Has("cars"));
            Assert.Empty(Directory.GetFiles(_home, "cars.pack", SearchOption.AllDirectories));
            Assert.Null(Finished(host, ContentPacks.Download("cars")).Error);
            Assert.True(Content.Has("cars"));
        }
    }

    [Theory]
    [InlineData("damaged")]
    [InlineData("endless")]
    [InlineData("gone")]
    [InlineData("unlisted")]
    [InlineData("misled")]
    public void What_does_not_arrive_as_listed_is_not_kept(string fault)
    {
        var pack = Path.Combine(_source.Packs, "cars.pack");
        using var host = Open(_server.Address);
        // The catalogue isn't touched, so a changed pack contradicts its entry: "damaged" has
        // other content, "endless" is 100,000 characters too long. "gone" and "unlisted" both
        // delete the file, but "unlisted" then asks for "boats", which the catalogue doesn't have.
        // "misled" fails before anything is requested, in the Redirect itself.
        if (fault == "damaged")
            File.WriteAllText(pack, "something else");
        else if (fault == "endless")
            File.AppendAllText(pack, new string('x', 100_000));
        else if (fault == "misled")
            ContentPacks.Redirect = _ => throw new InvalidOperationException("Where to?");
        else
            File.Delete(pack);

        var download = ContentPacks.Download(fault == "unlisted" ? "boats" : "cars");
        SmallServer.Finish(host, download);

        Assert.Contains("Failed to receive data", download.Error);
        Assert.False(Content.Has("cars"));
        // However a download fails, it is logged once and no more.
        Assert.Single(host.Errors);
    }

    [Theory]
    [InlineData("deleted")]
    [InlineData("damaged")]
    public void What_the_system_took_from_the_cache_can_be_fetched_again(string harm)
    {
        using (var host = Open(_server.Address))
            Finished(host, ContentPacks.Download("cars"));
        var pack = Directory.GetFiles(_home, "cars.pack", SearchOption.AllDirectories)[0];
        // The damaged copy consists of zeros but keeps its length, so its size alone doesn't give
        // it away.
        if (harm == "deleted")
            File.Delete(pack);
        else
            File.WriteAllBytes(pack, new byte[new FileInfo(pack).Length]);

        using (var host = Open(_server.Address))
        {
            // The failed load comes first on purpose: after it the pack must count as missing
            // again, or the download would find nothing to do and the second load would fail too.
            Assert.True(Finished(host, Content.Load("cars")).Failed);
            Assert.True(Get(host, ContentPacks.MissingBytes("cars")) > 0);
            Finished(host, ContentPacks.Download("cars"));
            Assert.False(Finished(host, Content.Load("cars")).Failed);
        }
    }

    [Fact]
    public void A_download_that_was_given_up_has_not_arrived_and_leaves_nothing()
    {
        using var host = Open(_server.Address);
        // A leftover from a download that an earlier run didn't finish. It needs the host to be
        // open, because the path is taken from Folders.Cache.
        var half = Path.Combine(Directory.CreateDirectory(Path.Combine(Folders.Cache, "packs")).FullName, "cars.pack.1.new");
        File.WriteAllText(half, "cut off when the app ended");

        var download = ContentPacks.Download("cars");
        // Released before any frame has run. The operation still has to end, with an error, or
        // Finished would wait in vain.
        download.Release();

        Assert.NotNull(Finished(host, download).Error);
        Assert.False(Content.Has("cars"));
        Assert.False(File.Exists(half));
    }

    [Fact]
    public void A_pack_that_is_cleared_right_after_it_arrived_stays_off_the_list()
    {
        var mayWrite = new ManualResetEventSlim();
        using (Open(_server.Address))
        {
            var fetched = Host.Current.Content.Store.Fetched;
            // Keeps the background work busy until mayWrite is set, for ten seconds at most, so
            // that Keep and Remove are both called before the list can be written.
            SafeFile.InBackground(() => mayWrite.Wait(10_000));
            fetched.Keep(CatalogueEntry.Of("cars", _source.Pack("cars")));
            fetched.Remove("cars");
            mayWrite.Set();
        }

        var list = Directory.GetFiles(Path.Combine(_home, "cache"), Catalogue.FileName, SearchOption.AllDirectories);
        Assert.Equal("", File.ReadAllText(Assert.Single(list)));
    }

    [Fact]
    public void A_location_can_be_known_late()
    {
        using var host = Open("{maker}");
        // The source is no address yet, so the download fails. That failure must not stick: once
        // Redirect fills in the server, the same host fetches the same pack.
        Assert.Contains("is no web address", Finished(host, ContentPacks.Download("cars")).Error);

        ContentPacks.Redirect = location => location.Replace("{maker}/", _server.Address);
        Assert.Null(Finished(host, ContentPacks.Download("cars")).Error);
    }

    /// <summary>
    /// Returns the operation it waited for, so that a test can start it, finish it and look at its
    /// outcome in one expression.
    /// </summary>
    private static T Finished<T>(TestHost host, T loading) where T : AsyncOperation<T>
    {
        SmallServer.Finish(host, loading);
        return loading;
    }

    private static T Get<T>(TestHost host, AsyncResult<T> answer)
    {
        // An answer must not be there within the call itself, even where it needs no server, so
        // callers can rely on getting it later.
        Assert.False(answer.Done);
        SmallServer.Finish(host, answer);
        Assert.Null(answer.Error);
        return answer.Result;
    }

    /// <summary>
    /// Copies the catalogue but no pack, which makes the packs known and absent. It overwrites,
    /// because a test may open a second host after a rebuild. The source is where missing packs are
    /// fetched from.
    /// </summary>
    private TestHost Open(string source)
    {
        var packs = Directory.CreateDirectory(Path.Combine(_home, "program")).FullName;
        File.Copy(Path.Combine(_source.Packs, "catalogue.txt"), Path.Combine(packs, "catalogue.txt"), overwrite: true);
        return new TestHost(new HostOptions
        {
            Packs = packs,
            PackSource = source,
            WaitForContent = true,
            Device = new() { HomeFolder = _home },
        });
    }
}
