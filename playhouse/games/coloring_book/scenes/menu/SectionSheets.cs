using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>Builds the sheets of a section, which hang from the two lines across its backdrop.</summary>
internal static class SectionSheets
{
    /// <summary>A little away from the corner's button.</summary>
    private static readonly Vector2 _sheetsMiddle = (15, 0);

    /// <summary>The heights of the two lines in the middle of the picture, counted from there.</summary>
    private const float UpperLine = 387;
    private const float LowerLine = -19;

    /// <summary>By how much both rise towards their ends: this times the square of the way.</summary>
    private const float Sag = 6e-5f;

    /// <summary>From one sheet to the next on a line.</summary>
    private const float Distance = 507;

    /// <summary>How many sheets hang there at their full size. More of them are smaller.</summary>
    private const int LargeSheets = 5;
    private const float SmallSize = 0.7f;

    /// <summary>Place of the right peg, counted from the middle of its sheet.</summary>
    private static readonly Vector2 _peg = (150, 190);

    /// <summary>How far the friends slide in pixels, which takes them beyond any edge of the picture.</summary>
    private const float FriendsWay = 500;

    private static readonly Vector2 _middle = new Vector2(Screen.Width, Screen.Height) / 2;
    private static readonly Vector2 _icon = (PageConfig.IconWidth, PageConfig.IconHeight);

    /// <param name="left">The page from which the child comes back.</param>
    /// <param name="isAnyWhite">Whether any page of the book was never painted.</param>
    public static SceneObject Make(BookSection section, PageConfig? left, Task<bool> isAnyWhite, Narrator narrator, HintHand hand)
    {
        var style = SectionStyle.Of(section);
        var all = new SceneObject(section.Name, LayoutRect.Fill()) { Active = false };
        var backdrop = all.Add("Backdrop", LayoutRect.Fill());
        backdrop.Add("Picture", LayoutRect.Fill(), new Image { Sprite = Content.Art($"{section.Name}-backdrop") });
        var decorations = AddFriends(all, style);
        var sheets = all.Add("Sheets", LayoutRect.At(Alignment.Center, _sheetsMiddle));
        var size = section.Pages.Count > LargeSheets ? SmallSize : 1;
        sheets.Transform.Scale = (size, size, 1);
        var peg = Content.Art($"{section.Name}-peg");
        var icons = section.Pages
            .Select((page, i) => AddSheet(sheets, page, PlaceOf(i, section.Pages.Count, size), peg, narrator)).ToArray();
        if (Array.Find(icons, icon => icon.Page == left) is { } painted)
            painted.SceneObject.Add(new PaintedSheetStars { _stars = AddStars(painted.SceneObject.Parent!), _narrator = narrator });

        var pages = new SectionOfPages
        {
            pagesContainer = sheets.Rect,
            color = style.Sky,
            bgParent = backdrop,
            bgObject = decorations,
            _sceneForLoading = ConstantScenesName.coloringSceneName,
        };
        all.Add(pages);
        all.Add(new PressHint
        {
            _hand = hand,
            _places = [.. icons.Where(icon => icon.Page != left).Select(icon => icon.Transform)],
            // The way back is the only place without a sheet. In a full book it would lead round in circles.
            _prefers = place => place.SceneObject.Get<IconButtonController>() is { } sheet ? !sheet.IsPainted
                : pages.IsPainted && isAnyWhite is { IsCompletedSuccessfully: true, Result: true },
        });
        return all;
    }

    private static BackgroundObjectsAnimation AddFriends(SceneObject section, SectionStyle style)
    {
        var friends = section.Add("Friends", LayoutRect.Fill());
        return friends.Add(new BackgroundObjectsAnimation
        {
            animationObjects = [.. style.Friends.Select(friend => AddFriend(friends, friend))],
        });
    }

    private static AnimationObject AddFriend(SceneObject friends, SectionFriend friend)
    {
        var figure = Content.Figure(friend.Drawing);
        figure.Add(new ClipPlayer { First = friend.Floats ? Movements.Float : Movements.Idle });
        var place = friend.At - _middle;
        var size = figure.Get<Figure>()!.Data!.Size * friend.Size;
        return new(
            friends.Add(friend.Drawing, LayoutRect.At(Alignment.Center, place + friend.Edge * FriendsWay, size),
                new FigureFrame { Figure = figure },
                new TouchReaction { _movement = Movements.Wobble, _sound = Content.Sound("boing") }).Rect,
            friends.Add("Place", LayoutRect.At(Alignment.Center, place)).Rect);
    }

    /// <summary>The middle of a sheet, in the scale of all sheets, and its angle.</summary>
    private static (Vector2 At, float Angle) PlaceOf(int sheet, int count, float size)
    {
        // Friends leave less room on the lower line.
        var above = Math.Min(count, count > LargeSheets ? 4 : 3);
        var (line, i, onLine) = sheet < above ? (UpperLine, sheet, above) : (LowerLine, sheet - above, count - above);
        var x = (i - (onLine - 1) / 2f) * Distance;
        return ((x, line / size + Sag * size * x * x - _peg.Y), sheet % 2 == 0 ? 1.5f : -1.5f);
    }

    private static IconButtonController AddSheet(
        SceneObject sheets, PageConfig page, (Vector2 At, float Angle) place, Sprite peg, Narrator narrator)
    {
        var slot = sheets.Add("Slot", LayoutRect.At(Alignment.Center, place.At, _icon));
        slot.Transform.Angle = place.Angle;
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
        foreach (var x in (float[])[-_peg.X, _peg.X])
            sheet.Add("Peg", LayoutRect.At(Alignment.Center, (x, _peg.Y)), new Image { Sprite = peg, TakesPointers = false });
        var name = Content.Sound(PageSpeech.NameOf(page));
        icon._chosen.Add(() =>
        {
            narrator.Stop();
            // It is heard until its end, in the page's scene.
            name.PlayOnce();
        });
        return icon;
    }

    /// <summary>Makes stars that lie over all sheets.</summary>
    private static SceneObject AddStars(SceneObject slot)
    {
        var stars = slot.Add(Bursts.Stars());
        stars.Active = false;
        stars.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        stars.Get<ParticleEmitter>()!.Shape = new RoundShape { Size = _icon / Screen.PixelsPerUnit };
        return stars;
    }
}
