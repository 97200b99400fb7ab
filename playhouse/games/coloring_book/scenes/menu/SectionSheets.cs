using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>Builds the sheets of a section, as paper cards before its backdrop.</summary>
internal static class SectionSheets
{
    /// <summary>Of a sheet: where its middle lies, from the middle of the picture, and how it is turned.</summary>
    private static readonly (Vector2 At, float Angle)[] _places =
    [
        ((-455, 215), 2), ((50, 225), -1.5f), ((555, 212), 1.5f),
        ((-205, -205), -2), ((305, -200), 2),
    ];

    /// <summary>Beyond any edge of the picture.</summary>
    private const float DecorationWay = 500;

    private static readonly Vector2 _middle = new Vector2(Screen.Width, Screen.Height) / 2;
    private static readonly Vector2 _icon = (PageConfig.IconWidth, PageConfig.IconHeight);

    /// <param name="left">The page from which the child comes back.</param>
    public static SceneObject Make(BookSection section, PageConfig? left, Narrator narrator, HintHand hand)
    {
        var style = SectionStyle.Of(section);
        var all = new SceneObject(section.Name, LayoutRect.Fill()) { Active = false };
        var backdrop = all.Add("Backdrop", LayoutRect.Fill());
        backdrop.Add("Picture", LayoutRect.Fill(), new Image { Sprite = Content.Art($"{section.Name}-backdrop") });
        var decorations = AddDecorations(all, section.Name, style);
        var sheets = all.Add("Sheets", LayoutRect.Fill());
        var icons = section.Pages.Zip(_places, (page, place) => AddSheet(sheets, page, place.At, place.Angle, narrator)).ToArray();
        if (Array.Find(icons, icon => icon.Page == left) is { } painted)
            painted.SceneObject.Add(new PaintedSheetStars { _stars = AddStars(painted.SceneObject.Parent!) });

        all.Add(new SectionOfPages
        {
            pagesContainer = sheets.Rect,
            color = style.Sky,
            bgParent = backdrop,
            bgObject = decorations,
            _sceneForLoading = ConstantScenesName.coloringSceneName,
        });
        all.Add(new PressHint
        {
            _hand = hand,
            _places = [.. icons.Where(icon => icon.Page != left).Select(icon => icon.Transform)],
            _prefers = static sheet => !sheet.SceneObject.Get<IconButtonController>()!.IsPainted,
            _newcomerPause = 3.5f,
        });
        return all;
    }

    private static BackgroundObjectsAnimation AddDecorations(SceneObject section, string name, SectionStyle style)
    {
        var decorations = section.Add("Decorations", LayoutRect.Fill());
        return decorations.Add(new BackgroundObjectsAnimation
        {
            animationObjects =
            [
                .. style.Decorations.Select((place, i) => new AnimationObject(
                    decorations.Add($"Decoration {i + 1}", LayoutRect.At(Alignment.Center, place.At - _middle + place.Edge * DecorationWay),
                        new FigureFrame { Figure = Content.Figure($"{name}-decor-{i + 1}") },
                        new TouchReaction { _movement = Movements.Wobble, _sound = Content.Sound("boing") }).Rect,
                    decorations.Add($"Place {i + 1}", LayoutRect.At(Alignment.Center, place.At - _middle)).Rect)),
            ],
        });
    }

    private static IconButtonController AddSheet(SceneObject sheets, PageConfig page, Vector2 at, float angle, Narrator narrator)
    {
        var slot = sheets.Add("Slot", LayoutRect.At(Alignment.Center, at, _icon));
        slot.Transform.Angle = angle;
        var painting = new Image { Sprite = page is ColoringPageConfig ? null : Content.Art("blank-icon") };
        var lines = new Image { TakesPointers = false, Enabled = false };
        var stickers = new Image { TakesPointers = false, Enabled = false };
        var speech = new SpeechDataContainer { speechData = Configurations.Get<SpeechData>(PageSpeech.KeyOf(page)) };
        var icon = new IconButtonController
        {
            Page = page,
            tapSound = Content.Sound("page-tap"),
            _speechDataContainer = speech,
            _image = lines,
            _stickers = stickers,
        };

        // The slot pops in, the sheet in it gives way to a finger.
        var sheet = slot.Add(page.Name, LayoutRect.Fill(),
            new SortingGroup(), painting, new Button(), speech, icon, new TouchReaction { _sound = Content.Sound("pop") });
        sheet.Add("Paper", LayoutRect.At(Alignment.Center),
            new Image { Sprite = Content.Art("paper-card"), Order = -1, TakesPointers = false });
        sheet.Add("Lines", LayoutRect.Fill(), lines);
        sheet.Add("Stickers", LayoutRect.Fill(), stickers);
        icon._chosen.Add(() =>
        {
            narrator.Stop();
            // It is heard until its end, in the page's scene.
            Content.Sound(PageSpeech.NameOf(page)).PlayOnce();
        });
        return icon;
    }

    /// <summary>They lie over all sheets.</summary>
    private static SceneObject AddStars(SceneObject slot)
    {
        var stars = slot.Add(Bursts.Stars());
        stars.Active = false;
        stars.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        stars.Get<ParticleEmitter>()!.Shape = new RoundShape { Size = _icon / Screen.PixelsPerUnit };
        return stars;
    }
}
