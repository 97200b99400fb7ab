namespace Playhouse.Books;

public sealed partial class Scene
{
    public enum Type
    {
        MainMenu,
        Contents,

        /// <summary>The buttons that lie over all pages.</summary>
        HUD,
        HUDPopup,
        Scene3D,
        Scene2D,
        ReadPage,
        Popup,
        Video,
    }

    /// <summary>When a scene counts as a page.</summary>
    public enum Filter
    {
        All,
        ReadToMe,
        ReadMySelf,
        RateBefore,
        RateAfter,
    }

    /// <summary>How the change to a scene looks.</summary>
    public enum Transition
    {
        /// <summary>The new scene is there at once. Only the player itself asks for that.</summary>
        None,
        Default,
        Fade,
        ScreenFlip,
    }

    private static Type TypeOf(string name) => name switch
    {
        "mainmenu" => Type.MainMenu,
        "contents" => Type.Contents,
        "hud" => Type.HUD,
        "hud_popup" => Type.HUDPopup,
        "scene3d" => Type.Scene3D,
        "scene2d" => Type.Scene2D,
        "read_page" => Type.ReadPage,
        "popup" => Type.Popup,
        "video" => Type.Video,
        _ => Type.MainMenu,
    };

    private static Filter FilterOf(string name) => name switch
    {
        "READ_TO_ME" => Filter.ReadToMe,
        "READ_MYSELF" => Filter.ReadMySelf,
        "RATE_BEFORE" => Filter.RateBefore,
        "RATE_AFTER" => Filter.RateAfter,
        _ => Filter.All,
    };

    private static Transition TransitionOf(string name) => name switch
    {
        "fade" => Transition.Fade,
        "screen_flip" => Transition.ScreenFlip,
        _ => Transition.Default,
    };
}
