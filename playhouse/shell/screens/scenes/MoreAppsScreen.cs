/*
 * Builds the page of promoted apps and the pieces of the settings that point to it. Make fills one
 * panel with two alternative rows, a shelf of icons and a row of banners, which share one note and
 * start switched off. Each row's Show is handed to an A/B test variant, so the test and not this
 * code picks the row. AddRow lays out a row and wires its scrolling, arrows and picture template
 * before the AdRow joins the scene.
 */
using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>
/// The publisher's other apps on a shelf, and what leads there from the settings. Without an address for promotions, neither exists.
/// </summary>
internal static class MoreAppsScreen
{
    /// <summary>Pressed pictures sink a little.</summary>
    private const float PressRoom = 8;

    /// <summary>The button's picture is drawn larger than there is room beside the settings.</summary>
    private const float ButtonScale = 0.78f;

    /// <summary>The width of the row: that of the panel's paper, so that pictures come and go behind its frame.</summary>
    private const float ViewWidth = 1440;

    /// <summary>
    /// It is wider than ViewWidth by 140, so 70 on either side of the row lie outside the view.
    /// </summary>
    private static readonly Vector2 _size = (1580, 860);
    private static readonly Vector2 _iconSize = (264, 264);
    private static readonly Vector2 _bannerSize = (1128, 470);

    /// <summary>
    /// It passes Make itself and not its result, so asking for the list builds no screen.
    /// </summary>
    public static ScreenData[] All => IsOffered ? [new(ScreenIds.MoreApps, Make)] : [];

    public static SettingsTile[] Offers => IsOffered ? [new("MoreApps", "menu/icon-apps", "more-apps-title", ScreenIds.MoreApps.Show)] : [];

    private static bool IsOffered => AppSettings.Promotions != "";

    /// <summary>One of the apps looks out from beside a page of the settings, and leads to its store page.</summary>
    public static void AddAdButton(SceneObject page)
    {
        if (!IsOffered)
            return;
        var picture = new AdPicture();
        // The view is made first because the presenter, the click and the scene object all need
        // the same one. It starts at x 600 and its show position is x 250, at the same height, so
        // the two differ only sideways.
        var view = new AdButton
        {
            jsonPropertyKey = AdvertisingKeysConfiguration.MoreApps,
            _picture = picture,
            _showPosition = (250, -220),
        };
        var button = page.Add("Promoted app", LayoutRect.At(Alignment.Right, (600, -220), (320, 320)),
            view, new PromotionPresenter { _view = view });
        // The 320 wide square comes out at 320 * 0.78, or about 250.
        button.Transform.Scale = (ButtonScale, ButtonScale, 1);
        button.Add("face", LayoutRect.At(Alignment.Center), picture);
        button.Add(new Button()).Clicks(view.TryGoToStore);
    }

    private static SceneObject Make()
    {
        var screen = new DummyScreen { _isPage = true };
        var panel = screen.Frame("more-apps-title", _size);
        var note = AddNote(panel);

        var icons = new AdPanel { _note = note, _spacingForPhone = 90, _spacingForTablets = 60 };
        // Five icons in 1440 stand 288 apart, which leaves gaps of 288 - 264 = 24. Only this kind
        // of row also takes the layout that AddRow answers.
        icons._layoutGroup = AddRow(panel, icons, "Icons", ImagePropertyType.icon, _iconSize, seen: 5, height: 200);
        // AddRow has to run first, since it sets _content and adds the hint, which is found here
        // by the name "Text".
        var hint = icons._content.SceneObject.Child("Text")!.Get<Label>()!;
        // The hint becomes narrower and moves right to make room for the teddy: it begins at 170 -
        // 430 = -260, and the teddy ends at -430 + 160 = -270.
        hint.Rect.Size = (860, 130);
        hint.Rect.AnchoredPosition = (170, -190);
        hint.MaxFontSize = 44;
        hint.Alignment = Alignment.Left;
        icons._content.SceneObject.AddPicture("waving-teddy", LayoutRect.At(Alignment.Top, (-430, -96), (320, 280)));
        // With one banner seen at a time, the middles are 1440 apart and the gap is 1440 - 1128 =
        // 312, so a resting banner has no neighbour in view.
        var banners = new AdBanners { _note = note };
        AddRow(panel, banners, "Banners", ImagePropertyType.banner, _bannerSize, seen: 1, height: 186);

        screen.SceneObject.Add(new AbTestVariantInvoker
        {
            Configuration = Configurations.Get<AbTestConfiguration>(nameof(AbTestConfiguration))!,
            Variants = [Variant("more_apps_panel", icons), Variant("more_apps_banners", banners)],
            InitBySelf = true,
        });
        // Closable climbs two parents from the panel to the screen's object, so it must get the
        // very panel that Frame answered.
        return ParentScreens.Closable(panel);
    }

