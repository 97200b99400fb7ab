/*
 * Tests how promoted apps appear on a button, in an icon panel and in a row of banners. AddButton
 * or Make builds the scene around one shared key, and HandOut then dispatches the apps under that
 * key, as a finished download would. Each app points to a picture file written before every test,
 * except for "lost", whose path leads to no file. The tests compare which apps were taken, the
 * sizes of their pictures and the state of the row.
 */
using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class PromotionViewTests : IDisposable
{
    /// <summary>An app whose pictures never came.</summary>
    private const string Lost = "lost";

    private static readonly AdvertisingInternalID _key = new(0, "shelf");

    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    /// <summary>
    /// Field initialisers run from top to bottom, so the host exists before the data folder is
    /// read.
    /// </summary>
    private readonly string _picture = Path.Combine(Folders.Data, "picture.png");

    public PromotionViewTests() => SafeFile.Write(_picture, PictureFile.ToPng(new Bitmap(20, 30)));

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// An installed app and one without a picture are both passed over: with bear installed, cat is
    /// shown. When no app is left, the button has no container and stays at 300, outside its shown
    /// position of -20.
    /// </summary>
    [Theory]
    [InlineData("bear cat", "bear", "cat")]
    [InlineData("bear cat", "bear cat", null)]
    [InlineData("lost cat", "bear", "cat")]
    public void The_button_shows_an_app_that_is_not_here_yet_or_stays_away(string promoted, string installed, string? shown)
    {
        foreach (var name in installed.Split(' '))
            Prefs.Load("user-prefs-advertising").Set(name + "_isInstalled", true);
        var button = AddButton();
        var place = button.SceneObject.Rect;
        HandOut(promoted.Split(' '));
        _host.Play(1.1f);
        Assert.Equal((shown, shown == null ? 300 : -20), (button.ADContainer?.AppName, place.AnchoredPosition.X));

        // Hiding begins 0.4 seconds after showing, and the button must still end at its hidden
        // place.
        button.Show();
        _host.Play(0.4f);
        button.Hide();
        _host.Play(1.1f);
        Assert.Equal(300, place.AnchoredPosition.X);
    }

    /// <summary>
    /// On the button a small picture keeps its size and a large one shrinks to 320 on its longer
    /// side: 4096 by 2048 becomes 320 by 160. The icon may also grow to its frame of 264, so 20 by
    /// 30 is enlarged 8.8 times to 176 by 264.
    /// </summary>
    [Theory]
    [InlineData(20, 30, 20, 30, 176, 264)]
    [InlineData(320, 320, 320, 320, 264, 264)]
    [InlineData(4096, 2048, 320, 160, 264, 132)]
    public void Pictures_of_all_sizes_keep_their_proportions_and_their_frame(
        int width, int height, int onButtonWidth, int onButtonHeight, int asIconWidth, int asIconHeight)
    {
        var file = PictureFile.ToPng(new Bitmap(width, height));
        SafeFile.Write(_picture, file);
        var button = AddButton();
        var iconPicture = new AdPicture { _grows = true };
        var icon = new AdPanelIcon { imageType = ImagePropertyType.icon, _picture = iconPicture };
        _host.Root.Add("Icons", new Canvas())
            .Add("App", LayoutRect.At(Alignment.Center, size: (264, 264)), icon, new SceneObject("face", new LayoutRect(), iconPicture));
        icon.InitIcon(App("bear"), _ => { });
        HandOut("bear");
        _host.Play(0.1f);

        Assert.Equal((onButtonWidth, onButtonHeight), button._picture.Rect.Size);
        Assert.Equal((asIconWidth, asIconHeight), iconPicture.Rect.Size);
        // Limits the picture held in memory to twice the frame's width, 528, however large the
        // file is. The next check makes sure that the file itself was not rewritten.
        Assert.InRange(iconPicture.Texture!.Width, 20, 2 * 264);
        Assert.Equal(file, SafeFile.Read(_picture));
    }

    /// <summary>
    /// The row begins with a spacing of 7. Six icons scroll and keep it, five stand still and keep
    /// it too, while three are spread out, wider on a camera of width 16 than on one of 12. The
    /// lost app is handed out as well but must add no icon, so the row has exactly count children.
    /// </summary>
    [Theory]
    [InlineData(6, 16, true, 7)]
    [InlineData(5, 16, false, 7)]
    [InlineData(3, 16, false, 280)]
    [InlineData(3, 12, false, 180)]
    public void Few_icons_stand_apart_and_more_than_five_go_round(int count, int width, bool scrolls, float spacing)
    {
        var row = new RowLayout { Spacing = 7 };
        var panel = new AdPanel { _layoutGroup = row, _camera = new Camera { Area = new Rect(0, 0, width, 9) } };
        _host.Root.Add("Camera", panel._camera);
        Make(panel, row);
        panel.Show();
        HandOut(Enumerable.Range(0, count).Select(number => $"{number}").Append(Lost));
        _host.Play(0.5f);
        Assert.Equal((count, scrolls, spacing), (row.SceneObject.Transform.Children.Count, panel._arrows.Active, row.Spacing));
        // Make leaves the content at -2048 and invisible, so this shows that Show has finished
        // bringing it in.
        Assert.Equal((Vector3.Zero, 1), (panel._content.LocalPosition, panel._group.Alpha));
    }

    /// <summary>
    /// Zero still means that one app arrives, the lost one; since it has no picture, the note must
    /// appear. Scrolling and arrows need at least two banners.
    /// </summary>
    [Theory]
    [InlineData(0, false, true)]
    [InlineData(1, false, false)]
    [InlineData(2, true, false)]
    public void One_banner_stands_still_and_a_note_stands_in_for_none(int count, bool scrolls, bool hasNote)
    {
        var banners = new AdBanners();
        Make(banners, new RowLayout());
        HandOut(Enumerable.Range(0, count).Select(number => $"{number}").Append(Lost));
        Assert.Equal((scrolls, scrolls, hasNote), (banners._scrollRect.Enabled, banners._arrows.Active, banners._note.Active));
    }

    private AdButton AddButton()
    {
        var picture = new AdPicture();
        // The shown position is -20, while the layout below places the button at 300, which the
        // tests take as hidden.
        var button = new AdButton { jsonPropertyKey = _key, _picture = picture, _showPosition = (-20, 0) };
        _host.Root.Add("Canvas", new Canvas())
            .Add("Button", LayoutRect.At(Alignment.Right, (300, 0), (320, 320)), button,
                new SceneObject("Picture", LayoutRect.At(Alignment.Center), picture));
        return button;
    }

    private void Make(AdRow shelf, RowLayout row)
    {
        shelf.jsonPropertyKey = _key;
        shelf._scrollRect = new ScrollView { Vertical = false };
        shelf._scroll = new UiScrollBase { _initByUser = true, _offset = 107 };
        shelf._group = new UiGroup { Alpha = 0 };
        // The template makes a new icon with its own picture on each call, so icons do not share a
        // picture.
        shelf._iconTemplate = new Template("App", () =>
        {
            var picture = new AdPicture();
            var icon = new AdPanelIcon { imageType = ImagePropertyType.icon, _picture = picture };
            return new SceneObject("App", new LayoutRect(), icon, new SceneObject("face", new LayoutRect(), picture));
        });
        var root = _host.Root.Add("Canvas", new Canvas());
        (shelf._arrows, shelf._note) = (root.Add("Arrows"), root.Add("Note"));
        var view = new SceneObject("View", LayoutRect.At(Alignment.Center, size: (535, 100)),
            shelf._scrollRect, shelf._scroll, new UiInfiniteScroll());
        view.Add("Row", LayoutRect.At(Alignment.Center), row);
        var content = root.Add("Content", LayoutRect.At(Alignment.Center, (0, -2048)), shelf._group, view);
        shelf._content = content.Rect;
        // The shelf joins the scene last, when the row, the content and the other parts it refers
        // to are in place.
        root.Add("Shelf", shelf);
    }

    /// <summary>
    /// Accepts a single name, an array or a sequence, and turns each into a container under the
    /// shared key.
    /// </summary>
    private void HandOut(params IEnumerable<string> names) =>
        Signals.Get<WaitAdContainers>().Dispatch(_key.keyName, [.. names.Select(App)]);

    /// <summary>
    /// Gives the app one entry for each image type, all with the same file, so it has a picture
    /// whichever type a component asks for.
    /// </summary>
    private AdContainer App(string name) => new()
    {
        AppName = name,
        UrlScheme = name,
        Images = [.. Enum.GetNames<ImagePropertyType>().Select(type => new ImagesProperty
        {
            ImageType = type,
            Locale = "en",
            LocalPathImage = name == Lost ? _picture + Lost : _picture,
        })],
    };
}
