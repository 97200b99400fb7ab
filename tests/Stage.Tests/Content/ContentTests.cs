/*
 * Checks how names are resolved to pictures, texts and sounds, and how packs are loaded, refused
 * and let go. The tests that need packs build them from the list _files and open a host, where a
 * load completes only in a frame, so Frame or Play stands between a request and its result.
 * Lookups prefer the scene's own pack to the shared one and the current language to English. Other
 * tests damage a pack or its catalogue on disk, or watch through a weak reference when a page is
 * freed.
 */
using System.Runtime.CompilerServices;
using static Stage.Tests.PackedFolder;

namespace Stage.Tests;

public sealed class ContentTests
{
    /// <summary>
    /// Chosen to collide: "cloud" is in both packs, "hello" and "sign" have a German form, "song"
    /// is only in English and "rhyme" only in German. A language is given either by a suffix of the
    /// file or by a folder below texts.
    /// </summary>
    private static readonly (string, string)[] _files =
    [
        ("meadow/cloud.svg", Drawn(Box("white", 0, 0, 40, 20))),
        ("meadow/texts/rules.txt", "of the meadow"),
        ("shared/cloud.svg", Drawn(Box("gray"))),
        ("shared/star.svg", Drawn(Box("gold"))),
        ("shared/star2.svg", Drawn(Box("gold"))),
        ("shared/star3@2x.svg", Drawn(Box("gold"))),
        ("shared/sign.svg", Drawn(Box("red"), 10)),
        ("shared/sign.de.svg", Drawn(Box("red"), 20)),
        ("shared/hello.txt", "plain"),
        ("shared/texts/de/hello.txt", "Hallo"),
        ("shared/texts/en/words.txt", "play = Play"),
        ("shared/texts/de/words.txt", "play = Spielen"),
        ("shared/texts/en/song.txt", "La la"),
        ("shared/texts/de/rhyme.txt", "Eins, zwei"),
    ];

    [Fact]
    public void What_is_heard_in_one_language_has_no_lines_of_others_but_for_want_of_a_translation()
    {
        var sounds = new NameTable<string>();
        foreach (var name in (string[])["pop", "hello.en", "hello.de", "song.en"])
            sounds.Add(name, name);
        // "pop" belongs to no language and stays. "hello.en" gives way to "hello.de", while
        // "song.en" is kept because it has no German form.
        Assert.Equal(["pop", "hello.de", "song.en"], sounds.For("de"));
    }

    [Fact]
    public void A_load_completes_in_the_frame_never_inside_the_call()
    {
        using var folder = new PackedFolder(_files);
        using var host = folder.Open();
        var completed = 0;
        // The second round asks for packs that are already loaded, and even then the load is not
        // done before the next frame. Completed is raised once for each load.
        for (var times = 1; times <= 2; times++)
        {
            var load = Content.Load("meadow", "shared/star");
            load.Completed += _ => completed++;
            Assert.False(load.Done);
            host.Frame();
            Assert.True(load is { Done: true, Failed: false, Progress: 1 });
            Assert.Equal(times, completed);
        }
    }

    [Fact]
    public void A_scene_finds_its_own_things_first_and_then_the_shared_ones()
    {
        using var folder = new PackedFolder(_files);
        using var host = folder.Open();
        Scenes.Register<MeadowScene>("meadow");
        Scenes.Load("meadow");
        host.Play(0.1f);

        Assert.Equal("meadow", Scenes.Active.Name);
        // Textures are named after their pack. "cloud" is taken from the scene's own pack although
        // the shared one has it too, "shared/cloud" gets past that by naming the pack, and "star"
        // is only in the shared one.
        Assert.Equal(["meadow 1", "shared 1", "shared 1"], host.Root.GetAllBelow<SpriteRenderer>().Select(r => r.Sprite!.Texture.Name));
        Assert.Equal("of the meadow", Content.Text("rules"));
        // Asks for star1 to star4. The plain "star" doesn't stand in for star1, "star3@2x" counts
        // as star3, and gaps are null.
        Assert.Equal([false, true, true, false], Content.Series("star", 1, 4).Select(s => s != null));
    }