    private static SceneObject AddNote(SceneObject panel)
    {
        // Both pictures have the same place, each under a parent of its own, so that MoreAppsNote
        // can switch them separately. The text starts empty and is left to that component.
        var note = panel.Add("Note", LayoutRect.Fill());
        var (patience, regret) = (note.Add("Patience", LayoutRect.Fill()), note.Add("Regret", LayoutRect.Fill()));
        var text = note.AddText("", LayoutRect.At(Alignment.Center, (0, -180), (1000, 100)));
        text.Alignment = Alignment.Center;
        patience.AddPicture("snail", LayoutRect.At(Alignment.Center, (0, 40), (320, 280)));
        regret.AddPicture("sleeping-cloud", LayoutRect.At(Alignment.Center, (0, 40), (320, 280)));
        note.Add(new MoreAppsNote { _text = text.Get<LocalizedLabel>()!, _waitingText = patience, _failureText = regret });
        return note;
    }

    private static AbTestVariant Variant(string name, AdRow row)
    {
        var variant = new AbTestVariant { AbTestVariantName = name };
        variant.OnRightAbTestVariant.Add(row.Show);
        return variant;
    }

    /// <param name="seen">How many pictures fit in at once.</param>
    /// <param name="height">The height of the shelf's board above the panel's lower edge.</param>
    private static RowLayout AddRow(
        SceneObject panel, AdRow shelf, string name, ImagePropertyType pictures, Vector2 size, int seen, float height)
    {
        // The distance between the middles of two pictures. The layout's gap and the scroll's
        // offset both come from it, so that a step of the scroll matches a picture.
        var distance = ViewWidth / seen;
        var row = new RowLayout { Spacing = distance - size.X };
        var fader = new UiGroup { Alpha = 0 };
        var view = new ScrollView { Vertical = false, HoldsWhatFits = true };
        var scroll = new UiScrollBase { _initByUser = true, _offset = distance };
        var snap = new UiSnapScroll();

        var root = panel.Add(name, LayoutRect.Fill());
        root.Active = false;
        var content = root.Add("Content", LayoutRect.Fill(), fader);
        content.Active = false;
        content.AddText("more-apps-hint", LayoutRect.At(Alignment.Top, (0, -114), (1240, 60))).Alignment = Alignment.Center;
        // The board reaches from height - 88 to height + 8, so the pictures, whose feet are at
        // height, overlap its upper edge by 8.
        content.Add("Shelf", LayoutRect.At(Alignment.Bottom, (0, height - 88), (ViewWidth - 20, 96)),
            new Image { Sprite = Content.Art("menu/shelf") });
        // The view is taller than the pictures by PressRoom above and below, and starts that much
        // lower. For icons it spans 192 to 472, and the row in its middle stands at 200, the given
        // height.
        content.Add("View", LayoutRect.At(Alignment.Bottom, (0, height - PressRoom), (ViewWidth, size.Y + 2 * PressRoom)),
            view, scroll, snap, new UiInfiniteScroll())
            .Add("Row", LayoutRect.At(Alignment.Center), row, new SizeFitter { Width = SizeFit.Preferred, Height = SizeFit.Preferred });
        var arrows = content.Add("Arrows", LayoutRect.At(Alignment.Bottom, (0, height), (_size.X, size.Y)));
        AddArrow("arrow-left", Alignment.Left, step: -1);
        AddArrow("arrow-right", Alignment.Right, step: 1);

        shelf._content = content.Rect;
        shelf._group = fader;
        shelf._scrollRect = view;
        shelf._scroll = scroll;
        shelf._arrows = arrows;
        shelf._iconTemplate = new Template("App", () => MakeIcon(pictures, size));
        shelf.jsonPropertyKey = AdvertisingKeysConfiguration.MoreApps;
        // The shelf joins last, when its fields are filled, so nothing that it does on being added
        // can find them missing.
        root.Add(shelf);
        return row;

        // The step also pushes the arrow outward, by 42 to its own side. CurrentId is read at the
        // click and not when the arrow is made: on picture 2, the right arrow asks for page 3.
        void AddArrow(string drawing, Alignment side, int step) =>
            arrows.AddRoundButton(drawing, $"menu/{drawing}", LayoutRect.At(side, (step * 42, 0), (120, 120)))
                .Clicks(() => snap.GoPage(scroll.CurrentId + step));
    }

    private static SceneObject MakeIcon(ImagePropertyType type, Vector2 size)
    {
        // The icon component gets the picture before either is in the scene, and its own PressIcon
        // answers the click.
        var picture = new AdPicture { _grows = true };
        var icon = new AdPanelIcon { imageType = type, _picture = picture };
        var root = new SceneObject("App", LayoutRect.At(Alignment.Center, size: size), icon);
        // All stand on the shelf, whatever their proportions.
        root.Add("face", LayoutRect.At(Alignment.Bottom), picture);
        root.Add(new Button()).Clicks(icon.PressIcon);
        return root;
    }
}
