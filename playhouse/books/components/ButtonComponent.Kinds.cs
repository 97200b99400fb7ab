namespace Playhouse.Books;

public sealed partial class ButtonComponent
{
    public enum Type
    {
        /// <summary>Can be pressed, and does nothing itself.</summary>
        None,

        /// <summary>Leaves the book.</summary>
        Exit,

        /// <summary>Goes to one scene, or to the next page.</summary>
        Contents,

        /// <summary>Switches kinds of sound on and off.</summary>
        Settings,
        MainMenu,
        ReadToMe,
        ReadMyself,
        Previous,
        Next,
        Url,

        /// <summary>A drawer that slides out.</summary>
        Panel,

        /// <summary>Shows and hides what lies below it.</summary>
        TogglePanel,

        /// <summary>Does what a stroke to the left does on the page.</summary>
        SwipeLeft,
        SwipeRight,
        PopupComplete,
        PopupClose,
        Rate = 19,
        Social,

        /// <summary>This and the following change the text box in which it stands.</summary>
        UITextExpand,
        UITextCollapse,
        UITextSizePlus,
        UITextSizeMinus,
    }

    private static Type TypeOf(string name) => name switch
    {
        "EXIT" => Type.Exit,
        "CONTENTS" => Type.Contents,
        "SETTINGS" => Type.Settings,
        "MAIN_MENU" => Type.MainMenu,
        "READ_TO_ME" => Type.ReadToMe,
        "READ_MYSELF" => Type.ReadMyself,
        "PREV" => Type.Previous,
        "NEXT" => Type.Next,
        "URL" => Type.Url,
        "PANEL" => Type.Panel,
        "TOGGLE_PANEL" => Type.TogglePanel,
        "SWIPE_LEFT" => Type.SwipeLeft,
        "SWIPE_RIGHT" => Type.SwipeRight,
        "POPUP_COMPLETE" => Type.PopupComplete,
        "POPUP_CLOSE" => Type.PopupClose,
        "RATE" => Type.Rate,
        "SOCIAL" => Type.Social,
        "UI_TEXT_EXPAND" => Type.UITextExpand,
        "UI_TEXT_COLLAPSE" => Type.UITextCollapse,
        "UI_TEXT_FONT_P" => Type.UITextSizePlus,
        "UI_TEXT_FONT_M" => Type.UITextSizeMinus,
        _ => Type.None,
    };
}
