/*
 * Checks which art folders have their pages on the graphics device while loads, scenes and
 * templates come and go. The constructor packs eight small drawings, opens a host on them and
 * loads the packs "farm" and "shared", which by itself brings no folder onto the card. Each test
 * then takes or drops holds on folders, lets the host run so that the change takes effect, and
 * mostly compares OnCard with the expected folder names. Scenes come from Open, which registers a
 * FarmScene and plays until it is there. Stalls and failed loads are read from the host's Errors.
 */
using static Stage.Tests.PackedFolder;

namespace Stage.Tests;

public sealed class ArtFolderTests : IDisposable
{
    /// <summary>
    /// The order here is the order of the names in OnCard, so expected strings must follow it.
    /// There is no plain "shared", because that pack has drawings only in its subfolders.
    /// </summary>
    private static readonly string[] _all = ["farm", "farm/barn", "farm/barn/loft", "farm/pond", "shared/hand", "shared/stars"];

    /// <summary>
    /// "fence" lies directly in "farm", so it can bring that folder without the ones below it.
    /// "sign" has a German variant in the same folder.
    /// </summary>
    private readonly PackedFolder _packs = new(
        ("farm/fence.svg", Drawn(Box("white"))),
        ("farm/barn/cow.svg", Drawn(Box("brown"))),
        ("farm/barn/sign.svg", Drawn(Box("red"))),
        ("farm/barn/sign.de.svg", Drawn(Box("blue"))),
        ("farm/barn/loft/owl.svg", Drawn(Box("gray"))),
        ("farm/pond/duck.svg", Drawn(Box("yellow"))),
        ("shared/hand/hand.svg", Drawn(Box("pink"))),
        ("shared/stars/star.svg", Drawn(Box("gold"))));

    private readonly TestHost _host;

    /// <summary>
    /// The frame lets the packs arrive, so that a test can ask for drawings and folders by name
    /// from its first line.
    /// </summary>
    public ArtFolderTests()
    {
        _host = _packs.Open();
        Content.LoadPacks("farm", "shared");
        _host.Frame();
    }

    /// <summary>
    /// A folder counts as soon as one of its pages has a DeviceId other than 0. With no such folder
    /// the join gives an empty string, which is how tests state that everything has gone.
    /// </summary>
    private string OnCard => string.Join(' ', _all.Where(name => FolderCalled(name).Pages.Exists(page => page.DeviceId != 0)));

    public void Dispose()
    {
        _host.Dispose();
        _packs.Dispose();
    }

    /// <summary>
    /// The name of a folder brings that folder and all below it, so "farm/barn" includes the loft.
    /// "farm/cow" is no folder but a drawing found in farm/barn, so it brings only the folder that
    /// contains it and leaves the loft out.
    /// </summary>
    [Theory]
    [InlineData("farm", "farm farm/barn farm/barn/loft farm/pond")]
    [InlineData("farm/barn", "farm/barn farm/barn/loft")]
    [InlineData("farm/barn/loft", "farm/barn/loft")]
    [InlineData("farm/cow", "farm/barn")]
    public void A_load_brings_the_folders_that_it_names_until_its_release(string name, string folders)
    {
        var load = Content.Load(name);
        _host.Frame();
        Assert.True(load is { Done: true, Failed: false });
        Assert.Equal(folders, OnCard);

        load.Release();
        _host.Frame();
        // The release takes effect in the frame after it, and no texture memory at all remains,
        // whether of a folder or of anything else.
        Assert.Equal(0, _host.Host.Painter.Graphics.TextureBytes);
    }

    [Fact]
    public void A_folder_stays_until_the_last_who_holds_it_is_gone()
    {
        var room = _host.Root.Add("Room");
        var first = Content.Load("farm/pond");
        Content.Load("farm/pond").BoundTo(room);
        _host.Frame();

        first.Release();
        // A second Release of the same load must not count again, or it would take away the hold
        // that the room's load still has.
        first.Release();
        _host.Play(0.1f);
        Assert.Equal("farm/pond", OnCard);

        // BoundTo ties the other load to the room, so destroying the room releases it without a
        // call to Release.
        room.Destroy();
        _host.Play(0.1f);
        Assert.Equal("", OnCard);
    }

