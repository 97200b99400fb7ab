/*
 * Follows a large two-colored drawing from its pack to the texture memory of an offscreen window.
 * Each test calls Start first, which builds the pack, opens a host on the window and loads the
 * pack; the test then loads the folder's drawings or uses them unloaded. PlayUntil runs frames
 * until a condition holds, and the results are read as pixels, texture bytes and reported errors.
 * Sharing a collection with WindowTests keeps the two from running at the same time.
 */
using static Stage.Tests.PackedFolder;

namespace Stage.Tests;

/// <summary>Pages on their way to a real graphics card, with frames that don't wait for the workers.</summary>
[Collection(nameof(WindowTests))]
public sealed class PageUploadTests : IDisposable
{
    private static readonly Color32 _red = new(255, 0, 0, 255);
    private static readonly Color32 _blue = new(0, 0, 255, 255);
    /// <summary>
    /// SVG counts y downward, so red is the upper half. Bitmaps and screenshots count rows from
    /// below, which is why the tests expect blue at the low row numbers.
    /// </summary>
    private static readonly string _stripes = Box("red", 0, 0, 2000, 500) + Box("blue", 0, 500, 2000, 500);

    private readonly PackedFolder _packs = new(
        ("farm/flag.svg", $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 2000 1000\">{_stripes}</svg>"));

    private readonly SdlWindow _window = new(new WindowOptions { Offscreen = true, Width = 640, Height = 360 });
    private TestHost _host = null!;

    private Graphics Graphics => _host.Host.Painter.Graphics;

    public void Dispose()
    {
        // The host goes first, as it still uses the window and the packs.
        _host.Dispose();
        _window.Dispose();
        _packs.Dispose();
    }

    [Fact]
    public void A_large_page_comes_over_several_frames_and_whole_also_after_it_was_given_up_halfway()
    {
        Start();
        var load = Content.Load("farm");
        // PlayUntil stops at the first frame with texture bytes, so the page is caught while part
        // of it is still to come.
        PlayUntil(() => Graphics.TextureBytes > 0);
        Assert.False(load.Done);
        load.Release();
        _host.Frame();
        Assert.Equal(0, Graphics.TextureBytes);

        // The second load has to bring the whole page again, since nothing of the first is left;
        // both stripes are checked so that a missing half would show.
        load = Content.Load("farm");
        PlayUntil(() => load.Done);
        var flag = Bitmap.Of(Content.Art("farm/flag"));

        Assert.Equal((_red, _blue), (flag[1000, flag.Height - 5], flag[1000, 5]));
        Assert.Empty(_host.Errors);
    }

    [Theory]
    [InlineData(false, "name it in the ArtFolders of the scene or template, or keep a Content.Load of it")]
    [InlineData(true, "wait for the load that brings it")]
    public void A_stalled_drawing_is_right_in_its_first_frame_also_when_drawn_small(bool isOnItsWay, string wayOut)
    {
        Start();
        if (isOnItsWay)
        {
            // One frame starts the load without finishing it, so the figure below still stalls,
            // but the error names a different way out.
            Content.Load("farm");
            _host.Frame();
        }
        _host.Root.Add(Content.Figure("farm/flag", scale: 0.2f));
        _host.Frame();
        var seen = Screen.TakeScreenshot();

        Assert.Equal((_red, _blue), (seen[960, 590], seen[960, 490]));
        Assert.EndsWith(wayOut, Assert.Single(_host.Errors));
    }

    [Fact]
    public void Pixels_that_are_read_behind_a_loading_screen_are_waited_for()
    {
        Start();
        // While scenes are hidden, waiting for pixels is no stall, so the same kind of read that
        // is an error elsewhere reports nothing here.
        Scenes.AreHidden = true;

        Assert.Equal(_blue, Bitmap.Of(Content.Art("farm/flag"))[1000, 5]);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void Reading_a_drawing_whose_folder_has_gone_is_a_stall()
    {
        Start();
        var load = Content.Load("farm");
        PlayUntil(() => load.Done);
        var flag = Content.Art("farm/flag");
        load.Release();
        _host.Frame();

        // The sprite outlives its folder and its pixels can still be read, at the price of a
        // reported stall.
        Assert.Equal(_blue, Bitmap.Of(flag)[1000, 5]);
        Assert.StartsWith("Stall", Assert.Single(_host.Errors));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_photo_outlasts_the_folder_of_what_it_shows(bool drawsOnlyShots)
    {
        Start(drawsOnlyShots: drawsOnlyShots);
        var load = Content.Load("farm");
        PlayUntil(() => load.Done);
        var photo = new Texture(192, 108);
        var room = _host.Root.Add("Room", Content.Figure("farm/flag"));
        room.Add("Photographer", new Camera { Target = photo });
        // Bound to the room, the load ends when the room is destroyed, without a Release.
        load.BoundTo(room);
        room.Destroy();
        _host.Play(0.1f);

        Assert.Equal(_blue, Bitmap.Of(photo)[96, 30]);
        // Only the photo's own bytes remain, so the page it was taken of has left the graphics
        // card.
        Assert.Equal(photo.DeviceBytes, Graphics.TextureBytes);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_damaged_page_fails_its_load_is_told_once_and_drawn_grey()
    {
        // The last 16 bytes are overwritten. The pack itself still loads in Start, so the damage
        // comes to light only when the drawings are unpacked.
        Start(damage: static pack => pack.AsSpan(^16..).Fill(0xff));
        var load = Content.Load("farm");
        PlayUntil(() => load.Done);
        _host.Root.Add(Content.Figure("farm/flag", scale: 0.2f));
        _host.Play(0.1f);

        Assert.True(load.Failed);
        Assert.StartsWith("Drawings of \"farm\" can't be unpacked", Assert.Single(_host.Errors));
        Assert.Equal(new Color32(200, 200, 200, 255), Screen.TakeScreenshot()[960, 590]);
        Assert.Equal(0, Graphics.TextureBytes);
    }

    /// <param name="damage">The catalogue lists the pack as it is afterwards.</param>
    private void Start(Action<byte[]>? damage = null, bool drawsOnlyShots = false)
    {
        Assert.True(_packs.Build());
        var pack = _packs.Pack("farm");
        damage?.Invoke(pack);
        File.WriteAllBytes(Path.Combine(_packs.Packs, "farm.pack"), pack);
        File.WriteAllText(Path.Combine(_packs.Packs, Catalogue.FileName), $"{CatalogueEntry.Of("farm", pack)}\n");

        // WaitForContent is not set here, unlike in PackedFolder.Open, so loads can be seen
        // unfinished.
        _host = new TestHost(new HostOptions { Window = _window, Packs = _packs.Packs, DrawsOnlyShots = drawsOnlyShots });
        _host.Root.Add("Camera", new Camera());
        var load = Content.LoadPacks("farm");
        PlayUntil(() => load.Done);
    }

    /// <summary>
    /// At least one frame runs before the condition is asked, and it is asked after each frame;
    /// after 30 seconds without success the test fails.
    /// </summary>
    private void PlayUntil(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        _host.Frame();
        return condition();
    }, TimeSpan.FromSeconds(30)));
}
