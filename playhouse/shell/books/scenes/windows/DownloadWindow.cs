/*
 * Builds the popup for one book's download and hands its parts to a DownloadPopup, whose methods
 * the buttons call. Three state objects share one place on the panel, so they would cover each
 * other if more than one were active. The bar with the worm lies outside of them and thus doesn't
 * vanish with any of them. The worm is made before the states and is given the "coming" one
 * afterwards, because that is what it watches.
 */
namespace Playhouse.Shell;

/// <summary>A book's cover, a worm that crawls as far as the book has come, and what a parent may do about it.</summary>
internal static class DownloadWindow
{
    private static readonly Vector2 _coverSize = (360, 456);

    /// <summary>The place on the panel of all that belongs to one state of the download.</summary>
    private static LayoutRect StatePlace => LayoutRect.At(Alignment.TopRight, (-110, -130), (700, 560));

    /// <param name="windows">A canvas.</param>
    /// <param name="gate">Asks before a book is removed.</param>
    public static DownloadPopup AddTo(SceneObject windows, ParentGate gate)
    {
        var popup = new DownloadPopup { previewTemplate = new Template("Preview", MakePreview), _gate = gate };
        var panel = popup.AddPanel(windows, "books-download-title", (1400, 800));
        popup.previewContainer = AddFrame(panel);
        var worm = AddProgress(panel, popup);
        popup.progressGo = AddState(panel, "books-coming", "books-pause", "icon-pause", popup.PauseDownload);
        popup.continueButton = AddState(panel, "books-waiting", "books-go-on", "icon-play", popup.ValidateDownload);
        popup.downloadButton = AddState(panel, "books-missing", "books-fetch", "icon-fetch", popup.ValidateDownload);
        // Bookworm reads this on each frame, so it has to be set before the first one.
        worm._progress = popup.progressGo;
        // The waiting state gets this button too, but not the state of a missing book.
        AddRemove(popup.progressGo, popup);
        AddRemove(popup.continueButton, popup);
        panel.AddCloseButton().Clicks(popup.Hide);
        return popup;
    }

    private static Transform AddFrame(SceneObject panel)
    {
        // The card is 408 by 506. The margins of its room take 24 + 24 and 24 + 26 of that, which
        // leaves just the 360 by 456 of the cover.
        var frame = panel.Add("Cover", LayoutRect.At(Alignment.Left, (110, 10), _coverSize + (48, 50)),
            new Image { Sprite = Content.Art("photo-card") });
        frame.Transform.Angle = 3;
        return frame.Add("Room", LayoutRect.Fill(new Margins(24, 24, 24, 26))).Transform;
    }

    private static SceneObject MakePreview()
    {
        var preview = new Preview();
        var picture = new SceneObject("Preview", LayoutRect.Fill(), new RawImage(), preview);
        preview._loading = picture.Add("Loading", LayoutRect.Fill(new Margins(30, 30, 30, 30)))
            .Add(new Label { Font = "OpenSans-SemiBold", MaxFontSize = 36, Wraps = true, Color = Panels.Ink });
        return picture;
    }

    private static Bookworm AddProgress(SceneObject panel, DownloadPopup popup)
    {
        // Fits between the text and the buttons of a state: those leave free what is 200 to 540
        // below the panel's top, and this takes 376 to 440. It takes no pointers, so it can't
        // catch taps meant for what it overlaps.
        var progress = panel.Add("Progress", LayoutRect.At(Alignment.TopRight, (-110, -376), (700, 64)),
            new UiGroup { TakesPointers = false });
        popup.progressText = progress.Add("Percent", LayoutRect.At(Alignment.Right, default, (150, 64)))
            .Add(new Label { Font = "OpenSans-SemiBold", MaxFontSize = 42, Alignment = Alignment.Right, Color = Panels.Ink });
        // Even an empty one shows its round end.
        var room = progress.Add("Way", LayoutRect.Fill(new Margins(0, 170, 0, 0)), new Image { Sprite = Content.Art("book-way") })
            .Add("Room", LayoutRect.Fill(new Margins(8, 56, 8, 8)));
        // Reaches 48 into the right margin of 56, so 8 stay free at the full end, as at the left.
        var done = room.Add("Done", LayoutRect.Fill(new Margins(0, -48, 0, 0)), new Image { Sprite = Content.Art("book-way-done") });
        var figure = Content.Figure("bookworm");
        // Bookworm looks for the animator below its own object when it wakes, so the figure gets
        // it before Bookworm is added.
        figure.Add(new Animator(BookwormAnimations.Machine));
        var worm = room.Add("Worm", LayoutRect.At(Alignment.Left, (24, 108), (216, 177)), new FigureFrame { Figure = figure });
        popup.progressSlider = progress.Add(new Slider { Bar = done.Rect, Handle = worm.Rect });
        return worm.Add(new Bookworm());
    }

    /// <summary>What is said and offered in one state of the download.</summary>
    private static SceneObject AddState(SceneObject panel, string text, string offer, string icon, Action action)
    {
        // The text's term also names the object, as the offer's term names its button.
        var state = panel.Add(text, StatePlace);
        state.AddText(text, LayoutRect.At(Alignment.Top, default, (700, 70))).MaxFontSize = 46;
        state.AddMainButton(offer, offer, LayoutRect.At(Alignment.BottomLeft, default, (430, 150))).Clicks(action).AddIcon(icon);
        return state;
    }

    private static void AddRemove(SceneObject state, DownloadPopup popup) =>
        state.AddButton("Remove", "books-remove", LayoutRect.At(Alignment.BottomRight, (0, 10), (240, 110)))
            .Clicks(popup.RemoveFromDownloadQueue);
}