    [Fact]
    public void Things_follow_the_language_of_the_app_and_are_English_where_it_has_none()
    {
        using var folder = new PackedFolder(_files);
        using var host = folder.Open();
        Content.Load("shared");
        host.Frame();

        Languages.Load("words");
        Assert.Equal("Play, plain", $"{Languages.Text("play")}, {Content.Text("hello")}");
        Assert.Equal(10, Content.Art("sign").Size.X);
        Languages.Code = "de";
        // "song" has no German form and falls back to English.
        Assert.Equal("Spielen, Hallo, La la", $"{Languages.Text("play")}, {Content.Text("hello")}, {Content.Text("song")}");
        Assert.Equal(20, Content.Art("sign").Size.X);
        // Falling back to another language is no fault and must leave nothing in the log.
        Assert.Empty(host.Entries);
    }

    [Fact]
    public void What_is_missing_is_logged_once_and_has_a_stand_in()
    {
        using var folder = new PackedFolder(_files);
        using var host = folder.Open();
        Content.Load("shared");
        host.Frame();
        // The second round must add nothing to the log.
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal("missing", Content.Art("moon").Name);
            Assert.Equal("missing", Content.Figure("meadow/cloud").Name);
            Assert.Equal("missing", Content.Art("meadow/grass").Name);
            Assert.Equal("missing", Content.Sound("moo").Name);
            Assert.Null(Content.Text("moon"));
            Assert.Null(Content.Text("rhyme"));
        }
        Assert.Equal(
            [
                "Picture \"moon\" is missing: the pack \"shared\" has none of this name",
                "Figure \"meadow/cloud\" is missing: the pack \"meadow\" is not loaded",
                "Sound \"moo\" is missing: the pack \"shared\" has none of this name",
                "File \"moon\" is missing: the pack \"shared\" has none of this name",
                "File \"rhyme\" is missing: the pack \"shared\" has it in de only",
            ],
            host.Errors);
    }

    [Fact]
    public void A_damaged_pack_is_refused_and_tried_again_at_the_next_request()
    {
        using var folder = new PackedFolder(_files);
        using var host = folder.Open();
        var file = Path.Combine(folder.Packs, "meadow.pack");
        var good = File.ReadAllBytes(file);
        // The three faults are one byte cut off, the last byte inverted and an empty file. A wrong
        // length is reported as a pack that isn't in, and only a file of the right length as
        // damaged. Each round loads from the changed file, so a refusal must not be remembered.
        foreach (var (bytes, fault) in new (byte[], string)[]
            { (good[..^1], "it is not in"), ([.. good[..^1], (byte)~good[^1]], "its file is damaged"), ([], "it is not in") })
        {
            File.WriteAllBytes(file, bytes);
            var failed = Content.Load("meadow");
            host.Frame();
            Assert.True(failed is { Done: true, Failed: true });
            Assert.StartsWith($"Pack \"meadow\" can't be loaded: {fault}", host.Errors.Last());
        }

        File.WriteAllBytes(file, good);
        // One pack of the two doesn't exist, so the load as a whole fails, yet "meadow" has
        // arrived and can be used.
        var load = Content.Load("meadow", "nowhere");
        host.Frame();
        Assert.True(load.Failed);
        Assert.Equal("cloud", Content.Art("meadow/cloud").Name);
        Assert.StartsWith("Pack \"nowhere\" can't be loaded: it is not in", host.Errors.Last());
    }

    [Fact]
    public void Whatever_a_bent_index_says_is_damage_and_takes_no_memory()
    {
        const int Most = 1 << 20;
        using var folder = new PackedFolder(_files);
        Assert.True(folder.Build());
        var good = folder.Pack("meadow");
        // Puts five values in place of each byte in turn, among them the smallest, the largest and
        // those on both sides of the sign bit. Reading must either work or fail with an error that
        // IsDamage recognizes, never with another one.
        for (var i = 0; i < good.Length; i++)
            foreach (var value in (byte[])[0, 1, 0x7f, 0x80, 0xff])
            {
                byte[] bent = [.. good[..i], value, .. good[(i + 1)..]];
                var before = GC.GetAllocatedBytesForCurrentThread();
                // The entry is made from the bent bytes themselves, so the reader isn't stopped by
                // a mismatch with the catalogue and has to cope with the content.
                var error = Record.Exception(() => new PackReader(new PackFile(bent), CatalogueEntry.Of("meadow", bent)).Read());
                Assert.True(error == null || PackFolder.IsDamage(error), $"Byte {i} as {value}: {error}");
                // Counts what this thread has allocated, so that a bent length can't lead to a
                // huge array. The limit is 1 << 20 bytes, one mebibyte.
                Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, Most);
            }
    }

    [Fact]
    public void A_load_of_something_that_its_pack_lacks_fails()
    {
        using var folder = new PackedFolder(_files);
        using var host = folder.Open();
        var load = Content.Load("shared/star", "shared/moon", "meadow/rules");
        host.Frame();
        Assert.True(load is { Done: true, Failed: true });
        // Only "moon" is to blame. The other two names are found, "rules" by its bare name
        // although its file lies in the folder texts.
        Assert.Equal("\"shared/moon\" can't be loaded: its pack has nothing of this name", Assert.Single(host.Errors));
    }

    /// <summary>
    /// A null text means that the file is deleted instead of overwritten.
    /// </summary>
    [Theory]
    [InlineData("../meadow 12 abc", "line 1 of catalogue.txt is damaged")]
    [InlineData(null, "Could not find file")]
    public void A_damaged_or_missing_catalogue_is_told_once_and_read_again_when_it_is_whole(string? text, string fault)
    {
        using var folder = new PackedFolder(_files);
        Assert.True(folder.Build());
        var file = Path.Combine(folder.Packs, "catalogue.txt");
        var good = File.ReadAllText(file);
        if (text == null)
            File.Delete(file);
        else
            File.WriteAllText(file, text);
        // The packs were built above; building again here would replace the spoilt catalogue.
        using var host = folder.Open(build: false);

        // Has is asked about two packs, yet the fault is logged once. When the file is whole
        // again, the next call reads it without a frame or a new host.
        Assert.False(Content.Has("meadow") || Content.Has("shared"));
        Assert.Contains($"can't be read: {fault}", Assert.Single(host.Errors));
        File.WriteAllText(file, good);
        Assert.True(Content.Has("meadow"));
    }

    [Fact]
    public void A_pack_lives_as_long_as_a_load_or_someone_who_keeps_its_pictures()
    {
        using var folder = new PackedFolder(_files);
        using var host = folder.Open();
        var first = Content.Load("meadow");
        var second = Content.Load("meadow");
        host.Frame();

        var page = Show(host.Root);
        first.Release();
        // The repeated Release must not use up the hold of the second load, so the picture is
        // still found.
        first.Release();
        Collect(host);
        Assert.Equal("cloud", NameOf("meadow/cloud"));

        second.Release();
        Collect(host);
        // The name is no longer known, but the page lives on because the renderer on the screen
        // refers to its texture. It is freed only after Hide has destroyed that object.
        Assert.Equal("missing", NameOf("meadow/cloud"));
        Assert.True(page.IsAlive);

        Hide(host.Root);
        Collect(host);
        Assert.False(page.IsAlive);
    }

    // These stand apart, so that no variable of the test refers to the picture.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static string NameOf(string picture) => Content.Art(picture).Name;

    /// <summary>
    /// Hands back only a weak reference, so the test can watch the texture without keeping it
    /// alive.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference Show(SceneObject root)
    {
        var sprite = Content.Art("meadow/cloud");
        root.Add("Cloud", new SpriteRenderer { Sprite = sprite });
        return new WeakReference(sprite.Texture);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Hide(SceneObject root) => root.Child("Cloud")!.Destroy();

    /// <summary>
    /// The order matters: first the host has to drop its own references, then the collector and the
    /// finalizers run, and a last frame lets the host go on from there.
    /// </summary>
    private static void Collect(TestHost host)
    {
        // What went at the end of one frame is forgotten by the painter in the next.
        host.Play(0.1f);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        host.Frame();
    }

    /// <summary>
    /// Its pack is "meadow", so names without a prefix are looked up there before the shared pack.
    /// </summary>
    private sealed class MeadowScene : SceneDefinition
    {
        protected internal override string Pack => "meadow";

        protected internal override void Build(SceneObject root)
        {
            root.Add("Cloud", new SpriteRenderer { Sprite = Art("cloud") });
            root.Add("Gray cloud", new SpriteRenderer { Sprite = Art("shared/cloud") });
            root.Add("Star", new SpriteRenderer { Sprite = Art("star") });
        }
    }
}
