/*
 * Opens small books from a folder or a local web server, turns their pages and checks which files,
 * archives and add-on scenes are loaded, kept and released. Follow needs the scenes of the
 * project, so it comes after opening and before the turns. It notes key+ when a resource arrives
 * and key- when it fails or goes, and reading Heard empties the notes. Turn counts pages from 0,
 * while Follow takes an index into project.scenes, where page 0 is scene 1.
 */
using Director;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class AssetsManagerTests : IDisposable
{
    private readonly OpenBook _book = new();

    private PlayedBookFolder Files => _book.Folder;

    public void Dispose() => _book.Dispose();

    [Fact]
    public void What_two_pages_share_stays_and_the_rest_goes_with_its_page()
    {
        foreach (var file in (string[])["first.webp", "shared.webp", "second.webp"])
            Files.Add(file, PlayedBookFolder.Picture());
        _book.Open(Page(), Page(), Page());
        Follow(1, "first", "shared");
        Follow(2, "second", "shared");

        _book.Turn(to: 0);
        // "shared" is told twice because scenes 1 and 2 both registered for it, though only page 0
        // is open.
        Assert.Equal("first+ shared+ shared+", _book.Heard);
        var (first, shared) = (Texture("first")!, Texture("shared")!);

        _book.Turn(to: 1);
        // The shared texture isn't loaded anew, yet both of its listeners hear of it again.
        Assert.Equal("first- shared+ shared+ second+", _book.Heard);
        Assert.True(first.IsGone);
        Assert.Same(shared, Texture("shared"));

        _book.Close();
        Assert.True(shared.IsGone);
        Assert.Empty(_book.Host.Errors);
    }

    [Fact]
    public void A_damaged_file_costs_those_who_want_it_and_no_one_else()
    {
        Files.Add("broken.webp", [1, 2, 3]).Add("broken.opus", []).Add("whole.png", PlayedBookFolder.Picture()).Add("gone.bor", []);
        // Leaves gone.bor in the book's list without a file behind it.
        File.Delete(Path.Combine(Files.Path, "gone.bor"));
        Files.Add("song.mp3", PlayedBookFolder.Sound()).List("lost.webp");
        // Neither file exceeds MaxBytes by itself, but the two together do, and the limit holds
        // for the whole archive.
        Files.Pack("group", ("huge.bor", new byte[AssetRequest.MaxBytes / 2]), ("as-huge.bor", new byte[AssetRequest.MaxBytes / 2 + 1]));
        _book.Open(Page(), Page(), Page());
        Follow(1, "broken", "lost", "gone", "huge", "whole", "song", "unknown");
        // A listener that throws: its error is logged, and the one that Follow registered for the
        // same key still hears "whole+".
        _book.Assets.Register<Texture>(
            _book.Player.project.scenes[1], "whole", _ => throw new InvalidOperationException("no wall to hang it on"));

        _book.Turn(to: 0);
        // Sorted, so that the order of loading doesn't matter. The key "unknown" belongs to no
        // file and gets no answer, not even a minus.
        Assert.Equal("broken- gone- huge- lost- song+ whole+", string.Join(' ', _book.Heard.Split(' ').Order()));
        Assert.Collection(
            _book.Host.Errors.Order(),
            error => Assert.EndsWith("!File.Exists: " + Path.Combine(Files.Path, "lost.webp"), error),
            error => Assert.Contains("gone.bor can't be read", error),
            error => Assert.Contains("broken.webp", error),
            error => Assert.Contains("huge.bor of group.bundle can't be read: its files have 32 MB", error),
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
        // Names that lead out of the book are listed too, so a null shows that the key was refused
        // and not merely absent from the list. Of the two files for "picture" and for "sound" the
        // one listed second is found, and "both" comes from the loose file, not from the archive.
        foreach (var name in (string[])
            ["picture.webp", "picture.png", "sound.opus", "sound.wav", "both.webp", "../out.webp", "/etc/secret.webp", "c:\\secret.webp"])
            Files.List(name);
        Files.Pack("group", ("packed.webp", PlayedBookFolder.Picture()), ("both.webp", PlayedBookFolder.Picture()));
        _book.Open(Page(), Page(), Page());
        Assert.Equal(file, _book.Assets.GetResource(key)?.filename);
        Assert.Equal(key == "packed", _book.Assets.GetResource(key)?.bundle != null);
    }

    [Fact]
    public void An_archive_is_there_as_long_as_one_of_its_files()
    {
        Files.Pack("group", ("one.webp", PlayedBookFolder.Picture()), ("two.opus", PlayedBookFolder.Sound()), ("broken.webp", [1]));
        _book.Open(Page(), Page(), Page());
        Follow(1, "one", "two", "broken");
        Follow(2, "two", "broken");
        var archive = _book.Assets.GetResource("group")!;

        _book.Turn(to: 0);
        // "broken" lies in the same archive and fails for its two listeners without harm to the
        // other files.
        Assert.Equal("one+ two+ two+ broken- broken-", _book.Heard);
        _book.Turn(to: 1);
        // Scene 2 still uses two.opus; page 2 follows nothing, so there the archive goes.
        Assert.True(archive.Loaded);
        _book.Turn(to: 2);
        Assert.False(archive.Loaded);
    }

    [Fact]
    public void A_picture_comes_from_the_web_once_even_when_an_answer_fails()
    {
        Files.Add("on the way.webp", PlayedBookFolder.Picture());
        var failures = 3;
        using var server = new SmallServer(context =>
        {
            var file = Files.Path + Uri.UnescapeDataString(context.Request.Url!.AbsolutePath);
            // Refuses the first three requests for the picture. The order of the conditions
            // matters: failures is counted down only for a webp that exists.
            if (!File.Exists(file) || (file.EndsWith("webp") && failures-- > 0))
                context.Response.StatusCode = 404;
            else
                context.Response.OutputStream.Write(File.ReadAllBytes(file));
        });
        _book.OpenAt(server.Address.TrimEnd('/'), Page(), Page());
        Follow(1, "on the way");
        _book.Turn(to: 0);
        Assert.NotNull(Texture("on the way"));
        Assert.Equal(3, _book.Host.Entries.Count(entry => entry.Text.StartsWith("Retry downloading: http") && entry.Text.EndsWith("webp")));

        _book.Turn(to: 1);
        Assert.Null(Texture("on the way"));
        // With the file gone from the server's folder, the picture can only come from what was
        // kept after the first download.
        File.Delete(Path.Combine(Files.Path, "on the way.webp"));
        _book.Turn(to: 0);
        Assert.NotNull(Texture("on the way"));
    }

    [Fact]
    public void A_server_is_asked_for_a_few_files_at_a_time()
    {
        var keys = Enumerable.Range(0, 12).Select(number => $"picture-{number}").ToArray();
        foreach (var key in keys)
            Files.Add($"{key}.webp", PlayedBookFolder.Picture());
        using var server = new SmallServer(context =>
            context.Response.OutputStream.Write(File.ReadAllBytes(Files.Path + context.Request.Url!.AbsolutePath.Replace("lzf", ""))));
        _book.OpenAt(server.Address.TrimEnd('/'), Page());
        Follow(1, keys);
        _book.Player.SwitchToPage(0);
        SmallServer.PlayUntil(_book.Host, () =>
        {
            // Checked again and again while the page loads, not just at the end: of the 12
            // pictures at most 5 may be under way at once.
            Assert.InRange(_book.Assets.resources.Values.Count(resource => resource is { loading: true, loader: not null }), 0, 5);
            return !_book.Player.loading;
        });
        Assert.All(keys, key => Assert.NotNull(Texture(key)));
    }

    [Fact]
    public void Left_while_its_project_file_comes_a_book_is_fetched_no_further()
    {
        var (isAsked, isLeft) = (false, false);
        using var server = new SmallServer(context =>
        {
            context.Response.SendChunked = true;
            isAsked = true;
            try
            {
                // Sends without end: the loop is left only when a write throws because the client
                // hung up, and then the finally block sets isLeft.
                while (true)
                {
                    context.Response.OutputStream.Write(new byte[100]);
                    Thread.Sleep(1);
                }
            }
            finally
            {
                isLeft = true;
            }
        });
        _book.Player.Load("endless", server.Address.TrimEnd('/'), null, null);
        SmallServer.PlayUntil(_book.Host, () => isAsked);
        _book.Player.SceneObject.Destroy();
        SmallServer.PlayUntil(_book.Host, () => isLeft);
    }

    [Fact]
    public void A_page_brings_only_add_ons_that_the_app_has()
    {
        Scenes.Register<AddonScene>("fireflies-addon");
        // Garden is registered but lacks the "-addon" ending, so a page that names it gets
        // nothing; it and "unknown" make up the two log entries below.
        Scenes.Register<AddonScene>("Garden");
        _book.Open(new Table { ["type"] = "scene2d", ["addons"] = new List<object?> { "fireflies", "Garden", "unknown" } }, Page());

        _book.Turn(to: 0);
        Assert.Equal("fireflies-addon", Assert.Single(Scenes.Present, scene => scene != Scenes.Active).Name);
        Assert.Equal(2, _book.Host.Entries.Count(entry => entry.Text.Contains("no add-on of this app")));
        _book.Turn(to: 1);
        Assert.Equal(Scenes.Active, Assert.Single(Scenes.Present));
    }

    [Fact]
    public void After_fifty_pages_and_after_closing_nothing_is_left_over()
    {
        for (var page = 0; page < 3; page++)
            Files.Add($"picture-{page}.webp", PlayedBookFolder.Picture()).Add($"sound-{page}.opus", PlayedBookFolder.Sound());
        // Taken before the book opens, so that the checks see only what the book added.
        var before = Resources();
        _book.Open([.. Enumerable.Range(0, 3).Select(LivelyPage)]);
        for (var turn = 0; turn < 50; turn++)
            _book.Turn(to: turn % 3);
        // The last page's music fades out.
        _book.Host.Play(1);
        // The last turn is number 49, and 49 % 3 = 1, so only the picture and the sound of page 1
        // may remain.
        Assert.Equal(["picture-1", "sound-1"], Resources().Except(before));

        _book.Close();
        Assert.Equal(before, Resources());
        Assert.Empty(_book.Host.Errors);
    }

    private static Table Page() => TinyBook.Page([]);

    /// <summary>
    /// Ids start at 100 + 10 * number: page 1 has node 110 and actions 111 to 113, and no two of
    /// the pages share an id. The sound hangs on the node, in a looping action and in a global one,
    /// so several users have to let go of it.
    /// </summary>
    private static Table LivelyPage(int number)
    {
        var sound = new Table { ["key"] = $"sound-{number}" };
        var components = new Table
        {
            ["mesh"] = new Table
            {
                ["materials"] = new List<object?> { new Table { ["key"] = $"picture-{number}" } },
                ["vertices"] = new Vector3[3],
                ["indices"] = new List<object?> { new[] { 0, 1, 2 } },
            },
            ["audio"] = sound,
            ["karaoke"] = new Table(),
        };
        var id = 100 + 10 * number;
        return TinyBook.Page(
            [TinyBook.Node(id, ("components", components))],
            TinyBook.Action(id + 1, "Audio", "", ("audio", sound), ("autostart", true), ("loop", true)),
            TinyBook.Action(id + 2, "Karaoke", "", ("object", id), ("autostart", true)),
            TinyBook.Action(id + 3, "Audio", "", ("audio", sound), ("autostart", true), ("global", true)));
    }

    /// <summary>The pictures and sounds that something still refers to.</summary>
    private static string[] Resources() =>
        [.. new HeapWalk(Host.Current).Found.Where(thing => thing is SoundClip or Texture { Width: > 1 })
            .Select(thing => ((Asset)thing).Name).Distinct().Order()];

    /// <summary>Notes what a scene hears of its resources.</summary>
    private void Follow(int scene, params string[] keys)
    {
        foreach (var key in keys)
            _book.Assets.Register<object>(
                _book.Player.project.scenes[scene], key, value => _book.Listen(key + (value == null ? "-" : "+")));
    }

    /// <summary>
    /// Null when the asset isn't loaded or isn't a texture; a key without a resource throws
    /// instead.
    /// </summary>
    private Texture? Texture(string key) => _book.Assets.GetResource(key)!.asset as Texture;

    private sealed class AddonScene : SceneDefinition
    {
        protected override void Build(SceneObject root) { }
    }
}
