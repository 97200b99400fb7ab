namespace Bookmaker;

/// <summary>What a button does when it is tapped.</summary>
public sealed class Does
{
    private readonly Table _settings = new();

    private Does(string type) => _settings["ui_type"] = type;

    /// <summary>Only looks pressed. A <see cref="Page.Tap"/> can give it work.</summary>
    public static Does Nothing => new("");

    /// <summary>Leaves the book.</summary>
    public static Does LeaveBook => new("EXIT");

    /// <summary>Begins with the narrator on.</summary>
    public static Does ReadToMe => new("READ_TO_ME");

    /// <summary>Begins with the narrator off.</summary>
    public static Does ReadMyself => new("READ_MYSELF");
    public static Does PreviousPage => new("PREV");
    public static Does NextPage => new("NEXT");

    /// <summary>Closes what lies open over the page, as won or as given up.</summary>
    public static Does WinPopup => new("POPUP_COMPLETE");
    public static Does ClosePopup => new("POPUP_CLOSE");

    /// <summary>What a button does to the <see cref="TextPanel"/> in which it stands.</summary>
    internal static Does ExpandText => new("UI_TEXT_EXPAND");
    internal static Does CollapseText => new("UI_TEXT_COLLAPSE");
    internal static Does EnlargeText => new("UI_TEXT_FONT_P");
    internal static Does ShrinkText => new("UI_TEXT_FONT_M");

    /// <summary>Turns to a page of the book. What opens over a page is opened by a cue, <see cref="Page.Open"/>.</summary>
    public static Does Open<T>() where T : Page => new Does("CONTENTS").With("target_scene", Reference.ToTurned(typeof(T)));

    /// <summary>
    /// Switches these kinds of sounds off and on: "narration", "music", "SoundFX". The active look shows that they are off.
    /// </summary>
    public static Does Switch(params string[] tags) => new Does("SETTINGS").With("tags", tags.ToList<object?>());

    /// <summary>Slides the button out and in, with everything that stands in it. Whatever else has slid out goes in then.</summary>
    /// <param name="along">Other such buttons that go out and in together with it.</param>
    public static Does SlideOut(float x, float y, params Thing[] along)
    {
        var panel = new Does("PANEL").With("movement", new Vector2(x, y) * Page.Unit).With("alone", true);
        return along.Length == 0 ? panel : panel.With("linked_panels", Reference.ToBodies(along));
    }

    internal bool EndsPopup => _settings["ui_type"] is "POPUP_COMPLETE" or "POPUP_CLOSE";

    internal Table Settings => _settings;

    private Does With(string key, object value)
    {
        _settings[key] = value;
        return this;
    }
}
