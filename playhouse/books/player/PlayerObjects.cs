/*
 * Builds the object tree that a player lives in, in code instead of from a stored scene. AddPlayer
 * makes the player first, because the helpers hand a reference to it to the parts they build. Each
 * helper hangs a subtree below the object it extends, and AddPlayer keeps the two HUDs and the
 * popup canvas in the player's fields. The finished tree joins the root last, so nothing below the
 * root is half wired. Opening a book is left to the caller.
 */
namespace Playhouse.Books;

/// <summary>Everything that a scene needs to play books, if it holds the <see cref="ArtFolders"/>.</summary>
public static class PlayerObjects
{
    /// <summary>Units of the canvases; the way that a tooltip slides is measured in them.</summary>
    private const float CanvasHeight = PopupCanvas.Height;

    /// <summary>Between the pages, whose cameras have depth 1, and the HUD, which has 5.</summary>
    private const float FlipDepth = 3;

    /// <summary>
    /// Shared by the text, the progress bar's frame and, at 0.6 opacity, the shade behind popups,
    /// so a change here shows in all three.
    /// </summary>
    private static readonly Color _ink = Color.Parse("#5b4048");

    public static IReadOnlyList<string> ArtFolders => ["shared/interface", "shared/flipbook", "shared/particles"];

    /// <summary>
    /// Each call adds another mix group and another tree, and nothing here looks for an earlier
    /// player.
    /// </summary>
    public static Player AddPlayer(this SceneObject root)
    {
        var mix = MixGroup.Master.Add("Book");
        var things = new SceneObject("Player");
        var player = new Player
        {
            postInitializeScenes = true,
            materialPool = things.Add<MaterialPool>(),
            flipBookTemplate = FlipBook.FlipBookTemplate.Make(),
            playerStoreBinding = things.Add<PlayerStoreBinding>(),
            clickSound = Content.Sound("button"),
            audioMixer = mix,
            sceneAudioGroup = mix.Add("Scenes", SceneSwitch.SceneVolume),
            popupAudioGroup = mix.Add("Popups", SceneSwitch.PopupVolume),
            fonts = [.. Fonts.Names],
        };
        // Set afterwards, because the binding is made inside the player's own initializer, where
        // the player can't be named yet.
        player.playerStoreBinding.player = player;
        things.Add(new FontManager { font = "OpenSans-SemiBold", fontSize = 20, color = _ink });
        player.hud = things.AddHud("HUD", player);
        player.popupHud = things.AddHud("Popup HUD", player);
        player.popupCanvas = things.AddPopupCanvas(player);
        things.AddScreenFlip(player);
        things.Add(player);
        root.Add(things);
        return player;
    }

    /// <summary>
    /// Runs twice, so pages and popups each get a canvas, progress bar, fade and hint of their own.
    /// </summary>
    private static HUD AddHud(this SceneObject player, string name, Player owner)
    {
        var hud = player.Add(name);
        var canvas = hud.Add(new Canvas { Height = CanvasHeight });

        var progress = hud.Add("Progress", LayoutRect.At(Alignment.Bottom, (0, 120), (1200, 48)), new Image { Color = _ink });
        // The slider gets the inner rect, while the outer one keeps the margin of 8 that leaves
        // the frame visible: 1184 by 32 within 1200 by 48.
        var bar = progress.Add("Bar", LayoutRect.Fill(8)).Add("Read", LayoutRect.Fill(), new Image { Color = Color.Parse("#ffd34e") });
        progress.Active = false;

        var fade = hud.Add("Fade", LayoutRect.Fill(-1), new Image());
        fade.Active = false;

        // The group must be added here, as it is fetched again below for hintGroup without a null
        // check.
        var hints = hud.Add("Hints", LayoutRect.Fill(), new UiGroup());
        return hud.Add(new HUD
        {
            player = owner,
            canvas = canvas,
            loadingProgressHud = progress.Add(new UiGroup { TakesPointers = false }),
            loadingProgress = progress.Add(new Slider { Bar = bar.Rect }),
            fadeScreen = fade.Add(new UiGroup()),
            hint = hints.AddHint(),
            hintGroup = hints.Get<UiGroup>()!,
            popupButtons = hud.AddPopupButtons(owner),
        });
    }

