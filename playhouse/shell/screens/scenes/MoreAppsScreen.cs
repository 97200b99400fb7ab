using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>The publisher's other apps on a shelf, and what leads there from the settings. Without an address there is nothing of it.</summary>
internal static class MoreAppsScreen
{
    private const float IconSize = 220;
    private const float IconDistance = 252;

    public static ScreenData[] All => IsOffered ? [new(ScreenIds.MoreApps, Make)] : [];

    public static Offer[] Offers => IsOffered ? [new("MoreApps", "menu/icon-apps", "more-apps-button", ScreenIds.MoreApps.Show)] : [];

    private static bool IsOffered => AppSettings.Promotions != "";

    /// <summary>One of the apps looks out from beside the panel of a screen.</summary>
    public static void AddAdButton(BaseScreen screen)
    {
        if (!IsOffered)
            return;
        var picture = new RawImage();
        var view = new AdButton { jsonPropertyKey = AdvertisingKeysConfiguration.MoreApps, _picture = picture, _showPosition = (-20, -230) };
        var button = screen.SceneObject.Add("Promoted app", LayoutRect.At(Alignment.Right, (340, -230), (320, 320)), view, new ShowsWithScreen { _view = view });
        button.Add("face", LayoutRect.At(Alignment.Center), picture);
        button.Add(new Button()).Clicks(ScreenIds.MoreApps.Show);
    }

    private static SceneObject Make()
    {
        var screen = new DummyScreen();
        var panel = screen.Frame("more-apps-title", (1580, 820));
        panel.AddText("more-apps-hint", LayoutRect.At(Alignment.Top, (0, -118), (1240, 60))).Alignment = Alignment.Center;
        AddNote(panel);
        screen.SceneObject.Add(new ShowsWithScreen { _view = AddIcons(panel) });
        screen.SceneObject.Add(new AdGoToStore());
        return ParentScreens.Closable(panel);
    }

    private static void AddNote(SceneObject panel)
    {
        var note = panel.Add("Note", LayoutRect.Fill(), new AdNote { jsonPropertyKey = AdvertisingKeysConfiguration.MoreApps });
        note.AddPicture("sleeping-cloud", LayoutRect.At(Alignment.Center, (0, 40), (320, 280)));
        note.AddText("more-apps-none", LayoutRect.At(Alignment.Center, (0, -180), (900, 100))).Alignment = Alignment.Center;
    }

    private static AdPanel AddIcons(SceneObject panel)
    {
        var row = new RowLayout { Spacing = IconDistance - IconSize };
        var icons = new AdPanel { _layoutGroup = row, _spacingForPhone = 90, _spacingForTablets = 60 };
        AddRow(panel, icons, "Icons", row, ImagePropertyType.icon, (IconSize, IconSize), seen: 5);
        return icons;
    }

    private static void AddRow(SceneObject panel, AdRow shelf, string name, RowLayout row, ImagePropertyType pictures, Vector2 size, int seen)
    {
        var distance = size.X + row.Spacing;
        var fader = new InterfaceGroup { Alpha = 0 };
        var view = new ScrollView { Vertical = false, HoldsWhatFits = true };
        var scroll = new UiScrollBase { _initByUser = true, _offset = distance };
        var root = panel.Add(name, LayoutRect.Fill());
        root.Active = false;
        var content = root.Add("Content", LayoutRect.Fill(), fader);
        content.Add("View", LayoutRect.At(Alignment.Center, size: (seen * distance, size.Y)), view, scroll, new UiSnapScroll(), new UiInfiniteScroll())
            .Add("Row", LayoutRect.At(Alignment.Center), row, new SizeFitter { Width = SizeFit.Preferred, Height = SizeFit.Preferred });

        (shelf._content, shelf._group, shelf._scrollRect, shelf._scroll) = (content.Rect, fader, view, scroll);
        shelf._iconTemplate = new Template("App", () => MakeIcon(pictures, size));
        shelf.jsonPropertyKey = AdvertisingKeysConfiguration.MoreApps;
        root.Add(shelf);
    }

    private static SceneObject MakeIcon(ImagePropertyType type, Vector2 size)
    {
        var picture = new RawImage();
        var icon = new AdPanelIcon { imageType = type, _picture = picture };
        var root = new SceneObject("App", LayoutRect.At(Alignment.Center, size: size), icon);
        root.Add("face", LayoutRect.Fill(), picture);
        root.Add(new Button()).Clicks(icon.PressIcon);
        return root;
    }
}