    [Fact]
    public void A_folder_that_two_rooms_share_stays_when_one_load_takes_the_place_of_the_other()
    {
        var first = Content.Load("farm/barn", "farm/pond");
        Open("Yard", []).Root.Add(Content.Figure("duck"));
        // The device id is noted in order to tell a page that stayed from one that was removed and
        // uploaded anew; OnCard alone would look the same for both.
        var pond = FolderCalled("farm/pond").Pages[0].DeviceId;

        // The new load is asked for before the old one is released, with no frame in between, so
        // farm/pond is wanted throughout. "farm/fence" adds only "farm", while farm/barn loses its
        // sole holder.
        Content.Load("farm/fence", "farm/pond");
        first.Release();
        _host.Root.Add(Content.Figure("duck"));
        _host.Play(0.1f);

        Assert.Empty(_host.Errors);
        Assert.Equal(("farm farm/pond", pond), (OnCard, FolderCalled("farm/pond").Pages[0].DeviceId));
    }

    [Fact]
    public void A_scene_holds_what_it_names_and_what_it_opens_with_and_nothing_after_its_end()
    {
        // farm/barn is held because the scene names it, shared/hand because the scene draws "hand"
        // while it is built.
        Open("Barn", ["farm/barn"], "hand");
        Assert.Equal("farm/barn farm/barn/loft shared/hand", OnCard);
        // The German sign is a drawing not used so far, but its folder is already held by the
        // scene, so adding it must cause no stall.
        Languages.Code = "de";
        _host.Root.Add(Content.Figure("sign"));
        _host.Frame();

        // "hand" is wanted by both scenes and stays, while the barn folders end with their scene.
        // "fence" brings "farm" alone, without its subfolders.
        Open("Pond", ["farm/pond"], "hand", "fence");
        Assert.Equal("farm farm/pond shared/hand", OnCard);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_scene_beside_others_keeps_its_folders_when_they_go()
    {
        var barn = Open("Barn", ["farm/barn"], "hand");
        // Both scenes draw "hand", so unloading Barn must leave shared/hand for Pond and take only
        // the two barn folders.
        Scenes.Register("Pond", () => new FarmScene(["farm/pond"], ["duck", "hand"]));
        Scenes.LoadAdditive("Pond");
        _host.Play(0.1f);
        Assert.Equal("farm/barn farm/barn/loft farm/pond shared/hand", OnCard);

        Scenes.Unload(barn);
        _host.Play(0.1f);
        Assert.Equal("farm/pond shared/hand", OnCard);
        Assert.Empty(_host.Errors);
    }

    /// <summary>
    /// While scenes are hidden, the old one gives up its farm folders before the next is shown,
    /// even "farm", which a load bound to one of its objects holds. While they are visible, the
    /// folders of both lie on the card together. shared/hand remains in either case.
    /// </summary>
    [Theory]
    [InlineData(true, "farm/pond shared/hand")]
    [InlineData(false, "farm farm/barn farm/barn/loft farm/pond shared/hand")]
    public void Only_a_hidden_scene_makes_room_for_the_next(bool isHidden, string meanwhile)
    {
        var barn = Open("Barn", ["farm/barn"], "cow", "hand");
        Content.Load("farm/fence").BoundTo(barn.Root.Add("Room"));
        _host.Frame();

        Scenes.AreHidden = isHidden;
        Scenes.Register("Pond", () => new FarmScene(["farm/pond"], ["duck"]));
        // Pond is loaded but kept from taking over, which holds the moment between the two scenes
        // still so that the card can be looked at.
        Scenes.Load("Pond").MayActivate = false;
        _host.Play(0.1f);

        Assert.Equal(meanwhile, OnCard);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_scene_that_has_made_room_takes_none_back_for_what_it_spawns_or_films()
    {
        var barn = Open("Barn", ["farm/barn"], "cow");
        // A camera that draws into a texture could ask for the barn's pictures even while the
        // scenes are hidden, so it is part of the trial.
        barn.Root.Add("Mirror", new Camera { Target = new Texture(16, 9) });
        Scenes.AreHidden = true;
        Scenes.Register("Pond", () => new FarmScene(["farm/pond"], ["duck"]));
        Scenes.Load("Pond").MayActivate = false;
        _host.Play(0.1f);

        // "owl" lies in the loft, which has been given up by now. Neither this new figure nor the
        // mirror may bring a folder back, and neither may be logged as a stall.
        barn.Root.Add(Content.Figure("owl"));
        _host.Play(0.1f);

        Assert.False(FolderCalled("farm/barn").IsThere);
        Assert.False(FolderCalled("farm/barn/loft").IsThere);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_requested_template_waits_for_its_folders_and_takes_them_along()
    {
        Open("Yard", []);
        Templates.Register("Pond", static () => Content.Figure("duck"), "farm/pond");
        var pond = Templates.Request("Pond");
        // A second request is given up at once; the first must still succeed and keep the folder.
        Templates.Request("Pond").Release();
        _host.Play(0.1f);
        Assert.True(pond.Succeeded);
        Assert.Equal("farm/pond", OnCard);

        // The hold passes from the request to the object it made, so the folder goes when that
        // object is destroyed.
        pond.Result!.Destroy();
        _host.Play(0.1f);
        Assert.Equal("", OnCard);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_template_whose_folder_is_missing_fails()
    {
        // The factory itself needs no art and would succeed, so the failure can come only from the
        // folder "farm/sky", which doesn't exist.
        Templates.Register("Moon", static () => new SceneObject("Moon"), "farm/sky");
        var moon = Templates.Request("Moon");
        _host.Play(0.1f);

        Assert.True(moon is { Done: true, Succeeded: false });
        Assert.StartsWith("\"farm/sky\" can't be loaded", Assert.Single(_host.Errors));
    }

    [Fact]
    public void A_drawing_of_a_folder_that_nobody_holds_is_one_stall_unless_the_scene_is_hidden()
    {
        Open("Yard", []);
        // The hidden "hand" brings its folder without a complaint, and the visible one finds it
        // there. The first visible "duck" is the stall, and the second finds its folder unpacked,
        // which leaves exactly one error.
        Scenes.AreHidden = true;
        _host.Root.Add(Content.Figure("hand"));
        Scenes.AreHidden = false;
        _host.Root.Add(Content.Figure("hand"));
        _host.Root.Add(Content.Figure("duck"));
        _host.Root.Add(Content.Figure("duck"));
        _host.Play(0.1f);

        Assert.Equal(
            "Stall in \"Yard\": the folder \"farm/pond\" is unpacked in mid-play for \"duck\"; "
            + "name it in the ArtFolders of the scene or template, or keep a Content.Load of it",
            Assert.Single(_host.Errors));
        Assert.Equal("farm/pond shared/hand", OnCard);
    }

    [Fact]
    public void What_survives_its_scene_without_holding_its_folder_is_a_stall_and_still_shown()
    {
        // Barn names no folder and holds farm/barn only because it opens with "cow". The cow
        // outlives it, so when Yard replaces Barn the folder has lost its holder although it is
        // still drawn.
        Open("Barn", [], "cow").Root.Child("cow")!.MakePermanent();
        Open("Yard", []);

        Assert.StartsWith("Stall in \"Yard\": the folder \"farm/barn\"", Assert.Single(_host.Errors));
        Assert.Equal("farm/barn", OnCard);
    }

    [Fact]
    public void What_only_a_camera_with_a_target_sees_is_a_stall_too()
    {
        Open("Barn", [], "cow").Root.Child("cow")!.MakePermanent();
        // The cow is put at x = 100, where only the mirror camera of the next scene is placed to
        // see it, so that the stall comes from a camera with a target.
        Scenes.Permanent.Root.Child("cow")!.Transform.Position = (100, 0);
        Open("Yard", []).Root.Add("Mirror", at: (100, 0, -10), new Camera { Target = new Texture(16, 9) });
        _host.Frame();

        Assert.StartsWith("Stall in \"Yard\": the folder \"farm/barn\"", Assert.Single(_host.Errors));
    }

    /// <summary>
    /// FoldersOf can answer with folders below the named one too, so the exact name is picked out.
    /// Single throws unless exactly one matches, which exposes a misspelt name in a test.
    /// </summary>
    private ArtFolder FolderCalled(string name) => _host.Host.Content.Names.FoldersOf(name).Single(folder => folder.Name == name);

    /// <summary>
    /// Replaces the active scene by a FarmScene and plays on for a moment. The load must have
    /// finished by then, since its Scene is returned without a check for null.
    /// </summary>
    private Scene Open(string key, string[] folders, params string[] drawings)
    {
        Scenes.Register(key, () => new FarmScene(folders, drawings));
        var load = Scenes.Load(key);
        _host.Play(0.1f);
        return load.Scene!;
    }

    /// <summary>
    /// Its pack is "farm", so "duck" needs no prefix, while "hand" is found in the shared pack.
    /// ArtFolders are what it names, drawings what it opens with; tests vary the two separately.
    /// </summary>
    private sealed class FarmScene(string[] folders, string[] drawings) : SceneDefinition
    {
        protected internal override string Pack => "farm";

        protected internal override IReadOnlyList<string> ArtFolders => folders;

        protected internal override void Build(SceneObject root)
        {
            root.Add("Camera", new Camera());
            foreach (var drawing in drawings)
                root.Add(Figure(drawing));
        }
    }
}
