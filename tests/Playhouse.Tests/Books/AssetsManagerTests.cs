using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class AssetsManagerTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly BookFolder _folder = new();
    private readonly List<string> _heard = [];
    private readonly Player _player;

    public AssetsManagerTests()
    {
        _player = _host.Root.AddPlayer();
        // The drawings and sounds of the app are missing.
        _host.Entries.Clear();
    }

    private AssetsManager Assets => _player.assetsManager;

    public void Dispose()
    {
        _host.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void What_two_pages_share_stays_and_the_rest_goes_with_its_page()
    {
        foreach (var file in (string[])["first.webp", "shared.webp", "second.webp"])
            _folder.Add(file, BookFolder.Picture());
        Open();
        Follow(1, "first", "shared");
        Follow(2, "second", "shared");

        Turn(to: 0);
        Assert.Equal("first+ shared+ shared+", Heard());
        var (first, shared) = (Texture("first")!, Texture("shared")!);

        Turn(to: 1);
        Assert.Equal("first- shared+ shared+ second+", Heard());
        Assert.True(first.IsGone);
        Assert.Same(shared, Texture("shared"));

        _player.Unload();
        _host.Play(0.1f);
        Assert.True(shared.IsGone);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_damaged_file_costs_those_who_want_it_and_no_one_else()
    {
        _folder.Add("broken.webp", [1, 2, 3]).Add("broken.opus", []).Add("whole.png", BookFolder.Picture()).Add("gone.bor", []);
        File.Delete(Path.Combine(_folder.Path, "gone.bor"));
        _folder.Add("song.mp3", BookFolder.Sound());
        Open();
        Follow(1, "broken", "gone", "whole", "song", "unknown");
        Assets.Register<Texture>(_player.project.scenes[1], "whole", _ => throw new InvalidOperationException("no wall to hang it on"));

        Turn(to: 0);
        Assert.Equal("broken- gone- song+ whole+", string.Join(' ', Heard().Split(' ').Order()));
        Assert.Collection(
            _host.Errors.Order(),
            error => Assert.Contains("broken.webp can't be read", error),
            error => Assert.Contains("gone.bor can't be read", error),
            error => Assert.Contains("no wall to hang it on", error));
    }

    [Theory]
    [InlineData("picture", "picture.png")]
    [InlineData("sound", "sound.wav")]
    [InlineData("packed", "packed.webp")]
    [InlineData("both", "both.webp")]
    [InlineData("missing", null)]
    [InlineData("../out", null)]
    [InlineData("/etc/secret", null)]
    [InlineData("c:\\secret", null)]
    public void Keys_lead_to_files_inside_of_the_book_alone(string key, string? file)
    {
        foreach (var name in (string[])["picture.webp", "picture.png", "sound.opus", "sound.wav", "both.webp", "../out.webp", "/etc/secret.webp", "c:\\secret.webp"])
            _folder.List(name);
        _folder.Pack("group", ("packed.webp", BookFolder.Picture()), ("both.webp", BookFolder.Picture()));
        Open();
        Assert.Equal(file, Assets.GetResource(key)?.filename);
        Assert.Equal(key == "packed", Assets.GetResource(key)?.bundle != null);
    }

    [Fact]
    public void An_archive_is_there_as_long_as_one_of_its_files()
    {
        _folder.Pack("group", ("one.webp", BookFolder.Picture()), ("two.opus", BookFolder.Sound()));
        Open();
        Follow(1, "one", "two");
        Follow(2, "two");
        var archive = Assets.GetResource("group")!;

        Turn(to: 0);
        Assert.Equal("one+ two+ two+", Heard());
        Turn(to: 1);
        Assert.True(archive.Loaded);
        Turn(to: 2);
        Assert.False(archive.Loaded);
    }

    [Fact]
    public void A_book_is_read_from_the_web_even_when_an_answer_fails()
    {
        _folder.Add("on the way.webp", BookFolder.Picture());
        var failures = 3;
        using var server = new SmallServer(context =>
        {
            var file = _folder.Path + Uri.UnescapeDataString(context.Request.Url!.AbsolutePath);
            if (!File.Exists(file) || (file.EndsWith("webp") && failures-- > 0))
                context.Response.StatusCode = 404;
            else
                context.Response.OutputStream.Write(File.ReadAllBytes(file));
        });
        Open(server.Address.TrimEnd('/'));
        Follow(1, "on the way");
        Turn(to: 0);
        Assert.NotNull(Texture("on the way"));
        Assert.Equal(3, _host.Entries.Count(entry => entry.Text.StartsWith("Retry downloading: http") && entry.Text.EndsWith("webp")));
    }

    [Fact]
    public void A_page_brings_only_add_ons_that_the_app_has()
    {
        Scenes.Register<AddonScene>("fireflies-addon");
        Scenes.Register<AddonScene>("Garden");
        _folder.With(Page("mainmenu"), Page("scene2d", ("addons", new List<object?> { "fireflies", "Garden", "unknown" })), Page("scene2d"));
        Open(records: false);

        Turn(to: 0);
        Assert.Equal("fireflies-addon", Assert.Single(Scenes.Present, scene => scene != Scenes.Active).Name);
        Assert.Equal(2, _host.Entries.Count(entry => entry.Text.Contains("no add-on of this app")));
        Turn(to: 1);
        Assert.Equal(Scenes.Active, Assert.Single(Scenes.Present));
    }

    private static Table Page(string type, params (string Key, object? Value)[] settings)
    {
        var page = new Table { ["type"] = type };
        foreach (var (key, value) in settings)
            page[key] = value;
        return page;
    }

    private void Open(string? address = null, bool records = true)
    {
        if (records)
            _folder.With(Page("mainmenu"), Page("scene2d"), Page("scene2d"), Page("scene2d"));
        var isOpen = false;
        _player.Load("tiny", address ?? _folder.Path, () => isOpen = true, error => Assert.Fail($"{error}"));
        SmallServer.PlayUntil(_host, () => isOpen);
    }

    /// <summary>Notes what a scene hears of its resources.</summary>
    private void Follow(int scene, params string[] keys)
    {
        foreach (var key in keys)
            Assets.Register<object>(_player.project.scenes[scene], key, value => _heard.Add(key + (value == null ? "-" : "+")));
    }

    private string Heard()
    {
        var heard = string.Join(' ', _heard);
        _heard.Clear();
        return heard;
    }

    private Texture? Texture(string key) => Assets.GetResource(key)!.asset as Texture;

    private void Turn(int to)
    {
        _player.SwitchToPage(to);
        SmallServer.PlayUntil(_host, () => !_player.loading);
        Assert.Equal(to, _player.GetCurrentPageIndex());
    }

    private sealed class AddonScene : SceneDefinition
    {
        protected override void Build(SceneObject root) { }
    }
}
