using System.Net;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class DownloadTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _asked = [];
    private readonly SmallServer _server;

    public DownloadTests() => _server = new SmallServer(Answer);

    public void Dispose()
    {
        _server.Dispose();
        _host.Dispose();
    }

    [Theory]
    [InlineData(false, "deflate")]
    [InlineData(true, "gzip, deflate")]
    public void Downloaders_tell_how_it_ended_and_are_used_again(bool isOlder, string encodings)
    {
        var manager = isOlder ? new GzipDownloadManager() : new DownloadManager();
        var done = new List<DownLoader>();
        Start("a");
        Start("missing");
        Finish(manager, () => done.Count == 2);
        Assert.Equal(["a False", "missing True"], done.Select(one => $"{one.FileName} {one.IsFail}").Order());
        Assert.Equal([PathOf("a")], Directory.GetFiles(Folders.Data).Select(PathEx.GetPath));
        Assert.Contains(_host.Entries, entry => entry.Text == $"Url={_server.Address}missing Error=404 Not Found");
        Assert.All(_asked, asked => Assert.EndsWith($" */* en-US {encodings} Playhouse", asked));

        Start("b");
        Finish(manager, () => done.Count == 3);
        Assert.Same(done[isOlder ? 1 : 0], done[2]);
        Assert.Null(manager.Download("", PathOf("c")));

        void Start(string file)
        {
            var downLoader = manager.Download(_server.Address + file, PathOf(file))!;
            downLoader.DoneEvent.Add(done.Add);
            downLoader.DoneEvent.Add(done.Add);
        }
    }

    [Fact]
    public void A_queue_fetches_its_files_in_turn_with_one_progress()
    {
        var manager = new DownloadManager();
        var queue = new DownloadQueue(manager);
        var progress = new List<float>();
        var done = 0;
        queue.ProgressEvent.Add(_ => progress.Add(queue.Progress));
        queue.DoneEvent.Add(_ => done++);
        Assert.False(queue.Download());
        foreach (var file in (string[])["a", "b", "c", "d"])
            queue.Add(_server.Address + file, PathOf(file));

        Assert.True(queue.Download());
        Assert.False(queue.Download());
        Finish(manager, () => done == 1);
        Assert.Equal([0.25f, 0.5f, 0.75f, 1], progress.Where(share => share * 4 % 1 == 0));
        Assert.Equal("/d", File.ReadAllText(PathOf("d")));
    }

    [Theory]
    [InlineData("missing")]
    [InlineData(null)]
    public void A_queue_ends_with_the_first_file_that_fails(string? second)
    {
        var manager = new DownloadManager();
        var queue = new DownloadQueue(manager);
        var done = 0;
        queue.DoneEvent.Add(_ => done++);
        SafeFile.Write(PathOf("b"), "old");
        queue.Add(_server.Address + "a", PathOf("a"));
        queue.Add(second == null ? "" : _server.Address + second, PathOf("b"));
        queue.Add(_server.Address + "c", PathOf("c"));
        queue.Download();
        Finish(manager, () => done == 1);
        Assert.True(queue.IsFail);
        Assert.Equal([PathOf("a")], Directory.GetFiles(Folders.Data).Select(PathEx.GetPath));
        Assert.DoesNotContain(_asked, asked => asked.StartsWith("/c", StringComparison.Ordinal));
    }

    private static string PathOf(string file) => PathEx.Combine(Folders.Data, file);

    private void Finish(DownloadManager manager, Func<bool> happened) => SmallServer.PlayUntil(_host, () =>
    {
        manager.Update(0);
        return happened();
    });

    private void Answer(HttpListenerContext context)
    {
        var path = context.Request.Url!.AbsolutePath;
        var headers = new[] { "Accept", "Accept-Language", "Accept-Encoding", "User-Agent" }.Select(name => context.Request.Headers[name]);
        lock (_asked)
            _asked.Add($"{path} {string.Join(' ', headers)}");
        if (path == "/missing")
            context.Response.StatusCode = 404;
        else
            context.Response.OutputStream.Write(System.Text.Encoding.UTF8.GetBytes(path));
    }
}
