namespace Playhouse.Books;

public sealed partial class Scene
{
    public enum Type
    {
        MainMenu,
        Contents,

        /// <summary>Lies over all pages.</summary>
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
        /// <summary>At once. No book asks for it.</summary>
        None,
        Default,
        Fade,
        ScreenFlip,
    }

    private static readonly Dictionary<string, Type> _types = new()
    {
        ["mainmenu"] = Type.MainMenu,
        ["contents"] = Type.Contents,
        ["hud"] = Type.HUD,
        ["hud_popup"] = Type.HUDPopup,
        ["scene3d"] = Type.Scene3D,
        ["scene2d"] = Type.Scene2D,
        ["read_page"] = Type.ReadPage,
        ["popup"] = Type.Popup,
        ["video"] = Type.Video,
    };

    private static readonly Dictionary<string, Filter> _filters = new()
    {
        ["READ_TO_ME"] = Filter.ReadToMe,
        ["READ_MYSELF"] = Filter.ReadMySelf,
        ["RATE_BEFORE"] = Filter.RateBefore,
        ["RATE_AFTER"] = Filter.RateAfter,
    };

    private static readonly Dictionary<string, Transition> _transitions = new()
    {
        ["fade"] = Transition.Fade,
        ["screen_flip"] = Transition.ScreenFlip,
    };
}