    /// <summary>Left of the buttons and handles in the upper right corner.</summary>
    private static PopupButtons AddPopupButtons(this SceneObject hud, Player owner) =>
        hud.Add("Popup buttons", LayoutRect.At(Alignment.TopRight, (-704, -24), (900, 180)),
                new RowLayout { Alignment = Alignment.Right, Spacing = 24 }, new UiGroup())
            .Add(new PopupButtons { player = owner });

    private static PopupCanvas AddPopupCanvas(this SceneObject things, Player player)
    {
        var popups = things.Add("Popups").Add(new PopupCanvas());
        var dim = popups.SceneObject.Add("Dimming").Add(new Canvas { Height = CanvasHeight });
        var fade = dim.SceneObject.Add("Shade", LayoutRect.Fill(-1), new Image { Color = _ink.WithAlpha(0.6f) })
            .Add(new UiGroup { TakesPointers = false });

        // Order 1 lifts the window above the dimming canvas, which keeps its default order.
        var sheet = popups.AddLayer("Sheet");
        sheet.Order = 1;
        var window = sheet.SceneObject.Add("Window", LayoutRect.At(Alignment.Center, (0, -8), size: (1816, 1405)),
            new Image { Sprite = Content.Art("panel"), TakesPointers = false });

        popups.fadeCanvas = dim;
        popups.fade = fade;
        popups.window = window.Rect;
        popups.AddBoards(player);
        // Follows the boards, so that they are in the tree when the layer is set.
        popups.SceneObject.SetLayerBelow(Layers.Popup);
        popups.SceneObject.Active = false;
        return popups;
    }

    /// <summary>
    /// The border reaches 14 beyond the panel and the text stays 40 inside it, so a panel of 1000
    /// by 300 has a border of 1028 by 328 and text of 920 by 220.
    /// </summary>
    private static Hint AddHint(this SceneObject hints)
    {
        var panel = hints.Add("Hint", LayoutRect.At(Alignment.Top, size: (1000, 300)), new UiGroup { TakesPointers = false });
        var border = panel.Add("Border", LayoutRect.Fill(-14), new Image { Sprite = Content.Art("panel") });
        var text = panel.Add("Text", LayoutRect.Fill(40)).Add(new Label { Wraps = true });
        panel.Active = false;
        return panel.Add(new Hint { text = text, border = border, fonts = [.. Fonts.Names] });
    }

    private static void AddScreenFlip(this SceneObject player, Player owner)
    {
        var flip = player.Add("Screen flip");
        // The mask has one bit set, that of the layer for turning pages; a layer numbered 3 would
        // give 8. The camera draws nothing from other layers.
        var camera = flip.Add("Camera", at: (0, 0, -20)).Add(new Camera { Depth = FlipDepth, Layers = 1 << Layers.TurningPages });
        var (forward, backward) = (AddLayer("Forward"), AddLayer("Backward"));
        var oldPage = backward.Add("Old page", LayoutRect.Fill()).Add(new RawImage());
        // It was added after the shadow and the turning page, and would cover them if it weren't
        // moved behind.
        oldPage.SceneObject.Transform.MoveToBack();
        flip.Add(new ScreenFlip
        {
            player = owner,
            renderCamera = camera,
            forward = forward.GetBelow<PageFlip>(Search.All)!,
            backward = backward.GetBelow<PageFlip>(Search.All)!,
            backwardImage = oldPage,
            flipSound = flip.Add(new SoundSource { Clip = Content.Sound("page-turn") }),
        });
        // Needed for the camera above to see the canvases, and done once both are complete.
        flip.SetLayerBelow(Layers.TurningPages);
        // Only the camera and the two layers are switched off; the object with the ScreenFlip
        // stays active.
        foreach (var part in (SceneObject[])[camera.SceneObject, forward, backward])
            part.Active = false;

        // Uses the camera, so it can be called only after that is made. The shadow comes before
        // the page because the page takes its rect.
        SceneObject AddLayer(string name)
        {
            var layer = flip.Add(name, new Canvas { Camera = camera, Height = CanvasHeight });
            var shadow = layer.Add("Shadow", LayoutRect.At(Alignment.Center, size: (500, 5000)), new FoldShadow());
            layer.Add("Page", LayoutRect.Fill(), new PageFlip { shadowTransform = shadow.Rect });
            return layer;
        }
    }
}
